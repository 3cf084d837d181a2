using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>What covers the long dragons of the East, whose bodies follow any line.</summary>
/// <param name="Crest">Of the fins along the back and of the brush at the end of the tail.</param>
internal sealed record DragonHide(SolidStyle Skin, SolidStyle Crest, SolidStyle Belly)
{
    /// <summary>A body with a crest, scales and a ribbed belly.</summary>
    /// <param name="line">From the neck to the tail.</param>
    /// <param name="isTurned">The back is on the right of the line's way instead of its left.</param>
    public void DrawBody(SKCanvas canvas, string line, float neck, float tail, bool isTurned = false)
    {
        using var spine = Shapes.FromSvg(line);
        var steps = Shapes.Along(spine, neck * .2f).ToArray();
        float WidthAt(int index) => float.Lerp(neck, tail, index / (float)steps.Length);
        for (int index = steps.Length - 1; index >= 0; index -= 2)
        {
            using var fin = Lay("M-.36 -.3Q-.2 -.8 .36 -.94Q.16 -.62 .3 -.3Z", index);
            Solid.Draw(canvas, fin, Crest.Scale(neck / 70));
        }
        using var body = Shapes.FromSvg(Outlines.Tapered(line, neck, tail));
        Solid.Draw(canvas, body, Skin with { Bevel = neck * .42f });
        using var seam = Paints.Stroke(SKColor.Parse("#d0ffc850"), neck / 50);
        using var shade = Paints.Stroke(SKColor.Parse("#70400000"), neck / 18);
        Layers.Clipped(canvas, body, () =>
        {
            for (int index = steps.Length - 1; index >= 0; index--)
            {
                for (float across = -.5f + index % 2 * .11f; across < .2f; across += .22f)
                {
                    using var scale = Lay(FormattableString.Invariant($"M-.06 {across - .11f}q.34 .11 0 .22"), index);
                    canvas.DrawPath(scale, shade);
                    canvas.DrawPath(scale, seam);
                }
                using var rib = Lay("M-.2 .2Q0 .14 .2 .2V.6H-.2Z", index);
                Solid.Draw(canvas, rib, Belly with { Bevel = neck / 16, OutlineWidth = .7f });
            }
        });

        SKPath Lay(string part, int index)
        {
            var (place, angle) = steps[index];
            if (!isTurned)
            {
                return Shapes.Place(part, place, WidthAt(index), angle);
            }
            using var drawn = Shapes.FromSvg(part);
            using var turned = Shapes.Transform(drawn, SKMatrix.CreateScale(1, -1));
            return Shapes.Place(turned.ToSvgPathData(), place, WidthAt(index), angle);
        }
    }

    /// <summary>The brush at the end of a tail.</summary>
    /// <param name="angle">Degrees; at 0 it points to the right.</param>
    public void DrawTuft(SKCanvas canvas, SKPoint place, float size, float angle)
    {
        foreach (int turn in (int[])[-44, 44, -20, 20, 0])
        {
            using var hair = Shapes.Place("M-.1 0Q.3 -.3 .6 -.08Q.8 0 1 -.14Q.8 .24 .4 .16Q.1 .14 -.1 0Z", place,
                size - Math.Abs(turn) * size / 160, angle + turn);
            Solid.Draw(canvas, hair, Crest.Scale(size / 70));
        }
    }
}
