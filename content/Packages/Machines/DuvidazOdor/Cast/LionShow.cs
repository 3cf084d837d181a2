/*
 * Stages the golden lion's entrance: it flies in from the left, lands, unrolls a scroll from its
 * mouth and leaves upwards. LimbsIn enlarges the lion's own limbs and adds a banner that hangs on
 * the head and so follows its movements. Acts drives them by name, and the banner stays hidden
 * until its alpha track shows it.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>The lion leaps onto the reels and lets a scroll fall from his mouth.</summary>
internal static class LionShow
{
    /// <summary>
    /// The jaw is fully open at .3, exactly when the banner appears with no height and starts to
    /// unroll. It is gone at .94, soon after the jaw shuts at .92, so keep these times together.
    /// </summary>
    public const string Acts = """
        anim duvidazodor_zhongjiangqianyao2 2.433
          body.move     0:-760,160 .1:-380,-150~out .2:0,0~in .25:0,26 .3:0,0 .88:0,0 .92:0,34 1:0,-900~in
          body.scale    0:1 .18:.94,1.08 .24:1.16,.82 .3:1 .88:1 .92:1.1,.86 1:.92,1.1
          body.rotate   0:-24 .1:8 .2:0 .4:-3 .6:3 .8:-3 .9:0
          head.rotate   .2:0 .28:-15 .34:13 .4:-8 .46:0 .6:5 .74:-5 .86:0
          jaw.move      .2:0,0 .3:0,30 .86:0,30 .92:0,0
          lids.scale    .32:1 .35:1,2.9 .38:1 .6:1 .63:1,2.9 .66:1
          ear_l.rotate  wave 8 -22 9
          ear_r.rotate  wave -8 22 9
          balls.rotate  wave -10 10 7
          tail.rotate   wave -24 24 5
          foot_l.move   0:-26,-50 .18:-20,-40 .22:0,0 .9:0,0 1:-20,-40
          foot_r.move   0:26,-50 .18:20,-40 .22:0,0 .9:0,0 1:20,-40
          banner.alpha  .29:0 .3:1 .9:1 .94:0
          banner.scale  .3:1,0 .4:1,1.1~out .45:1,.97 .5:1
        """;

    private const float Size = 1.5f;

    public static Limb[] LimbsIn(MachineTheme theme)
    {
        // The scroll starts at y 6 and turns about y 8, so its growing height spreads downwards
        // from the mouth. The limb's box adds 24 and 8 units around it, as the rods stick out 15
        // to each side.
        var cloth = SKRect.Create(-150, 6, 300, 186);
        return
        [
            .. Lion.Golden.Limbs.Select(limb => limb.Placed(Size, 0, 20)),
            new Limb("banner", SKRect.Inflate(cloth, 24, 8), canvas =>
            {
                using var sheet = Shapes.Rectangle(SKRect.Inflate(cloth, -8, -6));
                using var hem = Shapes.Border(cloth.Shrink(16), 3, 4);
                Piece.Draw(canvas, sheet, Glaze.Peacock.Darker(.12f), 4);
                Piece.Draw(canvas, hem, Material.Gold, 2);
                // Rods come after the sheet and hem so that they cover the cloth's upper and lower
                // edges.
                foreach (float y in (float[])[cloth.Top + 4, cloth.Bottom - 4])
                {
                    Posts.DrawBanded(canvas, Shapes.Box(0, y, cloth.Width + 30, 16), Material.DarkWood,
                        Material.Gold, .04f, .96f);
                }
                theme.Letters.DrawByInk(canvas, "Free", Shapes.Box(0, cloth.Top + 62, 190, 62));
                theme.Letters.DrawByInk(canvas, "Spins!", Shapes.Box(0, cloth.Top + 126, 220, 58));
            }).On("head", 0, 8).Hidden(),
        ];
    }
}
