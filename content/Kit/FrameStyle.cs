namespace Rovav.Content.Kit;

/// <summary>The materials of a moulded frame; see <see cref="Frame"/>.</summary>
/// <param name="Metal">The two outer mouldings and the corner ornaments.</param>
/// <param name="Enamel">The band between the mouldings.</param>
/// <param name="Stone">The gem in each corner.</param>
public sealed record FrameStyle(Material Metal, Material Enamel, Material Stone)
{
    /// <summary>From the outer edge to the opening, in canvas units.</summary>
    public float Width { get; init; } = 30;

    public float CornerRadius { get; init; } = 28;

    /// <summary>Space between the lamps on the enamel band, in canvas units; 0 for none.</summary>
    public float LampSpacing { get; init; }
}
