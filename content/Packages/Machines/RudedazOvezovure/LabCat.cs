/*
 * Defines the cat as one figure with a script of acts for the normal and the free game. Build
 * assembles the limbs, borrows the head from Monsters at .6 of its size, and registers everything
 * with Acts under Key. Script and drawing meet only through limb names, so a limb renamed in Build
 * or Monsters.Cat has to be renamed in Acts too. Wing and chain start hidden, and an act that
 * needs one must raise its alpha.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>The cat that walks on the cabinet. The storm of the free game gives it the wings of a bat.</summary>
internal sealed class LabCat() : Package("RudedazOvezovure")
{
    public const string Key = "rovav__rudedazovezovure__animation__mao";

    /// <summary>
    /// Key times are fractions of the act's length: .56 of the 1.7 second jump is .95 seconds. Legs
    /// hang on the body, so when it rears by -42 the hind legs turn by 42 to stay upright. An act
    /// marked "like" starts from the named act, and its own lines replace those for the same limb
    /// and property, as with the tail in mao_base_jinchang.
    /// </summary>
    private const string Acts = """
        anim mao_base_loop 4 loop
          body.scale   wave 1 1.01,1.035 2
          tail.rotate  wave -8 14 2
          head.rotate  .1:0 .22:-9 .45:-9 .6:8 .85:8 1:0
          eyes.scale   .3:1 .325:1,.1 .35:1 .88:1 .905:1,.1 .93:1
          ear_l.rotate .5:0 .53:-16 .56:0 .59:-16 .62:0
          jaw.scale    .62:1,.4 .7:1,1.3 .8:1,1.3 .86:1,.4
        anim mao_base_walk .667 loop
          body.move     wave 0,0 0,-5 2
          head.rotate   wave -3 4 2
          tail.rotate   wave -12 4 1
          jaw.scale     0:1,.4
          fore.rotate   wave -30 30 1
          fore_2.rotate wave 30 -30 1
          hind.rotate   wave 26 -26 1
          hind_2.rotate wave -26 26 1
        anim mao_base_jinchang .667 loop like mao_base_walk
          tail.rotate wave 0 18 1
        anim mao_base_jump 1.7                       // crouches, leaps at one second and lands
          body.move     0:0,0 .3:0,18 .56:0,22 .68:0,-90~out .8:0,12~in 1:0,0
          body.rotate   .1:0 .4:9 .56:9 .64:-26 .76:14 .9:0
          tail.rotate   wave -14 20 5
          fore.rotate   0:0 .3:-50 .56:-56 .66:-80 .8:-20 1:0
          fore_2.rotate 0:0 .3:-44 .56:-50 .66:-70 .8:-14 1:0
          hind.rotate   0:0 .3:-40 .56:-44 .64:50 .8:0
          hind_2.rotate 0:0 .3:-34 .56:-40 .64:60 .8:0
        anim mao_base_guanmen 1.5                    // rears up and hauls on the door's chain
          body.rotate   0:0 .25:-42 .5:-46 .68:6~in .85:0
          head.rotate   0:0 .25:30 .5:34 .68:-6 .85:0
          hind.rotate   0:0 .25:42 .5:46 .68:-6 .85:0
          hind_2.rotate 0:0 .25:42 .5:46 .68:-6 .85:0
          fore.rotate   0:0 .25:-80 .5:-84 .68:-50 .85:0
          fore_2.rotate 0:0 .25:-66 .5:-70 .68:-40 .85:0
          jaw.scale     .5:1,.4 .65:1,1.4 .9:1,.4
          chain.alpha   0:0 .12:1 .82:1 1:0
          chain.move    0:0,-60 .2:0,0 .5:0,0 .68:0,120~in .82:0,120 1:0,-60
        anim mao_base_zhang 2.7                      // rears up and presents the feature
          body.rotate   0:0 .15:-36 .85:-36 1:0
          head.rotate   0:0 .15:26 .4:40 .62:24 .85:36 1:0
          hind.rotate   0:0 .15:36 .85:36 1:0
          hind_2.rotate 0:0 .15:36 .85:36 1:0
          fore.rotate   0:0 .15:-80 .3:-20 .45:-80 .6:-20 .75:-80 1:0
          fore_2.rotate 0:0 .15:-20 .3:-80 .45:-20 .6:-80 .75:-20 1:0
          tail.rotate   wave 0 34 3
          jaw.scale     0:1,.4 .2:1,1.4 .8:1,1.4 1:1,.4
        anim mao_free_loop 4 loop like mao_base_loop
          wing.alpha  0:1
          wing.scale  wave 1 1,.7 5
        anim mao_free_jinchang .667 loop like mao_base_walk
          wing.alpha  0:1
          wing.scale  wave 1 1,.5 2
        anim mao_free_zhang 2.7 like mao_base_zhang
          wing.alpha  0:1
          wing.scale  wave 1 1.2,.6 6
        anim mao_free_base 1                         // shakes its wings off
          wing.alpha  .5:1 .9:0
          wing.scale  0:1 .25:1.3 .9:.1
          body.rotate wave 0 -5 5
          head.rotate wave 0 12 5
        """;

    protected override bool HasAnimationTable => false;

    protected override void Build()
    {
        // Legs and tail are narrow and take a bevel of 12 instead of the hide's 26. The legs of
        // the far side are also darker, to set them apart from the near pair.
        var fur = Monsters.CatFur with { Bevel = 12 };
        var far = fur with { Face = fur.Face.Darker(.14f) };
        var chain = new SKRect(52, -640, 92, -40);
        // Limbs are listed from back to front. The body turns about (-52, 52), close to the hinges
        // of the hind legs, so the hind feet hardly shift when it rears. Of the borrowed head,
        // just the limb without a parent is hung on the body; ears, eyes and jaw follow it.
        Character(Key, Acts,
        [
            new Limb("chain", chain, canvas =>
            {
                using var line = Shapes.Sag(new SKPoint(chain.MidX, chain.Top),
                    new SKPoint(chain.MidX, chain.Bottom - 30), 0);
                // The ring's centre is 19 above the lower edge and its outer radius is 19, so it
                // ends at -40. The chain's line ends at -70, just within the hole, whose top is at
                // -71.
                using var ring = Shapes.Ring(new SKPoint(chain.MidX, chain.Bottom - 19), 19, 12);
                Tubes.DrawChain(canvas, line, 12, Material.Silver);
                Piece.Draw(canvas, ring, Material.Brass, 3);
            }).Hidden(),
            new Limb("wing", ("M0 24 C6 -30 -20 -70 -74 -92 Q-62 -62 -96 -52 Q-66 -36 -84 -10 Q-50 -14 -44 24Z",
                new SolidStyle(Material.Ruby) { Bevel = 12, Rim = Material.Ebony, RimWidth = 4 }))
                .On("body", -16, 22).Hidden(),
            new Limb("tail", (Tapered("M-62 34 C-112 26 -84 -22 -104 -46 C-114 -58 -130 -50 -126 -38", 18, 21, 19, 12),
                fur)).On("body", -62, 34),
            Leg("hind_2", -34, far),
            Leg("fore_2", 46, far),
            Leg("hind", -58, fur),
            Leg("fore", 22, fur),
            new Limb("body", ("M-76 44 C-76 4 -30 8 0 12 C30 4 62 10 62 40 C62 72 30 72 0 68 C-40 76 -76 74 -76 44Z",
                Monsters.CatFur)).On(null, -52, 52),
            new Limb("collar",
                (Thick("M12 24 Q38 44 64 22", 9), new(Material.Ruby) { Bevel = 3, OutlineWidth = 1.5f }),
                (Oval(40, 42, 9, 9), new(Material.Gold) { Bevel = 7, OutlineWidth = 1.5f })).On("body"),
            .. Monsters.Cat().Select(limb => limb.Placed(.6f, 40, -18))
                .Select(limb => limb with { Parent = limb.Parent ?? "body" }),
        ]);
    }

    /// <summary>
    /// The hinge at y 50 lies behind the body, which covers the joint as the leg swings. The paw is
    /// set 4 forward, the way the cat faces.
    /// </summary>
    private static Limb Leg(string name, float x, SolidStyle fur) => new Limb(name,
        (Tapered(FormattableString.Invariant($"M{x} 42 V92"), 34, 26, 19), fur),
        (Oval(x + 4, 92, 15, 9), Monsters.Bone with { Bevel = 7 })).On("body", x, 50);
}
