/*
 * Paints the scenery seen behind the reels. OnStage adds boards, wings, shafts of light and a
 * vignette to a scenery, so a backdrop such as DrawSunburst has to be painted before it. Horizon
 * ties the two together: the sun is centred on the line where DrawBoards begins, and the floor
 * then covers its lower half. Heights are counted from y 0, so the screen is expected to start
 * there.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>
/// The stage from inside: a painted backdrop between the wings, and boards that run away from the viewer.
/// </summary>
internal static class Theatre
{
    /// <summary>Where the boards meet the backdrop, as a share of the height.</summary>
    public const float Horizon = .7f;

    /// <summary>Wings, boards and light, in front of whatever the scenery shows already.</summary>
    public static Scenery OnStage(this Scenery scenery, Material velvet, string boards, string light) => scenery
        .Paint((canvas, screen) =>
        {
            float unit = screen.Width / 1600;
            // Boards come first, so that the wings stand on them and throw their shadows over
            // them.
            DrawBoards(canvas, screen with { Top = screen.Height * Horizon }, SKColor.Parse(boards),
                SKColor.Parse(light));
            foreach (int side in (int[])[-1, 1])
            {
                // Counts down, since the innermost wing stands furthest back. Wings begin 116, 58
                // and 0 units from the side and are 96 wide, so a nearer one overlaps the next by
                // 38; the further ones are darker.
                for (int wing = 2; wing >= 0; wing--)
                {
                    float width = 96 * unit, reach = wing * 58 * unit;
                    float left = side < 0 ? screen.Left + reach : screen.Right - reach - width;
                    var box = SKRect.Create(left, 0, width, screen.Height);
                    using var shape = Shapes.Rectangle(box);
                    Shadow.Draw(canvas, shape, 12 * unit);
                    // Folds shrink with the screen but not below 9, which takes effect under a
                    // width of 480.
                    Drapes.Draw(canvas, box, velvet.Darker(wing * .05f), Math.Max(9, 30 * unit));
                }
            }
        })
        .Shafts(.1f, -.05f, "#38fff0c8", 62, 40)
        .Shafts(.9f, -.05f, "#38fff0c8", 118, 40)
        .Vignette("#70100018");

    /// <summary>A flat sun of painted rays, as on posters of the time.</summary>
    public static void DrawSunburst(SKCanvas canvas, SKRect screen, SKColor ray, SKColor sun)
    {
        var foot = new SKPoint(screen.MidX, screen.Height * Horizon);
        float unit = screen.Height / 720;
        using var paint = Paints.Fill(ray);
        for (int beam = 0; beam < 15; beam++)
        {
            // Angles run clockwise from the right, so 180 to 360 is the upper half. Fifteen steps
            // of 12 degrees hold a ray of 6 each, with 3 free on both sides: the first spans 183
            // to 189, the last 351 to 357.
            using var slice = Shapes.Slice(foot, 1100 * unit, 180 + beam * 12 + 3, 6);
            canvas.DrawPath(slice, paint);
        }
        using var disc = Paints.RadialGradient(foot, 330 * unit, Colors.Mix(sun, SKColors.White, .5f), sun,
            sun.Fade(.85f));
        using var edge = Paints.Stroke(Colors.Mix(sun, SKColors.White, .35f), 7 * unit);
        canvas.DrawCircle(foot, 320 * unit, disc);
        // The ring lies outside the disc, with a strip of sky from 320 to 346.5 between them.
        canvas.DrawCircle(foot, 350 * unit, edge);
    }

    /// <summary>A cut-out that hangs on two strings.</summary>
    public static void Hang(SKCanvas canvas, SKRect box, Motif thing)
    {
        using var cord = Paints.Stroke(SKColor.Parse("#a0f0e8ff"), 1.6f);
        // Cords end at the middle of the box and are drawn first, so the thing hides their lower
        // ends.
        canvas.DrawLine(box.MidX - box.Width * .22f, 0, box.MidX - box.Width * .22f, box.MidY, cord);
        canvas.DrawLine(box.MidX + box.Width * .22f, 0, box.MidX + box.Width * .22f, box.MidY, cord);
        thing.Draw(canvas, box);
    }

    private static void DrawBoards(SKCanvas canvas, SKRect floor, SKColor color, SKColor light)
    {
        using var wood = Paints.VerticalGradient(floor.Top, floor.Bottom, Colors.Mix(color, SKColors.Black, .45f),
            color, Colors.Mix(color, SKColors.Black, .25f));
        using var seam = Paints.Stroke(SKColors.Black.Fade(.34f), 2.4f);
        using var gleam = Paints.Stroke(SKColors.White.Fade(.1f), 1.4f);
        canvas.DrawRect(floor, wood);
        canvas.Save();
        // Seams spread beyond the sides in front, and the pool of light starts 16 units above the
        // floor (70 - 86), so both would run out of it without the clip.
        canvas.ClipRect(floor);
        for (int board = -16; board <= 16; board++)
        {
            // Seams are 52 apart at the back and 118 in front, which makes the boards run away.
            // The outermost is 832 from the middle at the back, enough for a screen 1600 wide.
            float top = floor.MidX + board * 52, bottom = floor.MidX + board * 118;
            canvas.DrawLine(top, floor.Top, bottom, floor.Bottom, seam);
            canvas.DrawLine(top + 2, floor.Top, bottom + 3, floor.Bottom, gleam);
        }
        Layers.Blurred(canvas, 16, () =>
        {
            using var pool = Paints.RadialGradient(new SKPoint(floor.MidX, floor.Top + 70), 620, light.Fade(.5f),
                light.Fade(.18f), light.Fade(0));
            canvas.DrawOval(floor.MidX, floor.Top + 70, 620, 86, pool);
        });
        canvas.Restore();
    }
}
