using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>A bowl of green porcelain on a stand of canes, in five states. The stand's foot is at the origin.</summary>
internal sealed class TreasureBowl() : Package("ZorerAvarAdaru")
{
    /// <summary>The height of its mouth above its foot.</summary>
    public const float Mouth = 196;

    private const int States = 5;

    private static readonly Material Porcelain =
        Material.Enamel("#04302c", "#0c6a58", "#1ea484", "#58d4ac", "#a8f0d0",
            "#e8fff4") with { Highlight = .9f, Reflection = .1f };

    private static readonly SolidStyle Glaze = new(Porcelain) { Bevel = 42, OutlineWidth = 2.5f };
    private static readonly SolidStyle Gilt = new(Material.Gold) { Bevel = 6, OutlineWidth = 2 };
    private static readonly SolidStyle Cane = new(Bamboo.Cane) { Bevel = 7, OutlineWidth = 2.5f };

    /// <summary>For the lobby, the popups and the pay table.</summary>
    public static Motif Brimming => Limb.Still(
        new SKRect(-190, -350, 190, 6),
        [.. Limbs().Select(limb => limb.Name is "heap5" ? limb with { IsHidden = false } : limb)]);

    protected override bool HasAnimationTable => true;

    protected override void Build() => Character("rovav__zoreravaradaru__animation__jubaopen", Acts(), Limbs());

    private static string Acts() =>
        string.Concat(Enumerable.Range(1, States).Select(state => FormattableString.Invariant($"""
                anim jubaopen_loop_{state} 4 loop
                  heap{state}.alpha 0:1
                  glint1.alpha 0:1
                  glint2.alpha 0:1
                  glint1.scale .1:0 .18:1 .28:0
                  glint2.scale .55:0 .64:1 .74:0
                  tassel_l.rotate wave -7 7 2
                  tassel_r.rotate wave -7 7 2 .2
                  {(state == States ? "bowl.rotate wave -1.4 1.4 8\nheap5.scale wave 1 1.02,1.06 4\nglow.alpha wave .2 .7 4" : "")}
                anim jubaopen_collect_{state} .6
                  heap{state}.alpha 0:1
                  bowl.scale 0:1 .2:1.08,.9 .5:.96,1.07 .75:1.02,.98 1:1
                  heap{state}.move 0:0,0 .2:0,6 .5:0,-16 .8:0,0
                  tassel_l.rotate 0:0 .3:24 .6:-16 1:0
                  tassel_r.rotate 0:0 .3:-24 .6:16 1:0
                  glow.alpha 0:0 .2:1 1:0

                """))) + """
                anim jubaopen_win 2.2
                  heap5.alpha 0:1 .27:1 .36:0
                  heap5.move  .24:0,0 .36:0,-140~out
                  bowl.rotate 0:0 .04:-4 .08:5 .12:-6 .16:6 .2:-5 .25:0
                  bowl.scale  0:1 .22:1.16,.82 .3:.92,1.22~out .42:1.1 .7:1.1 1:1
                  tassel_l.rotate wave -40 40 5
                  tassel_r.rotate wave 40 -40 5
                  glow.alpha  0:0 .24:.6 .3:1 .8:1 1:0
                  glow.scale  .24:1 .4:2.4~out

                """ + Leaps.Tracks;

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
            new Limb("stand",
                (Thick("M-86 -4 L64 -62", 17), Cane),
                (Thick("M86 -4 L-64 -62", 17), Cane),
                (Thick("M-96 -2 H96", 13), Cane))
                .With(canvas => Bamboo.DrawLashing(canvas, new SKPoint(0, -33), 30, Bamboo.Rope)),
            new Limb("mouth", (Oval(0, -Mouth, 152, 27), Gilt),
                (Oval(0, -Mouth + 2, 138, 18), new(Porcelain.Darker(.5f)) { Bevel = 1, OutlineWidth = 1 })).On("bowl"),
            .. Enumerable.Range(1, States).Select(Heap),
            new Limb("bowl",
                ("M-150 -192 C-148 -104 -92 -52 -44 -50 H44 C92 -52 148 -104 150 -192 Q0 -146 -150 -192Z", Glaze),
                ("M-52 -58 Q0 -48 52 -58 L46 -40 Q0 -32 -46 -40Z", Gilt),
                (Thick("M-151 -198 Q0 -146 151 -198", 13), Gilt)).With(DrawPainting).On(null, 0, -46),
            tassel,
            tassel.Mirror("tassel_r"),
            Leaps.Glint("glint1", -92, -140),
            Leaps.Glint("glint2", 104, -172),
            .. Leaps.From(Mouth, thing => thing % 3 == 0 ? Coins.Paw : Riches.Ingot),
        ];
    }

    private static Limb Heap(int state)
    {
        float width = Math.Min(286, 140 + state * 40), height = 34 + state * 24;
        var box = new SKRect(-width / 2, -Mouth + 30 - height, width / 2, -Mouth + 30);
        return new Limb("heap" + state, box with { Top = box.Top - 44 }, canvas =>
        {
            Coins.DrawHeap(canvas, box, 38, state + 3);
            if (state >= 3)
            {
                Riches.DrawIngot(canvas, new SKPoint(0, box.Top + 10), 36 + state * 18);
            }
        }).On("bowl", 0, -Mouth).Hidden();
    }

    /// <summary>A brushed spray of bamboo on either side of a golden seal.</summary>
    private static void DrawPainting(SKCanvas canvas)
    {
        Coins.DrawPaw(canvas, new SKPoint(0, -112), 36);
        foreach (float side in (float[])[-1, 1])
        {
            Bamboo.DrawSprig(canvas, new SKPoint(side * 44, -96), 62, side > 0 ? -34 : 214, Porcelain.Darker(.34f), 3);
        }
    }
}
