namespace Rovav.Engine;

/// <summary>Parts and named animations of a figure.</summary>
public sealed class FigureData(string name) : IAsset
{
    public string Name { get; } = name;

    public static FigureData Reference(string key) => new(key);
}
