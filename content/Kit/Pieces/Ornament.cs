using Rovav.Content.Art;

namespace Rovav.Content.Kit;

/// <summary>Outlines of <see cref="Emblems"/> as parts of a picture.</summary>
public static class Ornament
{
    /// <summary>Cast in a material, with a dark ground that fills its grooves.</summary>
    public static void Draw(SKCanvas canvas, string emblem, SKRect box, Material material, bool isMirrored = false)
    {
        float size = Math.Min(box.Width, box.Height);
        using var shape = Emblems.Shape(emblem, box, isMirrored);
        using var ground = Paints.Stroke(
            Colors.Mix(material.Darkest, SKColors.Black, .35f), Math.Clamp(size * .045f, 2, 9));
        Shadow.Draw(canvas, shape, Math.Min(4, size * .03f));
        canvas.DrawPath(shape, ground);
        Emboss.Draw(canvas, shape, material, size * .05f);
    }

    /// <summary>
    /// One in the box and its mirror image on the other side of a vertical axis: wings, scrolls, guards.
    /// </summary>
    public static void DrawPair(
        SKCanvas canvas, string emblem, SKRect box, float axis, Material material, bool isMirrored = false)
    {
        Draw(canvas, emblem, box, material, isMirrored);
        Draw(canvas, emblem, Shapes.Box(2 * axis - box.MidX, box.MidY, box.Width, box.Height), material, !isMirrored);
    }

    /// <summary>Cut into whatever lies below.</summary>
    public static void Carve(SKCanvas canvas, string emblem, SKRect box)
    {
        Paint(canvas, emblem, box with { Location = box.Location + new SKPoint(.8f, 1.3f) }, SKColors.White.Fade(.4f));
        Paint(canvas, emblem, box, new SKColor(0x1c, 0x0a, 0x02, 0xb8));
    }

    /// <summary>Flat, in one colour.</summary>
    public static void Paint(SKCanvas canvas, string emblem, SKRect box, SKColor color, bool isMirrored = false)
    {
        using var shape = Emblems.Shape(emblem, box, isMirrored);
        using var paint = Paints.Fill(color);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Repeated in staggered rows, as on wallpaper or brocade.</summary>
    public static void Repeat(SKCanvas canvas, string emblem, SKRect area, float spacing, SKColor color)
    {
        using var shape = Emblems.Shape(emblem, Shapes.Square(SKPoint.Empty, spacing * .27f));
        using var paint = Paints.Fill(color);
        for (int row = 0; (row - 1) * spacing / 2 < area.Height; row++)
        {
            for (float x = area.Left + row % 2 * spacing / 2; x < area.Right + spacing / 2; x += spacing)
            {
                canvas.Save();
                canvas.ClipRect(area);
                canvas.Translate(x, area.Top + row * spacing / 2);
                canvas.DrawPath(shape, paint);
                canvas.Restore();
            }
        }
    }
}
