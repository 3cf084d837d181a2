/*
 * Holds the machine's two themes, its reel symbols, its icon face and its jackpot, which the
 * machine's package reads. Free is a copy of Base with another cabinet and background, and both
 * backgrounds run through Forest with their own sky and colours. The private Draw methods are
 * handed over as delegates and paint when a symbol or flare is drawn. Base, ReelSet and the fields
 * that read them are set from top to bottom, so their order matters.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>Canopy Volts: a rain forest in a thunderstorm, and at night, when its leaves glow.</summary>
internal static class RudovAdiraLook
{
    /// <summary>The ground of the wild.</summary>
    public static readonly Material Volt = Material.Of("#b4e010");

    /// <summary>
    /// Free, Face and the jackpot start from this theme, so a change here reaches them unless they
    /// replace the value.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "CANOPY VOLTS",
        Letters = new Lettering(Fonts.Bangers, new SolidStyle(Material.Of("#ffe83a") with { Horizon = .16f })
        {
            Rim = Material.Emerald.Darker(.2f),
            RimWidth = 7,
            Bevel = 6,
            OutlineWidth = 4,
            Depth = 8,
        })
        {
            Spacing = .1f,
        },
        Ranks = new RankStyle(Fonts.Bangers, Material.Cream)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Ruby,
                ["K"] = Material.Amber,
                ["Q"] = Material.Rose,
                ["J"] = Material.Of("#8cd020"),
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 3.5f, Bevel = 9, Depth = 6 },
        },
        Cabinet = new Canopy(Material.Emerald, Material.Rose, Material.Jade) { Reels = ("#02140e", "#0a4632") },
        Background =
            scenery => Forest(scenery.Sky("#0c1c30", "#28506a", "#6ab0a4", "#b8e8b0"), "#2c7a68", "#0c3c2c", "#a8e8d0"),
    };

    /// <summary>
    /// The title, letters and ranks stay those of Base. The stars and the moon-like disc are added
    /// to the sky before Forest, so clouds and trees cover them, while the bokeh comes after it and
    /// floats in front of everything.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Canopy(Material.Aqua, Material.Violet, Material.Sapphire) { Reels = ("#08042a", "#2c1c78") },
        Background = scenery => Forest(
            scenery.Sky("#06021c", "#241060", "#6a2ca8", "#e070c0").Stars(120, 5).Sun(.875f, .27f, .06f, "#f0e8ff"),
            "#40288c", "#100838", "#b890ff").Bokeh(30, 6, "#60ffe0", "#e0ff70"),
    };

    /// <summary>
    /// The order counts: Jackpot takes the orb as number 2, and the pay table cuts its pages by
    /// index. A symbol put in anywhere but at the end shifts those numbers.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RudovAdira",
        new(DrawDrum, new MachineFacts("RudovAdira").FreeSpins),
        new MachineSymbol(DrawWild, "On reels 2 to 5. Stands for all but drums and orbs.")
            .WithWord("WILD", Material.Ruby),
        new((canvas, _, _) => DrawOrb(canvas), "Six or more orbs hold and spin for coins and jackpots."),
        Portrait(Tiger.Portrait, Material.Ruby),
        Portrait(Macaw.Bust, Material.Sapphire),
        Portrait(Boa.Whole, Material.Violet),
        Portrait(Frog.Whole, Material.Amber),
        Plain(Motif.Icon("pineapple").Turned(-14).Zoomed(1.08f).With("banana", .74f, .66f, .66f)),
        Leafy("A"),
        Leafy("K"),
        Leafy("Q"),
        Leafy("J"));

    /// <summary>
    /// A beat of .7 turns one hand by 42 degrees and leaves the other on the drum.
    /// </summary>
    public static readonly MachineFace Face =
        new("RudovAdira", Base, Gorilla.Drumming(.7f).Zoomed(1.15f), Tiger.Head, Macaw.Whole);

    /// <summary>Orbs rain from a crown of leaves that glow in the storm.</summary>
    public static JackpotMatter Jackpot => new(
        ReelSet[2].AsMotif(Base).With(Motif.Emblem("power-lightning", Material.PolishedGold), size: .6f),
        "#40f070", JackpotFlow.Falling)
    {
        Flare = new Motif(DrawGlowingLeaves),
        Guests = (Gorilla.Bust, Tiger.Head),
    };

    /// <summary>The wild's tile is golden, where the others are wooden.</summary>
    public static Cabinet Gilded => Base.Cabinet with { Trim = Material.Gold };

    /// <summary>It swells by a fifth when it wins, and the narrow cell keeps its word apart from a neighbour's.</summary>
    private static void DrawDrum(SKCanvas canvas, MachineTheme theme, SKRect cell) => SymbolArt.DrawSpecial(
        canvas, theme, SKRect.Inflate(cell, -18, 0), new SpecialSymbol("SCATTER", "long-drum", Material.Rose));

    /// <summary>
    /// Only the tile follows the cell's size. The star and the gorilla have fixed places around x =
    /// 90, and the star comes first so that it shines from behind him.
    /// </summary>
    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell) =>
        Gilded.DrawTile(canvas, cell.Shrink(3), Volt, () =>
        {
            Thunder.DrawStar(canvas, new SKPoint(90, 70), 40, 130, 8, Thunder.Blue, 3);
            Gorilla.Bust.Draw(canvas, Shapes.Box(90, 68, 146, 146));
        });

    private static void DrawGlowingLeaves(SKCanvas canvas, SKRect box)
    {
        var center = box.Center();
        // The stretch about the centre makes an ellipse of the round glow, twice as wide as it is
        // high. It has to be undone before the leaves, or they would be stretched as well.
        canvas.Save();
        canvas.Scale(2, 1, center.X, center.Y);
        Rays.DrawGlow(canvas, center, box.Height / 2, SKColor.Parse("#30e070"));
        canvas.Restore();
        // An even number lets the two kinds of leaf alternate all the way round. With an odd one,
        // two of the same kind would meet where the ring closes.
        const int leaves = 14;
        for (int leaf = 0; leaf < leaves; leaf++)
        {
            // The half step leaves a gap at the far left and right and puts a leaf straight below
            // and above the centre. Leaf 0 stands at about 12.9 degrees, leaf 3 at 90 and leaf 10
            // at 270.
            float angle = (leaf + .5f) * MathF.Tau / leaves;
            var place = new SKPoint(
                center.X + MathF.Cos(angle) * box.Width * .4f, center.Y + MathF.Sin(angle) * box.Height * .34f);
            // Each leaf turns with its place on the ring, plus 45 degrees: leaf 3, at the bottom,
            // is turned by 135.
            Layers.Turned(canvas, place, float.RadiansToDegrees(angle) + 45, () =>
                Motif.NeonEmblem(leaf % 2 == 0 ? "monstera-leaf" : "fern", SKColor.Parse("#50ff80"))
                    .Draw(canvas, Shapes.Square(place, 54)));
        }
    }

    /// <summary>A rank in front of a leaf.</summary>
    private static MachineSymbol Leafy(string rank) => new MachineSymbol((canvas, _, _) =>
        Ornament.Draw(canvas, "monstera-leaf", Shapes.Box(104, 100, 124, 124), Material.Emerald.Darker(.24f)))
        .With(Rank(rank).Draw);

    /// <summary>
    /// Paints from back to front, so the order of the calls is the depth: clouds and lightning,
    /// blurred mountains, haze, less blurred hills, and a sharp foreground. The colours must be
    /// written as # and six digits, because the haze and the large palm cut off the # and put an
    /// alpha in front: "#a8e8d0" becomes "#90a8e8d0".
    /// </summary>
    private static Scenery Forest(Scenery sky, string far, string near, string mist) => sky
        .Clouds(0, .42f, "#c0081020", seed: 3)
        .Paint((canvas, screen) => Neon.DrawLightning(
            canvas, new SKPoint(screen.Width * .9f, 0), new SKPoint(screen.Width * .85f, screen.Height * .6f),
            Thunder.Blue, 5))
        .Blurred(2.5f, ridge => ridge.Mountains(.66f, .26f, 7, far, near).Row(.7f, .2f, far, "palm-tree"))
        .Haze(.68f, .16f, "#90" + mist[1..])
        .Blurred(1, trees => trees.Hills(.8f, .08f, 4, far, near).Row(.9f, .36f, near, "palm-tree", "fern"))
        .Thing("palm-tree", .87f, .94f, .46f, "#60" + near[1..])
        .Row(1.02f, .2f, "#03120c", "monstera-leaf", "fern")
        .Vignette("#60000000");

    /// <summary>A glass ball full of lightning in a golden ring; its dark middle takes the value.</summary>
    private static void DrawOrb(SKCanvas canvas)
    {
        var center = new SKPoint(87, 94);
        using var ball = Shapes.Circle(center, 76);
        using var ring = Shapes.Ring(center, 82, 74);
        using var glass = Paints.RadialGradient(
            center, 76, SKColor.Parse("#060a40"), SKColor.Parse("#101c88"), SKColor.Parse("#2860f0"),
            SKColor.Parse("#80e8ff"));
        // The shine runs from y = 24 to y = 70 and is clear at its lower end, so the oval, which
        // reaches from 24 to 72, shows no edge there.
        using var shine = Paints.VerticalGradient(center.Y - 70, center.Y - 24, SKColors.White.Fade(.6f),
            SKColors.White.Fade(0));
        Rays.DrawGlow(canvas, center, 104, Thunder.Blue);
        canvas.DrawPath(ball, glass);
        // The star's points reach 84 and the ball only 76, so the clip keeps the lightning inside
        // the glass.
        Layers.Clipped(canvas, ball, () => Thunder.DrawStar(canvas, center, 34, 84, 8, Thunder.Blue, 2.2f));
        canvas.DrawOval(center.X, center.Y - 46, 46, 24, shine);
        // The ring comes last. It spans 74 to 82 and so covers the rim of the ball at 76, where
        // the lightning is cut off.
        Piece.Draw(canvas, ring, Material.Gold, 4);
    }
}
