/*
 * Builds the three contents of the console above the reels, one prefab each for the coffer's
 * gauge, the free spins and the respins, with the animations of the gauge and its star.
 * BuildConsole is the entry; it makes the pictures first, because the animations reuse the sprites
 * of the same props that go into the prefab. The Console helper gives all three the same size and
 * place, so offsets within them count from the same middle. The painted console beneath comes from
 * Hull, and ConsoleY ties the two together.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZazodezuViduvoz.ZazodezuViduvozLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

// What the console above the reels shows: the coffer's gauge, the free spins or the respins.
internal sealed partial class ZazodezuViduvoz
{
    /// <summary>
    /// Times are shares of the clip's length, here 2. The copy of the gauge that adds light flares
    /// four times, and the sparkles peak one after the other at .1, .2 and .3, then again half a
    /// clip later.
    /// </summary>
    private const string GaugeClips = """
        part body  gauge
        part shine gauge   add
        part star1 sparkle add @-250,-12
        part star2 sparkle add @-40,14
        part star3 sparkle add @170,-14
        anim full 2
          shine.alpha 0:0 .12:.9 .25:.1 .37:.9 .5:.1 .62:.9 .75:.1 .87:.9 1:0
          star1.scale 0:0 .1:1.2 .2:0 .5:0 .6:1.2 .7:0
          star2.scale .1:0 .2:1.2 .3:0 .6:0 .7:1.2 .8:0
          star3.scale .2:0 .3:1.2 .4:0 .7:0 .8:1.2 .9:0
        """;

    /// <summary>
    /// In catch, the shine has the same scale keys as the body, so it stays exactly over it. In
    /// open only the body turns, so the shine is kept invisible there.
    /// </summary>
    private const string StarClips = """
        part rays  rays add
        part body  star
        part shine star add
        anim catch .6
          body.scale  0:1 .2:1.5~out .55:.9 1:1
          shine.scale 0:1 .2:1.5~out .55:.9 1:1
          shine.alpha 0:0 .2:1 .7:0
          rays.scale  0:.1 1:.45~out
          rays.alpha  0:0 .2:1 1:0
        anim open 2
          body.scale  0:1 .2:1.9~back .8:1.9 1:1
          body.rotate 0:0 1:720
          shine.alpha 0:0
          rays.scale  0:.2 .3:.9~out 1:1
          rays.alpha  0:0 .15:1 .85:1 1:0
          rays.rotate 0:0 1:120~linear
        """;

    /// <summary>
    /// Nodes count upwards from the middle of the window, so this is half its height plus the rise
    /// that Hull uses to paint the console. Changing ConsoleRise moves both.
    /// </summary>
    private static float ConsoleY => Window.Height / 2 + Hull.ConsoleRise;

    private static void DrawFuel(SKCanvas canvas, SKRect box)
    {
        using var shape = Cuts.Pill(box.Shrink(1));
        Piece.Draw(canvas, shape, Material.Amber.Darker(-.08f), 12);
        // The clip keeps the stars within the pill, whose round ends leave the corners of the box
        // empty.
        Layers.Clipped(canvas, shape, () => Heavens.DrawStars(canvas, box, 90));
    }

    private void DrawGauge(SKCanvas canvas, SKRect box)
    {
        // The tube is 428 by 44 and lies 16 right of the middle. The fuel in BuildConsole is 418
        // by 34 at the same offset, which leaves a margin of 5 all round; change the two together.
        var tube = Shapes.Box(box.MidX + 16, box.MidY, 428, 44);
        Plaque.DrawDark(canvas, tube, Cuts.Pill, Material.Chrome, 4, Material.Sapphire.Darker(.1f));
        using var mark = Paints.Stroke(SKColor.Parse("#6040e0ff"), 2);
        // Ten parts need nine marks: the left edge of the first part is the end of the tube, so it
        // is skipped.
        foreach (var step in tube.Shrink(6).Split(10).Skip(1))
        {
            canvas.DrawLine(step.Left, step.Top + 6, step.Left, step.Bottom - 6, mark);
        }
        Theme.PlainWords.Draw(canvas, "COMET", Shapes.Box(box.MidX - 254, box.MidY - 11, 100, 16));
        Theme.PlainWords.Draw(canvas, "DUST", Shapes.Box(box.MidX - 254, box.MidY + 11, 100, 16));
        // The coffer is painted without its star, because the star is a prop of its own over it
        // that can be animated.
        Coffer.Draw(canvas, Shapes.Box(box.MidX + 280, box.MidY, 96, 72), hasStar: false);
    }

    private void BuildConsole()
    {
        var gauge = Prop("frame", 680, 84, DrawGauge);
        var star = Prop("star", 44, 44, (canvas, box) => Heavens.DrawStar(canvas, box.Shrink(4)));
        var fuel = Prop("Collect", 418, 34, DrawFuel);
        fuel.Get<Image>()!.Kind = ImageKind.Filled;
        Figure(Prefix + "animation__gauge",
            Acts(GaugeClips, [("gauge", gauge.Get<Image>()!.Sprite!)], "coin_map:full"));
        // The text after the colon names a clip in StarClips, so renaming catch or open there
        // means changing it here as well.
        Figure(Prefix + "animation__star",
            Acts(StarClips, [("star", star.Get<Image>()!.Sprite!)], "bonus_collect:catch", "coin_map_collect_1:open"));
        Prefab(Console("collection", gauge, fuel.At(16, 0), Label("Text", "", 300, 36, TextStyle.Button.At(30))
            .At(16, 0), star.At(280, -13)));

        Prefab(Console(
            "freespin",
            Picture("words", Words(Texture("free_spins_left"), "FREE SPINS LEFT", 440, 50)).At(-56, 0),
            Label("freespinLeft", "8", 110, 54, TextStyle.Button.At(50)).At(220, 0)));

        // The four pictures remaining_0 to remaining_3 lie on the same spot and differ only in the
        // count they show, so only one should be visible at a time.
        Prefab(Console(
            "remainging",
            [
                Weather("shower", Shower()).At(570, -200),
                Picture("words", Words(Texture("respins_left"), "RESPINS LEFT", 370, 50)).At(-116, 0),
                .. Enumerable.Range(0, 4)
                    .Select(left =>
                        Prop($"remaining_{left}", 230, 70, (canvas, box) => DrawRespins(canvas, box, left)).At(190, 0)),
            ]));
    }

    /// <summary>While the respins last, comets fall past the ship.</summary>
    private ParticleData Shower() => new("comets")
    {
        Sprite = Sprite(Texture("far_comet"), 110, 90,
            canvas => Heavens.DrawFarComet(canvas, new SKPoint(18, 72), 100)),
        Rate = 6,
        Loops = true,
        Life = new(.6f, .9f),
        Area = new(130, 340),
        IsBox = true,
        Direction = new(216, 216),
        Speed = new(90, 140),
        Scale = new(.6f, 1.1f),
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
    };

    /// <summary>Three lamps and the number of those that are lit.</summary>
    private void DrawRespins(SKCanvas canvas, SKRect box, int left)
    {
        // The first quarter of the box holds the number and the other three a lamp each.
        SKRect[] places = [.. box.Split(4)];
        Theme.PlainWords.DrawByInk(canvas, $"{left}", Shapes.Box(places[0].MidX, box.MidY, 44, 38));
        foreach (var (index, place) in places[1..].Index())
        {
            // With two respins left, lamps 0 and 1 are lit and lamp 2 is dark; with none left, all
            // stay dark. The glow is painted before the chrome ball, so only its halo remains.
            if (index < left)
            {
                Rays.DrawGlow(canvas, place.Center(), 30, SKColor.Parse("#30e0ff"));
            }
            Piece.DrawBall(canvas, place.Center(), 21, Material.Chrome);
            Piece.DrawBall(canvas, place.Center(), 17, index < left ? Material.Aqua.Darker(-.2f) : Material.Ebony);
        }
    }

    private static GameObject Console(string name, params ReadOnlySpan<GameObject> parts) =>
        Node(name, 680, 84).At(0, ConsoleY).With(parts).Untouchable();
}
