/*
 * Paints the tops of cabinets straight onto a canvas and keeps no state between calls. Each method
 * derives its measures from the box, builds outlines with Shapes and hands them to Piece, Posts,
 * Tubes or Emboss. Where there are several layers they go from back to front, so the order of
 * calls matters: later pieces cover the edges of earlier ones.
 */
namespace Rovav.Content.Kit;

/// <summary>What crowns a cabinet. Each fills its box.</summary>
public static class Roofs
{
    /// <summary>Round tiles over eaves that sweep up at both ends.</summary>
    public static void DrawSwept(SKCanvas canvas, SKRect box, Material tiles, Material trim)
    {
        // Each sweep takes at most 30% of the width, which leaves at least 40% straight between
        // them. A box of 600 by 100 gives min(260, 180) = 180 for the sweep, and 32 clamped to 22
        // for a tile.
        float sweep = Math.Min(box.Height * 2.6f, box.Width * .3f), tile = Math.Clamp(box.Height * .32f, 12, 22);
        float foot = box.Bottom - tile * .4f, tip = box.Top + box.Height * .25f;
        // Stays open and ends at the right tip, so the same text serves as the line of the eaves
        // and, continued over the top, as the start of the roof's outline.
        string eaves = $"M{box.Left} {tip}Q{box.Left + sweep * .25f} {foot} {box.Left + sweep} {foot}"
            + $"H{box.Right - sweep}Q{box.Right - sweep * .25f} {foot} {box.Right} {tip}";
        using var edge = Shapes.FromSvg(eaves);
        using var roof = Shapes.FromSvg(eaves
            + $"Q{box.Right - sweep * .5f} {box.MidY} {box.Right - sweep * .8f} {box.Top}"
            + $"H{box.Left + sweep * .8f}Q{box.Left + sweep * .5f} {box.MidY} {box.Left} {tip}Z");
        using var shade = Paints.VerticalGradient(box.Top, box.Bottom, SKColors.Black.Fade(.45f),
            SKColors.Black.Fade(0));
        Piece.Draw(canvas, roof, tiles.Darker(.3f));
        Layers.Clipped(canvas, roof, () =>
        {
            // Each post is one tile taller than the box, so its ends fall outside and the clip
            // trims it to the roof.
            foreach (var (place, _) in Shapes.Along(edge, tile))
            {
                Posts.Draw(canvas, Shapes.Box(place.X, box.MidY, tile * .7f, box.Height + tile), tiles);
            }
            canvas.DrawPaint(shade);
        });
        // The roof's top edge is 1.6 sweeps shorter than the box and this ridge only 1.5, so it
        // juts out by .05 of a sweep at each end.
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Top + 3, box.Width - sweep * 1.5f, tile * .5f), trim, 4, 5);
        Tubes.Draw(canvas, edge, tile * .42f, trim);
        // The same line and spacing as for the posts, so a ball caps the foot of each column.
        foreach (var (place, _) in Shapes.Along(edge, tile))
        {
            Piece.DrawBall(canvas, place - new SKPoint(0, tile * .2f), tile * .3f, tiles);
        }
    }

    /// <summary>A triangle with beams along its sides, as on a temple or a barn.</summary>
    public static void DrawGable(SKCanvas canvas, SKRect box, Material wall, Material beams)
    {
        float beam = Math.Clamp(box.Height * .18f, 10, 24);
        // The border straddles the triangle's sides, so half a beam of room is left around it.
        var inner = box.Shrink(beam / 2);
        using var gable = Shapes.Stretch("M0 100L50 0L100 100Z", inner);
        using var border = Shapes.Thicken(gable, beam);
        Emboss.Draw(canvas, gable, wall, 2);
        // The shade reaches about .7 of a beam inwards and the beam drawn next hides .5, so a dark
        // rim remains beside it.
        Piece.Sink(canvas, gable, beam * .7f);
        Piece.Draw(canvas, border, beams, beam * .3f);
    }

    /// <summary>Striped canvas with a scalloped hem.</summary>
    /// <param name="peak">The width of its top as a share of the hem's: 0 for a big top, near 1 for a shop's
    /// awning.</param>
    public static void DrawAwning(SKCanvas canvas, SKRect box, float peak, params IReadOnlyList<Material> stripes)
    {
        // Odd and at least 3, so two alternating materials give both outer stripes the same one: a
        // width of 600 makes 4 * 2 + 3 = 11.
        int count = (int)(box.Width / 130) * 2 + 3;
        float hem = box.Bottom - Math.Min(box.Width / count * .5f, box.Height * .4f);
        foreach (var (index, stripe) in box.Split(count).Index())
        {
            float left = float.Lerp(box.MidX, stripe.Left, peak), right = float.Lerp(box.MidX, stripe.Right, peak);
            using var slope = Shapes.Polygon(
                new(left, box.Top), new(right, box.Top), new(stripe.Right, hem), new(stripe.Left, hem));
            var cloth = stripes[index % stripes.Count].WithGrain(Grain.Cloth);
            // The curve's lowest point is at .75 * 130 = 97.5 of 100, so the scallop just stays
            // inside the box. It comes before the slope, which then meets it at the hem.
            Piece.Draw(canvas, "M0 0H100C100 130 0 130 0 0Z", stripe with { Top = hem }, cloth.Darker(.1f), 4);
            Emboss.Draw(canvas, slope, cloth, 7);
        }
    }

    /// <summary>Snow, icing or slime that lies along the box's top and drips down to its bottom.</summary>
    public static void DrawDrips(SKCanvas canvas, SKRect box, Material material)
    {
        // Seeded by the width, so a redraw at the same size repeats the same drips.
        var random = new Random((int)box.Width);
        float cap = box.Height * .45f;
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(box with { Bottom = box.Top + cap }, cap / 2, cap / 2);
        // A drip is at most one cap wide, so stopping 1.3 caps short keeps the last one clear of
        // the rounded right end. Steps start at .8 of a cap, so wide neighbours may merge.
        for (float x = box.Left + cap * .4f; x < box.Right - cap * 1.3f; x += cap * (.8f + random.NextSingle()))
        {
            float width = cap * (.5f + .5f * random.NextSingle());
            builder.AddRoundRect(
                SKRect.Create(x, box.Top + 1, width, box.Height * (.55f + .45f * random.NextSingle())),
                width / 2, width / 2);
        }
        using var shape = builder.Detach();
        Piece.Draw(canvas, shape, material, cap * .5f);
    }
}
