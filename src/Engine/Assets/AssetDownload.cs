namespace Rovav.Engine;

/// <summary>A package on its way from the server.</summary>
public sealed class AssetDownload : AssetRequest
{
    public long BytesDone { get; internal set; }

    public long BytesTotal { get; internal set; }

    public float Progress => IsDone ? 1 : BytesTotal == 0 ? 0 : (float)BytesDone / BytesTotal;
}
