/*
 * Builds the drummer from the shared lion's head, a drum and two sticks, and scripts its beat. The
 * tracks in Acts address limbs by name, either those made here or those of the lion's head. The
 * drum skin dips whenever a stick comes down, at .08, .25, .38, .5, .75 and .9, so a changed
 * stroke needs its dip moved too.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>A red lion cub behind the big drum.</summary>
internal static class Drummer
{
    /// <summary>
    /// The roll takes over the drum's tracks in half the time, .8 against 1.6, so it plays twice as
    /// fast.
    /// </summary>
    public const string Acts = """
        anim drum 1.6 loop                           // a bar of the base game's music
          stick_l.rotate 0:-46 .08:4~in .16:-46~out .25:4~in .33:-46~out .5:4~in .62:-46~out 1:-46
          stick_r.rotate .25:46 .38:-4~in .5:46~out .62:46 .75:-4~in .83:46~out .9:-4~in 1:46~out
          skin.scale     0:1 .08:.95 .14:1 .25:.95 .31:1 .38:.95 .44:1 .5:.95 .56:1 .75:.95 .81:1 .9:.95 1:1
          head.move      wave 0,0 0,-8 4
          head.rotate    wave -7 7 2
          ear_l.rotate   wave 8 -14 4
          ear_r.rotate   wave -8 14 4
          jaw.move       wave 0,0 0,8 2
          lids.scale     .6:1 .64:1,2.9 .68:1
        anim roll .8 loop like drum
        """;

    private static readonly SolidStyle Fur = new(Material.Pearl) { Bevel = 6, OutlineWidth = 1.6f };

    public static Limb[] Limbs
    {
        get
        {
            // Modelled for the left; its mirror image serves as the right one, whose tracks
            // therefore swing with opposite signs.
            var stick = new Limb("stick_l",
                (Thick("M-76 -6 L-24 26", 7), new(Material.Wood) { Bevel = 3, OutlineWidth = 1.4f }),
                (Oval(-22, 27, 8, 8), new(Material.Gold) { Bevel = 6, OutlineWidth = 1.4f }),
                (Lion.Fluff(-80, -8, 12, 12, 8), Fur)).On(null, -80, -8);
            // The lion's limbs are shrunk to .56 and raised by 40. There is no body here, so those
            // that hang on "body" lose their parent. They come first so that drum and sticks lie
            // in front of them.
            return
            [
                .. Lion.Red.Head.Select(limb => limb.Placed(.56f, 0, -40))
                    .Select(limb => limb.Parent == "body" ? limb with { Parent = null } : limb),
                new Limb("stand",
                    (Thick("M-50 96 L-66 132 M50 96 L66 132", 12),
                        new(Material.DarkWood) { Bevel = 5, OutlineWidth = 2 })),
                new Limb("shell", Shapes.Box(0, 58, 152, 152),
                    canvas => Props.DrawDrumShell(canvas, new SKPoint(0, 58), 72)),
                new Limb("skin", Shapes.Box(0, 58, 120, 120),
                    canvas => Props.DrawDrumSkin(canvas, new SKPoint(0, 58), 56)),
                stick,
                stick.Mirror("stick_r"),
            ];
        }
    }
}
