using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Four turned wooden dolls without arms, painted as pandas. Each wears the colour of a jackpot.</summary>
internal sealed class Dolls() : Package("ZorerAvarAdaru")
{
    /// <summary>The smallest first, as the dolls are numbered.</summary>
    public static readonly string[] Tiers = ["mini", "minor", "major", "grand"];

    /// <summary>"#" stands for the doll's number.</summary>
    private const string Acts = """
        anim xiongmaowawa_#_1 3 loop
          body.rotate  wave -4 4 2
          head.rotate  wave 5 -5 2 .12
          eyes.scale   .4:1 .43:1,.1 .46:1
          name.alpha   0:1
        anim xiongmaowawa_#_2 1.2 loop
          body.move    0:0,0 .25:0,-26~out .5:0,0~in .75:0,-26~out 1:0,0~in
          body.scale   0:1.18,1.04 .12:1.08,1.16 .25:.3,1.14 .38:1.08,1.16 .5:1.18,1.04 .75:1.08,1.16 1:1.18,1.04
          head.rotate  wave -10 10 1
          eyes.alpha   0:0
          joy.alpha    0:1
          name.alpha   0:1
          name.scale   wave 1 1.12 2
        """;

    private static readonly SolidStyle Limewood =
        new(Material.Cream with { Highlight = .35f }) { Bevel = 24, OutlineWidth = 2.5f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 4, OutlineWidth = 0 };
    private static readonly SolidStyle Gilt = new(Material.Gold) { Bevel = 3, OutlineWidth = 1 };

    protected override bool HasAnimationTable => true;

    public static Motif StillOf(int rank) => Limb.Still(new SKRect(-62, -100, 62, 84), Limbs(rank));

    protected override void Build()
    {
        for (int rank = 0; rank < Tiers.Length; rank++)
        {
            Character($"rovav__zoreravaradaru__animation__xiongmaowawa_{rank + 1}",
                Acts.Replace("#", $"{rank + 1}"), Limbs(rank));
        }
    }

    private static Limb[] Limbs(int rank)
    {
        var color = JackpotPlate.ColorOf(Tiers[rank]);
        var paint = new SolidStyle(color) { Bevel = 20, OutlineWidth = 2.5f };
        var name = Shapes.Box(0, 78, 112, 34);
        var belly = Shapes.Box(0, 34, 42, 42);
        Motif[] emblems = [new(DrawLeaf), Motif.Emblem("lotus", Material.Cream), Coins.Paw, Riches.Ingot.Zoomed(1.2f)];
        return
        [
            new Limb("body",
                ("M-30 -12 H30 C34 16 44 40 44 66 Q44 82 0 82 Q-44 82 -44 66 C-44 40 -34 16 -30 -12Z", paint),
                (Thick("M-41 60 Q0 70 41 60", 6), Gilt),
                (Thick("M-28 -2 L0 16 L28 -2", 9), Limewood with { Bevel = 4, OutlineWidth = 1 }))
                .With(canvas => emblems[rank].Draw(canvas, belly)).On(null, 0, 80),
            Head(rank, paint),
            new Limb("eyes", new SKRect(-30, -46, 30, -26), canvas =>
            {
                using var white = Paints.Fill(SKColors.White);
                using var pupil = Paints.Fill(SKColor.Parse("#1c0c08"));
                foreach (float x in (float[])[-20, 20])
                {
                    canvas.DrawOval(x, -36, 5.5f, 7, white);
                    canvas.DrawOval(x, -35.5f, 3.6f, 5, pupil);
                }
            }).On("head"),
            new Limb("joy", (Thick("M-27 -33 Q-20 -44 -13 -33 M13 -33 Q20 -44 27 -33", 4),
                Limewood with { Bevel = 1, OutlineWidth = 0 })).On("head").Hidden(),
            new Limb("name", name, canvas =>
            {
                Plaque.DrawDark(canvas, name, Cuts.Round(11), Bamboo.Cane, 3.5f, color);
                (HouseStyle.WhiteText with { Typeface = Fonts.Lilita }).Draw(canvas, Tiers[rank].ToUpperInvariant(),
                    SKRect.Inflate(name, -16, -9));
            }).Hidden(),
        ];
    }

    /// <summary>The higher the jackpot, the richer what it wears on its head.</summary>
    private static Limb Head(int rank, SolidStyle paint)
    {
        var trim = paint with { Bevel = 6, OutlineWidth = 1.5f };
        (string, SolidStyle)[][] crowns =
        [
            [("M0 -78 C-8 -96 -30 -98 -34 -94 C-28 -80 -12 -74 0 -78Z", trim),
                ("M0 -78 C8 -100 26 -104 32 -100 C28 -84 14 -74 0 -78Z", trim)],
            [(Oval(-13, -84, 10, 10), trim), (Oval(13, -84, 10, 10), trim), (Oval(0, -91, 10, 10), trim),
                (Oval(0, -81, 6, 6), Gilt)],
            [("M-34 -72 Q0 -118 34 -72 Q0 -84 -34 -72Z", trim), (Thick("M-33 -73 Q0 -85 33 -73", 5), Gilt)],
            [("M-30 -74 L-36 -104 L-15 -90 L0 -112 L15 -90 L36 -104 L30 -74 Q0 -84 -30 -74Z",
                Gilt with { Bevel = 6, OutlineWidth = 2 }), (Oval(0, -86, 6, 7), trim)],
        ];
        return new Limb("head",
        [
            (Oval(-38, -68, 15, 15), Ink with { Bevel = 8, OutlineWidth = 2 }),
            (Oval(38, -68, 15, 15), Ink with { Bevel = 8, OutlineWidth = 2 }),
            (Oval(0, -38, 48, 42), Limewood),
            ("M-9 -44 C-14 -58 -34 -54 -36 -36 C-36 -22 -13 -22 -9 -44Z", Ink),
            ("M9 -44 C14 -58 34 -54 36 -36 C36 -22 13 -22 9 -44Z", Ink),
            (Oval(0, -25, 6, 4), Ink),
            (Oval(-32, -17, 7, 4.5f), new(Material.Rose.Darker(-.16f)) { Bevel = 1, OutlineWidth = 0 }),
            (Oval(32, -17, 7, 4.5f), new(Material.Rose.Darker(-.16f)) { Bevel = 1, OutlineWidth = 0 }),
            (Thick("M-8 -17 Q0 -10 8 -17", 2.5f), Ink),
            .. crowns[rank],
        ]).On("body", 0, 0);
    }

    private static void DrawLeaf(SKCanvas canvas, SKRect box) =>
        Bamboo.DrawSprig(canvas, new SKPoint(box.MidX, box.Bottom), box.Height * 1.1f, -90, Material.Cream, 5);
}
