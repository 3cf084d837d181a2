/*
 * Builds a pig out of limbs in a single skin, and breaks a golden one in two. Limbs is the source
 * of the still picture and of both halves, so a change to the pig shows in all of them. Cracking
 * puts the halves together with a heap and a hammer, and CrackingActs moves these by name.
 * DrawCracked paints a still scene that matches how that act ends.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>The piggy bank of the reels, as large as a cell. Its flank stays free for what it carries.</summary>
internal static class Piggy
{
    public static readonly Material Pink =
        Material.Enamel("#5a0a34", "#b02868", "#ec5c98", "#ff92bc", "#ffb8d4", "#ffe2ee");

    /// <summary>
    /// Centred on the origin, so it reaches from -73 to 73 and from -64 to 64; the limbs are drawn
    /// in these coordinates.
    /// </summary>
    public static readonly SKRect Cell = Shapes.Box(0, 0, 146, 128);

    /// <summary>
    /// A piece of a path without its start: each half puts its own outer corner before it. As both
    /// share these points, their edges fit together. It runs from -70 to 70 and so cuts through the
    /// full height of the cell.
    /// </summary>
    private const string Crack = "L-6 -70 L4 -40 L-12 -20 L8 -2 L-10 18 L6 36 L-4 70";

    public static Motif Still(Material skin) => Limb.Still(Cell, Limbs(skin));

    /// <summary>The acts NAME_appear, NAME_win and NAME_trot.</summary>
    public static string Acts(string name) => $"""
        anim {name}_trot .9 loop
          body.move    wave 0,0 0,-5 2
          body.rotate  wave -3 3
          near.move    wave -4,0 4,-4
          far.move     wave 4,-4 -4,0
          ears.rotate  wave -6 8 2 .2
          tail.rotate  wave -16 16 2
          coin.move    wave 0,0 0,-7 2 .15
        anim {name}_appear .5
          body.scale   0:1 .25:1.12,.86~out .55:.96,1.08 .8:1.02,.98 1:1
          ears.rotate  0:0 .3:-16 .6:12 1:0
          tail.rotate  0:0 .3:30 .6:-20 1:0
          coin.move    0:0,0 .4:0,-16~out .8:0,3~in 1:0,0
          eyes.scale   .1:1 .25:1,.1 .5:1
          flash.alpha  0:0 .2:.8 1:0
          flash.scale  0:.5 1:1.1~out
        anim {name}_win 2.8
          body.move    wave 0,0 0,-14 4
          body.scale   wave 1 1.06,1.12 4
          body.rotate  0:0 .12:-9 .37:9 .62:-9 .87:9 1:0
          near.move    wave 0,0 6,-2 4
          far.move     wave 0,0 -6,-2 4
          ears.rotate  wave 0 -18 4 .1
          tail.rotate  wave -24 24 8
          coin.move    wave 0,0 0,-16 4 .12
          coin.scale   wave 1 -1,1 4
          flash.alpha  0:0 .08:1 .9:1 1:0
          flash.rotate 0:0 1:120~linear
        """;

    /// <summary>
    /// Back to front: the far legs, tail and coin come before the body. The coin reaches down to y
    /// -30 while the back is at about -38 there, so its lower part is hidden as if it were dropping
    /// into a slot. The body's pivot is down at the feet, which lets it squash and tilt against the
    /// ground.
    /// </summary>
    public static Limb[] Limbs(Material skin)
    {
        // Outlines and the lines of the face take their colour from the skin, so a new material
        // needs no colours of its own for them.
        var contour = Colors.Mix(skin.Darkest, SKColors.Black, .35f);
        var hide = new SolidStyle(skin) { Bevel = 34, OutlineWidth = 2.4f, OutlineColor = contour };
        var small = hide with { Bevel = 7, OutlineWidth = 1.8f };
        var shaded = small with { Face = skin.Darker(.16f) };
        var white = hide with { Face = Material.Pearl.Darker(-.3f), Bevel = 3, OutlineWidth = 1.2f };
        // Rig.Paint takes a colour as text and parses it again; Skia writes it as hex with the
        // alpha first, which it can read back.
        string dark = contour.ToString();
        return
        [
            Rig.Flash("flash", 0, 0, 88),
            new Limb("far", (Leg(-28, 51), shaded), (Leg(24, 51), shaded)).On("body"),
            new Limb("tail", (Thick("M-58 0 q-11 -2 -9 -12 q4 -7 8 -1 q1 7 -10 6", 4), small with { Bevel = 2 }))
                .On("body", -58, 0),
            new Limb("coin", Shapes.Box(-19, -45, 32, 32), canvas => CoinArt.Draw(canvas, new SKPoint(-19, -45), 15))
                .On("body"),
            new Limb("body", (Oval(-3, 5, 60, 45), hide))
                .With(Rig.Paint(dark, Thick("M-34 -32 Q-20 -39 -4 -38", 4), Thick("M38 13 Q44 21 52 17", 2)))
                .With(Rig.Paint("#70ffffff", Thick("M-52 -8 Q-49 -19 -41 -24", 5)))
                .With(Rig.Paint("#50ff2060", Oval(28, 1, 9, 6)))
                .On(null, 0, 54),
            new Limb("near", (Leg(-44, 55), small), (Leg(8, 55), small)).On("body"),
            new Limb("ears",
                ("M38 -32 Q42 -54 54 -54 Q60 -40 50 -24Z", shaded),
                ("M6 -30 Q0 -52 12 -59 Q28 -52 29 -36 Q18 -28 6 -30Z", small))
                .With(Rig.Paint(skin.ColorAt(.3f).ToString(), "M11 -35 Q8 -47 13 -52 Q22 -47 23 -38Z"))
                    .On("body", 24, -32),
            new Limb("eyes", (Oval(46, -23, 6.5f, 9), white), (Oval(30, -22, 8, 10), white))
                .With(Rig.Paint("#1c0c24", Oval(32, -21, 4.6f, 6), Oval(47.5f, -22, 3.8f, 5.4f)))
                .With(Rig.Paint("#ffffff", Oval(30.5f, -24, 1.9f, 2.1f), Oval(46.3f, -24.6f, 1.5f, 1.8f))).On("body"),
            new Limb("snout", (Oval(55, -1, 14, 14), small with { Face = skin.Darker(.06f), Bevel = 8 }))
                .With(Rig.Paint(dark, Oval(52, -1, 2.3f, 4.4f), Oval(61, -1, 2.1f, 4.2f))).On("body"),
        ];
    }

    /// <summary>A hammer splits the golden pig, and its halves fall away from a heap of coins.</summary>
    public static Limb[] Cracking() =>
    [
        Rig.Flash("flash", 0, 0, 96),
        new Limb("heap", Shapes.Box(0, 26, 120, 68), canvas => Treasure.DrawHeap(canvas, Shapes.Box(0, 26, 112, 64)))
            .On(null, 0, 58),
        Half("left", $"M-90 -70 {Crack} L-90 70Z").On(null, -36, 56),
        Half("right", $"M90 -70 {Crack} L90 70Z").On(null, 36, 56),
        new Limb("hammer",
            (Thick("M4 -52 L74 -52", 9), new(Material.Wood) { Bevel = 4, OutlineWidth = 2 }),
            ("M-14 -80 h26 q4 0 4 4 v44 q0 4 -4 4 h-26 q-4 0 -4 -4 v-44 q0 -4 4 -4Z",
                new(Material.Chrome) { Bevel = 6, OutlineWidth = 2 }))
            .On(null, 74, -52).Hidden(),
    ];

    /// <summary>
    /// The hammer swings back until .26 and strikes at .41. The halves start to part at that very
    /// key, the heap stays small until then, and the flash begins at .4, so a change of the strike
    /// has to move them all.
    /// </summary>
    public const string CrackingActs = """
        anim xiaozhu_liekai .9
          hammer.alpha  0:0 .08:1 .5:1 .62:0
          hammer.rotate 0:20 .26:62~out .41:-6~in .6:24~out
          left.rotate   .41:0 .62:-24~out 1:-20
          right.rotate  .41:0 .62:24~out 1:20
          left.scale    .38:1 .43:1.05,.9 .7:.6
          right.scale   .38:1 .43:1.05,.9 .7:.6
          left.move     .41:0,0 .7:-6,2
          right.move    .41:0,0 .7:6,2
          heap.scale    0:.3 .41:.3 .6:1.15~out .8:1
          flash.alpha   .4:0 .46:1 1:.45
          flash.scale   .4:.4 .6:1.2~out 1:.75
        """;

    /// <summary>What is left when the hammer has gone.</summary>
    public static void DrawCracked(SKCanvas canvas, SKRect box)
    {
        // In a cell of 146 by 128 this is a box of about 111 by 64 at y 25.6, nearly the one that
        // Cracking gives the heap.
        Treasure.DrawHeap(
            canvas, Shapes.Box(box.MidX, box.MidY + box.Height * .2f, box.Width * .76f, box.Height * .5f));
        // Picks the halves by position, after the flash and the heap and before the hammer, so the
        // order in Cracking matters here. Left is paired with -1 and right with 1.
        foreach (var (half, side) in Cracking()[2..4].Zip((int[])[-1, 1]))
        {
            // The size of .6 and the tilt of 20 below are those of the act's last keys.
            var place = Shapes.Box(
                box.MidX + side * box.Width * .14f, box.MidY + box.Height * .1f, box.Width * .6f, box.Height * .6f);
            Limb.Still(Cell, half).Turned(side * 20).Draw(canvas, place);
        }
    }

    /// <summary>
    /// Draws the whole golden pig and clips it to one side of the crack, so shading and face run on
    /// across both halves.
    /// </summary>
    private static Limb Half(string name, string outline) => new(name, Cell, canvas =>
    {
        using var side = Shapes.FromSvg(outline);
        Layers.Clipped(canvas, side, () => Rig.Draw(canvas, Limbs(Material.Gold)));
    });

    /// <summary>
    /// The foot's lowest edge is 4 below the number given. Near legs with 55 end at 59 and far ones
    /// with 51 at 55, which sets the far ones back.
    /// </summary>
    private static string Leg(int x, int foot) => $"M{x} {foot - 18} q11 -5 22 0 l-1 16 q0 6 -6 6 h-8 q-6 0 -6 -6Z";
}
