namespace Rovav.Content.Kit;

/// <summary>
/// A wheel of prizes in three layers, because only the disc turns: the light on the rim must stand still.
/// Draw them as separate sprites and lay them over each other.
/// </summary>
public static class Wheel
{
    private const float DiscShare = .88f;
    private const float HubShare = .21f;

    /// <summary>The part that turns; the first slice is at the top.</summary>
    public static void DrawDisc(
        SKCanvas canvas,
        SKPoint center,
        float radius,
        IReadOnlyList<WheelSlice> slices,
        Lettering lettering,
        Material metal)
    {
        float discRadius = radius * DiscShare;
        float angle = 360f / slices.Count;
        for (int i = 0; i < slices.Count; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * angle, center.X, center.Y);
            DrawSlice(canvas, center, discRadius, angle, slices[i], lettering);
            canvas.Restore();
        }
        DrawSpokes(canvas, center, discRadius, slices.Count, metal);
    }

    /// <summary>The metal rim with its lamps and the hub.</summary>
    public static void DrawRim(SKCanvas canvas, SKPoint center, float radius, Material metal)
    {
        const int lamps = 24;
        using var rim = Shapes.Ring(center, radius, radius * DiscShare);
        using var star = Shapes.FromSvg(Shapes.Star, Coin.StampArea(center, radius * HubShare));
        Solid.Draw(canvas, rim, new SolidStyle(metal) { Bevel = radius * .06f });
        for (int i = 0; i < lamps; i++)
        {
            var place = center.Around(radius * (1 + DiscShare) / 2, i * MathF.Tau / lamps);
            Lamp.Draw(canvas, place, radius * .03f, isLit: i % 2 == 0);
        }
        Coin.Draw(canvas, center, radius * HubShare, metal, star);
    }

    /// <summary>The pointer at the top.</summary>
    public static void DrawPointer(SKCanvas canvas, SKPoint center, float radius, Material metal, Material stone)
    {
        float half = radius * .1f;
        float top = center.Y - radius * 1.05f;
        using var pointer = Shapes.Polygon(
            new SKPoint(center.X - half, top),
            new SKPoint(center.X + half, top),
            new SKPoint(center.X, top + half * 2.6f));
        var style = new SolidStyle(stone) { Rim = metal, Profile = BevelProfile.Chiselled, Bevel = half };
        Solid.Draw(canvas, pointer, style);
    }

    private static void DrawSlice(
        SKCanvas canvas, SKPoint center, float radius, float angle, WheelSlice slice, Lettering lettering)
    {
        using var shape = Shapes.Slice(center, radius, -90 - angle / 2, angle);
        using var shade = Paints.RadialGradient(
            center,
            radius,
            SKColors.Black.Fade(.65f), SKColors.Black.Fade(.2f), SKColors.White.Fade(0), SKColors.White.Fade(.12f));
        Emboss.Draw(canvas, shape, slice.Material, radius * .035f);
        canvas.DrawPath(shape, shade);
        if (slice.Label.Length == 0)
        {
            return;
        }

        // Words run from the rim to the hub: this leaves room for long ones, however many slices there are.
        float halfHeight = Math.Min(radius * .085f, radius * MathF.Tan(angle * MathF.PI / 360) * .45f);
        canvas.RotateDegrees(-90, center.X, center.Y);
        lettering.Draw(canvas, slice.Label, new SKRect(
            center.X + radius * .38f, center.Y - halfHeight, center.X + radius * .92f, center.Y + halfHeight));
    }

    private static void DrawSpokes(SKCanvas canvas, SKPoint center, float radius, int count, Material metal)
    {
        using var spoke = Shapes.Rectangle(new SKRect(center.X - 2, center.Y - radius, center.X + 2, center.Y));
        for (int i = 0; i < count; i++)
        {
            var turn = SKMatrix.CreateRotationDegrees((i + .5f) * 360f / count, center.X, center.Y);
            using var turned = Shapes.Transform(spoke, turn);
            Emboss.Draw(canvas, turned, metal, 2);
        }
    }
}
