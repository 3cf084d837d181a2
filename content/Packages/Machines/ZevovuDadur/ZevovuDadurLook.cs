/*
 * Defines how the machine looks: the layout of its reels, the themes for normal, free and super
 * free games, the reel symbols, and the face with its own background. The packages of this machine
 * take Base as their theme and borrow symbols and layouts from here. Free is derived from Base and
 * Super from Free, so a change to Base reaches all that they don't replace. The backgrounds are
 * functions that paint a Scenery from back to front: Ring serves the three themes with different
 * materials, and Fairground serves the face.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>Bigtop Tally: an evening in a circus tent, where a stall of balloons hangs over the ring.</summary>
internal static class ZevovuDadurLook
{
    /// <summary>The size of the symbols.</summary>
    public static readonly MachineLayout Cells =
        new() { IsPortrait = true, Rows = 5, CellWidth = 124, CellHeight = 86, Y = -232 };

    /// <summary>The same with the gaps between the rows.</summary>
    public static readonly MachineLayout Window = Cells with { CellHeight = 88.4f };

    /// <summary>
    /// Static fields are set in the order of the text. Base has to stand above Free, Super and
    /// Face, which copy it, and Balloon above ReelSet; moved below them, it would still be null
    /// when they read it.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "BIGTOP TALLY",
        Letters = Poster(Material.Gold.Darker(-.14f), Material.Ruby.Darker(.35f)),
        WordFont = Fonts.CarterOne,
        Ranks = new(Fonts.Rye, null),
        Cabinet = new BigTop(Material.Ruby) { Reels = ("#0c0a38", "#242678") },
        Background = scenery => Ring(scenery, Material.Ruby, Material.Cream, Material.Sapphire),
    };

    /// <summary>
    /// Title, letters, word font and ranks stay those of Base; only the cabinet and the background
    /// change.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new BigTop(Material.Sapphire) { Reels = ("#2c0418", "#701040") },
        Background = scenery => Ring(scenery, Material.Sapphire.Darker(.1f), Material.Aqua, Material.Rose)
            .Stars(60, 4, .4f),
    };

    /// <summary>
    /// The sapphire cabinet of Free remains, so the super game differs from it by the background
    /// alone.
    /// </summary>
    public static readonly MachineTheme Super = Free with
    {
        Background = scenery => Ring(scenery, Material.Violet, Material.Gold, Material.Amber).Stars(90, 7, .4f),
    };

    public static readonly MachineSymbol Balloon = new((canvas, _, cell) =>
    {
        // The balloon has a fixed height of 164 around y 94, from 12 to 176. Only its width
        // follows the cell, at most 212 and otherwise 4 clear of each side.
        using var tile = Shapes.RoundRectangle(cell.Shrink(3), 22);
        Layers.Clipped(canvas, tile, () => Plaque.FillWithRays(canvas, cell, Material.Aqua.Darker(-.2f)));
        Props.DrawBalloon(canvas, Shapes.Box(cell.MidX, 94, Math.Min(cell.Width - 8, 212), 164), Material.Ruby);
    });

    /// <summary>
    /// The order counts, because the pay table picks by index: 0 is the scatter, 1 the wild, 2 the
    /// balloon, 3 to 6 the four portraits of animals, and from 7 on the plain symbols and letters.
    /// A symbol put in between shifts those pages.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZevovuDadur",
        Portrait(Motif.Icon("circus-tent").Zoomed(1.06f, -.04f), Props.Yellow)
            .With((canvas, look, cell) => DrawWord(canvas, look, cell, "SCATTER", 48, Material.Sapphire)),
        Wild("WILD", Material.Violet),
        Balloon,
        Portrait(Motif.Icon("lion").Zoomed(1.12f, .02f), Material.Amber),
        Portrait(Motif.Icon("elephant").Zoomed(1.14f, .05f), Material.Rose),
        Portrait(Motif.Icon("seal").Zoomed(1.16f, .1f).With(new(DrawBall), .76f, .26f, .42f), Material.Sapphire),
        Portrait(Motif.Icon("monkey-face").Zoomed(1.02f, .12f).With(Motif.Icon("top-hat").Turned(14), .58f, .17f, .5f),
            Material.Emerald),
        Plain(Motif.Icon("carousel-horse").Zoomed(1.14f)),
        Plain(Motif.Icon("popcorn").Zoomed(1.1f)),
        Letter("A", Material.Amber), Letter("K", Material.Aqua), Letter("Q", Material.Violet),
        Letter("J", Material.Emerald));

    /// <summary>
    /// Only the background is replaced in this copy of Base; the machine itself keeps the tent.
    /// </summary>
    public static readonly MachineFace Face = new("ZevovuDadur", Base with { Background = Fairground },
        Clown.Bust.Zoomed(1.2f), "circus-tent", Props.Balloons)
    {
        IsPortrait = true,
    };

    public static MachineSymbol Wild(string word, Material color) =>
        Portrait(Clown.Face.Zoomed(.84f, -.14f), color)
            .With((canvas, look, cell) => DrawWord(canvas, look, cell, word, 66, Material.Ruby));

    /// <summary>The wild in the middle while it multiplies.</summary>
    public static MachineSymbol Multiplier(int factor) =>
        Portrait(Motif.Word($"x{factor}", Base.LoudWords(Material.Ruby)).Zoomed(.86f),
            factor < 5 ? Material.Aqua : Material.Rose);

    /// <summary>
    /// The radius is .44 of the shorter side, so the ball fills 88 percent of it and stays round in
    /// a box of any shape. Its signature lets it serve as a motif, as it does for the seal and in
    /// the pay table.
    /// </summary>
    public static void DrawBall(SKCanvas canvas, SKRect box) =>
        Props.DrawWheel(canvas, box.Center(), Math.Min(box.Width, box.Height) * .44f);

    /// <summary>The typeface has thin lines inside its strokes, which close when the letters are made fatter.</summary>
    private static Lettering Poster(Material face, Material? rim)
    {
        // The measures hold for letters 100 high, and Finish scales them to the real height.
        // Without a rim material, as for the card letters, Rim stays null.
        var style = new SolidStyle(face) { Rim = rim, RimWidth = 3, Bevel = 6, OutlineWidth = 3, Depth = 5 };
        return new(Fonts.Rye, style)
        {
            Spacing = .1f,
            Finish = (canvas, letters) =>
            {
                // At a height of 50 the outline grows by 1.4 and the style is halved, so small and
                // large words keep the same proportions.
                float height = letters.TightBounds.Height;
                using var fat = Shapes.Grow(letters, height * .028f);
                Solid.Draw(canvas, fat, style.Scale(height / 100));
            },
        };
    }

    private static MachineSymbol Letter(string rank, Material color) => Plain(Motif.Word(rank, Poster(color, null)));

    /// <summary>Clear of the frame that lies over a winning cell.</summary>
    private static void DrawWord(
        SKCanvas canvas, MachineTheme look, SKRect cell, string word, float height, Material color) =>
        look.LoudWords(color).DrawByInk(canvas, word, Shapes.Box(cell.MidX, 156 - height / 2, cell.Width - 52, height));

    /// <summary>Inside the tent: its striped roof, the audience in the dark, and two spotlights.</summary>
    private static Scenery Ring(Scenery scenery, Material stripe, Material ground, Material podium) => scenery
        .Paint((canvas, screen) => Props.DrawCanopy(canvas, screen, stripe, ground))
        .Haze(.46f, .12f, "#e0140628")
        .Bokeh(50, 3, "#ffc850", "#ff70a0", "#60c8ff")
        .Shafts(.02f, .2f, "#40fff0c0")
        .Paint((canvas, screen) =>
        {
            // The cords, the podiums and the floor come after haze and shafts, so these don't veil
            // them. Only the vignette lies over everything.
            foreach (float y in (float[])[40, 100])
            {
                using var cord = Shapes.Sag(new(0, y), new(screen.Width, y), 44);
                Garland.DrawPennants(canvas, cord, 46, Props.Colors);
            }
            foreach (float x in (float[])[56, screen.Width - 56])
            {
                Rays.DrawGlow(canvas, new SKPoint(x, 640), 130, SKColor.Parse("#a0ffe0a0"));
                Props.DrawPodium(canvas, Shapes.Box(x, 742, 96, 48), podium);
            }
            // The floor begins at 1250 and reaches down to the end of the screen.
            DrawFloor(canvas, screen with { Top = 1250 });
        })
        .Vignette("#50000000");

    /// <summary>The sawdust of the ring, which only high windows show below the reels.</summary>
    private static void DrawFloor(SKCanvas canvas, SKRect floor)
    {
        using var sawdust = Paints.VerticalGradient(floor.Top, floor.Bottom, SKColor.Parse("#48200c"),
            SKColor.Parse("#e0a050"), SKColor.Parse("#80481c"));
        // The star is drawn in a square of 100 and stretched to 380 by 110, which lays it flat on
        // the ground. Its middle and that of the glow are both 116 below the floor's edge and have
        // to move together.
        using var star = Shapes.Stretch("M50 0L62 36H100L69 60L81 100L50 76L19 100L31 60L0 36H38Z",
            Shapes.Box(floor.MidX, floor.Top + 116, 380, 110));
        using var paint = Paints.Fill(SKColor.Parse("#b0c01828"));
        canvas.DrawRect(floor, sawdust);
        canvas.DrawPath(star, paint);
        Rays.DrawGlow(canvas, new SKPoint(floor.MidX, floor.Top + 116), 260, SKColor.Parse("#50fff0c0"));
    }

    /// <summary>
    /// The blur applies only to the wheel and the row of tents inside its lambda. The hills come
    /// later and stay sharp, which sets them in front.
    /// </summary>
    private static void Fairground(Scenery scenery) => scenery
        .Sky("#14083c", "#5c1878", "#e04068", "#ffb050")
        .Stars(70, 3, .4f)
        .Beams(.5f, .8f, 14, "#30fff0c0")
        .Blurred(2,
            far => far.Silhouette("ferris-wheel", .16f, .72f, .34f, "#58185c")
                .Row(.86f, .16f, "#38103c", "medieval-pavilion", "carousel"))
        .Hills(.84f, .02f, 2, "#38103c", "#14041c")
        .Bokeh(40, 5, "#ffc850", "#ff70a0")
        .Bunting(.04f, .06f, Props.Colors)
        .Vignette();
}
