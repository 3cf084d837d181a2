using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The star who runs the errands: he hovers on small wings, in a postman's cap, and waves a letter.</summary>
internal static class Courier
{
    public const string Acts = """
        anim hover 3.2 loop
          body.move     0:0,0 .5:0,-14 1:0,0
          body.rotate   wave -4 4
          wing_l.rotate wave -16 14 6
          wing_r.rotate wave 16 -14 6
          letter.rotate wave -12 10 2 .2
          cap.rotate    wave -2 3 2
          eyes.scale    0:1 .6:1 .63:1,.1 .66:1 1:1
        anim cheer 1.2 loop
          body.move     0:0,0 .25:0,-26~out .5:0,0~in .75:0,-26~out 1:0,0~in
          body.rotate   wave -10 10
          wing_l.rotate wave -22 18 4
          wing_r.rotate wave 22 -18 4
          letter.rotate wave -24 20 2
          cap.move      0:0,0 .3:0,-12 .5:0,0 .8:0,-12 1:0,0
        """;

    private static readonly SKColor Dark = SKColor.Parse("#3a1800");

    public static Limb[] Limbs
    {
        get
        {
            var wing = new Limb("wing_l", (
                "M-30 10Q-60 -70 -128 -84Q-136 -58 -114 -50Q-128 -30 -102 -22Q-110 0 -82 0Q-72 24 -30 10Z",
                new SolidStyle(Material.Pearl) { Bevel = 9, OutlineWidth = 3 })).On("body", -40, 0);
            return
            [
                wing, wing.Mirror("wing_r"),
                new Limb("body", new SKRect(-104, -100, 104, 104), DrawBody).On(null, 0, 10),
                new Limb("eyes", new SKRect(-40, -24, 40, 16), DrawEyes).On("body"),
                new Limb("cap", new SKRect(-52, -112, 58, -42), DrawCap).On("body", 0, -50),
                new Limb("letter", new SKRect(62, -34, 132, 22), DrawLetter).On("body", 84, -10),
            ];
        }
    }

    private static void DrawBody(SKCanvas canvas)
    {
        using var sharp = Shapes.FromSvg("M0 -84L32 -36L88 -20L52 26L54 84L0 64L-54 84L-52 26L-88 -20L-32 -36Z");
        using var star = Shapes.Grow(sharp, 13);
        Solid.Draw(canvas, star,
            new SolidStyle(Material.Gold with { FaceTone = .68f }) { Bevel = 24, OutlineWidth = 4 });
        using var blush = Paints.Soft(SKColor.Parse("#a0ff5a50"), 4);
        canvas.DrawOval(-42, 24, 13, 9, blush);
        canvas.DrawOval(42, 24, 13, 9, blush);
        using var mouth = Shapes.FromSvg("M-22 22Q0 30 22 22Q18 52 0 52Q-18 52 -22 22Z");
        using var dark = Paints.Fill(Dark);
        using var tongue = Paints.Fill(SKColor.Parse("#ff6a70"));
        canvas.DrawPath(mouth, dark);
        Layers.Clipped(canvas, mouth, () => canvas.DrawOval(0, 52, 14, 12, tongue));
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        using var dark = Paints.Fill(Dark);
        using var glint = Paints.Fill(SKColors.White);
        foreach (float x in (float[])[-23, 23])
        {
            canvas.DrawOval(x, -4, 11, 16, dark);
            canvas.DrawCircle(x - 3, -10, 4.5f, glint);
            canvas.DrawCircle(x + 4, 3, 2, glint);
        }
    }

    private static void DrawCap(SKCanvas canvas) => Layers.Turned(canvas, new SKPoint(0, -70), 8, () =>
    {
        using var crown = Shapes.FromSvg("M-36 -62L-48 -92Q0 -120 48 -92L36 -62Z");
        using var peak = Shapes.FromSvg("M-40 -62H40Q34 -42 0 -42Q-34 -42 -40 -62Z");
        Piece.Draw(canvas, crown, Material.Sapphire, 9);
        Piece.Draw(canvas, peak, Material.Ebony, 5);
        Piece.Draw(canvas, new SKRect(-39, -71, 39, -59), Material.Ruby, 3, 3);
        DailyTaskStyle.DrawStar(canvas, Shapes.Square(new SKPoint(0, -86), 13));
    });

    private static void DrawLetter(SKCanvas canvas) => Layers.Turned(canvas, new SKPoint(97, -6), -14, () =>
    {
        Piece.Draw(canvas, new SKRect(66, -27, 128, 15), Material.Cream, 3, 4);
        using var flap = Shapes.FromSvg("M69 -24L97 -2L125 -24");
        using var fold = Paints.Stroke(Material.Cream.ColorAt(.25f), 2);
        canvas.DrawPath(flap, fold);
        Piece.DrawBall(canvas, new SKPoint(97, -3), 7, Material.Ruby);
    });
}
