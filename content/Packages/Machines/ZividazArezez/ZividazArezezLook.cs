/*
 * Defines how the machine looks: the themes of the base and the free game, the reel symbols, the
 * wild's moving limbs, the burning chillies and the icon's face. Static fields are initialised
 * from top to bottom, and several take earlier ones by value: Free copies Base, Scatter comes from
 * Moon, ReelSet holds Scatter and Face holds Base, so that order must stay. Code inside a drawing
 * lambda runs only when it draws. Desert paints the scenery of both themes from a few colours, and
 * DrawCraters marks the moon in it.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>
/// Chilli Dial: a grill in the desert under a white moon. In the free game it burns blue under a red one.
/// </summary>
internal static class ZividazArezezLook
{
    /// <summary>
    /// Faces has a key for each rank that ReelSet passes to Letter, spelled the same way, so a new
    /// rank needs its entry here to get a colour of its own.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "CHILLI DIAL",
        Letters = new Lettering(Fonts.Bungee, new SolidStyle(Material.Fire with { FaceTone = .68f, Horizon = .18f })
        {
            Rim = Material.Lacquer,
            RimWidth = 6,
            Bevel = 7,
            OutlineWidth = 4,
            Depth = 7,
        })
        {
            Spacing = .12f,
        },
        Ranks = new RankStyle(Fonts.Bungee, Material.Iron.Darker(-.1f))
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Gold,
                ["K"] = Material.Rose,
                ["Q"] = Material.Violet,
                ["J"] = Material.Emerald,
                ["10"] = Material.Aqua,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4, Bevel = 7, Gloss = .2f, Depth = 7 },
        },
        Cabinet = new Smoker(Material.Fire, Material.Copper, Material.Of("#38407c")) { Reels = ("#08081a", "#20244c") },
        Background = scenery => Desert(
            scenery.Sky("#040828", "#0c2464", "#1c5c9c", "#58b0c0"), "#f0f8ff", "#2c4488", "#101844", "#50ff7820"),
    };

    /// <summary>
    /// Only the cabinet and the scenery are replaced. Title, letters and ranks are the same objects
    /// as in Base, so a change there shows in both games.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Smoker(Flames.Blue, Material.Gold, Material.Lacquer) { Reels = ("#1c0408", "#581020") },
        Background = scenery => Desert(
            scenery.Sky("#1c0420", "#680c38", "#d03828", "#ffa040"), "#ffc890", "#802038", "#34081c", "#5030a0ff"),
    };

    public static readonly MachineSymbol Moon = new(DrawMoon);

    public static readonly MachineSymbol Scatter = Moon.WithNarrowWord("SCATTER", Material.Sapphire);

    /// <summary>
    /// The wild's still picture is drawn from the same limbs that Wild gives for its movement, so
    /// both change together.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZividazArezez",
        Scatter,
        new((canvas, _, _) => Puppet.DrawStill(canvas, SymbolArt.Square, SymbolArt.Size, Wild)),
        Portrait(Motif.Icon("fox").Zoomed(1.06f, .03f), Material.Sapphire),
        Portrait(Motif.Icon("owl").Zoomed(1.4f, .22f), Material.Gold),
        Portrait(Motif.Icon("scorpion").Zoomed(1.02f, .02f), Material.Emerald),
        Portrait(Motif.Icon("lizard").Turned(-50).Zoomed(1.14f), Material.Rose),
        Medal(Motif.Icon("cut-of-meat").Zoomed(.96f), Material.Ebony),
        Medal(Motif.Icon("ear-of-corn"), Material.Ebony),
        Letter("A"),
        Letter("K"),
        Letter("Q"),
        Letter("J"),
        Letter("10"));

    public static readonly MachineFace Face = new(
        "ZividazArezez",
        Base,
        Cook.Whole.Zoomed(1.2f),
        Chillies.Burning(Chillies.Red, Material.Fire),
        Dial.Picture);

    /// <summary>The cook on his tile, measured from its middle. His face and his hat move.</summary>
    public static Limb[] Wild
    {
        get
        {
            // The tile's middle is the origin, so it spans y from -87 to 87. The word, 46 high
            // around y 58, ends at 81 and stays inside.
            var tile = Shapes.Box(0, 0, 212, 174);
            var word = Shapes.Box(0, 58, 170, 46);
            // The trunk is painted into the tile as part of one limb, while those of the head stay
            // separate so that they can move. The word comes last and lies over them, but hangs on
            // the body and follows it.
            return
            [
                new Limb("body", tile, canvas => (Base.Cabinet with { Trim = Material.Gold }).DrawTile(
                    canvas, tile, Material.Violet, () =>
                        Puppet.DrawStill(canvas, tile, 174, Cook.Trunk.Select(Shrunk)))),
                .. Cook.Head.Select(Shrunk),
                new Limb("word", word, canvas =>
                    Base.LoudWords(Material.Ruby).DrawByInk(canvas, "WILD", word, arch: -.08f)).On("body"),
            ];

            // Trunk and head go through the same scale of .6 and the same shift of 20, which keeps
            // them joined.
            static Limb Shrunk(Limb limb) => limb.Placed(.6f, 0, 20);
        }
    }

    /// <summary>A burning chilli. The blue one is wild as well.</summary>
    /// <param name="phase">From 0 to 1 it flickers once.</param>
    public static MachineSymbol Fire(bool isWild, float phase = 0)
    {
        var (skin, fire) = isWild ? (Chillies.Yellow, Flames.Blue) : (Chillies.Red, Material.Fire);
        var symbol = new MachineSymbol((canvas, _, _) =>
        {
            Rays.DrawGlow(canvas, SymbolArt.Middle, 96, fire.ColorAt(.4f));
            // The wild chilli gets a box of its own, ending at y 149, to make room for its word.
            Chillies.Burning(skin, fire, phase).Draw(canvas, isWild ? Shapes.Box(90, 74, 150, 150) : SymbolArt.Square);
        });
        return isWild ? symbol.WithWord("WILD", Material.Ruby) : symbol;
    }

    /// <summary>
    /// The lettering comes from the theme that is passed in at drawing time, so one symbol serves
    /// both games.
    /// </summary>
    private static MachineSymbol Letter(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 140, 102)));

    /// <summary>A coyote howls before the full moon.</summary>
    private static void DrawMoon(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        var center = new SKPoint(90, 86);
        using var disc = Shapes.Circle(center, 78);
        using var ring = Shapes.Ring(center, 84, 76);
        using var light = Paints.RadialGradient(
            new SKPoint(76, 60), 110, SKColors.White, SKColor.Parse("#fff8d0"), SKColor.Parse("#88c0f0"));
        using var dark = Paints.VerticalGradient(20, 150, SKColor.Parse("#28348c"), SKColor.Parse("#080c30"));
        using var coyote = Shapes.FromSvg(
            "M124 22L128 29L117 43L130 38L130 46L116 62Q124 84 114 104L116 134H124V142H52Q28 140 26 116Q38 128 54 128"
            + "Q50 102 72 84Q80 74 80 64L64 62L80 52L72 42L92 42Q104 38 110 32Z");
        Rays.DrawGlow(canvas, center, 104, SKColor.Parse("#70b8ff"));
        canvas.DrawPath(disc, light);
        // The hill's oval runs from x -10 to 190, well past the disc, and only the clip cuts it to
        // the moon's round. It shares its gradient with the coyote, so that the two join into one
        // dark shape.
        Layers.Clipped(canvas, disc, () =>
        {
            canvas.DrawPath(coyote, dark);
            canvas.DrawOval(90, 166, 100, 32, dark);
        });
        // The ring reaches from radius 76 to 84 across the disc's edge at 78. Drawn last, it hides
        // that edge and the cut of the clip.
        Piece.Draw(canvas, ring, Material.Silver, 4);
    }

    /// <summary>
    /// Positions and sizes are shares of the radius. The crater that reaches farthest has its
    /// middle at about .60 and a size of .13, so it ends at .73 and all four stay inside the disc.
    /// </summary>
    private static void DrawCraters(SKCanvas canvas, SKPoint center, float radius)
    {
        using var shade = Paints.Soft(SKColor.Parse("#30203060"), radius * .04f);
        (float X, float Y, float Size)[] craters =
            [(-.35f, -.3f, .26f), (.3f, .1f, .34f), (-.25f, .5f, .16f), (.25f, -.55f, .13f)];
        foreach (var (x, y, size) in craters)
        {
            canvas.DrawCircle(center.X + x * radius, center.Y + y * radius, size * radius, shade);
        }
    }

    /// <summary>
    /// The colours moon and near need six digits and no alpha, as a new alpha is put before their
    /// digits: #f0f8ff becomes #40f0f8ff for the haze. Firelight brings its own, as in #50ff7820.
    /// Sun and Paint repeat the same place and size, .858, .22 and .066, and must change together;
    /// on a screen of 1600 by 720 that is a radius of 47.5 around (1373, 158). The craters follow
    /// the moon directly, so that they lie on it and the hills come after both.
    /// </summary>
    private static Scenery Desert(Scenery sky, string moon, string far, string near, string firelight) => sky
        .Stars(260, 4, .6f)
        .Clouds(.1f, .5f, "#28ffffff", seed: 5)
        .Sun(.858f, .22f, .066f, moon)
        .Paint((canvas, screen) =>
            DrawCraters(canvas, new SKPoint(screen.Width * .858f, screen.Height * .22f), screen.Height * .066f))
        .Blurred(1.5f, mesas => mesas.Hills(.56f, .3f, 11, far, near, terraces: 3))
        .Haze(.7f, .12f, "#40" + moon[1..])
        .Hills(.78f, .07f, 4, far, near)
        .Thing(Cook.Saguaro, .868f, .84f, .36f, "#90" + near[1..])
        .Thing(Cook.Saguaro, .05f, .84f, .36f, "#b0" + near[1..])
        .Thing(Cook.Saguaro, .965f, .78f, .22f, "#c0" + near[1..])
        .Thing(Cook.PricklyPear, .92f, .9f, .15f, "#70" + near[1..])
        .Glow(.53f, .82f, .8f, firelight)
        .Vignette("#60000000");
}
