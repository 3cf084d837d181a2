/*
 * Grows a tree by recursion: Draw sets the trunk going straight up, and each bough draws itself
 * and then two thinner ones from its end. All chance comes from one Random that is handed down, so
 * the same seed gives the same tree, and one more draw from it changes all that grows later.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>The outline of an old tree without leaves, whose crooked boughs thin out into twigs.</summary>
internal static class BareTree
{
    private const float LeastWidth = 4;

    public static void Draw(SKCanvas canvas, SKPoint foot, float height, SKColor color, int seed)
    {
        using var paint = Paints.Fill(color);
        Grow(canvas, foot, -MathF.PI / 2, height * .34f, height * .13f, new Random(seed), paint);
    }

    /// <param name="angle">Where the bough points to.</param>
    private static void Grow(
        SKCanvas canvas, SKPoint from, float angle, float length, float width, Random random, SKPaint paint)
    {
        bool isTwig = width < LeastWidth;
        float tip = isTwig ? .5f : width * .62f;
        var knee = from.Around(length * .5f, angle + .5f * (random.NextSingle() - .5f));
        var end = from.Around(length, angle);
        using var bough = Shapes.FromSvg(Outlines.Tapered(
            Invariant($"M{from.X} {from.Y}Q{knee.X} {knee.Y} {end.X} {end.Y}"), width, (width + tip) / 2.1f, tip));
        canvas.DrawPath(bough, paint);
        if (isTwig)
        {
            return;
        }
        canvas.DrawCircle(end, tip / 2, paint);
        float turn = .25f + .35f * random.NextSingle();
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            // A child gets between .40 and .60 of its parent's width, so the recursion always
            // ends. A tree 400 high starts at 52 and is down to twigs after at most five forks.
            Grow(canvas, end, angle + side * turn + .3f * (random.NextSingle() - .5f),
                length * (.68f + .2f * random.NextSingle()), tip * (.8f + .2f * side * (random.NextSingle() - .2f)),
                random, paint);
        }
    }
}
