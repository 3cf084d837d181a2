/*
 * Builds the tractor from limbs and describes in clip text how they move by day and by night. The
 * clips address limbs by name, so a renamed limb must be renamed in Acts too. The pig's limbs are
 * scaled and shifted to the seat, and those without a parent hang on the body, so the driver
 * bounces along. The two wheels have no parent and keep to the ground while the body moves. Wheel
 * is shared with the hay wagon, which draws a still one.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The tractor drives to the right, with the pig at its wheel. It is the scatter too.</summary>
internal static class Tractor
{
    /// <summary>
    /// The rear wheel turns only half as far as the smaller front one. A half turn still loops
    /// without a jump, because its 14 treads and 6 bolts both look the same after 180 degrees. The
    /// night act takes over the whole day act and only shows the beam, which is hidden otherwise.
    /// </summary>
    public const string Acts = """
        anim che_baitian .6 loop
          body.move    wave 0,2 0,-4 2
          head.rotate  wave -5 5
          ear_l.rotate wave -14 14 2
          ear_r.rotate wave 14 -14 2
          rear.rotate  0:0 1:180~linear
          front.rotate 0:0 1:360~linear
          smoke.move   0:0,0 1:-90,-60~linear
          smoke.scale  0:.3 1:1.5~out
          smoke.alpha  0:1 1:0~in
        anim che_yewan .6 loop like che_baitian
          beam.alpha   0:1
        """;

    /// <summary>From back to front.</summary>
    public static Limb[] Limbs { get; } =
    [
        new Limb("beam", new SKRect(190, -90, 520, 130), DrawBeam).On("body").Hidden(),
        new Limb("smoke", Curls(124, -150, 14, 8, 5, 14, White)).On("body").Hidden(),
        new Limb("driver", (Oval(-72, -30, 44, 44), Soft(Material.Sapphire))).On("body"),
        .. Animal.Pig.Limbs.Select(limb => limb.Placed(.82f, -68, -108)).Select(limb => limb.On(limb.Parent ?? "body")),
        new Limb("body",
            (Thick("M124 -30 V-116", 15), new(Material.Chrome) { Bevel = 6, OutlineWidth = 2.5f }),
            (Thick("M24 -24 L2 -58 M-14 -46 L18 -72", 8), Ink),
            (Thick("M-46 -46 L-6 -52", 17), Soft(Pink, 8)),
            ("M-150 40 H180 V92 H-150Z", Soft(Material.Iron, 6)),
            ("M-170 -24 H-30 L-10 10 L14 -40 H166 Q198 -38 198 0 V66 H-170Z",
                new(Material.Lacquer) { Bevel = 16, Gloss = .15f }),
            (Thick("M34 -12 H150", 8), Flat(Material.Cream)),
            (Thick("M92 14 V46 M114 14 V46 M136 14 V46 M158 14 V46", 8), Flat(Material.Lacquer.Darker(.4f))),
            (Oval(196, -6, 13, 19), new(Straw) { Rim = Material.Chrome, RimWidth = 3 })).On(null, 0, 100),
        Wheel("rear", -96, 76, 88),
        Wheel("front", 136, 112, 52),
    ];

    /// <summary>
    /// The bounds fit the resting tractor: the lamp ends at 196 + 13 = 209 and both wheels stand at
    /// 164 (76 + 88 and 112 + 52). The beam would reach to 520, far outside.
    /// </summary>
    public static Motif Picture => Limb.Still(new SKRect(-190, -180, 212, 168), Limbs);

    /// <summary>
    /// The pivot passed to On is the hub itself, so a rotation spins the wheel in place.
    /// </summary>
    public static Limb Wheel(string name, float x, float y, float radius)
    {
        var middle = new SKPoint(x, y);
        // Gives path text for short strokes that point away from the hub at even angles. With 6
        // strokes they are 60 degrees apart. Thick then turns the lines into shapes with a width.
        string Spokes(int count, float from, float to) => string.Concat(Enumerable.Range(0, count)
            .Select(index =>
                (A: middle.Around(from, index * MathF.Tau / count), B: middle.Around(to, index * MathF.Tau / count)))
            .Select(line =>
                FormattableString.Invariant($"M{line.A.X:0.#} {line.A.Y:0.#} L{line.B.X:0.#} {line.B.Y:0.#}")));
        return new Limb(name,
            (Oval(x, y, radius * .94f, radius * .94f), Soft(Material.Ebony.Darker(-.1f))),
            (Thick(Spokes(14, radius * .76f, radius * .94f), radius * .14f),
                Soft(Material.Ebony.Darker(-.2f), 4) with { OutlineWidth = 1.5f }),
            (Oval(x, y, radius * .56f, radius * .56f), Soft(Straw, 8)),
            (Thick(Spokes(6, radius * .3f, radius * .38f), radius * .12f), Flat(Straw.Darker(.4f))),
            (Oval(x, y, radius * .15f, radius * .15f), Soft(Material.Lacquer, 6))).On(null, x, y);
    }

    private static void DrawBeam(SKCanvas canvas)
    {
        using var cone = Shapes.Polygon(new(200, -18), new(520, -90), new(520, 130), new(200, 8));
        // Both colours are the same yellow and only the alpha falls, from f0 to 00. The light is
        // gone 320 from the lamp, at x = 520, so the far edge of the cone does not show.
        using var light =
            Paints.RadialGradient(new SKPoint(200, -6), 320, SKColor.Parse("#f0fff4a0"), SKColor.Parse("#00fff4a0"));
        canvas.DrawPath(cone, light);
    }
}
