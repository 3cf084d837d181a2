using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// All that makes one slot machine look different from the next: materials, colours and a background. Sizes and drawing
/// are the same for every machine; see <see cref="SymbolArt"/> and <see cref="MachinePackage"/>.
/// </summary>
public sealed record MachineTheme
{
    public required Lettering Title { get; init; }

    /// <summary>The thin line around pictures that ties them to the metal of the machine.</summary>
    public SKColor PictureRim { get; init; } = new(0xff, 0xcf, 0x5a);

    public required RankStyle Ranks { get; init; }

    public required FrameStyle Frame { get; init; }

    /// <summary>The ground behind the symbols: its edge colour at the top and bottom, then its middle colour.</summary>
    public required (SKColor Edge, SKColor Middle) ReelColors { get; init; }

    /// <summary>Sunken displays and the plain buttons.</summary>
    public required Material Controls { get; init; }

    /// <summary>Paints the background for any screen size.</summary>
    public required Action<Scenery> Background { get; init; }
}
