using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// All that makes one machine look different from the next. Its other games vary it by <c>with</c>: another hour in the
/// background, other colours on the cabinet.
/// </summary>
public sealed record MachineTheme
{
    /// <summary>The name that players see.</summary>
    public required string Title { get; init; }

    /// <summary>For the title and for headings.</summary>
    public required Lettering Letters { get; init; }

    /// <summary>For small words on symbols, plates and buttons, so it must be legible at 16 units.</summary>
    public SKTypeface WordFont { get; init; } = Fonts.LuckiestGuy;

    public required RankStyle Ranks { get; init; }

    public required Cabinet Cabinet { get; init; }

    /// <summary>Paints the background for any size: the screen, the loading screen and the card in the lobby.</summary>
    public required Action<Scenery> Background { get; init; }

    /// <summary>Plain, light letters for plates and buttons.</summary>
    public Lettering PlainWords => HouseStyle.WhiteText with { Typeface = WordFont };

    /// <summary>Golden letters in a coloured rim, for the words on special symbols.</summary>
    public Lettering LoudWords(Material rim) =>
        new(WordFont,
            new SolidStyle(Material.PolishedGold) { Rim = rim, RimWidth = 11, Bevel = 8, OutlineWidth = 6, Depth = 7 })
        {
            Spacing = .08f,
        };

    /// <summary>
    /// In one line, or, in a box less than three times as wide as high, with its last word in a second one.
    /// </summary>
    public void DrawTitle(SKCanvas canvas, SKRect box)
    {
        int gap = box.Width < 3 * box.Height ? Title.LastIndexOf(' ') : -1;
        string[] lines = gap < 0 ? [Title] : [Title[..gap], Title[(gap + 1)..]];
        foreach (var (text, line) in lines.Zip(box.Split(1, lines.Length)))
        {
            Letters.DrawByInk(canvas, text, gap < 0 ? line : line.Shrink(line.Height * .05f), arch: gap < 0 ? 0 : .1f);
        }
    }
}
