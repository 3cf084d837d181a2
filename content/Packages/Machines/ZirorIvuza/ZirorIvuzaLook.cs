/*
 * Defines how the machine looks: cell sizes, a day and a night theme, the symbols and the face for
 * its icon. Both themes send their own sky and colours through Garden, which paints the same
 * landscape from back to front with DrawPeaks and DrawGrove. Symbols hold drawing callbacks that
 * run later with the theme of the moment. Static fields are set in the order of the text, so Base
 * must stay above Free and Face, and Facts above ReelSet, which read them at once.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>Panda Path: a garden by a lake among steep hills, on a spring morning and under the full moon.</summary>
internal static class ZirorIvuzaLook
{
    public static readonly MachineLayout Cells = new() { CellWidth = 168, CellHeight = 158, Gap = 4, Y = 4 };

    public static readonly MachineTheme Base = new()
    {
        Title = "PANDA PATH",
        Letters = new Lettering(
            Fonts.Lobster,
            new SolidStyle(Material.Pearl)
            {
                Rim = Material.Rose.Darker(.16f),
                RimWidth = 7,
                Bevel = 5,
                OutlineWidth = 4,
                Depth = 7,
            })
        {
            IsMixedCase = true,
            Spacing = .03f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Lobster, Material.Gold)
        {
            Style = new(Material.Pearl) { RimWidth = 3.5f, Bevel = 7, Gloss = .2f, Depth = 4 },
        },
        Cabinet = new MoonGate(Material.Marble, Material.Jade.Darker(.12f),
            Material.Jade) { Reels = ("#e8c8a8", "#fff8ea") },
        Background = scenery => Garden(
            scenery.Sky("#58b8d8", "#b8e0e0", "#ffd8d0", "#ffe8b8").Sun(.17f, .27f, .07f, "#fff8e0"),
            mist: "#fff0e8", far: "#88b8c0", near: "#2c8878", dark: "#0c4038", lake: "#38a8a8"),
    };

    /// <summary>
    /// Takes over title, lettering and ranks from Base; only the cabinet and the background are
    /// replaced.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new MoonGate(Material.Marble.Darker(.14f), Material.Sapphire.Darker(.22f),
            Material.Violet) { Reels = ("#100830", "#3a2878") },
        Background = scenery => Garden(
            scenery.Sky("#060828", "#1c1c68", "#5a3c98", "#c070b0").Stars(160, 5).Glow(.86f, .24f, .3f, "#70c0c8ff")
                .Sun(.86f, .24f, .08f, "#fff8e0"),
            mist: "#9a80d0", far: "#40388c", near: "#181c58", dark: "#060824", lake: "#141850")
            .Bokeh(26, 2, "#ffc860", "#ff90c0"),
    };

    public static readonly MachineFacts Facts = new("ZirorIvuza");

    /// <summary>
    /// The position here is the symbol's id. ZirorIvuza's list of animations and its pay table
    /// pages depend on it, so a symbol that is moved or added needs changes there too.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZirorIvuza",
        Special(
            new SpecialSymbol("FREE", Motif.Icon("lotus").Zoomed(1.12f, -.04f), Material.Violet),
            $"Each line of three or more also wins {Facts.Data["spinsPerLine"]} free spins."),
        Still(Panda.Wild, "Stands for every symbol, even\u00a0the lotus. Comes\u00a0on reels 2 to 5."),
        Still(_ => Treasures.LuckSign()),
        Still(Treasures.Snake),
        Portrait(Motif.Icon("teapot").Zoomed(.94f), Material.Sapphire),
        new((canvas, _, _) => Treasures.DrawFan(canvas)),
        Medal(Motif.Icon("moon-cake").Zoomed(.9f), Material.Aqua),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"));

    public static readonly MachineFace Face =
        new("ZirorIvuza", Base, Panda.Face.Zoomed(1.05f, -.06f), "lotus", Motif.Emblem("scales", Material.Gold));

    /// <summary>
    /// The colours must be written as # and six digits, because an opacity is put in front of some:
    /// "#70" + "#fff0e8"[1..] gives "#70fff0e8". Fixed seeds give day and night the same hills.
    /// </summary>
    private static Scenery Garden(Scenery sky, string mist, string far, string near, string dark, string lake) => sky
        .Clouds(.05f, .5f, "#70" + mist[1..], seed: 6)
        .Blurred(3, hills => hills.Paint((canvas, screen) => DrawPeaks(canvas, screen, .42f, far, mist, seed: 2)))
        .Blurred(1.2f, hills => hills.Paint((canvas, screen) => DrawPeaks(canvas, screen, .26f, near, mist, seed: 7)))
        .Water(.7f, far, lake, "#90ffffff")
        .Haze(.7f, .05f, "#a0" + mist[1..])
        .Thing(Motif.Emblem("pagoda", Material.Lacquer), .858f, .8f, .2f, "#30" + far[1..])
        .Hills(.78f, .03f, 3, near, dark)
        .Paint(DrawGrove)
        .Vignette("#40000000");

    /// <summary>Steep, round hills whose feet are lost in mist.</summary>
    private static void DrawPeaks(SKCanvas canvas, SKRect screen, float height, string rock, string mist, int seed)
    {
        var random = new Random(seed);
        // A little below the .7 at which Garden places the water, which is painted later and so
        // covers the feet.
        float foot = screen.Height * .72f;
        // Steps are .1 to .22 of the height and a hill is .3 wide, so neighbours overlap and leave
        // no gap. On a screen 720 high that is 72 to 158 against 216.
        for (float x = 0; x < screen.Width + 60; x += screen.Height * (.1f + .12f * random.NextSingle()))
        {
            float rise = screen.Height * height * (.55f + .6f * random.NextSingle());
            // Box takes a centre, so half the rise is subtracted to set the hill's bottom on the
            // foot line.
            var box = Shapes.Box(x, foot - rise / 2, screen.Height * .3f, rise);
            using var peak =
                Shapes.Stretch("M0 100C16 84 18 52 26 38C30 10 40 0 52 0C66 0 68 24 72 40C84 50 82 84 100 100Z", box);
            // Naming the rock twice keeps the upper part solid; the colour turns to mist only
            // towards the foot.
            using var paint = Paints.VerticalGradient(box.Top, foot, SKColor.Parse(rock), SKColor.Parse(rock),
                SKColor.Parse(mist));
            canvas.DrawPath(peak, paint);
        }
    }

    /// <summary>Canes at both edges, which only wide windows show in full.</summary>
    private static void DrawGrove(SKCanvas canvas, SKRect screen)
    {
        float unit = screen.Height / 720;
        foreach (var (index, share) in ((float[])[.02f, .055f, .085f, .106f, .9f, .93f, .975f]).Index())
        {
            // Widths go 16, 21, 26 in turn, scaled to the screen. At 1.2 times its height the
            // canes run past both edges, so their ends stay hidden when they lean by a degree.
            var cane = Shapes.Box(screen.Width * share, screen.MidY, (16 + index % 3 * 5) * unit, screen.Height * 1.2f);
            var green = Material.Emerald.Darker(.12f + index % 2 * .1f);
            Layers.Turned(canvas, cane.Center(), index % 3 - 1, () => Posts.DrawBamboo(canvas, cane, green));
            // Nine leaves make three fans of three: leaf / 3 is a whole number and picks the
            // joint, leaf % 3 the place in the fan. Cane 1 has leaf 4 at .12 + .17 + .04 = .33 of
            // the height.
            for (int leaf = 0; leaf < 9; leaf++)
            {
                var joint = new SKPoint(cane.MidX, screen.Height * (.12f + leaf / 3 * .17f + index % 3 * .04f));
                // The fans change sides from joint to joint. On cane 1, leaf 4 gets 0 + 10 + 30 =
                // 40 degrees and leaf 7, one joint lower, 100 + 10 + 30 = 140.
                using var blade = Shapes.Place(
                    "M0 0C.3 -.14 .7 -.1 1 0C.7 .1 .3 .14 0 0Z", joint, 58 * unit,
                    (leaf / 3 + index) % 2 * 100 + 10 + leaf % 3 * 30);
                Piece.Draw(canvas, blade, green, 2);
            }
        }
    }

    /// <summary>A symbol at rest that is made of limbs.</summary>
    private static MachineSymbol Still(Func<MachineTheme, Limb[]> limbs, string text = "") =>
        new((canvas, theme, cell) => Puppet.DrawStill(canvas, cell, Cells.CellHeight, limbs(theme)), text);
}
