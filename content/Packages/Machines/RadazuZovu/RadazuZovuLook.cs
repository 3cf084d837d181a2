/*
 * Holds the look of the machine: its two themes, its reel symbols, its jackpot matter and the
 * drawings behind them. Free is a copy of Base with another cabinet and background, and both
 * backgrounds come from Plains with different colours. DrawSun is the common core of the suns,
 * which DrawStormySun sets on a dark patch and DrawBrightSun covers with a bright disc, while
 * DrawArms serves the scatter, the jackpot guests and the shields of the pick. Static fields are
 * set from top to bottom, so Base has to stay above Free and Face, which read it.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

/// <summary>Savanna Sparks: the plains at dusk with a dry storm coming, and under the stars.</summary>
internal static class RadazuZovuLook
{
    /// <summary>
    /// The background is a function that runs when a scenery is passed in, so this initializer does
    /// not paint anything yet.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "SAVANNA SPARKS",
        Letters = new Lettering(Fonts.CaesarDressing, new SolidStyle(Material.PolishedGold.Darker(-.08f))
        {
            Rim = Material.Ebony,
            RimWidth = 9,
            Bevel = 5,
            OutlineWidth = 2,
            Depth = 5,
        })
        {
            Spacing = .09f,
        },
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.CaesarDressing, Material.Cream)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Lacquer,
                ["K"] = Material.Sapphire,
                ["Q"] = Material.Violet,
                ["J"] = Material.Jade,
                ["10"] = Material.Amber.Darker(.08f),
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 3, Bevel = 6, OutlineWidth = 2.5f, Depth = 4 },
        },
        Cabinet = new StretchedHide(Material.Leather, Material.Adobe) { Reels = ("#c08440", "#fae2ac") },
        Background = scenery => Plains(
            scenery.Sky("#3a1458", "#b0305a", "#ff7a28", "#ffd860").Sun(.865f, .58f, .11f, "#fff0a0"), "#b0482c",
            "#2a0a10", "#ffb060"),
    };

    /// <summary>
    /// Title, lettering and ranks carry over from Base, so a change to them there shows in both
    /// games.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new StretchedHide(Material.Leather.Darker(.14f), Material.Aqua) { Reels = ("#0a1438", "#2c5490") },
        Background = scenery => Plains(
            scenery.Sky("#02041c", "#0c1c58", "#1c5c94", "#60c0c0").Stars(220, 9).Sun(.87f, .36f, .07f, "#f0f8ff"),
            "#143c68", "#02061a", "#70b0e0"),
    };

    /// <summary>As it rises over the reels and shines on panels.</summary>
    public static readonly MachineSymbol Sun = new((canvas, _, _) => DrawSun(canvas));

    /// <summary>
    /// RadazuZovu picks symbols from this array by index and by range, for the pay table, the pick
    /// panel and the awards. Keep the order of shield, wild, sun, five medals and five letters, or
    /// change those places too.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RadazuZovu",
        new MachineSymbol(DrawShield, "Three or more: pick a shield.").WithNarrowWord("SCATTER", Material.Violet),
        Portrait(Giraffe.Head.Zoomed(.9f, -.1f), Material.Aqua).WithWord("WILD", Material.Ruby) with
        {
            Text = "On reels 2 to 5. Stands for all but shields and suns.",
        },
        new((canvas, _, cell) => DrawStormySun(canvas, cell), "Six or more suns hold and spin for coins and jackpots."),
        Medal(Motif.Icon("lion").Zoomed(1.06f), Material.Ruby),
        Medal(Motif.Icon("elephant").Zoomed(1.04f), Material.Violet),
        Medal(Motif.Icon("zebra").Zoomed(1.04f), Material.Emerald),
        Medal(Motif.Icon("rhinoceros").Zoomed(1.08f), Material.Amber),
        Medal(Motif.Icon("flamingo").Zoomed(1.08f), Material.Sapphire),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    public static readonly MachineFace Face = new("RadazuZovu", Base, Giraffe.Bust.Zoomed(1.3f), "elephant", "zebra");

    /// <summary>Suns rise before the great sun of the evening.</summary>
    public static JackpotMatter Jackpot => new(new Motif(DrawBrightSun), "#ff9428", JackpotFlow.Rising)
    {
        Flare = new Motif(DrawSunset),
        Guests = (Giraffe.Head, new Motif((canvas, box) => DrawArms(canvas, box, Material.Ruby))),
    };

    /// <summary>A painted shield in front of two crossed spears.</summary>
    public static void DrawArms(SKCanvas canvas, SKRect box, Material paint)
    {
        // The drawing is planned on a square of 100 units, fitted to the shorter side and centred
        // in the box. A box of 200 by 150 gives a unit of 1.5 and a shield 96 wide and 144 high.
        float unit = Math.Min(box.Width, box.Height) / 100;
        var center = box.Center();
        // The spears come first so that the shield hides where they cross. Both are upright shapes
        // turned about the centre, and each blade overlaps its shaft by 2 units to leave no gap
        // between them.
        foreach (float angle in (float[])[-38, 38])
        {
            using var shaft = Shapes.Place("M-2 -34H2V56H-2Z", center, unit, angle);
            using var blade = Shapes.Place("M0 -32C-11 -38 -6 -52 0 -62C6 -52 11 -38 0 -32Z", center, unit, angle);
            Piece.Draw(canvas, shaft, Material.Wood, 2 * unit);
            Piece.Draw(canvas, blade, Material.Silver, 5 * unit);
        }
        var field = Shapes.Box(center.X, center.Y, 64 * unit, 96 * unit);
        using var shield = StretchedHide.Shield(field);
        // The side triangles reach 34 units from the centre while the shield ends at 32, so the
        // pattern runs past the edge and depends on the clipping below to follow the outline.
        using var pattern = Shapes.Place("M0 -30L13 0L0 30L-13 0ZM-34 -30L-8 -18L-34 -2ZM34 -30L8 -18L34 -2ZM-34 "
            + "30L-8 18L-34 2ZM34 30L8 18L34 2Z", center, unit);
        Solid.Draw(canvas, shield,
            new SolidStyle(paint)
            {
                Rim = Material.Gold, RimWidth = 3 * unit, Bevel = 14 * unit, OutlineWidth = 1.5f * unit,
            });
        Layers.Clipped(canvas, shield, () => Emboss.Draw(canvas, pattern, Material.Cream.Darker(-.1f), 1.5f * unit));
        // A ruby shield takes an aqua gem, as a ruby one would be lost on it. Shields in other
        // colours take the ruby.
        Gem.Draw(canvas, center, 8 * unit, 6, paint == Material.Ruby ? Material.Aqua : Material.Ruby);
    }

    /// <summary>
    /// Layers are painted from back to front, so the order of the calls decides what covers what:
    /// clouds and lightning first, then the blurred far ridge, the haze, the near hills, the tree
    /// and the grass. The dust must be "#" and six hex digits, because the opacity is put in front
    /// of them: "#ffb060" becomes "#80ffb060", about half opaque.
    /// </summary>
    private static Scenery Plains(Scenery sky, string far, string near, string dust) => sky
        .Clouds(.05f, .55f, "#80" + dust[1..], seed: 6, stretch: 8)
        .Paint((canvas, screen) => Neon.DrawLightning(
            canvas, new SKPoint(screen.Width * .105f, 40), new SKPoint(screen.Width * .125f, screen.Height * .66f),
            Thunder.Violet, 9, 3))
        .Blurred(2, ridge => ridge.Hills(.68f, .05f, 3, far, far).Row(.7f, .07f, far, "baobab"))
        .Haze(.7f, .08f, "#70" + dust[1..])
        .Hills(.76f, .03f, 8, near, near)
        .Outline("baobab", .868f, .77f, .2f, near)
        .Row(.87f, .1f, far, "high-grass")
        .Vignette("#50000000");

    /// <summary>The sun of the reels without the dark middle, which there takes the value.</summary>
    private static void DrawBrightSun(SKCanvas canvas, SKRect box)
    {
        // Converts symbol units to the size of the box, so that the disc matches the sun beneath
        // it. Its radius of 60 hides the dark middle and stays inside the gold ring, which begins
        // at 62.
        float unit = Math.Min(box.Width, box.Height) / SymbolArt.Size;
        Sun.AsMotif(Base).Draw(canvas, box);
        using var disc = Paints.RadialGradient(box.Center(), 60 * unit, SKColor.Parse("#fffce0"),
            SKColor.Parse("#ffe468"), SKColor.Parse("#ffb020"), SKColor.Parse("#ff7010"));
        canvas.DrawCircle(box.Center(), 60 * unit, disc);
    }

    /// <summary>
    /// The last colour of the sky is fully transparent, so the glow fades out without a visible
    /// edge.
    /// </summary>
    private static void DrawSunset(SKCanvas canvas, SKRect box)
    {
        var center = box.Center();
        using var disc = Paints.VerticalGradient(box.Top + 50, box.Bottom - 50, SKColor.Parse("#fff0a0"),
            SKColor.Parse("#ffc030"), SKColor.Parse("#ff6a20"), SKColor.Parse("#d82848"));
        using var sky = Paints.RadialGradient(center, box.Height / 2, SKColor.Parse("#ffc050"), SKColor.Parse("#ff8428"),
            SKColor.Parse("#f0543c"), SKColor.Parse("#b02c60"), SKColor.Parse("#00601858"));
        // The scale turns the circle of the sky into an ellipse twice as wide as it is high, about
        // the same centre. It is undone before the disc is drawn, which would otherwise be
        // stretched as well.
        canvas.Save();
        canvas.Scale(2, 1, center.X, center.Y);
        canvas.DrawCircle(center, box.Height / 2, sky);
        canvas.Restore();
        canvas.DrawCircle(center, box.Height * .35f, disc);
    }

    private static void DrawShield(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The tile gets an empty picture, and the arms are drawn over the finished tile instead of
        // inside it. Taking the cabinet from the theme gives the tile the frame of the game that
        // is being drawn.
        theme.Cabinet.DrawTile(canvas, cell.Shrink(4), Material.Violet, () => { });
        DrawArms(canvas, Shapes.Square(new SKPoint(90, 77), 79), Material.Ruby);
    }

    /// <summary>A patch of storm sets the sun and its lightning off from the pale hide.</summary>
    private static void DrawStormySun(SKCanvas canvas, SKRect cell)
    {
        // The patch has to come before the sun, which it would cover otherwise.
        using var storm = Paints.RadialGradient(SymbolArt.Middle, 130, SKColor.Parse("#a040c0"),
            SKColor.Parse("#48188c"), SKColor.Parse("#100838"));
        canvas.DrawRoundRect(cell.Shrink(3), 20, 20, storm);
        DrawSun(canvas);
    }

    /// <summary>A golden sun whose dark middle takes the value.</summary>
    private static void DrawSun(SKCanvas canvas)
    {
        const int points = 16;
        var center = SymbolArt.Middle;
        // Tips at 88 alternate with notches at 68 around the circle, 32 corners for 16 points.
        // Corner 0 is a tip at angle 0 and corner 1 a notch at 11.25 degrees. The notches meet the
        // outer edge of the ring.
        using var corona = Shapes.Polygon([.. Enumerable.Range(0, 2 * points).Select(corner =>
            center.Around(corner % 2 == 0 ? 88 : 68, corner * MathF.PI / points))]);
        using var disc = Paints.RadialGradient(
            center, 64, SKColor.Parse("#3a0420"), SKColor.Parse("#6a0828"), SKColor.Parse("#c81c18"),
            SKColor.Parse("#ff8a14"));
        // Spans 62 to 68 and is drawn last, so it covers the rim of the disc at 64 and the seam
        // between disc and corona.
        using var ring = Shapes.Ring(center, 68, 62);
        Solid.Draw(canvas, corona, new SolidStyle(Material.Gold) { Bevel = 7, OutlineWidth = 2.5f });
        canvas.DrawCircle(center, 64, disc);
        Piece.Draw(canvas, ring, Material.Gold, 3);
    }
}
