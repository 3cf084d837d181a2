/*
 * Holds the machine's look: layouts, themes, symbols and the drawing code behind them. VoroZavada
 * reads the layouts and themes for its games and numbers its pictures by the order of ReelSet and
 * SmallSet, so that order is part of the contract. The static fields are set from top to bottom
 * and build on one another: Small needs Wall, the later themes need Base, ReelSet needs Pearl, and
 * Face needs Base and Pearl. Moving one above what it uses would give it a null. The themes pass
 * their colours to Peaks, which paints the same scene for each of them.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>
/// Ingot Road: a jade wall before misty peaks. Free spins play at sunset, super games under fireworks.
/// </summary>
internal static class VoroZavadaLook
{
    public static readonly MachineLayout Wall = new() { IsPortrait = true, CellWidth = 128, CellHeight = 132, Gap = 2,
        Y = -244 };

    /// <summary>
    /// Fewer but wider cells: three of 190 with gaps of 6 make 582, against 648 for the wall's five
    /// of 128 with gaps of 2. Y and the portrait setting come from Wall.
    /// </summary>
    public static readonly MachineLayout Small = Wall with { Columns = 3, CellWidth = 190, CellHeight = 128, Gap = 6 };

    /// <summary>
    /// The other themes are copies of this one, so a change to the title, letters or ranks reaches
    /// them too, while a new cabinet or background reaches only those that don't set their own.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "Ingot Road",
        Letters = new Lettering(Fonts.BerkshireSwash, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Jade.Darker(.3f),
            RimWidth = 5,
            Bevel = 5,
            OutlineWidth = 3,
            Depth = 6,
        })
        {
            IsMixedCase = true,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.BerkshireSwash, Material.Gold)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Lacquer,
                ["K"] = Material.Sapphire,
                ["Q"] = Material.Rose,
                ["J"] = Material.Emerald,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4, Bevel = 6, Depth = 5 },
        },
        Cabinet = new JadeWall(Material.Jade, Material.Emerald.Darker(.08f)) { Reels = ("#01140e", "#07442f") },
        Background = scenery => Peaks(
            scenery.Sky("#04404c", "#1c9c98", "#d8f4c8", "#58b090", "#06382c").Glow(.5f, .34f, .26f, "#e0fff4b0"),
                "#68b8a8", "#0c5448", "#d0f0ffe0"),
    };

    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new JadeWall(Material.Lacquer, Material.Ruby) { Reels = ("#1a0204", "#58100c") },
        Background = scenery => Peaks(
            scenery.Sky("#30083c", "#c83850", "#ffd070", "#c05030", "#380810").Glow(.5f, .34f, .28f, "#f0fff0a0"),
                "#c86860", "#58142c", "#c0ffc880"),
    };

    public static readonly MachineTheme Super = Base with
    {
        Cabinet = new JadeWall(Material.Sapphire, Material.Violet) { Reels = ("#06021c", "#241464") },
        Background = scenery => Peaks(
            scenery.Sky("#02021a", "#141060", "#6840c0", "#201870", "#06041c").Stars(120, 4).Paint(DrawFireworks),
                "#4838a0", "#0c0a3c", "#90a080ff"),
    };

    /// <summary>In a series the sky burns.</summary>
    public static readonly MachineTheme Blaze = Base with
    {
        Background = scenery => Peaks(
            scenery.Sky("#0c0410", "#401030", "#e05818", "#501018", "#100408").Glow(.5f, .3f, .22f, "#c0ff9030"),
                "#782838", "#1c0614", "#a0ff6020"),
    };

    /// <summary>
    /// Kept in a field of its own because ReelSet, the face and several panels show the same pearl.
    /// </summary>
    public static readonly MachineSymbol Pearl = new((canvas, _, _) =>
        Treasures.DrawFlamingPearl(canvas), "Six or more start Hold & Spin.");

    /// <summary>By id; 10 is the wild of the super game.</summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VoroZavada",
        Special(new SpecialSymbol("SCATTER", Treasures.Gong.Zoomed(.94f, .04f), Material.Sapphire, SymbolStage.Light),
            new MachineFacts("VoroZavada").FreeSpins),
        Wild(Material.Sapphire) with { Text = "On reels 2 to 5. Stands for all symbols that pay." },
        Pearl,
        Portrait(Motif.Icon("phoenix").Zoomed(1.1f, .03f), Material.Aqua),
        Portrait(Motif.Icon("tiger-face").Zoomed(1.06f, .02f), Material.Emerald),
        Medal(Motif.Icon("turtle").Zoomed(1.04f, -.08f), Material.Lacquer),
        Plain(Treasures.Ingot.Zoomed(.98f)),
        Letter("A"),
        Letter("K"),
        Letter("Q"),
        Wild(Material.Violet),
        Letter("J"));

    /// <summary>
    /// The gate is drawn inside the tile's callback and 4 further in than the tile, which leaves a
    /// rim of the tile round it.
    /// </summary>
    public static readonly MachineSymbol Door = new((canvas, theme, cell) =>
        theme.Cabinet.DrawTile(canvas, cell.Shrink(4), Material.Lacquer, () =>
        DrawGate(canvas, cell.Shrink(8), 40)));

    /// <summary>The three-reel game's, in the server's order.</summary>
    public static readonly MachineSymbol[] SmallSet =
    [
        Seven(Material.Ruby),
        Seven(Material.Sapphire),
        Bars(3, Material.Ruby),
        Bars(2, Material.Amber),
        Bars(1, Material.Sapphire),
        Plain("red-paper-lantern"),
        Plain(Treasures.Ingot.Zoomed(1.35f)),
    ];

    /// <summary>
    /// Uses the pearl as drawn in the Base theme, whichever game is being played.
    /// </summary>
    public static readonly MachineFace Face = new(
        "VoroZavada", Base, Serpent.Portrait, Treasures.Ingot, Pearl.AsMotif(Base)) { IsPortrait = true };

    /// <summary>Both leaves, shut.</summary>
    public static void DrawGate(SKCanvas canvas, SKRect box, float spacing)
    {
        // The leaf is drawn as it is, then mirrored about the middle of the box: in a box from 0
        // to 128 the left leaf's 0 to 64 lands on 128 to 64. Save and Restore keep the mirroring
        // from reaching what is drawn next.
        foreach (int side in (int[])[1, -1])
        {
            canvas.Save();
            canvas.Scale(side, 1, box.MidX, 0);
            Treasures.DrawGateLeaf(canvas, box with { Right = box.MidX }, spacing);
            canvas.Restore();
        }
    }

    /// <summary>Rounded limestone towers, in rows with mist between them.</summary>
    public static void DrawPeaks(SKCanvas canvas, SKRect area, int seed, SKColor top, SKColor foot)
    {
        // A fixed seed gives the same ridge on each drawing. Height and step take their numbers in
        // turn from one sequence, so one more call to random would change every tower after it.
        var random = new Random(seed);
        // The step is 0.24 to 0.44 of the area's height and a tower is 0.56 wide, so neighbours
        // overlap at the foot and leave no gaps. The area must have a height above zero, or x
        // would never move on. Going 40 past the right edge fills that corner.
        for (float x = area.Left; x < area.Right + 40; x += area.Height * (.24f + .2f * random.NextSingle()))
        {
            // Towers grow towards the sides and leave a valley for the sky: 0.35 to 0.65 of the
            // height in the middle, and 0.35 more at the edges, where the distance is half the
            // width.
            float height =
                area.Height * (.35f + .3f * random.NextSingle() + .7f * Math.Abs(x - area.MidX) / area.Width);
            var box = Shapes.Box(x, area.Bottom - height / 2, area.Height * .56f, height);
            using var peak = Shapes.Stretch(
                "M0 100C14 84 12 56 24 44C26 14 36 0 50 0C66 2 66 26 74 34C88 42 84 80 100 100Z", box);
            using var paint = Paints.VerticalGradient(box.Top, box.Bottom, top, foot);
            canvas.DrawPath(peak, paint);
        }
    }

    /// <summary>
    /// Material and style come from the theme's ranks, so a letter changes with the theme and not
    /// here.
    /// </summary>
    private static MachineSymbol Letter(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 132, 122)));

    /// <summary>
    /// The two wilds of ReelSet differ in their ground alone, which is how players tell the super
    /// game's from the other.
    /// </summary>
    private static MachineSymbol Wild(Material ground) =>
        Portrait(Serpent.Portrait.Zoomed(1.04f, -.08f), ground).WithWord("WILD", Material.Lacquer);

    /// <summary>
    /// Like the letters and bars, it ignores the cell and draws about a fixed middle near 90,88.
    /// </summary>
    private static MachineSymbol Seven(Material color) => new((canvas, _, _) =>
    {
        using var seven = Shapes.Stretch(
            "M4 0Q30 12 50 4T100 0L98 18Q62 52 60 100H22Q30 54 66 26Q40 34 20 24L14 40H0Z",
            Shapes.Box(90, 88, 150, 144));
        Solid.Draw(canvas, seven, new(color) { Rim = Material.Gold, RimWidth = 6, Bevel = 11, Depth = 6, Gloss = .3f });
    });

    private static MachineSymbol Bars(int count, Material color) => new((canvas, theme, _) =>
    {
        // The stack grows by 44 a bar on top of 30, so one bar is 74 high, two are 59 each and
        // three are 54 each. The word takes 0.56 of its bar and shrinks along with it.
        foreach (var bar in Shapes.Box(90, 90, 200, 30 + count * 44).Split(1, count))
        {
            Plaque.DrawGlossy(canvas, bar.Shrink(2), Cuts.Notched(8), Material.Gold, 5, color);
            theme.PlainWords.Draw(canvas, "BAR", Shapes.Box(bar.MidX, bar.MidY, 150, bar.Height * .56f));
        }
    });

    private static void DrawFireworks(SKCanvas canvas, SKRect screen)
    {
        foreach (var (x, y, color) in ((float, float, string)[])[(.1f, .25f, "#ff70c0"), (.9f, .27f, "#70e0ff"),
            (.3f, .12f, "#ffd060"), (.72f, .08f, "#80ff90")])
        {
            // The places are shares of the screen's width and height, counted from 0,0.
            var center = new SKPoint(screen.Width * x, screen.Height * y);
            using var spark = Paints.Soften(Paints.Stroke(SKColor.Parse(color), 3), 1);
            Rays.DrawGlow(canvas, center, 110, SKColor.Parse(color).Fade(.5f));
            for (int ray = 0; ray < 28; ray++)
            {
                // Long and short rays take turns, 96 and 62. Each starts at 0.55 of its reach, so
                // the middle stays open for the glow: a long one runs from about 53 to 96.
                float angle = ray * MathF.Tau / 28, reach = ray % 2 == 0 ? 96 : 62;
                canvas.DrawLine(center.Around(reach * .55f, angle), center.Around(reach, angle), spark);
            }
        }
    }

    /// <summary>
    /// Paints from back to front: clouds, blurred far towers, sharper near ones, pagodas, hills,
    /// haze. Each ridge fades at its foot into the colour behind it, the far one into mist and the
    /// near one into the far colour, which gives the depth. "mist" must be written with its alpha,
    /// as #aarrggbb, because the clouds cut off the first three characters and set their own:
    /// "#d0f0ffe0" becomes "#50f0ffe0".
    /// </summary>
    private static Scenery Peaks(Scenery sky, string far, string near, string mist) => sky
        .Clouds(.05f, .36f, "#50" + mist[3..])
        .Blurred(2.5f, back => back.Paint((canvas, screen) => DrawPeaks(
            canvas, screen with { Top = screen.Height * .24f, Bottom = screen.Height * .5f }, 3, SKColor.Parse(far),
                SKColor.Parse(mist))))
        .Blurred(.8f, front => front.Paint((canvas, screen) => DrawPeaks(
            canvas, screen with { Top = screen.Height * .38f, Bottom = screen.Height * .56f }, 8, SKColor.Parse(near),
                SKColor.Parse(far))))
        .Outline("pagoda", .06f, .48f, .07f, near).Outline("pagoda", .95f, .49f, .055f, near)
        .Hills(.54f, .05f, 2, far, near)
        .Hills(.62f, .06f, 5, far, near)
        .Hills(.7f, .06f, 9, far, near)
        .Haze(.55f, .08f, mist)
        .Vignette("#60000810");
}
