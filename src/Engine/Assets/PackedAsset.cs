namespace Rovav.Engine;

/// <summary>An entry of a package file as it is written.</summary>
public sealed record PackedAsset(string Key, AssetKind Kind, byte[] Data);
