/*
 * Paints a fire as three layers on one base line, each lower and brighter than the one before.
 * Draw has Shape build the tongues of a layer, bends them sideways, then strokes and fills them.
 * The picture depends only on the arguments, so a repeated call gives the same flames.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>Tongues of fire with an outline, as all else in this machine has one.</summary>
internal static class Blaze
{
    /// <param name="tongues">Side by side; they rise from the bottom of the box.</param>
    public static void Draw(SKCanvas canvas, SKRect box, int tongues, int seed)
    {
        // The number of tongues has to be above zero, as widths are divided by it.
        float sway = .3f * box.Width / tongues;
        foreach (var (height, tip, foot) in (ReadOnlySpan<(float, string, string)>)
            [(1, "#c81410", "#ff5a20"), (.72f, "#ff6a10", "#ffa428"), (.44f, "#ffb830", "#fff4a0")])
        {
            var layer = box with { Top = box.Bottom - box.Height * height };
            // The same seed puts the tips of all three layers at the same x, one inside the other.
            using var straight = Shape(layer, tongues, seed);
            using var shape = PathWarp.Apply(straight, point =>
            {
                // Measured against the whole box and not the layer, so layers bend alike at equal
                // heights; at the bottom the shift is zero.
                float risen = (box.Bottom - point.Y) / box.Height;
                return new SKPoint(point.X + sway * risen * MathF.Sin(risen * 8 + seed), point.Y);
            });
            using var outline = Paints.Stroke(SKColor.Parse("#3a0800"), 6);
            using var fire = Paints.VerticalGradient(layer.Top, layer.Bottom, SKColor.Parse(tip), SKColor.Parse(foot));
            // The fire then covers the inner half of this stroke.
            canvas.DrawPath(shape, outline);
            canvas.DrawPath(shape, fire);
        }
    }

    private static SKPath Shape(SKRect box, int tongues, int seed)
    {
        var random = new Random(seed);
        float width = box.Width / tongues;
        var foot = new SKPoint(box.Left, box.Bottom - box.Height * .2f);
        using var builder = new SKPathBuilder();
        builder.MoveTo(box.Left, box.Bottom);
        builder.LineTo(foot);
        for (int tongue = 1; tongue <= tongues; tongue++)
        {
            var tip = new SKPoint(
                foot.X + width * (.5f + .3f * random.NextSingle()), box.Top + box.Height * .34f * random.NextSingle());
            var next = new SKPoint(
                box.Left + width * tongue, box.Bottom - box.Height * (.12f + .2f * random.NextSingle()));
            // In a box 100 high, tips lie at 0 to 34 and notches at 68 to 88, so this is never
            // negative.
            float rise = next.Y - tip.Y;
            builder.CubicTo(
                new(foot.X, foot.Y - rise * .45f), new(tip.X - width * .25f, tip.Y + rise * .55f), tip);
            builder.CubicTo(
                new(tip.X - width * .16f, tip.Y + rise * .34f), new(next.X + width * .16f, next.Y - rise * .42f), next);
            foot = next;
        }
        builder.LineTo(box.Right, box.Bottom);
        builder.Close();
        return builder.Detach();
    }
}
