/*
 * Draws the chilli as one still limb in a given skin and builds two larger pictures on it: a
 * chilli in front of a fan of flames, and a cord hung with turned chillies. Nothing is kept
 * between calls, and a change to the outline in Of shows in both.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>The chilli, plain and burning.</summary>
internal static class Chillies
{
    public static readonly Material Red = Material.Of("#f01818") with { Polish = 20 };
    public static readonly Material Green = Material.Of("#58c818") with { Polish = 20 };
    public static readonly Material Yellow = Material.Of("#ffc414") with { Polish = 20 };

    public static Motif Hot => Of(Red);

    /// <summary>It hangs from its stem.</summary>
    public static Motif Of(Material skin)
    {
        var leaf = new SolidStyle(Material.Of("#2c9a20")) { Bevel = 4, OutlineWidth = 1.8f };
        return Limb.Still(new SKRect(-40, -66, 40, 62), new Limb(
            "chilli",
            ("M-21 -34C-6 -46 22 -42 27 -22C33 6 22 38 -26 57C-34 60 -36 55 -30 50"
                + "C-8 31 -11 8 -21 -14C-25 -22 -26 -29 -21 -34Z",
                new SolidStyle(skin) { Bevel = 16, OutlineWidth = 2.2f }),
            (Thick("M16 -18Q19 4 9 22", 4), new SolidStyle(skin.Darker(-.36f)) { Bevel = 1, OutlineWidth = 0 }),
            (Thick("M0 -44Q-1 -58 13 -61", 7), leaf),
            ("M-26 -28C-24 -50 18 -54 28 -26L16 -32L9 -23L0 -32L-11 -22L-15 -32Z", leaf)));
    }

    /// <summary>A chilli before its flames.</summary>
    public static Motif Burning(Material skin, Material fire, float phase = 0) => new((canvas, box) =>
    {
        float size = Math.Min(box.Width, box.Height);
        // The side flames turn about this point, which is also the middle of their box's lower
        // edge, so they fan out from one root. They are painted first and so lie behind the
        // upright flame and the chilli.
        var foot = new SKPoint(box.MidX, box.MidY + size * .41f);
        foreach (int side in (int[])[-1, 1])
        {
            Layers.Turned(canvas, foot, side * 30, () => Flames.Draw(
                canvas, Shapes.Box(foot.X, foot.Y - size * .48f, size * .54f, size * .96f), fire, 2,
                    phase + side * .25f, .1f));
        }
        Flames.Draw(
            canvas, Shapes.Box(box.MidX, box.MidY - size * .02f, size * .7f, size * .96f), fire, 3, phase, .14f);
        Of(skin).Turned(34).Draw(canvas, Shapes.Box(box.MidX, box.MidY + size * .08f, size, size * .92f));
    });

    /// <summary>A string of chillies hung up to dry.</summary>
    public static void DrawString(SKCanvas canvas, SKPoint top, float length)
    {
        Material[] skins = [Red, Red, Yellow, Red, Green];
        using var cord = Shapes.FromSvg(FormattableString.Invariant($"M{top.X} {top.Y}v{length - 30}"));
        Tubes.DrawRope(canvas, cord, 4, Material.Paper);
        // The cast comes before the division: a length of 200 gives 150 / 17 = 8, so nine
        // chillies, the lowest centred 172 below the top where the cord ends at 170. Counting down
        // paints the upper ones over the lower.
        for (int index = (int)(length - 50) / 17; index >= 0; index--)
        {
            // An even index gives -1, the left of the cord, and an odd one gives 1, the right.
            int side = index % 2 * 2 - 1;
            Of(skins[index % skins.Length]).Turned(-side * 24 - 12)
                .Draw(canvas, Shapes.Box(top.X + side * 10, top.Y + 36 + index * 17, 40, 54));
        }
    }
}
