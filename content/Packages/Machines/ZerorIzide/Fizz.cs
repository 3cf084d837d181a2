/*
 * Paints a soap bubble in see-through layers: a tinted inside, a rainbow rim and two white lights.
 * Draw does the painting, Bubble wraps it as a motif that fits a box, and DrawFroth repeats it for
 * a row of bubbles.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>The witch's bubbles: thin skins in changing colours.</summary>
internal static class Fizz
{
    /// <summary>
    /// The first colour stands again at the end, so that the sweep closes without a seam.
    /// </summary>
    private static readonly SKColor[] Skin =
    [
        SKColor.Parse("#ff70d0"), SKColor.Parse("#ffd060"), SKColor.Parse("#70ffb0"), SKColor.Parse("#60d0ff"),
        SKColor.Parse("#c080ff"),
        SKColor.Parse("#ff70d0"),
    ];

    /// <param name="body">Opacity of what is inside, 0 to 1.</param>
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, float body = .2f)
    {
        // The inside thickens towards the edge: a body of .2 gives opacities of .06, .14 and .52.
        // The cap at 1 takes hold from a body of about .385, as with the .45 of the froth.
        using var air = Paints.RadialGradient(
            center, radius, SKColors.White.Fade(body * .3f), Skin[4].Fade(body * .7f),
            Skin[0].Fade(Math.Min(1, body * 2.6f)));
        canvas.DrawCircle(center, radius * .97f, air);
        using var sheen = SKShader.CreateSweepGradient(center, Skin);
        using var soft = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.75f), radius * .16f), radius * .05f);
        using var rim = Paints.Stroke(SKColors.White.Fade(.95f), Math.Max(1.4f, radius * .05f));
        // The shader replaces the white of both strokes, while their opacity still applies.
        soft.Shader = rim.Shader = sheen;
        canvas.DrawCircle(center, radius * .87f, soft);
        canvas.DrawCircle(center, radius * .95f, rim);

        using var light = Paints.Soft(SKColors.White.Fade(.9f), radius * .03f);
        Layers.Turned(canvas, center.Around(radius * .6f, -2.2f), -38, () =>
            canvas.DrawOval(center.Around(radius * .6f, -2.2f), new SKSize(radius * .24f, radius * .11f), light));
        canvas.DrawCircle(center.Around(radius * .62f, .9f), radius * .06f, light);
    }

    public static Motif Bubble(float body = .2f) =>
        new((canvas, box) => Draw(canvas, box.Center(), Math.Min(box.Width, box.Height) / 2, body));

    /// <summary>Bubbles of mixed sizes, heaped in a box as froth.</summary>
    public static void DrawFroth(SKCanvas canvas, SKRect box, int count, int seed = 1)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float radius = box.Height * (.16f + .3f * random.NextSingle());
            // The middles spread evenly from side to side, inset by the radius. The division by
            // count - 1 calls for a count of at least 2.
            Draw(canvas,
                new SKPoint(box.Left + radius + (box.Width - 2 * radius) * i / (count - 1),
                    box.Bottom - radius * (.7f + .6f * random.NextSingle())), radius, .45f);
        }
    }
}
