/*
 * Supplies the temple's materials and the painters for its parts: courses of blocks, moss, studs
 * and bowls. Each painter works only from its arguments, and where chance is wanted it starts from
 * the given seed, so the same call repeats the same picture. DrawBowl sets its stone with
 * DrawStud.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>What the temple is built from: green limestone with moss on its ledges and turquoise let into it.</summary>
internal static class Masonry
{
    /// <summary>
    /// The shades run from the darkest to the lightest, as in the materials below.
    /// </summary>
    public static readonly Material Stone =
        Material.Matte(Grain.Stone, "#0a130f", "#243a2e", "#4c6650", "#7c9472", "#acbc94", "#dce4bc");

    public static readonly Material Moss =
        Material.Matte(Grain.Pebbled, "#0a1c02", "#1e4406", "#3c7010", "#68a01c", "#9ccc3c", "#d4ec80");

    public static readonly Material Turquoise =
        Material.Enamel("#012a2c", "#045a5a", "#0c948c", "#2cc8b8", "#80ecd8", "#d0fff0") with { Grain = Grain.Veined };

    public static readonly Material Ember =
        Material.Enamel("#3a0600", "#8c1800", "#dc4200", "#ff8a10", "#ffc840", "#fff4b0");

    private static readonly string[] Glyphs =
        ["aztec-calendar-sun", "snake-totem", "totem-head", "sun-priest", "ceremonial-mask", "mayan-pyramid"];

    /// <summary>A row of blocks; every other one has a glyph.</summary>
    public static void DrawCourse(SKCanvas canvas, SKRect course, float width, int seed, bool hasGlyphs = true)
    {
        var random = new Random(seed);
        // Rounds to whole blocks, which then share the width evenly: 500 at a wished 120 gives
        // four blocks of 125. A course narrower than half a block still gets one.
        int count = Math.Max(1, (int)MathF.Round(course.Width / width));
        foreach (var (index, block) in course.Split(count).Index())
        {
            Piece.Draw(canvas, block.Shrink(1), Stone.Darker(random.NextSingle() * .12f - .02f), 5, 5);
            // An even seed marks blocks 0, 2, 4 and an odd one 1, 3, 5, so courses with successive
            // seeds are staggered.
            if (hasGlyphs && (index + seed) % 2 == 0)
            {
                float size = Math.Min(block.Width, block.Height) * .84f;
                // With seed 1, blocks 1, 3 and 5 take glyphs 4, 0 and 2. The seed must not be
                // negative, or the index could be.
                Ornament.Carve(canvas, Glyphs[(index + seed * 3) % Glyphs.Length],
                    Shapes.Box(block.MidX, block.MidY, size, size));
            }
        }
    }

    /// <summary>Moss lies on a ledge in patches.</summary>
    public static void DrawMoss(SKCanvas canvas, float left, float right, float ledge, float thickness, int seed)
    {
        var random = new Random(seed);
        // Patches are one to six times as long as the moss is thick, and the gaps one to five
        // times. The thickness must be above zero, since x advances by it alone.
        for (float x = left + thickness; x < right - thickness;)
        {
            // Cuts the last patch off half a thickness before the right end.
            float end = Math.Min(right - thickness / 2, x + thickness * (1 + 5 * random.NextSingle()));
            using var patch = Shapes.Sag(new SKPoint(x, ledge), new SKPoint(end, ledge), thickness * .12f);
            Garland.DrawNeedles(canvas, patch, thickness * (.8f + .5f * random.NextSingle()), Moss);
            x = end + thickness * (1 + 4 * random.NextSingle());
        }
    }

    /// <summary>A round turquoise in a ring of gold.</summary>
    public static void DrawStud(SKCanvas canvas, SKPoint center, float radius)
    {
        // The turquoise covers .7 of the radius and leaves the rest as the ring.
        Piece.DrawBall(canvas, center, radius, Material.Brass);
        Piece.DrawBall(canvas, center, radius * .7f, Turquoise);
    }

    /// <summary>A bowl of stone. Its fire stands on the box's upper edge.</summary>
    public static void DrawBowl(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, "M6 18H94Q88 62 62 70V84H78V100H22V84H38V70Q12 62 6 18Z", box, Stone, box.Height * .08f);
        // The slab reaches down to .24 of the height, over the bowl's upper edge at .18, and
        // therefore follows it.
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Top + box.Height * .12f, box.Width, box.Height * .24f),
            Stone.Darker(-.08f), 4, 5);
        DrawStud(canvas, new SKPoint(box.MidX, box.Top + box.Height * .42f), box.Height * .1f);
    }
}
