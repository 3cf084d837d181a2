/*
 * Draws two birds from one set of limbs, which Assemble builds for a given Element. Build
 * registers each as an animated figure under KeyOf, with the same Acts for both, while Whole and
 * Bust make still pictures of the same limbs. The element supplies the materials and the shape of
 * a feather, and decides which way the head looks. Limb names in Acts and Assemble must agree.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>
/// The firebird and the frost bird, who hover beside the reels and the wheels. They are wilds as well.
/// </summary>
internal sealed class Bird() : Package("RevoRarEve")
{
    private const string Acts = """
        anim hover 2.4 loop
          body.move     wave 0,7 0,-7
          wing_l.rotate wave 7 -17
          wing_r.rotate wave -7 17
          tail.rotate   wave -6 6 1 .2
          head.rotate   wave -4 4 1 .3
          crest.scale   wave 1 1.14 3
        anim soar 1.2 loop like hover
          body.move     wave 0,12 0,-12
          wing_l.rotate wave 12 -34
          wing_r.rotate wave -12 34
          head.rotate   wave -9 3 1 .3
        """;

    /// <summary>
    /// The fire's key, for example, ends in "fire_bird".
    /// </summary>
    public static string KeyOf(Element element) => $"rovav__revorareve__animation__{element.Name}_bird";

    public static Motif Whole(Element element) => Limb.Still(Shapes.Box(0, 0, 390, 420), Assemble(element));

    /// <summary>
    /// Uses all the limbs as well; only the frame is smaller, from -189 to 21 in height.
    /// </summary>
    public static Motif Bust(Element element) => Limb.Still(Shapes.Box(0, -84, 230, 210), Assemble(element));

    protected override void Build()
    {
        foreach (var element in Element.Both)
        {
            Character(KeyOf(element), Acts, Assemble(element));
        }
    }

    private static Limb[] Assemble(Element element)
    {
        var plumage = new SolidStyle(element.Bright.Darker(.08f))
        {
            Bevel = 22,
            OutlineWidth = 2,
            OutlineColor = element.Bright.Darkest,
        };
        var horn = plumage with { Face = element.Metal, Bevel = 5 };
        // The long feathers come first, and the shorter, brighter rows follow over them. The rows
        // have 9, 10 and 11 feathers along the same arm, so their roots don't line up. From
        // shoulder to tip the angle goes from -152 to -14 degrees and the length from .72 to 1.1
        // of the row's.
        var wing = new Limb("wing_l", [.. WingRow(0, 112, -.2f), .. WingRow(1, 80, 0), .. WingRow(2, 48, .2f)])
            .On("body", -22, -8);
        // Drawn looking right, towards the reels for the fire on the left. The ice stands on the
        // right, so its head is mirrored below, under unchanged names that Acts can still find.
        Limb[] head =
        [
            new Limb("crest", [.. Fan(-4, -112, -.06f, (-96, 58), (-68, 76), (-40, 84), (-12, 64))])
                .On("head", -4, -112),
            new Limb("head",
                ("M-22 -30C-12 -60 -30 -84 -26 -108C-22 -138 22 -142 32 -112C34 -98 20 -92 16 -80C12 -62 26 -48 22 "
                    + "-30Z", plumage),
                ("M24 -102L50 -98Q38 -86 20 -92Z", horn),
                ("M24 -122C48 -126 64 -110 58 -90C50 -104 36 -102 22 -100Z", horn),
                ("M-4 -120L21 -112Q8 -100 -1 -110Z", plumage with { Face = Material.Pearl.Darker(-.3f), Bevel = 1 }),
                (Oval(10, -111, 3.4f, 3.8f), plumage with { Face = Material.Ebony, Bevel = 1, OutlineWidth = 0 }))
                    .On("body", 0, -40),
        ];
        return
        [
            new Limb("tail", [
                .. Fan(0, 50, -.2f, (140, 112), (220, 112), (160, 142), (200, 142), (180, 160)),
                .. Fan(0, 44, .08f, (152, 84), (208, 84), (180, 104))]).On("body", 0, 56),
            wing,
            wing.Mirror("wing_r"),
            .. element.IsFire ? head : head.Select(limb => limb.Mirror(limb.Name)),
            new Limb("body", [
                (Thick("M-14 52L-22 84M-22 84L-33 92M-22 84L-22 98M14 52L22 84M22 84L33 92M22 84L22 98", 6), horn),
                ("M0 -52C34 -52 46 -20 38 12C32 40 14 62 0 76C-14 62 -32 40 -38 12C-46 -20 -34 -52 0 -52Z", plumage),
                .. Fan(0, -6, .1f, (162, 54), (198, 54), (180, 62)),
                .. Fan(0, -54, .24f, (138, 52), (222, 52), (160, 62), (200, 62), (180, 68))]).On(null, 0, 0),
        ];

        (string, SolidStyle) Feather(float x, float y, float length, float angle, float lighter)
        {
            // The outline is turned into path text before the method returns, so the limb doesn't
            // depend on the disposed path.
            using var feather = Shapes.Place(element.Spike, new SKPoint(x, y), length, angle);
            return (feather.ToSvgPathData(), element.SpikeStyle(length, lighter));
        }

        // The feathers share one root and keep the order given, with 180 degrees pointing straight
        // down. The tail lists its longest, middle feather last to lay it over its neighbours.
        IEnumerable<(string, SolidStyle)> Fan(
            float x, float y, float lighter, params (float Angle, float Length)[] feathers) =>
            feathers.Select(feather => Feather(x, y, feather.Length, feather.Angle, lighter));

        // The feathers stand along the arm: they hang down at the shoulder and point up at its tip.
        IEnumerable<(string, SolidStyle)> WingRow(int row, float length, float lighter) => Enumerable.Range(0, 9 + row)
            .Select(index => index / (8f + row))
            .Select(share => Feather(
                -14 - 70 * MathF.Sin(share * 1.5f), -6 - 74 * share * share, length * (.72f + .38f * share),
                -152 + 138 * share, lighter));
    }
}
