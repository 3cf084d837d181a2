using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A typeface, or letters that are pictures.</summary>
public sealed class FontAsset(string name) : IAsset
{
    public string Name { get; } = name;

    public SKTypeface? Typeface { get; init; }

    /// <summary>Pictures by character; their height is the font's size.</summary>
    public IReadOnlyDictionary<char, Sprite>? Glyphs { get; init; }

    public static FontAsset Reference(string key) => new(key);
}
