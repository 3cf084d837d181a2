/*
 * Carries a string as an IAsset, named by its key.
 */
namespace Rovav.Engine;

public sealed record TextAsset(string Name, string Value) : IAsset;
