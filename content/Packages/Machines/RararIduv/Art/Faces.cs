/*
 * Makes the shared parts of a face. Eyes and Mouth return limbs named "eyes" and "mouth", which
 * the animation tracks address, while Cheeks returns a drawing that a limb takes through With and
 * so moves with it.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>All who live in the wood have the same eyes, cheeks and smile.</summary>
internal static class Faces
{
    /// <param name="apart">From the middle to each eye.</param>
    public static Limb Eyes(float x, float y, float apart, float radius) =>
        new("eyes", Shapes.Box(x, y, 2 * (apart + radius), 2.4f * radius), canvas =>
        {
            using var dark = Paints.VerticalGradient(
                y - radius, y + radius * 1.2f, SKColor.Parse("#180808"), SKColor.Parse("#603018"));
            using var light = Paints.Fill(SKColors.White);
            foreach (float eye in (float[])[x - apart, x + apart])
            {
                canvas.DrawOval(eye, y, radius, radius * 1.2f, dark);
                // Both eyes have the large light at the upper left and the small one at the lower
                // right. The offsets are not mirrored, so the light seems to come from one side.
                canvas.DrawCircle(eye - radius * .3f, y - radius * .45f, radius * .42f, light);
                canvas.DrawCircle(eye + radius * .4f, y + radius * .45f, radius * .18f, light);
            }
        });

    /// <summary>It hangs from its upper lip.</summary>
    public static Limb Mouth(float x, float y, float radius) => new Limb(
        "mouth",
        ("M-1 0Q0 .2 1 0Q.9 1.1 0 1.1Q-.9 1.1 -1 0Z", Sweets.Soft("#7c1424", .1f, 0)),
        (Oval(0, .76f, .52f, .32f), Sweets.Soft("#ff7c98", .1f, 0))).Placed(radius, x, y);

    public static Action<SKCanvas> Cheeks(float x, float y, float apart) => canvas =>
    {
        // The colour's first pair of digits is its opacity, here b0 or about 69 percent.
        using var blush = Paints.Soft(SKColor.Parse("#b0ff6c90"), 4);
        canvas.DrawOval(x - apart, y, 13, 9, blush);
        canvas.DrawOval(x + apart, y, 13, 9, blush);
    };
}
