using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>The low-paying card ranks: one typeface and rim, one face material for each rank.</summary>
public sealed record RankStyle(SKTypeface Typeface, Material? Rim)
{
    /// <summary>The best paying rank first. Each has its own colour, as players read colour before shape.</summary>
    public IReadOnlyDictionary<string, Material> Faces { get; init; } = new Dictionary<string, Material>
    {
        ["A"] = Material.Ruby,
        ["K"] = Material.Sapphire,
        ["Q"] = Material.Violet,
        ["J"] = Material.Emerald,
        ["10"] = Material.Amber,
        ["9"] = Material.Aqua,
    };

    /// <summary>How the letters are built up; its face and its rim are replaced.</summary>
    public SolidStyle Style { get; init; } = new(Material.Pearl) { RimWidth = 5, Bevel = 8, Gloss = .2f, Depth = 5 };

    public Lettering LettersOf(string rank) => new(Typeface, Style with { Face = Faces[rank], Rim = Rim });
}
