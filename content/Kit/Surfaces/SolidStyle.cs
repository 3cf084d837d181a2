namespace Rovav.Content.Kit;

/// <summary>How <see cref="Solid"/> builds a shape up; all widths are in canvas units.</summary>
/// <param name="Face">The material of the shape itself.</param>
public sealed record SolidStyle(Material Face)
{
    /// <summary>An embossed border around the face; none if null.</summary>
    public Material? Rim { get; init; }

    public float RimWidth { get; init; } = 5;

    /// <summary>The slope along the edge of the face.</summary>
    public float Bevel { get; init; } = 8;

    public BevelProfile Profile { get; init; } = BevelProfile.Round;

    /// <summary>The dark line that separates the shape from any background.</summary>
    public float OutlineWidth { get; init; } = 3;

    public SKColor OutlineColor { get; init; } = new(0x24, 0x0b, 0x06);

    /// <summary>Opacity, 0 to 1, of the light that a glassy face mirrors in its upper half.</summary>
    public float Gloss { get; init; }

    /// <summary>How far the side of a thick shape is seen below it.</summary>
    public float Depth { get; init; }

    /// <summary>Light around the shape; transparent for none.</summary>
    public SKColor Glow { get; init; }

    /// <summary>The same look for a shape that many times as large.</summary>
    public SolidStyle Scale(float factor) => this with
    {
        RimWidth = RimWidth * factor,
        Bevel = Bevel * factor,
        Depth = Depth * factor,
        OutlineWidth = OutlineWidth * factor,
    };
}
