/*
 * Builds the animated characters of the reels by pairing a script of acts with the limbs it moves.
 * The two are tied together by name: the track drops.scale moves the limb called drops, so a
 * renamed limb needs its scripts changed too. Build makes the characters, and the small methods
 * after it paint the skin, ring, drops and sparkles of the bursts around 0, 0, so that these grow
 * outwards from the middle.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZerorIzide.ZerorIzideLook;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>What acts on the reels: heads, the crystal ball and the bubbles.</summary>
internal sealed class ReelFigures() : Package("ZerorIzide")
{
    /// <summary>
    /// Here scatter_loop starts from scatter_loop2 and replaces the tracks it names, so the stars
    /// keep their full turn but make it in 1.2 seconds instead of 2.4. In scatter_appear the ball
    /// overshoots to 1.3 after about .25 seconds, dips to .95 and settles at 1, where scatter_loop2
    /// begins.
    /// </summary>
    private const string ScatterActs = """
        anim scatter_loop2 2.4 loop
          ball.scale   wave 1 1.03 1
          stars.rotate 0:0 1:360~linear
          glow.scale   wave 1 1.25 1
        anim scatter_loop 1.2 loop like scatter_loop2
          ball.scale   wave 1.08 1.16 1
          glow.scale   wave 1.2 1.6 1
        anim scatter_appear .7
          ball.scale   0:.6 .35:1.3~out .6:.95 1:1
          foot.scale   0:.6 .35:1.2~out .6:.95 1:1
          stars.rotate 0:-180 1:0~out
          glow.scale   0:.3 .4:2~out 1:1
        anim scatter_win 2.6
          ball.scale   0:1 .15:1.35~out .3:1.15 .5:1.35 .7:1.15 .88:1.32 1:1.08
          ball.move    0:0,0 .15:0,-8 1:0,-4
          foot.scale   0:1 .15:1.2 1:1.05
          stars.rotate 0:0 1:720~linear
          stars.scale  wave 1 1.4 3
          glow.scale   0:1 .15:2.2~out .85:2 1:1.2
        """;

    /// <summary>
    /// The win squashes the bubble: when one axis is above 1 the other is below it, and the swing
    /// shrinks until both rest at 1.
    /// </summary>
    private const string BubbleActs = """
        anim bonus_paopao 2.6 loop
          bubble.scale  wave 1 1.035,.97 2
          bubble.rotate wave -4 4 1
        anim bonus_paopao_win 1
          bubble.scale  0:1 .2:1.2,.9 .4:.92,1.14 .6:1.12,.95 .8:.98,1.04 1:1
        """;

    /// <summary>
    /// The skin is gone at .08 of 2.833 seconds, about .23. Ring and drops begin at .04, while it
    /// still fades, so no empty moment shows. qiu2 is the same burst begun at twice the size.
    /// </summary>
    private const string BurstActs = """
        anim qiu 2.833
          skin.scale  0:1 .05:1.25~out .08:1.5
          skin.alpha  0:1 .05:.8 .08:0
          ring.scale  .04:.5 .3:2.5~out
          ring.alpha  .04:0 .06:1 .3:0
          drops.scale .04:.3 .34:2.3~out
          drops.alpha .04:0 .06:1 .2:1 .36:0
          stars.scale  .06:.3 .5:2~out 1:2.3
          stars.rotate 0:0 1:60
          stars.alpha  .06:0 .1:1 .6:.8 1:0
        anim qiu2 2.833
          skin.scale  0:2 .05:2.4~out .08:2.8
          skin.alpha  0:1 .05:.8 .08:0
          ring.scale  .04:1 .3:4~out
          ring.alpha  .04:0 .06:1 .3:0
          drops.scale .04:.6 .34:3.7~out
          drops.alpha .04:0 .06:1 .2:1 .36:0
          stars.scale  .06:.6 .5:3.2~out 1:3.6
          stars.rotate 0:0 1:60
          stars.alpha  .06:0 .1:1 .6:.8 1:0
        """;

    /// <summary>
    /// In wild_appear2 the scale stays 0 until .3 of .9 seconds, which is .27. If it starts
    /// together with qiu, the skin there is gone just before, at .23.
    /// </summary>
    private const string WildActs = """
        anim wild_appear .5
          wild.scale  0:.7 .5:1.08~out 1:1
          wild.alpha  0:0 .2:1
        anim wild_appear2 .9                          // after a burst, a little later
          wild.scale  .3:0 .7:1.14~out 1:1
          wild.alpha  .3:0 .34:1
        anim wild_win 2.9
          wild.scale  0:1 .07:.93 .16:1.12~out .27:1.03 .38:1.12 .49:1.03 .6:1.12 .71:1.03 .82:1.12 1:1
          wild.rotate 0:0 .16:-4 .38:4 .6:-4 .82:4 1:0
        """;

    private const string PopActs = """
        anim shouji .4
          skin.scale  0:1 .3:1.3~out .45:1.5
          skin.alpha  0:1 .3:.8 .45:0
          drops.scale .2:.4 1:1.9~out
          drops.alpha .2:0 .3:1 .6:1 1:0
        """;

    /// <summary>The glow of each jackpot, the greatest first, and how high its plate is beside that of GRAND.</summary>
    private static readonly (string Color, string Height)[] Glows =
        [("#ff6040", "1"), ("#d070ff", ".88"), ("#60a0ff", ".72"), ("#60ff90", ".72")];

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        Character(Figures + "nvwu", Coven.Cheer("nv"), Portrait(Coven.WitchHead(), Material.Emerald, Cells.CellWidth));
        Character(Figures + "mao", Coven.Cheer("mao"), Portrait(Coven.CatHead(), Material.Violet, Cells.CellWidth));
        var word = Shapes.Box(0, 28, 92, 28);
        Character(Figures + "scatter", ScatterActs,
        [
            .. BallLimbs(),
            new Limb("word", word,
                canvas => Base.LoudWords(Material.Sapphire).DrawByInk(canvas, "FREE", word.Shrink(2), arch: -.08f)),
        ]);
        Character(Figures + "paopao", BubbleActs, Skin("bubble", 45));
        // The skin has the radius of 45 that paopao has too, so a burst can take the place of that
        // bubble without a jump in size.
        Character(Figures + "bonus", BurstActs, Skin("skin", 45), Ring(), Drops(52), Stars());
        Character(Figures + "pp", PopActs, Skin("skin", 50), Drops(56));

        var cell = Shapes.Box(0, 0, Cells.CellWidth, Cells.CellHeight);
        Character(Figures + "wild", WildActs,
            new Limb("wild", cell, canvas => SymbolArt.Draw(canvas, ReelSet[1], Base, cell)));
        var plate = Shapes.Box(0, -15, 300, 84);
        // Glows is read by the index of the tier, so it has to match FourTiers in order and
        // length. At a height of .72 the frame loses about 9.5 of its half height of 34, and the
        // spark goes down by 9 to stay at the corner. The blank line that ends the script puts the
        // next anim on a line of its own.
        Character(
            Figures + "jackpot",
            string.Concat(JackpotPlate.FourTiers.Select((tier, index) => $"""
                anim {tier} 1 loop
                  light.tint   0:{Glows[index].Color}
                  light.alpha  wave 1 .35 2
                  light.scale  0:1,{Glows[index].Height}
                  spark.move   0:0,{(index < 2 ? 0 : 9)}
                  spark.rotate 0:0 1:90~linear
                  spark.scale  wave .8 1.3 2

                """)),
            new Limb("light", plate, canvas =>
            {
                // Drawn in white, since light.tint gives it the colour of the tier.
                using var frame = Shapes.RoundRectangle(plate.Shrink(8), 14);
                Neon.Draw(canvas, frame, SKColors.White, 5);
            }),
            new Limb("spark", Shapes.Box(136, -46, 60, 60),
                canvas => Rays.DrawSparkle(canvas, new SKPoint(136, -46), 26)));
    }

    private static Limb Skin(string name, float radius) => new(name, Shapes.Square(SKPoint.Empty, radius), canvas =>
        Fizz.Draw(canvas, SKPoint.Empty, radius));

    private static Limb Ring() => new Limb("ring", Shapes.Square(SKPoint.Empty, 60), canvas =>
    {
        // The radius of 50 and half the stroke of 9 make 54.5, which leaves the blur some room in
        // the box of 60.
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffb0f0"), 9), 3);
        using var core = Paints.Stroke(SKColors.White, 3);
        canvas.DrawCircle(SKPoint.Empty, 50, glow);
        canvas.DrawCircle(SKPoint.Empty, 50, core);
    }).Hidden();

    private static Limb Drops(float radius) => new Limb("drops", Shapes.Square(SKPoint.Empty, radius + 10), canvas =>
    {
        // The remainders of 3 and 4 mix three distances with four sizes. For a radius of 52 the
        // largest drop on the outermost circle reaches 52 + 9.8 = 61.8, just inside the box of 62.
        for (int i = 0; i < 14; i++)
        {
            Fizz.Draw(canvas, SKPoint.Empty.Around(radius * (.72f + i % 3 * .14f), i * MathF.Tau / 14),
                5 + i % 4 * 1.6f, .5f);
        }
    }).Hidden();

    private static Limb Stars() => new Limb("stars", Shapes.Square(SKPoint.Empty, 70), canvas =>
    {
        for (int i = 0; i < 9; i++)
        {
            Rays.DrawSparkle(canvas, SKPoint.Empty.Around(34 + i % 3 * 14, i * MathF.Tau / 9), 9 + i % 2 * 6);
        }
    }).Hidden();
}
