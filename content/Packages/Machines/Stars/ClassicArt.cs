using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.Stars;

/// <summary>The stars and the symbols of the mini games, in one machine's materials.</summary>
/// <param name="Rim">Around every shape.</param>
/// <param name="Colors">Of the five mini games.</param>
/// <param name="Sevens">The better one first.</param>
/// <param name="Bars">From the triple bar down to the single one.</param>
internal sealed record ClassicArt(Material Rim, Material[] Colors, Material[] Sevens, Material[] Bars)
{
    private const string Seven = "M4 0H100V20C72 44 62 70 60 100H20C24 66 40 44 60 27H26L22 38H4Z";

    private static readonly Lettering Figures =
        new(Fonts.TitanOne, new SolidStyle(Material.Pearl) { Bevel = 3, OutlineWidth = 9, Depth = 4 });

    /// <summary>The two sevens and the three bars, in the order of their ids.</summary>
    public IEnumerable<MachineSymbol> Plain =>
    [
        .. Sevens.Select(
            face => new MachineSymbol((canvas, _, _) => DrawSeven(canvas, Shapes.Box(90, 88, 160, 148), face))),
        .. Bars.Select(
            (face, index) => new MachineSymbol((canvas, _, cell) => DrawBars(canvas, cell, Bars.Length - index, face))),
    ];

    /// <summary>A plump star with five points.</summary>
    public static SKPath StarShape(SKRect box)
    {
        using var star = Shapes.Polygon(
            [.. Enumerable.Range(0, 10)
                .Select(corner => SKPoint.Empty.Around(corner % 2 == 0 ? 100 : 57, (corner - 2.5f) * MathF.PI / 5))]);
        return Shapes.Fit(star, box);
    }

    /// <param name="game">From 0.</param>
    /// <param name="words">What the game's wild multiplies by.</param>
    public Motif Star(int game, string words) => new((canvas, box) =>
    {
        float size = Math.Min(box.Width, box.Height);
        using var star = StarShape(box.Shrink(size * .08f));
        var style =
            new SolidStyle(Colors[game].Darker(-.04f)) { Rim = Rim, RimWidth = 7, Bevel = 16, Gloss = .12f, Depth = 4 };
        Rays.DrawGlow(canvas, box.Center(), size / 2, Colors[game].ColorAt(.65f));
        Solid.Draw(canvas, star, style.Scale(size / 180));

        // Long words reach past the star on both sides.
        Figures.DrawByInk(
            canvas,
            words,
            Shapes.Box(box.MidX, box.MidY + size * .05f, size * (words.Length > 3 ? .93f : .54f), size * .29f));
    });

    public MachineSymbol StarSymbol(int game, string words) =>
        new((canvas, _, _) => Star(game, words).Draw(canvas, SymbolArt.Square));

    /// <summary>
    /// The wild of a mini game fills the width of its cell, so that it isn't taken for a star of the main reels.
    /// </summary>
    public MachineSymbol Wild(int game, string words) => new((canvas, theme, cell) =>
    {
        var plate = Shapes.Box(90, 90, cell.Width - 20, 150);
        Plaque.Draw(canvas, plate, Cuts.Round(34), Rim, 9, () => Plaque.FillWithRays(canvas, plate, Colors[game]));
        Figures.DrawByInk(canvas, words, Shapes.Box(90, 68, plate.Width * .7f, 68));
        theme.LoudWords(Colors[game].Darker(.25f)).DrawByInk(
            canvas, "WILD", Shapes.Box(90, 132, plate.Width * .72f, 40));
    });

    public void DrawSeven(SKCanvas canvas, SKRect box, Material face)
    {
        using var seven = Shapes.Stretch(Seven, box);
        Solid.Draw(
            canvas, seven, new SolidStyle(face) { Rim = Rim, RimWidth = 6, Bevel = 12, Gloss = .25f, Depth = 6 });
    }

    private void DrawBars(SKCanvas canvas, SKRect cell, int count, Material face)
    {
        float height = count == 1 ? 84 : 142f / count;
        for (int bar = 0; bar < count; bar++)
        {
            var box = Shapes.Box(90, 90 + (bar - (count - 1) / 2f) * height, cell.Width - 44, height - 5);
            Plaque.DrawGlossy(canvas, box, Cuts.Round(12), Rim, 5, face);
            (Figures with { Spacing = .14f }).DrawByInk(canvas, "BAR", SKRect.Inflate(box, -30, -box.Height * .19f));
        }
    }
}
