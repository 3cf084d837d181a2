/*
 * Paints stylised fire: standing tongues for symbols, signs and frames, and a bed of coals. Draw
 * lays coats of shrinking size over one another and gets each tongue's outline from Tongue, while
 * DrawCoals scatters dark lumps over a glowing ground. Both depend on their arguments alone, so
 * the same phase gives the same picture and a caller animates the fire by drawing it at several
 * phases.
 */
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>Fire with a firm outline, which can still be read at the size of a symbol.</summary>
internal static class Flames
{
    public static readonly Material Blue =
        Material.Enamel("#080c58", "#1830c0", "#1874f8", "#28b8ff", "#88ecff", "#e4ffff");

    /// <summary>From the outside in: each layer's tone and its share of the whole height.</summary>
    private static readonly (float Tone, float Size)[] Coats = [(.22f, 1), (.42f, .84f), (.6f, .62f), (.8f, .36f)];

    /// <summary>Tongues that rise from the bottom of a box.</summary>
    /// <param name="phase">From 0 to 1 they flicker once.</param>
    /// <param name="dome">By this share the outermost tongues are lower than the middle one.</param>
    public static void Draw(SKCanvas canvas, SKRect box, Material fire, int tongues, float phase, float dome = .45f)
    {
        float width = box.Width / (tongues + 1) * 1.9f;
        // Each coat is painted for all the tongues before the next begins, so the bright cores lie
        // above the neighbours' outer coats and the tongues merge into one fire.
        foreach (var (tone, size) in Coats)
        {
            using var paint = Paints.VerticalGradient(
                box.Bottom - box.Height * size, box.Bottom, fire.ColorAt(tone + .1f), fire.ColorAt(tone));
            using var glow = Paints.Soft(fire.ColorAt(.4f).Fade(.6f), Math.Min(6, width / 6));
            for (int index = 0; index < tongues; index++)
            {
                // Runs from -1 at the left to 1 at the right. A single tongue stands in the
                // middle; without the check it would be 0 / 0 and its path would hold NaN.
                float across = tongues == 1 ? 0 : 2f * index / (tongues - 1) - 1;
                // The phase enters only through sine and cosine of whole turns, so 0 and 1 look
                // alike and a loop has no seam. The 2.4 radians per tongue keep neighbours out of
                // step.
                float beat = MathF.Tau * phase + index * 2.4f;
                // The last factor swings between .74 and 1, so no tongue rises above the box. With
                // a dome of .45 the outermost reach at most 55 percent of its height.
                float height = box.Height * size * (1 - dome * across * across) * (.87f + .13f * MathF.Sin(beat));
                var foot = new SKPoint(box.MidX + across * (box.Width - width * 1.1f) / 2, box.Bottom);
                using var tongue =
                    Tongue(foot, width * (.45f + .55f * size), height, MathF.Cos(beat + size) * width * .28f);
                if (size == 1)
                {
                    canvas.DrawPath(tongue, glow);
                }
                canvas.DrawPath(tongue, paint);
            }
        }
    }

    /// <summary>A bed of coals, black on top and glowing in the gaps.</summary>
    public static void DrawCoals(SKCanvas canvas, SKRect box, Material fire, float size)
    {
        // The fixed seed gives the same coals at each drawing. One more or one less random number
        // drawn below changes all the lumps after it.
        var random = new Random(3);
        using var bed =
            Paints.VerticalGradient(box.Top, box.Bottom, fire.ColorAt(.28f), fire.ColorAt(.42f), fire.ColorAt(.3f));
        using var outline = Shapes.Rectangle(box);
        canvas.DrawRect(box, bed);
        Layers.Clipped(canvas, outline, () =>
        {
            // The rows are packed closer than the columns: a bed 40 high with a size of 17 gets
            // (int)2.82 = 2 rows. Lumps reach up to .72 of size from their middles and overlap,
            // and the clip cuts those that cross the bed's edge.
            foreach (var cell in box.Split((int)(box.Width / size), Math.Max(1, (int)(box.Height / size * 1.2f))))
            {
                var middle = cell.Center().Around(random.NextSingle() * size * .2f, random.NextSingle() * MathF.Tau);
                float turn = random.NextSingle(), heat = MathF.Pow(random.NextSingle(), 2) * .3f;
                using var lump = Shapes.Polygon([.. Enumerable.Range(0, 6).Select(corner =>
                    middle.Around(size * (.54f + .18f * random.NextSingle()), turn + corner * MathF.Tau / 6))]);
                using var paint = Paints.RadialGradient(
                    middle, size * .7f, SKColor.Parse("#140c10"), SKColor.Parse("#241014"), fire.ColorAt(heat),
                        fire.ColorAt(.3f + heat));
                canvas.DrawPath(lump, paint);
            }
        });
    }

    private static SKPath Tongue(SKPoint foot, float width, float height, float sway)
    {
        // Only points with a lean follow the sway. The foot has none and stays put, the tip takes
        // it in full, and the left flank bends a little the other way.
        string At(float across, float up, float lean = 0) =>
            Invariant($"{foot.X + across * width + lean * sway} {foot.Y - up * height} ");
        return Shapes.FromSvg(
            $"M{At(0, 0)}C{At(-.7f, 0)}{At(-.62f, .36f)}{At(-.24f, .58f, -.3f)}Q{At(0, .76f, -.2f)}{At(0, 1, 1)}"
            + $"C{At(.2f, .8f, .6f)}{At(.2f, .66f)}{At(.38f, .48f)}C{At(.6f, .28f)}{At(.62f, 0)}{At(0, 0)}Z");
    }
}
