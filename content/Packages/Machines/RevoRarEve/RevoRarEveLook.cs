/*
 * Draws a machine that sets fire on the left against ice on the right: two themes, the reel
 * symbols and a face. The static fields are filled from top to bottom and later ones read earlier
 * ones, so Base must stay above Free, and Base and ReelSet above Face. The backgrounds and the
 * title get their join from DrawFadingIn, which lays the icy half over a complete fiery one.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>Flame &amp; Frost: a volcano faces a glacier, at dusk and under the northern lights.</summary>
internal static class RevoRarEveLook
{
    /// <summary>
    /// Letters keeps the settings of the fire element but leaves the painting to DrawTwinLetters,
    /// so that the title shows both elements. The keys of Faces match the four ranks at the end of
    /// ReelSet.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "FLAME & FROST",
        Letters = Element.Fire.Letters with { Finish = DrawTwinLetters },
        WordFont = Fonts.Righteous,
        Ranks = new RankStyle(Fonts.Righteous, Material.Silver)
        {
            // Red and blue belong to the symbols that the ladders count.
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Gold,
                ["K"] = Material.Violet,
                ["Q"] = Material.Rose,
                ["J"] = Material.Emerald,
            },
            Style = new(Material.Pearl) { RimWidth = 3.5f, Bevel = 11, Profile = BevelProfile.Chiselled, Depth = 5 },
        },
        Cabinet = new TwinGate { Reels = ("#c0060210", "#30060210") },
        Background = scenery => Meet(scenery, Volcano, Glacier),
    };

    /// <summary>
    /// Replaces just the cabinet and the background, so a change to the title, the letters or the
    /// ranks in Base reaches this theme too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new TwinGate { Reels = ("#b0300850", "#60701ca8") },
        Background = scenery => Meet(scenery, Eruption, NorthernLights),
    };

    /// <summary>
    /// The order matters, because Face takes its motif by position: index 6 is the orb of both
    /// halves, after the wheel, the plain wild, two orbs and two birds. A symbol put in before it
    /// would change the face without an error.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RevoRarEve",
        Halves(
            (canvas, element) => Wheels.DrawToken(canvas, element, new SKPoint(90, 88), 94),
            "Three or more win the choice of a wheel.")
            .With(Word("BONUS", Shapes.Box(90, 146, 168, 44))),
        new MachineSymbol(DrawWild, "Stands for all but wheels and orbs.")
            .With(Word("WILD", Shapes.Box(90, 140, 170, 48))),
        Orb(Element.Fire),
        Orb(Element.Ice),
        WildBird(Element.Fire),
        WildBird(Element.Ice),
        Halves((canvas, element) => element.DrawOrb(canvas, SymbolArt.Middle, 88), "Counts as fire and as ice."),
        Portrait(Motif.Emblem("spiked-dragon-head", Material.PolishedGold).Zoomed(1.04f), Material.Violet.Darker(.08f)),
        Portrait(Wolf.Bust, Material.Emerald.Darker(.12f)),
        Portrait(Motif.Icon("crown").Zoomed(.96f), Material.Rose.Darker(.16f)),
        Portrait(Motif.Icon("crossed-swords").Zoomed(.98f), Material.Iron),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"));

    public static readonly MachineFace Face = new(
        "RevoRarEve", Base, ReelSet[6].AsMotif(Base), Bird.Whole(Element.Fire).Zoomed(1.3f),
        Bird.Whole(Element.Ice).Zoomed(1.3f));

    /// <summary>The land of one element alone, behind its wheel.</summary>
    public static Action<Scenery> LandOf(Element element) => element.IsFire ? Eruption : NorthernLights;

    /// <summary>The title's thin letters would be lost on a picture, so the words on symbols have heavy ones.</summary>
    private static Action<SKCanvas, MachineTheme, SKRect> Word(string word, SKRect box) => (canvas, _, _) =>
        new Lettering(Fonts.TitanOne,
            new SolidStyle(Material.PolishedGold.Darker(-.1f)) { Bevel = 7, OutlineWidth = 11, Depth = 6 })
        {
            Spacing = .05f,
        }.DrawByInk(canvas, word, box);

    private static MachineSymbol Halves(Action<SKCanvas, Element> draw, string text) =>
        new((canvas, _, _) => Element.DrawHalves(canvas, SymbolArt.Middle.X, element => draw(canvas, element)), text);

    private static MachineSymbol Orb(Element element) =>
        new((canvas, _, _) => element.DrawOrb(canvas, SymbolArt.Middle, 88), $"Counts as {element.Name}.");

    /// <summary>
    /// The tile takes the cabinet of the theme it is drawn with and changes only its trim, so the
    /// same symbol suits Base and Free.
    /// </summary>
    private static MachineSymbol WildBird(Element element) => new(
        (canvas, theme, cell) =>
        {
            (theme.Cabinet with { Trim = element.Metal }).DrawTile(
                canvas, cell.Shrink(4), element.Deep.Darker(.16f),
                () => Bird.Bust(element).Draw(canvas, Shapes.Box(90, 76, 200, 180)));
            // Word and sign come after the tile, so they lie over it. Boxes are given by their
            // centre: the word spans x 48 to 184 and the sign -26 to 46, so they stay 2 apart.
            Word("WILD", Shapes.Box(116, 143, 136, 44))(canvas, theme, cell);
            element.Sign.Draw(canvas, Shapes.Box(10, 140, 72, 72));
        },
        $"Wild, and counts as {element.Name}.");

    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell) =>
        (theme.Cabinet with { Trim = Material.Gold }).DrawTile(canvas, cell.Shrink(4), Material.Gold, () =>
            Gem.Draw(canvas, new SKPoint(90, 76), 66, 8, Material.Violet));

    /// <summary>Letters that burn on the left and freeze towards the right.</summary>
    private static void DrawTwinLetters(SKCanvas canvas, SKPath letters)
    {
        var ink = letters.TightBounds;
        // Letters lower than 90 get a finer style, and higher ones keep the full size: 45 gives
        // .5, and 180 gives 1.
        float scale = Math.Min(ink.Height / 90, 1);
        Solid.Draw(canvas, letters, Element.Fire.Letters.Style.Scale(scale));
        // The fire letters stay whole underneath. The ice letters come in across 12% of the ink's
        // width: for ink 500 wide, from 30 left of its middle to 30 right of it.
        DrawFadingIn(canvas, ink.MidX - ink.Width * .06f, ink.MidX + ink.Width * .06f, () =>
            Solid.Draw(canvas, letters, Element.Ice.Letters.Style.Scale(scale)));
    }

    /// <summary>What is drawn is unseen left of one place, and whole right of another.</summary>
    private static void DrawFadingIn(SKCanvas canvas, float from, float to, Action draw) =>
        Layers.Faded(canvas, 1, () =>
        {
            // Clamp carries the end colours on past both points, so the mask is empty left of the
            // first and full right of the second. Only the ramp's alpha counts for DstIn.
            using var ramp = SKShader.CreateLinearGradient(
                new SKPoint(from, 0),
                new SKPoint(to, 0),
                [SKColors.Transparent, SKColors.White],
                SKShaderTileMode.Clamp);
            using var mask = new SKPaint { Shader = ramp, BlendMode = SKBlendMode.DstIn };
            draw();
            // DstIn multiplies what is already on the layer by the mask's alpha, so this must come
            // after the drawing. Without a layer of its own, the mask would also wipe out the
            // picture below.
            canvas.DrawPaint(mask);
        });

    private static void Meet(Scenery scenery, Action<Scenery> left, Action<Scenery> right)
    {
        // The left land fills the whole screen first, because the right one is unseen up to 40% of
        // the width and blends until 60%.
        left(scenery);
        scenery.Paint((canvas, screen) =>
            DrawFadingIn(canvas, screen.Width * .4f, screen.Width * .6f, () => right(scenery)));
    }

    private static void Volcano(Scenery scenery) => Burn(scenery.Sky("#1c0410", "#701410", "#e85a14", "#ffb838"), .16f);

    private static void Eruption(Scenery scenery) =>
        Burn(scenery.Sky("#08020c", "#30061c", "#90101c", "#ff5a10").Shafts(.16f, .42f, "#70ff8020", -90, 90), .3f);

    private static void Glacier(Scenery scenery) =>
        Freeze(scenery.Sky("#061040", "#14489c", "#58b0e8", "#d0f4ff")
            .Stars(70, 3, .3f)
            .Clouds(.1f, .5f, "#50d8f0ff", 5));

    private static void NorthernLights(Scenery scenery) => Freeze(scenery
        .Sky("#02041c", "#081850", "#14508c", "#48b8c8")
        .Stars(160, 4)
        .Clouds(.02f, .5f, "#b030ffb0", 2, .25f)
        .Clouds(0, .3f, "#70c060ff", 6, .3f));

    /// <param name="plume">How high the fire stands over the crater, as a share of the screen.</param>
    private static void Burn(Scenery sky, float plume) => sky
        .Clouds(0, .4f, "#b0180408", 3)
        .Blurred(2, far => far.Mountains(.74f, .22f, 4, "#80241c", "#300810"))
        .Glow(.16f, .42f, .34f, "#c0ff7018")
        .Paint((canvas, screen) => DrawCone(canvas, screen, plume))
        .Water(.8f, "#ffa010", "#e02800", "#fff0a0")
        .Clouds(.76f, 1.1f, "#ff280404", 7, 9)
        .Clouds(.8f, 1.1f, "#e0400804", 11, 6)
        .Haze(.79f, .06f, "#80ff9020")
        .Mountains(1.04f, .17f, 8, "#38100c", "#0c0204")
        .Vignette("#60000000");

    private static void Freeze(Scenery sky) => sky
        .Blurred(1, far => far.Mountains(.7f, .36f, 2, "#f0faff", "#4078c0"))
        .Haze(.68f, .1f, "#90c8ecff")
        .Mountains(.86f, .24f, 6, "#b8e4ff", "#1c4c9c")
        .Water(.82f, "#88d0f8", "#123c8c", "#ffffff")
        .Paint((canvas, screen) =>
        {
            // The cluster at .895 is painted last and so stands before the tall one at the edge.
            // All three centres lie right of .6, where Meet shows this land whole.
            foreach (var (x, height) in ((float, float)[])[(.97f, .4f), (.68f, .2f), (.895f, .3f)])
            {
                Crystals.DrawCluster(
                    canvas, new SKPoint(screen.Width * x, screen.Height * .92f), screen.Height * height, Material.Ice);
            }
        })
        .Vignette("#60000010");

    /// <summary>
    /// Width and height both follow the screen's height, so the mountain keeps its shape and only
    /// its place follows the width. At 1600 by 900 the box ends at x = 616, before the 640 where
    /// Meet begins to blend.
    /// </summary>
    private static void DrawCone(SKCanvas canvas, SKRect screen, float plume)
    {
        var box = Shapes.Box(screen.Width * .16f, screen.Height * .62f, screen.Height * .8f, screen.Height * .4f);
        using var cone = Shapes.Stretch("M0 100Q32 66 44 0L48 4L52 1L56 2Q68 66 100 100Z", box);
        using var lava = Shapes.Stretch(
            "M48 4Q49 22 45 36T38 70L30 96M52 3Q53 26 57 42T60 76L66 98M46 32Q52 54 49 72T50 98", box);
        // The flames reach 16 below the crater's edge, and the cone, drawn after them, hides their
        // foot. At 900 high, a plume of .16 rises 144 above the crater, and one of .3 rises 270.
        var flames = new SKRect(
            box.MidX - box.Width * .085f, box.Top - screen.Height * plume, box.MidX + box.Width * .085f, box.Top + 16);
        Vapour.DrawFlames(canvas, flames, Element.Fire.Bright);
        Emboss.Draw(canvas, cone,
            Material.Matte(Grain.Stone, "#0c0204", "#20080a", "#3c1210", "#5c2014", "#90381c", "#e07030"), 30);
        Neon.Draw(canvas, lava, Element.Fire.Glow, 3);
    }
}
