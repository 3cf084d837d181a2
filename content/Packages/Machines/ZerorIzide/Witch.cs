/*
 * Makes two characters, the witch at her cauldron and the sitting cat. Both set a head from Coven,
 * scaled down, on a body drawn here, and a head limb without a parent is hung on the body, so that
 * it follows the body's moves. Fumes, blown bubbles, smoke and blast start hidden, and the acts
 * bring them in by their alpha tracks. The scripts rely on places fixed in Build, such as the ring
 * from which the bubbles leave, so the two have to change together.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>
/// The witch behind her cauldron. She blows bubbles through a ring, and her fumes hide the way to another game.
/// </summary>
internal sealed class Witch() : Package("ZerorIzide")
{
    /// <summary>
    /// The right arm rests at 30 degrees. In nvwu_jiasu_maopaopao it is at 0 from .2 to .86, the
    /// pose in which Build draws the ring, and the three bubbles start there at .24, .4 and .56. In
    /// nvwu_win_free the smoke is widest from .68 to .78 of 3 seconds, 2.04 to 2.34. nvwu_win_pick
    /// moves body and pot away between .72 and .74, inside that span, so the jump is not seen;
    /// these keys have to move together.
    /// </summary>
    private const string Acts = """
        anim nvwu_loop_free 5 loop
          body.scale   wave 1 1.012,.985 3
          head.rotate  0:0 .14:-6 .4:-6 .55:5 .85:5 1:0
          eyes.scale   .3:1 .32:1,.1 .34:1 .7:1 .72:1,.1 .74:1
          hat.rotate   wave -2 3 2
          arm_l.rotate wave -9 11 4
          arm_r.rotate wave 30 38 2
          froth.scale  wave 1 1.02,1.16 5
          fume_1.move  0:0,0 .5:14,-120~linear
          fume_1.alpha 0:0 .06:.9 .4:.7 .5:0
          fume_2.move  .3:0,0 .85:-16,-140~linear
          fume_2.alpha .3:0 .36:.9 .72:.7 .85:0
        anim nvwu_jiasu_maopaopao 2
          body.rotate   0:0 .2:-4 .3:5 .9:4 1:0
          head.rotate   0:0 .2:-10 .3:9 .86:9 1:0
          head.scale    0:1 .2:1.05,1.02 .3:1 
          jaw.scale     .1:1 .2:.4,.9 .86:.4,.9 1:1
          eyes.scale    .2:1 .28:1,.5 .86:1,.5 .95:1
          arm_r.rotate  0:30 .2:0~out .86:0 1:30
          arm_l.rotate  0:0 .2:-24 .9:-24 1:0
          blown_1.scale .24:0 .46:1.1~out .5:1 .8:1.1
          blown_1.move  .24:0,0 .46:12,0 1:150,150~in
          blown_1.alpha .24:0 .26:1 .86:1 1:0
          blown_2.scale .4:0 .62:1~out .8:1.1
          blown_2.move  .4:0,0 .6:12,0 1:90,190~in
          blown_2.alpha .4:0 .42:1 .88:1 1:0
          blown_3.scale .56:0 .76:1~out
          blown_3.move  .56:0,0 .74:12,0 1:60,120~in
          blown_3.alpha .56:0 .58:1 .9:1 1:0
        anim nvwu_jiasu_free 2                        // something is near
          body.move    wave 0,0 0,-10 4
          head.rotate  wave -8 8 2
          jaw.scale    0:1 .1:1.2,1.6 .9:1.2,1.6 1:1
          eyes.scale   0:1 .1:1.15 .9:1.15 1:1
          hat.move     wave 0,0 0,-9 4
          arm_r.rotate 0:30 .12:2 .3:34 .5:0 .7:34 .88:2 1:30
          arm_l.rotate 0:0 .12:60 .3:34 .5:66 .7:34 .88:60 1:0
          froth.scale  wave 1 1.06,1.5 8
        anim nvwu_loopx5 2 loop like nvwu_jiasu_free
          arm_r.rotate wave 2 34 2
          arm_l.rotate wave 34 64 2
          jaw.scale    0:1.15,1.4
        anim nvwu_loop_1X1 3                          // leaves with her cauldron
          body.move    0:0,0 .12:0,14 .36:0,-900~in 1:0,-900
          pot.move     0:0,0 .12:0,14 .36:0,-900~in 1:0,-900
          blast.alpha  .08:0 .14:1 1:1
          blast.scale  .08:.6,.1 .14:1,.5 .3:1,1.3 1:1,1.3
          arm_r.rotate 0:30 .08:0 1:0
          arm_l.rotate 0:0 .08:60 1:60
          jaw.scale    0:1.15,1.4
        anim nvwu_win_free 3                          // the smoke covers all from 2.1 to 2.3 seconds
          body.scale   0:1 .1:1.04,.94 .2:.97,1.06~out .9:.97,1.06 1:1
          head.rotate  wave -7 7 4
          jaw.scale    0:1 .1:1.2,1.6 .9:1.2,1.6 1:1
          arm_r.rotate 0:30 .12:0~out .9:0 1:30
          arm_l.rotate 0:0 .12:66~out .9:66 1:0
          froth.scale  wave 1 1.1,1.8 10
          smoke.scale  .12:0 .34:.6~in .68:6.5~in .78:7 1:7.5
          smoke.alpha  .12:0 .16:1 .78:1 1:0
          smoke.rotate 0:0 1:40~linear
          blown_1.scale .2:0 .6:4 1:6
          blown_1.move  .2:-40,120 .6:120,-100 1:240,-700
          blown_1.alpha .2:0 .26:1 .9:1 1:0
          blown_2.scale .28:0 .66:3 1:5
          blown_2.move  .28:-40,120 .66:200,200 1:330,-300
          blown_2.alpha .28:0 .34:1 .9:1 1:0
          blown_3.scale .36:0 .7:5 1:7
          blown_3.move  .36:-40,120 .7:60,420 1:120,-60
          blown_3.alpha .36:0 .42:1 .9:1 1:0
        anim nvwu_win_pick 3 like nvwu_win_free       // and is gone when it clears
          body.move    .72:0,0 .74:0,-900 1:0,-900
          pot.move     .72:0,0 .74:0,-900 1:0,-900
        """;

    /// <summary>
    /// Blinks at 1.1 and 3.3 seconds and a double flick of one ear from 2.2 to 2.6 break up the
    /// even sway of the waves. The head ends at the 0 it began with, so the loop closes without a
    /// jerk.
    /// </summary>
    private const string Sitting = """
        anim sit 5 loop
          body.scale   wave 1 1.015,.98 3
          tail.rotate  wave -10 16 2
          head.rotate  0:0 .12:-8 .4:-8 .52:9 .8:9 1:0
          eyes.scale   .2:1 .22:1,.1 .24:1 .64:1 .66:1,.1 .68:1
          ear_l.rotate .44:0 .46:-16 .48:0 .5:-16 .52:0
          hat.rotate   wave -4 4 2
        """;

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        var dress = Coven.Hat with { Bevel = 16 };
        // Darker than the dress, so that the arms stand out where they cross it.
        var sleeve = Coven.Hat with { Face = Coven.Hat.Face.Darker(-.08f), Bevel = 12 };
        // The order of the list is the depth, from back to front. WitchHead is cut at 2, so the
        // dress covers the hair but not the chin. The blast has the pot as its parent and flies
        // along with it, yet stands before it in the list and so burns behind it. The blown
        // bubbles come last and stay in view while the smoke covers the rest.
        Character(ZerorIzideLook.Figures + "juese", Acts,
        [
            .. Coven.WitchHead()[..2].Select(Head),
            new Limb("body",
                ("M-34 -34 Q0 -48 34 -34 C46 10 62 60 74 130 H-74 C-62 60 -46 10 -34 -34Z", dress),
                ("M-40 -26 Q0 -8 40 -26 L52 2 Q0 26 -52 2Z",
                    new SolidStyle(Material.Emerald.WithGrain(Grain.Cloth)) { Bevel = 7, OutlineWidth = 2.5f }),
                (Oval(0, 8, 9, 9), new SolidStyle(Material.PolishedGold) { Bevel = 6, OutlineWidth = 1.5f }))
                .On(null, 0, 120),
            .. Coven.WitchHead()[2..].Select(Head),
            new Limb("blast", Shapes.Box(0, 215, 150, 130), DrawBlast).On("pot", 0, 150).Hidden(),
            new Limb("pot", Shapes.Box(0, 112, 220, 134), DrawCauldron).On(null, 0, 150),
            new Limb("froth", Shapes.Box(0, 50, 176, 44),
                canvas => Fizz.DrawFroth(canvas, Shapes.Box(0, 54, 168, 34), 9, 4)).On("pot", 0, 66),
            new Limb("arm_l",
                (Thick("M-96 -6 L-34 72", 7), new SolidStyle(Material.Wood) { Bevel = 3, OutlineWidth = 2 }),
                (Tapered("M-34 -20 C-64 -16 -84 -6 -88 10", 24, 26, 32), sleeve),
                (Oval(-89, 12, 12, 11), Coven.Skin with { Bevel = 8, OutlineWidth = 2 })).On("body", -36, -20),
            new Limb("arm_r",
                (Thick("M84 4 L74 -38", 6), new SolidStyle(Material.Gold) { Bevel = 3, OutlineWidth = 2 }),
                (Tapered("M34 -20 C58 -4 74 4 84 0", 24, 26, 32), sleeve),
                (Oval(86, -2, 12, 11), Coven.Skin with { Bevel = 8, OutlineWidth = 2 })).With(canvas =>
                {
                    // The ring's middle at 70, -58 is close to 74, -58, where the blown bubbles
                    // begin. It reaches up to -79, beyond the sleeve and hand, so the limb gets a
                    // box of its own that starts at -82.
                    using var ring = Shapes.Ring(new SKPoint(70, -58), 21, 15);
                    Piece.Draw(canvas, ring, Material.PolishedGold, 3);
                }) with { Parent = "body", Joint = new(36, -20), Box = new SKRect(22, -82, 106, 20) },
            .. Enumerable.Range(1, 2).Select(index => Drop($"fume_{index}", index * 146 - 220, 34, 10 + index * 3)),
            new Limb("smoke", Shapes.Box(0, 20, 600, 600), DrawSmoke).Hidden(),
            .. Enumerable.Range(1, 3).Select(index => Drop($"blown_{index}", 74, -58, 26 - index * 3)),
        ]);

        var tail = Coven.Fur with { Bevel = 10 };
        // The tail comes first and lies behind the body. The cat's head shrinks to .52 and goes up
        // by 38, which takes its joint from 72 to about -.6, at the neck and the bow. Ears, eyes,
        // jaw and hat keep the head as their parent; the head has none and gets the body.
        Character(ZerorIzideLook.Figures + "familiar", Sitting,
        [
            new Limb("tail", (Tapered("M30 66 C78 70 84 30 68 10 C60 -4 74 -16 84 -10", 15, 19, 17, 9), tail))
                .On("body", 30, 66),
            new Limb("body",
                ("M-24 -6 C-40 20 -46 60 -40 76 H44 C50 50 36 10 24 -6Z", Coven.Fur),
                ("M-14 4 C-22 30 -18 50 0 54 C18 50 22 30 14 4Z", Coven.White),
                (Both(Oval(17, 74, 15, 9)), Coven.White with { Bevel = 7 })).On(null, 0, 78),
            new Limb("bow",
                (Both("M0 0 L26 -12 V14Z"), Coven.Ribbon),
                (Oval(0, 1, 7, 7), new SolidStyle(Material.Gold) { Bevel = 5, OutlineWidth = 1.5f })).On("body"),
            .. Coven.CatHead().Select(limb => limb.Placed(.52f, 0, -38))
                .Select(limb => limb with { Parent = limb.Parent ?? "body" }),
        ]);
    }

    /// <summary>
    /// The chin at 82 comes to 82 * .62 - 82, about -31, and so overlaps the neckline at -34
    /// without a gap. Parents are given by name, which lets the hair stand in the list before the
    /// head it hangs on.
    /// </summary>
    private static Limb Head(Limb limb) => limb.Placed(.62f, 0, -82) with { Parent = limb.Parent ?? "body" };

    /// <summary>
    /// The place is part of the drawing, so the move tracks count from it: 0,0 leaves a blown
    /// bubble at the ring.
    /// </summary>
    private static Limb Drop(string name, float x, float y, float radius) =>
        new Limb(name, Shapes.Square(new SKPoint(x, y), radius),
            canvas => Fizz.Draw(canvas, new SKPoint(x, y), radius, .35f)).Hidden();

    /// <summary>
    /// Painted from back to front: flames, logs, legs and handles, pot, mouth, ornament.
    /// </summary>
    private static void DrawCauldron(SKCanvas canvas)
    {
        // The middle of a flame's box is 168 - tall / 2, so the foot stays at 168 whatever the
        // height: 143 for a flame of 50, 149 for one of 38.
        foreach (var (x, tall) in (ReadOnlySpan<(float, float)>)[(-58, 50), (0, 38), (58, 50)])
        {
            Vapour.DrawFlames(canvas, Shapes.Box(x, 168 - tall / 2, 64, tall), Material.Amber);
        }
        // The fire burns on logs, which hide where the flames begin.
        foreach (int side in (int[])[-1, 1])
        {
            Branches.DrawTwisted(
                canvas, new SKPoint(side * -12, 172), new SKPoint(side * 82, 164), 14, 4 + side, Material.DarkWood);
        }
        // These come before the pot, which reaches 92 to either side and down to 147. It hides the
        // inner part of the rings, which span 80 to 108, and the tops of the legs, so both seem
        // fixed to it.
        foreach (int side in (int[])[-1, 1])
        {
            Piece.Draw(canvas, Shapes.Box(side * 52, 146, 14, 26), Material.Iron, 4);
            using var ring = Shapes.Ring(new SKPoint(side * 94, 88), 14, 8);
            Piece.Draw(canvas, ring, Material.Brass, 3);
        }
        Piece.Draw(canvas, "M6 0H94C106 50 88 100 50 100C12 100 -6 50 6 0Z", Shapes.Box(0, 104, 184, 86),
            Material.Iron.Darker(.12f), 20);
        using var brew = Paints.RadialGradient(new SKPoint(0, 62), 86, SKColor.Parse("#ffd0f8"),
            SKColor.Parse("#ff60c0"), SKColor.Parse("#a01880"));
        // The iron oval covers the pot's top edge at 61. The smaller oval of brew leaves it
        // visible as a rim, 14 wide at the sides, 5 behind and 7 in front.
        Piece.Draw(canvas, Cuts.Oval(Shapes.Box(0, 62, 196, 34)), Material.Iron, 6);
        canvas.DrawOval(0, 61, 84, 11, brew);
        Ornament.Draw(canvas, "moon-bats", Shapes.Box(0, 106, 52, 52), Material.Brass);
    }

    /// <summary>Drives the flying cauldron, and so burns downwards.</summary>
    private static void DrawBlast(SKCanvas canvas)
    {
        // The mirror line at 215 is the middle of the box, so the flames stay between 150 and 280
        // but start at the top. That edge is also the joint of the limb, so blast.scale lengthens
        // them away from the pot.
        canvas.Scale(1, -1, 0, 215);
        Vapour.DrawFlames(canvas, Shapes.Box(0, 215, 140, 130), Material.Amber);
    }

    /// <summary>
    /// Opaque up to its rim, since it grows until it covers the screen. Only its middle is seen then, where its billows
    /// are small.
    /// </summary>
    private static void DrawSmoke(SKCanvas canvas)
    {
        // The largest billow has a radius of 48 * 1.2 = 57.6 and lies 236 out, which makes 293.6
        // and stays within the 300 of the limb's box.
        const int count = 420;
        const float reach = 236;
        var middle = new SKPoint(0, 20);
        // The fixed seed repeats the same cloud at each drawing. One more draw inside the loop
        // would change the billows after it.
        var random = new Random(3);
        var (light, dusk, shade) = (SKColor.Parse("#f4a8e4"), SKColor.Parse("#a058cc"), SKColor.Parse("#481c78"));
        // A solid ground: without it the scene could show between the soft edges of the billows.
        using var core = Paints.Fill(shade);
        canvas.DrawCircle(middle, reach, core);
        for (int i = 0; i < count; i++)
        {
            // From the rim inwards, so that those in the middle billow towards the player.
            float share = MathF.Pow(1 - i / (float)count, .8f);
            // As share falls from 1 to about .008, the size before the random factor falls from 48
            // to about 8. Halfway, at i = 210, share is .574: the billow lies about 135 out and
            // measures 31 before the factor of .7 to 1.2.
            float radius = (8 + 40 * share) * (.7f + .5f * random.NextSingle());
            var place = middle.Around(reach * share, random.NextSingle() * MathF.Tau);
            float glow = .1f + .75f * random.NextSingle();
            // The bright spot lies up and to the left of the billow's middle, so that light seems
            // to fall from above. The glow of .1 to .85 differs from one to the next and sets
            // neighbours apart.
            using var billow = Paints.Soften(
                Paints.RadialGradient(place.Around(radius * .6f, -2), radius * 1.8f, Colors.Mix(dusk, light, glow),
                    Colors.Mix(shade, dusk, .4f + glow * .6f), shade),
                radius * .08f);
            canvas.DrawCircle(place, radius, billow);
        }
    }
}
