using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <param name="Make">Does the work; any thread may call it.</param>
/// <param name="Writer">The class that declared it.</param>
internal sealed record PackageEntry(string Key, AssetKind Kind, Func<byte[]> Make, Type? Writer);
