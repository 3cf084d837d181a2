namespace Rovav.Content.Kit;

/// <summary>A folded ribbon with tails, to put a word on.</summary>
public static class Ribbon
{
    /// <param name="box">The whole ribbon with its tails; about five times as wide as high looks right.</param>
    public static void Draw(SKCanvas canvas, SKRect box, Material material)
    {
        float tail = box.Height * .55f;
        float drop = box.Height * .22f;
        using var left = Tail(box.Left, box.Left + tail * 1.6f, box.Top + drop, box.Bottom, tail * .45f);
        using var right = Tail(box.Right, box.Right - tail * 1.6f, box.Top + drop, box.Bottom, -tail * .45f);
        using var strip = Shapes.RoundRectangle(
            new SKRect(box.Left + tail, box.Top, box.Right - tail, box.Bottom - drop), box.Height * .08f);

        var shaded = material with { FaceTone = material.FaceTone - .2f };
        var inShade = new SolidStyle(shaded) { Bevel = 2, OutlineWidth = 2 };
        Solid.Draw(canvas, left, inShade);
        Solid.Draw(canvas, right, inShade);
        Solid.Draw(canvas, strip, new SolidStyle(material) { Bevel = 3, OutlineWidth = 2 });
    }

    private static SKPath Tail(float outer, float inner, float top, float bottom, float notch) => Shapes.Polygon(
        new SKPoint(outer, top),
        new SKPoint(inner, top),
        new SKPoint(inner, bottom),
        new SKPoint(outer, bottom),
        new SKPoint(outer + notch, (top + bottom) / 2));
}
