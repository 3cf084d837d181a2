using Rovav.Content.House;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>
/// All that makes one slot machine look different from the next. A theme only names pictures, materials and
/// colours; sizes, layout and drawing are the same for every machine and live in <see cref="MachineArt"/>.
/// </summary>
public sealed record MachineTheme
{
    /// <summary>Lower case, used in file names.</summary>
    public required string Id { get; init; }

    public required string Title { get; init; }

    public required Lettering TitleLettering { get; init; }

    /// <summary>Names for <see cref="Art.ArtSource"/>, the best paying one first.</summary>
    public required IReadOnlyList<string> Pictures { get; init; }

    /// <summary>The thin line around pictures that ties them to the metal of the machine.</summary>
    public SKColor PictureRim { get; init; } = new(0xff, 0xcf, 0x5a);

    public required RankStyle Ranks { get; init; }

    public required SpecialSymbol Wild { get; init; }

    public required SpecialSymbol Scatter { get; init; }

    public required SpecialSymbol Bonus { get; init; }

    public required FrameStyle Frame { get; init; }

    /// <summary>The ground behind the symbols: its edge colour at the top and bottom, then its middle colour.</summary>
    public required (SKColor Edge, SKColor Middle) ReelColors { get; init; }

    /// <summary>Sunken displays and the plain buttons.</summary>
    public required Material Controls { get; init; }

    public Material SpinButton { get; init; } = Material.Emerald;

    /// <summary>Paints the background for any screen size.</summary>
    public required Action<Scenery> Background { get; init; }
}
