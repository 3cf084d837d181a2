/*
 * Pairs a key with its asset's type, for listing packages.
 */
namespace Rovav.Engine;

public sealed record AssetEntry(string Key, Type Type);
