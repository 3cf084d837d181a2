/*
 * Builds the bear from named limbs and holds the clips that move him. Head gives the head with all
 * that hangs on it, Whole sets that on a body with arms and a lollipop, and Portrait is a still of
 * the whole. All shapes share one system of coordinates, so the parts fit without being shifted.
 * The clips find limbs by name, so a limb renamed here must be renamed in them too.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>The little bear with a dollop of icing for a cap. His head is the middle of his drawing.</summary>
internal static class Bear
{
    /// <summary>Only turns and scales, so that it serves the symbol at both its sizes.</summary>
    public const string Laugh = """
          head.rotate   0:0 .15:-12 .35:12 .55:-12 .75:10 1:0
          head.scale    0:1 .12:1.2~out .85:1.14 1:1
          mouth.scale   0:1 .12:1.3,1.6 .85:1.3,1.6 1:1
          eyes.scale    0:1 .12:1.05,1.2 .46:1.05,1.2 .49:1,.1 .52:1.05,1.2 .85:1.05,1.2 1:1
          ear_l.rotate  wave 0 -16 4
          ear_r.rotate  wave 0 16 4
          cherry.scale  wave 1 1.35 4
        """;

    /// <summary>
    /// Needs the limbs of Whole, since the head alone has no arms or candy; Laugh names only what
    /// Head returns. The candy makes two full turns, 720 degrees, so its last pose equals its
    /// first.
    /// </summary>
    public const string Cheer = """
          head.rotate   wave -8 8 2
          mouth.scale   wave 1.1,1.2 1.25,1.6 4
          arm_l.rotate  wave 10 55 4
          arm_r.rotate  wave 8 -22 2
          candy.rotate  0:0 1:720~linear
          cherry.move   wave 0,0 0,-12 4
          ear_l.rotate  wave 0 -12 4
          ear_r.rotate  wave 0 12 4
        """;

    /// <summary>He looks about, waves, and licks his lollipop.</summary>
    public const string Idle = """
          head.rotate   0:0 .08:-7 .3:-7 .4:0 .52:0 .6:13 .8:13 .88:0
          eyes.scale    .2:1 .215:1,.1 .23:1 .9:1 .915:1,.1 .93:1
          arm_l.rotate  .04:0 .1:56 .15:26 .2:56 .25:26 .3:56 .38:0
          arm_r.rotate  .52:0 .6:-11 .65:-5 .7:-11 .75:-5 .8:-11 .88:0
          mouth.scale   .58:1 .62:1.2,1.7 .66:1 .71:1.2,1.7 .75:1 .8:1.2,1.7 .85:1
          ear_l.rotate  .42:0 .44:-14 .46:0 .48:-14 .5:0
        """;

    /// <summary>
    /// Serves the head and the body as it is; ears and arms take copies with a smaller bevel, 14
    /// and 16, which leave this one unchanged.
    /// </summary>
    private static readonly SolidStyle Fur = Sweets.Soft("#d98a3c", 30);
    private static readonly SolidStyle Cream = Sweets.Soft("#ffe9c4", 14, 0);
    private static readonly SolidStyle Pink = Sweets.Soft("#ff8fb4", 6, 0);

    /// <summary>
    /// The limb "head" is the only one without a parent here, and Whole relies on that to find it.
    /// </summary>
    public static Limb[] Head()
    {
        // The numbers after the parent are the joint: (-50, -38) lies on the side of the ear
        // towards the head, so that the ear turns from there. The other ear is its mirror image,
        // which is why the clips turn the two by opposite angles.
        var ear = new Limb("ear_l", (Oval(-64, -52, 28, 28), Fur with { Bevel = 14 }), (Oval(-66, -54, 15, 15), Pink))
            .On("head", -50, -38);
        // Parents are given by name, so the ears can stand in the list before the head that
        // carries them.
        return
        [
            ear,
            ear.Mirror("ear_r"),
            new Limb("head",
                ("M0 -70C52 -70 82 -36 86 6C88 48 50 68 0 68C-50 68 -88 48 -86 6C-82 -36 -52 -70 0 -70Z", Fur),
                (Oval(0, 31, 38, 29), Cream),
                ("M-48 -54C-42 -88 42 -88 48 -54C47 -42 36 -42 33 -52C30 -34 16 -34 14 -50C10 -40 -2 -40 -5 -51"
                    + "C-8 -32 -24 -32 -26 -50C-32 -40 -47 -42 -48 -54Z",
                    new(Sweets.Strawberry) { Bevel = 9, OutlineWidth = 2 }))
                .With(canvas => Sweets.DrawSprinkles(canvas, new SKRect(-32, -72, 32, -56), 9, 6))
                .With(Faces.Cheeks(0, 24, 58)).On(null, 0, 56),
            new Limb("cherry", (Oval(3, -87, 12, 12), new(Material.Ruby) { Bevel = 10, OutlineWidth = 2 }))
                .On("head", 3, -77),
            Faces.Eyes(0, -6, 36, 13).On("head"),
            Faces.Mouth(0, 33, 15).On("head", 0, 33),
            new Limb("nose", ("M-14 13Q0 6 14 13Q13 26 0 28Q-13 26 -14 13Z",
                new(Material.Of("#48200f")) { Bevel = 6, OutlineWidth = 0 })).On("head"),
        ];
    }

    /// <summary>
    /// Each read builds all limbs anew. The box ends at 176, where the body is cut off flat, and
    /// reaches further right than left for the lollipop around x = 142.
    /// </summary>
    public static Motif Portrait => Limb.Still(new SKRect(-120, -104, 170, 176), Whole());

    /// <summary>From the waist up, with his lollipop.</summary>
    public static Limb[] Whole()
    {
        var bow = new SolidStyle(Sweets.Mint) { Bevel = 6, OutlineWidth = 2 };
        // The path of the stick starts at this same point but has it written out, so the two must
        // be moved together.
        var candy = new SKPoint(142, -6);
        // The stick and the candy hang on arm_r and swing with it. The stick runs from (142, -6)
        // to (106, 122) and so passes x = 114 at y = 94, just where the arm ends; a new pose of
        // the arm needs a new stick. The head, until now without a parent, is hung on the body,
        // while ears, eyes and the rest keep theirs.
        return
        [
            new Limb("arm_l", (Thick("M-50 92Q-92 104 -112 72", 38), Fur with { Bevel = 16 }),
                (Oval(-111, 72, 10, 10), Pink)).On("body", -52, 92),
            new Limb("body", ("M0 50C50 50 78 100 76 176H-76C-78 100 -50 50 0 50Z", Fur),
                ("M-46 174C-48 92 48 92 46 174Z", Cream)),
            .. Head().Select(limb => limb.Parent is null ? limb.On("body") : limb),
            new Limb("bow", ("M0 80L-34 64Q-42 82 -34 98Z", bow), ("M0 80L34 64Q42 82 34 98Z", bow),
                (Oval(0, 80, 9, 10), bow)).On("body"),
            new Limb("stick", (Thick("M142 -6L106 122", 9), new(Sweets.Sugar) { Bevel = 4, OutlineWidth = 2 }))
                .On("arm_r"),
            new Limb("candy", Shapes.Square(candy, 50), canvas => Sweets.DrawSwirl(canvas, candy, 50, Sweets.Rainbow))
                .On("arm_r"),
            new Limb("arm_r", (Thick("M62 104Q92 118 114 94", 38), Fur with { Bevel = 16 })).On("body", 58, 102),
        ];
    }
}
