namespace Rovav.Engine;

/// <summary>A package on its way from the server.</summary>
public sealed class AssetDownload : AssetRequest
{
    private WebRequest? _source;

    public long BytesDone => HasSucceeded ? BytesTotal : _source?.BytesDone ?? 0;

    public long BytesTotal { get; private set; }

    public float Progress => IsDone ? 1 : BytesTotal == 0 ? 0 : (float)BytesDone / BytesTotal;

    /// <summary>The package has come, but the disk didn't take it.</summary>
    public bool LacksRoom { get; internal set; }

    internal void Follow(WebRequest source, long bytes)
    {
        (_source, BytesTotal) = (source, bytes);
        // Whoever keeps this keeps no megabytes then.
        OnDone(() => _source = null);
    }
}
