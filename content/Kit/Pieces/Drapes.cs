/*
 * Draws cloth in three ways: as plain vertical stripes whose tone follows a wave, as a tied
 * curtain of overlapping folds, and as festoons of stacked layers. The last two build their folds
 * from embossed pieces, and there the painting order decides which fold lies in front. The tassel
 * stands alone and also finishes the tied curtain.
 */
namespace Rovav.Content.Kit;

/// <summary>Heavy cloth that hangs in folds.</summary>
public static class Drapes
{
    /// <summary>Fills the box with straight folds.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, Material cloth, float fold = 34)
    {
        using var shade = Paints.VerticalGradient(
            box.Top, box.Bottom, SKColors.Black.Fade(.4f), SKColors.Black.Fade(0), SKColors.Black.Fade(.35f));
        for (float x = box.Left; x < box.Right; x++)
        {
            // One wave per fold, with noise shifting its phase so that the folds differ in width.
            // The tone stays between .17 and .51.
            float wave = MathF.Sin((x / fold + .7f * Noise.Fractal(x / fold * .6f, 0, 1)) * MathF.Tau);
            using var paint = new SKPaint { Color = cloth.ColorAt(.34f + .17f * wave) };
            // Stripes are 1.5 wide at steps of 1, so each overlaps the next and no seams show.
            canvas.DrawRect(x, box.Top, 1.5f, box.Height, paint);
        }
        canvas.DrawRect(box, shade);
    }

    /// <summary>A curtain that a cord holds open.</summary>
    /// <param name="side">-1 if it is gathered to the left, 1 to the right.</param>
    public static void DrawGathered(SKCanvas canvas, SKRect box, int side, Material cloth, Material cord)
    {
        const int folds = 6;
        float wall = side < 0 ? box.Left : box.Right, tie = box.Top + box.Height * .64f;
        // Turns a share of the width, counted from the wall the curtain is tied to, into an x.
        // With side -1, share .25 of a box from 0 to 400 gives 100; with side 1 it gives 300.
        float X(float share) => wall - side * share * box.Width;

        // Goes from the open edge to the wall, so that each fold covers the edge of the one
        // before.
        for (int i = folds - 1; i >= 0; i--)
        {
            // The extra .15 makes neighbours overlap: the first fold ends at .19, while the second
            // begins at .17.
            float from = (float)i / folds, to = (i + 1.15f) / folds;
            using var fold = Shapes.FromSvg(
                $"M{X(from)} {box.Top}H{X(to)}Q{X(to)} {box.MidY} {X(to * .36f)} {tie}Q{X(to * .6f)} {tie + 30} {X(to * .62f)} {box.Bottom}"
                + $"H{X(from * .62f)}Q{X(from * .6f)} {tie + 30} {X(from * .36f)} {tie}Q{X(from)} {box.MidY} {X(from)} {box.Top}Z");
            Piece.Draw(canvas, fold, cloth.WithGrain(Grain.Cloth).Darker(.14f), box.Width / folds / 2);
        }
        using var line = Shapes.Sag(new SKPoint(X(0), tie - 12), new SKPoint(X(.38f), tie), 4);
        Tubes.DrawRope(canvas, line, 11, cord);
        DrawTassel(canvas, new SKPoint(X(.3f), tie + 4), 54, cord);
    }

    /// <summary>A row of festoons along the top of a stage.</summary>
    public static void DrawSwags(SKCanvas canvas, SKRect box, int count, Material cloth, Material fringe)
    {
        const string swag = "M0 0H100V20C80 126 20 126 0 20Z";
        foreach (var part in box.Split(count))
        {
            Piece.Draw(canvas, swag, part, fringe, 3);
            // Tallest first, so that each shorter layer leaves a band of the last one visible
            // below it; the fringe shows under the .9 layer.
            foreach (float share in (ReadOnlySpan<float>)[.9f, .66f, .42f])
            {
                var fold = part with { Bottom = part.Top + part.Height * share };
                Piece.Draw(canvas, swag, fold, cloth.WithGrain(Grain.Cloth).Darker(.12f), box.Height * .2f);
            }
        }
    }

    public static void DrawTassel(SKCanvas canvas, SKPoint top, float length, Material silk)
    {
        var box = SKRect.Create(top.X - length * .17f, top.Y + length * .16f, length * .34f, length * .84f);
        Piece.Draw(canvas, "M30 0H70Q96 40 100 96Q50 104 0 96Q4 40 30 0Z", box, silk with { Grain = Grain.Wood }, 4);
        // The knob spans 0 to .26 of the length and the skirt starts at .16, so the knob is drawn
        // last to cover the joint.
        Piece.DrawBall(canvas, top + new SKPoint(0, length * .13f), length * .13f, silk);
    }
}
