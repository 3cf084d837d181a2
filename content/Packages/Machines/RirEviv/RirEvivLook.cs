/*
 * Holds the machine's looks as shared static values: a theme for each game, the symbols in order
 * of id, and the face for the icon. Free is a changed copy of Base, and the symbols and the face
 * draw on both the themes and Wallet. Static fields are set from top to bottom, so a value must
 * stand below those it uses. The private methods paint the scatter, the wild and the city behind
 * the reels.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RirEviv;

/// <summary>
/// Plump Wallet: an open wallet over the banks' towers on pay day, and on the night out that follows.
/// </summary>
internal static class RirEvivLook
{
    /// <summary>
    /// Must stay the first field: Free, Mystery and Face read it while they are being set, and
    /// would find null if it stood below them.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "PLUMP WALLET",
        Letters = new Lettering(Fonts.TitanOne, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Emerald.Darker(.3f),
            RimWidth = 7,
            Bevel = 8,
            OutlineWidth = 4,
            Depth = 8,
        })
        {
            Spacing = .09f,
        },
        Ranks = new RankStyle(Fonts.TitanOne, Material.Gold),
        Cabinet = new Billfold(Money.Cognac, Material.Emerald) { Reels = ("#b4cc9c", "#fbf8e0") },
        Background = scenery => City(
            scenery.Sky("#04402c", "#12905c", "#8cd878", "#fff0a0").Beams(.5f, .8f, 22, "#28ffffc0")
                .Clouds(0, .45f, "#70f0ffe0"),
            "#58b888", "#0a5038", "#b0fff0b0"),
    };

    /// <summary>
    /// Title, letters and ranks stay those of Base; only the cabinet and the background are
    /// replaced.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Billfold(Money.Plum, Material.Violet) { Reels = ("#140628", "#44207c") },
        Background = scenery => City(
            scenery.Sky("#08021c", "#2c0c58", "#9c2888", "#ff9850").Stars(120, 4).Shafts(.86f, 1, "#50ffe8a0", -90, 50),
            "#582890", "#140630", "#90ff80b0").Bokeh(24, 3, "#ffd860", "#ff70c0"),
    };

    public static readonly Motif Diamond = new(Money.DrawDiamond);

    /// <summary>
    /// Lays the plum cover over the whole wallet. The two fit because both are drawn in the same
    /// view.
    /// </summary>
    public static readonly Motif Mystery = Wallet.OnReels.With(Wallet.Cover(Base.LoudWords(Material.Violet)));

    /// <summary>By id: scatter, wild, wallet, then those that pay.</summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RirEviv",
        new MachineSymbol(DrawScatter, new MachineFacts("RirEviv").FreeSpins).WithNarrowWord("SCATTER", Material.Sapphire),
        new MachineSymbol(DrawWild, "On reels 2 to 5. Stands for all but diamonds and wallets.")
            .WithWord("WILD", Material.Ruby),
        new((canvas, _, cell) => Wallet.OnReels.Draw(canvas, cell), "Six or more wallets win respins."),
        Portrait(Motif.Icon("motor-boat").Zoomed(.86f), Material.Sapphire),
        Portrait(Motif.Icon("racing-car").Zoomed(.92f, .02f), Material.Aqua),
        Portrait(Motif.Icon("watch").Zoomed(.98f).Turned(40), Material.Amber),
        Portrait(Motif.Icon("ring").Zoomed(.86f).Turned(-14), Material.Violet),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"),
        Rank("9"));

    public static readonly MachineFace Face =
        new("RirEviv", Base, Wallet.Standing.Zoomed(1.2f), Diamond.Zoomed(.85f), "money-with-wings");

    private static void DrawScatter(SKCanvas canvas, MachineTheme theme, SKRect cell) =>
        Plaque.Draw(canvas, cell.Shrink(3), Cuts.Chamfered(34), Material.Silver, 8, () =>
        {
            Plaque.FillWithRays(canvas, cell, Material.Sapphire.Darker(.2f));
            // The box has fixed numbers and doesn't follow the cell; its middle line is x = 90, as
            // in DrawWild.
            Money.DrawDiamond(canvas, Shapes.Box(90, 78, 176, 134));
        });

    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell) =>
        Plaque.Draw(canvas, cell.Shrink(3), Cuts.Round(22), Material.PolishedGold, 10, () =>
        {
            Plaque.FillWithRays(canvas, cell, Material.Ruby);
            // The upper bar comes last, so it lies on the other two: it ends at 56 + 24 = 80, and
            // they begin at 100 - 24 = 76.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(44, 100), (136, 100), (90, 56)])
            {
                // A bar is 68 wide at the top and 13 + 68 + 13 = 94 at the bottom, 48 high, with
                // (x, y) in its centre, where the stamp goes.
                using var bar = Shapes.FromSvg($"M{x - 34} {y - 24}h68l13 48h-94Z");
                using var stamp = Shapes.FromSvg(Shapes.Star, Shapes.Square(new SKPoint(x, y), 11));
                Piece.Draw(canvas, bar, Material.PolishedGold, 9);
                Piece.Draw(canvas, stamp, Material.Bronze, 2);
            }
            Rays.DrawSparkle(canvas, new SKPoint(122, 36), 24);
        });

    /// <summary>
    /// Painted from back to front: the haze must come between the two skylines to veil only the far
    /// one. That one is also blurred more, 2.5 against .8, which gives depth.
    /// </summary>
    private static Scenery City(Scenery sky, string far, string near, string haze) => sky
        .Blurred(2.5f, towers => towers.Skyline(.86f, .62f, 5, far, near, "#fff0b0"))
        .Haze(.8f, .2f, haze)
        .Blurred(.8f, towers => towers.Skyline(1, .42f, 9, near, near, "#ffd860"))
        .Vignette("#60000000");
}
