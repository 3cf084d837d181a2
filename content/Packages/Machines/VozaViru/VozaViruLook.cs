/*
 * Defines how the machine looks: a theme for each of its three games, the symbols on its reels and
 * the face for its icon. Free and Respin are copies of Base with another cabinet and background,
 * so a change to the lettering in Base reaches all three. The symbols hold drawing functions,
 * which the private methods below supply for the fireball, the arrow, the chariot and the card
 * ranks. Static fields are set from top to bottom, so Base must stay above its copies and Face,
 * and Fireball above ReelSet.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>
/// Cinder Forum: a Roman town under a volcano. The game multiplies its backgrounds by a strong orange, so each is drawn
/// to be read by its red alone.
/// </summary>
internal static class VozaViruLook
{
    /// <summary>
    /// The daytime look. Background is a function that paints on the scenery it is given, so
    /// nothing is painted when the field is set. The machine's haze calls it a second time and
    /// relies on getting the same sky.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "CINDER FORUM",
        Letters = new Lettering(
            Fonts.CinzelDecorative,
            new SolidStyle(Material.PolishedGold) { Rim = Material.Lacquer, RimWidth = 4, Bevel = 5, OutlineWidth = 3,
                Depth = 4 }),
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.CinzelDecorative, Material.Gold)
        {
            Style = new SolidStyle(Material.Pearl) { RimWidth = 3, Bevel = 6, OutlineWidth = 2.5f, Depth = 4 },
        },
        Cabinet = new BasaltArch { Reels = ("#b07c48", "#fbe6bc") },
        Background = scenery =>
            DoomedTown.Paint(
            scenery.Sky("#2c3c74", "#8c7488", "#ffd898", "#ffc880", "#804830"), "#fff0d8", Eruption.Slumber),
    };

    /// <summary>
    /// Only the reels' colours and the background differ from Base. The order of the chain is the
    /// order of painting: sky, stars, sun, and then the town over them.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new BasaltArch { Reels = ("#280808", "#7c2814") },
        Background = scenery => DoomedTown.Paint(
            scenery.Sky("#1c0606", "#701c10", "#d04c20", "#ffb868", "#603020")
                .Stars(60, 4, .3f)
                .Sun(.16f, .27f, .07f, "#ffd0a0"),
            "#905040",
            Eruption.Night),
    };

    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new BasaltArch { Reels = ("#0c0606", "#34140c") },
        Background = scenery => DoomedTown.Paint(
            scenery.Sky("#0c0404", "#281814", "#786050", "#ffffe0", "#603020").Shafts(.5f, .3f, "#80ffffff", -90, 200),
            "#503838",
            Eruption.Inferno),
    };

    /// <summary>
    /// Kept as a field of its own because it is both an entry of ReelSet and the base for the
    /// variants with a jackpot on the pay table.
    /// </summary>
    public static readonly MachineSymbol Fireball = new(
        (canvas, _, _) => DrawFireball(canvas, SymbolArt.Square),
        "Six or more fireballs start the respins.");

    /// <summary>
    /// The position is the symbol's number, and VozaViru picks by it: 0 scatter, 1 wild, 2
    /// fireball, 3 to 6 pictures, 7 to 11 ranks, 12 fire, 13 arrow. Moving an entry would change
    /// the reels' pictures and the pay table without any error from the compiler.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VozaViru",
        Special(
            new("SCATTER", Motif.Emblem("eagle-emblem", Material.Gold), Material.Violet),
            new MachineFacts("VozaViru").FreeSpins + " Their reels have more wilds, and scatters add spins."),
        Portrait(Motif.Icon("volcano").Zoomed(1.12f, -.04f), Material.Amber).WithWord("WILD", Material.Ruby)
            with { Text = "Stands for every symbol but the scatter and the fireball." },
        Fireball,
        Portrait(new Motif(DrawChariot).Zoomed(.96f), Material.Ruby),
        Portrait(Motif.Emblem("spartan-helmet", Material.Silver).Zoomed(.9f, .04f), Material.Sapphire),
        Portrait(Motif.Icon("amphora").Zoomed(.96f, .03f), Material.Aqua),
        Portrait(Motif.Icon("grapes").Zoomed(.92f, .04f), Material.Emerald),
        Carved("A"),
        Carved("K"),
        Carved("Q"),
        Carved("J"),
        Carved("10"),
        Medal(Motif.Icon("fire").Zoomed(1.1f, -.05f), Material.Violet).WithWord("x2", Material.Ruby) with
        {
            Text = "A fire calls on the volcano, which doubles some of the amounts that are held. Then it "
                + "becomes a fireball.",
        },
        Medal(new Motif(DrawArrow), Material.Emerald).WithWord("ROW", Material.Emerald) with
        {
            Text = "An arrow raises the gate by one row, up to six. Then it becomes a fireball.",
        });

    /// <summary>
    /// Uses Base, so the icon follows the daytime look.
    /// </summary>
    public static readonly MachineFace Face = new(
        "VozaViru", Base, "volcano", Motif.Emblem("spartan-helmet", Material.Gold), "amphora")
    {
        IsPortrait = true,
    };

    /// <summary>A lump of crusted lava in a coat of flames. The crust is dark enough for an amount.</summary>
    private static void DrawFireball(SKCanvas canvas, SKRect box)
    {
        // The shape is designed on a square of 180, and unit scales radii and line widths to the
        // box. In a box of 90 it is .5, and the ball's radius of 68 becomes 34.
        float unit = box.Width / 180;
        var middle = new SKPoint(box.MidX, box.MidY + 9 * unit);
        using var flames = Shapes.FromSvg(
            "M90 178C30 178 2 136 6 88Q8 60 20 40Q24 54 34 58Q32 26 56 6Q56 26 70 32Q76 10 98 0Q96 20 110 30Q120 22 "
                + "124 8Q146 28 146 56"
            + "Q156 50 160 36Q174 62 174 92C176 138 150 178 90 178Z",
            box.Shrink(3 * unit));
        using var ball = Shapes.Circle(middle, 68 * unit);
        // The glow reaches 98 units and the crust covers the inner 68, so only the outer colours
        // show in the flames.
        using var heat = Paints.RadialGradient(
            middle, 98 * unit, SKColors.White, SKColors.White, SKColors.White, SKColor.Parse("#ffc828"), SKColor.Parse(
                "#e82808"));
        using var edge = Paints.Stroke(SKColor.Parse("#701000"), 3 * unit);
        using var crust = Paints.RadialGradient(
            middle, 68 * unit, SKColor.Parse("#140404"), SKColor.Parse("#1c0604"), SKColor.Parse("#300804"),
            SKColor.Parse("#8c1404"));
        // The outline goes first and the fill covers its inner half, which leaves 1.5 of the 3
        // units visible.
        canvas.DrawPath(flames, edge);
        canvas.DrawPath(flames, heat);
        canvas.DrawPath(ball, crust);
        // The cracks start at 70 units, just outside the ball, and the clip cuts them off cleanly
        // at its rim. Nine steps of .7 make 6.3, almost exactly a full turn in radians, so they
        // are spread evenly. They run inwards to about 50, which leaves the middle dark for the
        // amount.
        Layers.Clipped(canvas, ball, () =>
        {
            for (int crack = 0; crack < 9; crack++)
            {
                Neon.DrawLightning(
                    canvas, middle.Around(70 * unit, crack * .7f), middle.Around(50 * unit, crack * .7f + .2f),
                    BasaltArch.Lava, crack, 1.3f * unit);
            }
        });
    }

    private static void DrawArrow(SKCanvas canvas, SKRect box) =>
        Piece.Draw(canvas, "M50 0L96 48H68V90H32V48H4Z", box.Shrink(box.Width * .06f), Material.PolishedGold, 9);

    /// <summary>A horse in full gallop before a golden car.</summary>
    private static void DrawChariot(SKCanvas canvas, SKRect box)
    {
        // Hub and radius are shares of the box and serve the tyre, the spokes and the hub alike,
        // so the wheel moves as one. In a box 100 wide the radius is 21.
        var hub = new SKPoint(box.Left + box.Width * .68f, box.Top + box.Height * .75f);
        float radius = box.Width * .21f;
        using var reins = Shapes.Stretch("M20 34Q46 52 70 38", box);
        using var tyre = Shapes.Ring(hub, radius, radius * .76f);
        Motif.Icon("horse").Draw(canvas, SKRect.Create(
            box.Left - box.Width * .04f, box.Top + box.Height * .12f, box.Width * .78f, box.Height * .78f));
        Tubes.Draw(canvas, reins, 3, Material.DarkWood);
        Piece.Draw(canvas, "M50 74Q44 40 62 30Q72 30 74 44Q84 58 100 58V76Z", box, Material.PolishedGold, 8);
        // Eight spokes, 45 degrees apart, end at .85 of the radius. The tyre covers .76 to 1 and
        // is drawn afterwards, so it hides their ends, as the ball hides where they meet.
        for (int spoke = 0; spoke < 8; spoke++)
        {
            using var line = Shapes.Sag(hub, hub.Around(radius * .85f, spoke * MathF.PI / 4), 0);
            Tubes.Draw(canvas, line, 4.5f, Material.Cream);
        }
        Piece.Draw(canvas, tyre, Material.Bronze, 4);
        Piece.DrawBall(canvas, hub, radius * .26f, Material.Gold);
    }

    /// <summary>
    /// The typeface's small letters are plain capitals, which fill a cell better than those with swashes.
    /// </summary>
    private static MachineSymbol Carved(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank.ToLowerInvariant(), Shapes.Box(90, 90, 140, 124)));
}
