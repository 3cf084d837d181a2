/*
 * Builds a tortoise with a woven bowl on its back that fills up in five states. Limbs stacks glow,
 * Tortoise, the bowl's mouth, the heaps and the basket, and adds tassels, glints and the treasure
 * that leaps out. Acts writes a loop and a collect act for each state and one win act, and
 * Heaps.UpTo supplies the tracks of the heaps in each. Build registers both as one character,
 * while Brimming shows the same limbs as a still with the last heap made visible.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>
/// A bowl woven of canes, in five states, and the old tortoise that carries it. Its feet stand at the origin.
/// </summary>
internal sealed class TreasureBowl() : Package("ZorerAvarAdaru")
{
    /// <summary>The height of its mouth above its foot.</summary>
    public const float Mouth = 196;

    /// <summary>
    /// Sets how many heaps and pairs of acts are made. The last heap is also called heap5 by name
    /// in Acts and Brimming, so this number can't change alone.
    /// </summary>
    private const int States = 5;

    /// <summary>
    /// Used both as the basket's outline and as the clip for its canes, so the weave always fits
    /// the shape.
    /// </summary>
    private const string Basket = "M-150 -192 C-147 -122 -108 -88 -66 -84 Q0 -72 66 -84 C108 -88 147 -122 150 -192 Q0 "
        + "-146 -150 -192Z";

    private static readonly Material Scales =
        Material.Enamel("#1c3410", "#3c6420", "#6a9438", "#a0c45c", "#cce68c",
            "#f4ffd4") with { Highlight = .2f, Reflection = 0 };

    private static readonly Material Horn =
        Material.Enamel("#04241c", "#0a4a38", "#14785a", "#2cac80", "#70dcae",
            "#d0ffe8") with { Highlight = .5f, Reflection = 0 };

    private static readonly SolidStyle Skin = new(Scales) { Bevel = 12, OutlineWidth = 2.5f };
    private static readonly SolidStyle Shell = new(Horn) { Bevel = 26, OutlineWidth = 2.5f };
    private static readonly SolidStyle Weave = new(Bamboo.Cane.Darker(.1f)) { Bevel = 30, OutlineWidth = 2.5f };
    private static readonly SolidStyle Rim = new(Bamboo.Green) { Bevel = 7, OutlineWidth = 2.5f };

    /// <summary>For the lobby, the popups and the pay table.</summary>
    public static Motif Brimming => Limb.Still(
        new SKRect(-190, -350, 190, 6),
        [.. Limbs().Select(limb => limb.Name is "heap5" ? limb with { IsHidden = false } : limb)]);

    protected override bool HasAnimationTable => true;

    protected override void Build() => Character("rovav__zoreravaradaru__animation__jubaopen", Acts(), Limbs());

    /// <summary>
    /// State 3, for example, yields jubaopen_loop_3 and jubaopen_collect_3, in which only heap3
    /// hops. The last state's loop gets three more tracks, for bowl, heap and glow. The win act
    /// asks UpTo for the heaps below the last only, as it writes heap5's alpha itself: the heap
    /// flies up by 140 and is gone at .36. The empty line that closes each text is needed, because
    /// it puts the next "anim" on a line of its own.
    /// </summary>
    private static string Acts() =>
        string.Concat(Enumerable.Range(1, States).Select(state => FormattableString.Invariant($"""
                anim jubaopen_loop_{state} 4 loop
                  {Heaps.UpTo(state, States)}
                  glint1.alpha 0:1
                  glint2.alpha 0:1
                  glint1.scale .1:0 .18:1 .28:0
                  glint2.scale .55:0 .64:1 .74:0
                  tassel_l.rotate wave -7 7 2
                  tassel_r.rotate wave -7 7 2 .2
                  shell.scale wave 1 1.012,.985 2
                  head.move   0:0,0 .3:0,0 .4:-10,3 .5:8,-4 .7:8,-4 .8:0,0
                  head.rotate 0:0 .5:0 .56:-9 .66:-9 .74:5 .84:0
                  eyes.scale  .2:1 .215:1,.1 .23:1 .6:1 .615:1,.1 .63:1
                  tail.rotate wave -10 12 3
                  {(state == States ? "bowl.rotate wave -1.4 1.4 8\nheap5.scale wave 1 1.02,1.06 4\nglow.alpha wave .2 .7 4" : "")}
                anim jubaopen_collect_{state} .6
                  {Heaps.UpTo(state, States)}
                  bowl.scale 0:1 .2:1.08,.9 .5:.96,1.07 .75:1.02,.98 1:1
                  heap{state}.move 0:0,0 .2:0,6 .5:0,-16 .8:0,0
                  tassel_l.rotate 0:0 .3:24 .6:-16 1:0
                  tassel_r.rotate 0:0 .3:-24 .6:16 1:0
                  shell.scale 0:1 .24:1.03,.9 .55:1
                  head.rotate 0:0 .3:8 .6:-12 1:0
                  glow.alpha 0:0 .2:1 1:0

                """))) + $"""
                anim jubaopen_win 2.2
                  {Heaps.UpTo(0, States - 1)}
                  heap5.alpha 0:1 .27:1 .36:0
                  heap5.move  .24:0,0 .36:0,-140~out
                  bowl.rotate 0:0 .04:-4 .08:5 .12:-6 .16:6 .2:-5 .25:0
                  bowl.scale  0:1 .22:1.16,.82 .3:.92,1.22~out .42:1.1 .7:1.1 1:1
                  tassel_l.rotate wave -40 40 5
                  shell.scale 0:1 .22:1.06,.84 .32:1
                  head.move   0:0,0 .12:-46,4~out .3:-46,4 .4:10,-4~out 1:0,0
                  head.rotate .3:0 .42:-16 .8:-16 1:0
                  tassel_r.rotate wave 40 -40 5
                  glow.alpha  0:0 .24:.6 .3:1 .8:1 1:0
                  glow.scale  .24:1 .4:2.4~out

                """ + Leaps.Tracks;

    /// <summary>
    /// Back to front: the heaps lie between the mouth and the basket, so they rise out of the dark
    /// opening while the basket's front hides their foot. The bowl hangs on no limb, so the shell's
    /// breathing doesn't shake it, but mouth, heaps and tassels hang on the bowl and follow it. Of
    /// the things that leap, those whose number divides by three are coins and the rest ingots.
    /// </summary>
    private static Limb[] Limbs()
    {
        var tassel = new Limb("tassel_l", new SKRect(-158, -176, -126, -88), canvas =>
            Drapes.DrawTassel(canvas, new SKPoint(-142, -172), 78, Bamboo.Rope)).On("bowl", -142, -172);
        return
        [
            new Limb("glow", Shapes.Box(0, -Mouth, 360, 360),
                canvas => Rays.DrawGlow(canvas, new SKPoint(0, -Mouth), 180, SKColor.Parse("#ffe880")))
            {
                AddsLight = true,
                IsHidden = true,
            },
            .. Tortoise(),
            new Limb("mouth", (Oval(0, -Mouth, 152, 27), Rim),
                (Oval(0, -Mouth + 2, 138, 18), new(Bamboo.Cane.Darker(.45f)) { Bevel = 1, OutlineWidth = 1 }))
                .On("bowl"),
            .. Enumerable.Range(1, States).Select(Heap),
            new Limb("bowl", (Basket, Weave)).With(DrawWeave).On(null, 0, -82),
            tassel,
            tassel.Mirror("tassel_r"),
            Leaps.Glint("glint1", -92, -140),
            Leaps.Glint("glint2", 104, -172),
            .. Leaps.From(Mouth, thing => thing % 3 == 0 ? Coins.Leaves : Riches.Ingot),
        ];
    }

    private static Limb Heap(int state)
    {
        // Widths are 180, 220 and 260 for the first three states, then 286 for the last two, where
        // the cap holds the heap inside the mouth, 304 wide. Heights go on growing, from 58 to
        // 154.
        float width = Math.Min(286, 140 + state * 40), height = 34 + state * 24;
        // The foot lies 30 below the mouth's centre, at -166, where the basket covers it.
        var box = new SKRect(-width / 2, -Mouth + 30 - height, width / 2, -Mouth + 30);
        // The limb's box is 44 taller than the heap, to leave room for the large ingot on top.
        return new Limb("heap" + state, box with { Top = box.Top - 44 }, canvas =>
        {
            // The seed depends on the state, so the heaps differ from each other, yet each looks
            // the same every time.
            Coins.DrawHeap(canvas, box, 38, state + 3);
            // From state 3 a single ingot crowns the heap, at sizes of 90, 108 and 126.
            if (state >= 3)
            {
                Riches.DrawIngot(canvas, new SKPoint(0, box.Top + 10), 36 + state * 18);
            }
        }).On("bowl", 0, -Mouth).Hidden();
    }

    /// <summary>
    /// The shell comes last and covers the roots of tail, neck and feet. Its joint is at the
    /// origin, on the ground, so it is squashed downwards and doesn't lift off. Head and tail hang
    /// on it, but the feet don't, so they stand still while it breathes.
    /// </summary>
    private static Limb[] Tortoise()
    {
        var foot = new Limb("foot_l", (Thick("M-74 -30 L-84 -14", 36), Skin),
            (Thick("M-98 -3 h.1 M-85 0 h.1 M-72 -2 h.1", 7), new(Bamboo.Cane) { Bevel = 3, OutlineWidth = 1 }));
        return
        [
            new Limb("tail", (Tapered("M-104 -20 Q-132 -16 -146 -30", 20, 12, 3), Skin)).On("shell", -108, -20),
            new Limb("head",
                (Tapered("M84 -24 Q116 -18 132 -42", 34, 30, 28), Skin),
                ("M108 -58 C108 -84 136 -88 152 -76 C170 -68 176 -50 164 -38 C146 -26 108 -32 108 -58Z",
                    Skin with { Bevel = 16 }),
                (Thick("M140 -40 Q158 -38 168 -50", 2.5f), new(Scales.Darker(.4f)) { Bevel = 1, OutlineWidth = 0 }),
                (Thick("M124 -80 Q134 -90 144 -84", 6), new(Material.Pearl) { Bevel = 3, OutlineWidth = 1.5f }),
                ("M138 -34 C146 -22 142 -8 128 2 C130 -10 120 -20 126 -32Z",
                    new(Material.Pearl) { Bevel = 5, OutlineWidth = 1.5f }))
                .On("shell", 100, -26),
            new Limb("eyes", Shapes.Box(142, -64, 22, 22), DrawEye).On("head"),
            foot,
            foot.Mirror("foot_r"),
            new Limb("shell",
                ("M-120 -28 C-114 -74 -66 -98 0 -98 C66 -98 114 -74 120 -28 Q0 -10 -120 -28Z", Shell),
                (Thick("M-120 -26 Q0 -6 120 -26", 13), Shell with { Face = Bamboo.Cane, Bevel = 6 }))
                .With(DrawPlates).On(null, 0, 0),
        ];
    }

    private static void DrawPlates(SKCanvas canvas)
    {
        // The outer plates are scaled to .8 and sit lower, at about -43 instead of -47, to follow
        // the shell's curve.
        foreach (var (x, width) in (ReadOnlySpan<(float, float)>)[(-82, .8f), (-30, 1), (30, 1), (82, .8f)])
        {
            using var plate = Shapes.Place("M-22 -14 L0 -20 L22 -14 L24 10 L0 17 L-24 10Z",
                new SKPoint(x, -49 + MathF.Abs(x) * .07f), width);
            Piece.Draw(canvas, plate, Horn.Darker(-.12f), 7);
        }
    }

    private static void DrawEye(SKCanvas canvas)
    {
        using var white = Paints.Fill(SKColors.White);
        using var dark = Paints.Fill(SKColor.Parse("#1c1008"));
        canvas.DrawCircle(142, -64, 9, white);
        canvas.DrawCircle(144, -63, 6, dark);
        canvas.DrawCircle(141.5f, -66.5f, 2.6f, white);
    }

    /// <summary>Canes that pass over and under each other, held by green rims and a golden seal.</summary>
    private static void DrawWeave(SKCanvas canvas)
    {
        // A strip's rows are 14 apart and its columns 38.
        const float strip = 14, length = 38;
        using var outline = Shapes.FromSvg(Basket);
        Layers.Clipped(canvas, outline, () =>
        {
            // The dark ground shows between the strips and gives the weave its depth.
            canvas.DrawColor(Bamboo.Cane.ColorAt(.12f));
            for (int row = 0; row < 10; row++)
            {
                // Rows 4 to 6 form a band, red between two greens.
                var cane = row is 4 or 6 ? Bamboo.Green : row == 5 ? Bamboo.Rope : Bamboo.Cane.Darker(-.1f);
                // The columns reach beyond the basket's sides, and the clip cuts them off. Odd
                // rows shift by half a length, 19. A strip is about 47 long on a pitch of 38, so
                // neighbours overlap by some 9. The sag is 28 in the middle and 0 at 160.
                for (int column = -6; column <= 6; column++)
                {
                    // The rows hang through like the rim, and each strip dives under its neighbours.
                    float x = (column + row % 2 * .5f) * length, sag = 28 * (1 - x * x / (160 * 160));
                    using var part = Shapes.Place("M-1 .04C-.7 -.34 .7 -.34 1 .04C.7 .38 -.7 .38 -1 .04Z",
                        new SKPoint(x, -204 + row * strip + sag), length * .62f);
                    // Canes darken towards the sides, by .19 at x 150, which makes the basket look
                    // round.
                    Emboss.Draw(canvas, part, cane.Darker(MathF.Abs(x) / 800), 5);
                }
            }
            using var shade =
                Paints.VerticalGradient(-150, -74, SKColor.Parse("#00401800"), SKColor.Parse("#70401800"));
            canvas.DrawRect(-160, -210, 320, 170, shade);
        });
        // Rim and foot are drawn after the clip has ended, since they stand out over the basket's
        // outline.
        using var rim = Shapes.FromSvg(Thick("M-151 -198 Q0 -146 151 -198", 15));
        using var foot = Shapes.FromSvg(Thick("M-68 -86 Q0 -72 68 -86", 13));
        Solid.Draw(canvas, foot, Rim);
        Solid.Draw(canvas, rim, Rim);
        // The ropes follow the rim: its middle is at -172 and it rises by 26 over 151, and 26 /
        // 151² is about .0011. At x 96 that gives -182. If the rim's path changes, both numbers
        // must change.
        foreach (float x in (float[])[-96, -48, 48, 96])
        {
            Bamboo.DrawLashing(canvas, new SKPoint(x, -172 - x * x * .0011f), 19, Bamboo.Rope);
        }
        // Last, so that the seal lies over the weave; it spans -158 to -90, between rim and foot.
        Coins.DrawLeaves(canvas, new SKPoint(0, -124), 34);
    }
}
