using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>A symbol with a word on it: wild, scatter or bonus.</summary>
/// <param name="Label">The word, in capitals.</param>
/// <param name="Picture">A name for <see cref="Art.ArtSource"/>.</param>
/// <param name="Color">The word, the plate and the glow.</param>
public sealed record SpecialSymbol(string Label, string Picture, Material Color)
{
    /// <summary>Sets the picture on a round plate, so that it reads as a prize and not as an ordinary symbol.</summary>
    public bool HasPlate { get; init; } = true;
}
