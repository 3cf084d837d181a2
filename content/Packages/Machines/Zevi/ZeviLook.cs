/*
 * Defines how this machine looks: three themes, the symbols of its reels and the face for its
 * poster. Free and Storm are copies of Base with another cabinet and background, and the three
 * backgrounds come from Summit, which lays the same peaks and clouds over a different sky. The
 * orbs share DrawOrb and differ in their glass. Static fields are set from top to bottom, so a
 * field built from another, such as Free from Base or ReelSet from LightningOrb, must stand below
 * it. The drawing lambdas run later, when something is painted, so the methods they call may stand
 * anywhere.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.Zevi;

/// <summary>Bolt Summit: a temple above the clouds, by day, at sunset and in a thunderstorm.</summary>
internal static class ZeviLook
{
    public static readonly SKColor Spark = SKColor.Parse("#58c8ff");

    /// <summary>
    /// Summit cuts the # off its light, shade and sun colours and puts an alpha in front, so these
    /// must be written as # and six digits: "#ffffff" becomes "#70ffffff" for the high clouds. With
    /// eight digits the result would no longer be a valid colour.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "BOLT SUMMIT",
        Letters = new Lettering(
            Fonts.CaesarDressing,
            new SolidStyle(Material.PolishedGold) { Rim = Material.Sapphire, RimWidth = 4, Bevel = 6, OutlineWidth = 3,
                Depth = 5 })
        {
            Spacing = .08f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.CaesarDressing, Material.Pearl)
        {
            // Blue would be lost on the reels.
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Ruby,
                ["K"] = Material.Amber,
                ["Q"] = Material.Rose,
                ["J"] = Material.Emerald,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4, Bevel = 7, OutlineWidth = 2.5f, Depth = 4 },
        },
        Cabinet = new CloudTemple(Material.Marble, Material.Sapphire) { Reels = ("#0a1c54", "#2450a8") },
        Background = scenery =>
            Summit(scenery.Sky("#0c3c9c", "#2a80dc", "#9cd4f8", "#fff0d8", "#7aa4dc"), "#ffffff", "#7c9cd8", "#fff4c8"),
    };

    /// <summary>
    /// The copy keeps the title, letters, fonts and ranks of Base, so a change to those reaches
    /// this theme as well. The last three colours also tint the haze, the beams and the glow, so
    /// they have to suit the sky beside them.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new CloudTemple(Material.Cream, Material.Violet) { Reels = ("#240838", "#6a2478"),
            Mist = ("#ffe0b8", "#a04880") },
        Background = scenery =>
            Summit(scenery.Sky("#1c0840", "#7a2070", "#f07040", "#ffc870", "#6a2860"), "#ffd0a0", "#80306c", "#ffc060"),
    };

    /// <summary>
    /// Face takes this theme too, so a change of its colours also shows on the poster.
    /// </summary>
    public static readonly MachineTheme Storm = Base with
    {
        Cabinet = new CloudTemple(Material.Marble.Darker(.2f), Material.Sapphire)
        {
            Reels = ("#060a20", "#16265c"),
            Mist = ("#8898c8", "#1c2450"),
        },
        Background = scenery =>
            Summit(scenery.Sky("#03040f", "#0e1440", "#28407c", "#1a2450", "#080c24"), "#6878b0", "#101638", "#3890f0"),
    };

    /// <summary>Holds coins or a jackpot.</summary>
    public static readonly MachineSymbol Orb = new((canvas, _, _) => DrawOrb(canvas, Material.Aqua));

    /// <summary>A lightning symbol that has been struck, and has room for its prize.</summary>
    public static readonly MachineSymbol StruckOrb = new((canvas, _, _) => DrawOrb(canvas, Material.Violet));

    /// <summary>
    /// The bolt is painted over the violet ball of StruckOrb, which stays without one for the
    /// moment when a prize takes its place.
    /// </summary>
    public static readonly MachineSymbol LightningOrb =
        StruckOrb.With((canvas, _, _) => DrawBolt(canvas, SymbolArt.Square.Shrink(10)));

    /// <summary>
    /// The place in this list counts: the scatter is 0, the wild 1, the plain orb 2, the wild with
    /// x2 on it 12, the lightning orb 13 and the ruby orb 14. Put a new symbol at the end, or the
    /// ones after it move up. The x2 is centred on (138, 36), so it covers x from 103 to 173 and y
    /// from 10 to 62.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "Zevi",
        Special(
            new("SCATTER", Motif.Emblem("greek-temple", Material.Pearl).Zoomed(.86f), Material.Amber),
            new MachineFacts("Zevi").FreeSpins),
        Portrait(ThunderGod.Portrait, Material.Aqua).WithWord("WILD", Material.Sapphire)
            with { Text = "Stands for every symbol but the scatter and the orbs." },
        Orb,
        Portrait(Motif.Icon("eagle").Zoomed(1.05f), Material.Ruby),
        Portrait(Motif.Emblem("pegasus", Material.Pearl), Material.Rose),
        Portrait(Motif.Icon("owl").Zoomed(1.3f, .14f), Material.Emerald),
        Medal(Motif.Emblem("lyre", Material.Gold).Zoomed(.82f), Material.Violet),
        Medal(Motif.Emblem("laurels", Material.Gold).Zoomed(.86f), Material.Jade),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Portrait(ThunderGod.Portrait, Material.Amber).WithWord("WILD", Material.Ruby).With((canvas, theme, _) =>
            theme.LoudWords(Material.Ruby).DrawByInk(canvas, "x2", Shapes.Box(138, 36, 70, 52))),
        LightningOrb,
        new((canvas, _, _) => DrawOrb(canvas, Material.Ruby)));

    /// <summary>The title stands on a dark cloud, since it would be lost on the god's chest.</summary>
    public static readonly MachineFace Face = new(
        "Zevi",
        Storm,
        ThunderGod.Whole.Zoomed(1.2f, .06f).With(new Motif(DrawStormCloud), .5f, .96f, 1.3f),
        "eagle",
        Motif.Emblem("pegasus", Material.Pearl))
    {
        IsPortrait = true,
        HasPoster = true,
    };

    public static void DrawBolt(SKCanvas canvas, SKRect box)
    {
        // The outline is drawn on a grid of 100 by 100 and fitted to the box, so the bolt can be
        // painted at different sizes.
        using var bolt = Shapes.FromSvg("M46 0H78L58 34H82L22 100L38 52H16Z", box);
        // The bevel follows the height, 6 for a box of 100, while the outline stays 2 wide at any
        // size.
        Solid.Draw(canvas, bolt,
            new SolidStyle(Material.PolishedGold) { Bevel = box.Height * .06f, OutlineWidth = 2, Glow = Spark });
    }

    /// <summary>
    /// Takes 27% of the height off the top and the bottom, so a box 100 high holds a cloud 46 high
    /// across its full width.
    /// </summary>
    private static void DrawStormCloud(SKCanvas canvas, SKRect box) => Vapour.DrawCloud(
        canvas, SKRect.Inflate(box, 0, -box.Height * .27f), SKColor.Parse("#48589c"), SKColor.Parse("#0c1030"), 2);

    /// <summary>
    /// A ball of glass with a storm in it, in a ring of gold. Its middle is dark enough for an amount.
    /// </summary>
    private static void DrawOrb(SKCanvas canvas, Material glass)
    {
        var middle = SymbolArt.Middle;
        // The ball reaches 76 and the ring begins at 74, so the gold covers the clipped edge of
        // the glass.
        using var ball = Shapes.Circle(middle, 76);
        using var ring = Shapes.Ring(middle, 84, 74);
        // The colours run from the middle to the rim, dark to light, which keeps the centre dark
        // behind an amount.
        using var depth = Paints.RadialGradient(
            middle, 76, glass.ColorAt(.06f), glass.ColorAt(.12f), glass.ColorAt(.26f), glass.ColorAt(.58f));
        // The white fades out at y 66, just before the oval below ends at 68, so the gloss has no
        // hard lower edge.
        using var gloss = Paints.VerticalGradient(20, 66, SKColors.White.Fade(.7f), SKColors.White.Fade(0));
        // The clip is needed because the lightning starts outside the ball; without it the ends
        // would stick out over the background.
        Layers.Clipped(canvas, ball, () =>
        {
            canvas.DrawPath(ball, depth);
            // Six steps of 1.05 radians make about one full turn, so the arcs stand evenly round
            // the ball.
            for (int arc = 0; arc < 6; arc++)
            {
                // Runs from radius 78 inwards to 54, turned by a further .7 radians, so the ends
                // of the arcs stay clear of the middle.
                Neon.DrawLightning(canvas, middle.Around(78, arc * 1.05f), middle.Around(54, arc * 1.05f + .7f),
                    glass.ColorAt(.5f), arc, 1.5f);
            }
        });
        canvas.DrawOval(middle.X, 44, 46, 24, gloss);
        Piece.Draw(canvas, ring, Material.Gold, 5);
        // The half step puts the gems on the diagonals, at 45, 135, 225 and 315 degrees, and 79 is
        // the middle of the ring between 74 and 84. They come last because they sit on the gold.
        for (int stud = 0; stud < 4; stud++)
        {
            Gem.Draw(canvas, middle.Around(79, (stud + .5f) * MathF.PI / 2), 9, 6, glass);
        }
    }

    /// <summary>Peaks with shrines on them rise from a sea of clouds, and light breaks out behind the god.</summary>
    private static Scenery Summit(Scenery sky, string light, string shade, string sun) => sky
        .Clouds(0, .4f, "#70" + light[1..])
        .Beams(.53f, .29f, 18, "#30" + sun[1..])
        .Glow(.53f, .29f, .5f, "#b0" + sun[1..])
        .Cloud(.08f, .12f, .6f, light, shade).Cloud(.95f, .17f, .55f, light, shade)
        .Blurred(1.2f, far => far.Mountains(.47f, .24f, 5, light, shade))
        .Thing(Motif.Emblem("greek-temple", Material.Marble), .9f, .442f, .16f, "#60" + shade[1..])
        .Haze(.47f, .16f, "#d0" + light[1..])
        .Clouds(.45f, 1.1f, light, 3, 2)
        .Cloud(.1f, .45f, .55f, light, shade).Cloud(.92f, .455f, .55f, light, shade)
        .Cloud(.25f, .83f, .9f, light, shade).Cloud(.8f, .87f, .9f, light, shade)
        .Vignette("#50000018");
}
