namespace Rovav.Content.Kit;

/// <summary>Round uprights and rails. Each fills its box and lies along the box's longer side.</summary>
public static class Posts
{
    /// <summary>A plain pole, a pipe or, with <see cref="Grain.Bark"/>, a trunk.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, Material material)
    {
        Piece.Draw(canvas, box, material, 3);
        Round(canvas, box, material.Highlight);
    }

    /// <summary>A pole with rings around it.</summary>
    /// <param name="places">Of the rings, as shares of its length.</param>
    public static void DrawBanded(SKCanvas canvas, SKRect box, Material shaft, Material rings, params float[] places)
    {
        Draw(canvas, box, shaft);
        foreach (float place in places)
        {
            Piece.Draw(canvas, Across(box, place, Thickness(box) * .28f, 4), rings, 6, 5);
        }
    }

    /// <summary>An upright, fluted column with a foot and a capital, which jut out by a quarter of its width.</summary>
    public static void DrawColumn(SKCanvas canvas, SKRect box, Material stone, Material trim)
    {
        float step = box.Width * .24f;
        foreach (var flute in box.Split(5))
        {
            Piece.Draw(canvas, flute, stone, flute.Width / 2, 0);
        }
        Round(canvas, box, .1f);
        foreach (var (end, way) in (ReadOnlySpan<(float, int)>)[(box.Top, 1), (box.Bottom, -1)])
        {
            Piece.Draw(canvas, Shapes.Box(box.MidX, end + way * step * 1.4f, box.Width + step, step * .8f),
                trim, step, step);
            Piece.Draw(canvas, Shapes.Box(box.MidX, end + way * step / 2, box.Width + 2 * step, step), stone);
        }
    }

    public static void DrawBamboo(SKCanvas canvas, SKRect box, Material cane)
    {
        int joints = Math.Max(2, (int)(Math.Max(box.Width, box.Height) / Thickness(box) / 3));
        Draw(canvas, box, cane with { Grain = Grain.Brushed });
        for (int i = 0; i < joints; i++)
        {
            Piece.Draw(canvas, Across(box, (i + .5f) / joints, 6, 2), cane.Darker(-.08f), 3, 3);
        }
    }

    /// <summary>Wound with a stripe, like a candy cane or the pole of a tent.</summary>
    public static void DrawStriped(SKCanvas canvas, SKRect box, Material ground, Material stripe)
    {
        float width = Thickness(box);
        using var shape = Shapes.RoundRectangle(box, 4);
        using var paint = Paints.Stroke(stripe.ColorAt(.5f), width * .42f);
        Piece.Draw(canvas, shape, ground.Darker(-.1f), 3);
        Layers.Clipped(canvas, shape, () =>
        {
            for (float step = 0; step < box.Width + box.Height + width; step += width * 1.2f)
            {
                canvas.DrawLine(box.Left + step, box.Top, box.Left, box.Top + step, paint);
            }
        });
        Round(canvas, box, .9f);
    }

    /// <summary>Two rails with struts between them, as on a stage or a crane.</summary>
    public static void DrawTruss(SKCanvas canvas, SKRect box, Material metal)
    {
        bool isUpright = box.Height > box.Width;
        float rail = Thickness(box) * .2f;
        var inner = box.Shrink(rail / 2);
        int count = (int)(Math.Max(box.Width, box.Height) / Thickness(box) * 1.4f);
        using var builder = new SKPathBuilder();
        builder.AddPoly(
            [
                .. Enumerable.Range(0, count + 1).Select(i => isUpright
                    ? new SKPoint(inner.Left + i % 2 * inner.Width, inner.Top + inner.Height * i / count)
                    : new SKPoint(inner.Left + inner.Width * i / count, inner.Top + i % 2 * inner.Height)),
            ],
            close: false);
        using var struts = builder.Detach();
        Tubes.Draw(canvas, struts, rail * .55f, metal.Darker(.12f));
        Draw(canvas, isUpright ? box with { Right = box.Left + rail } : box with { Bottom = box.Top + rail }, metal);
        Draw(canvas, isUpright ? box with { Left = box.Right - rail } : box with { Top = box.Bottom - rail }, metal);
    }

    /// <summary>Shades whatever is in the box as a cylinder.</summary>
    /// <param name="gloss">Strength of the streak of light along it, 0 to 1.</param>
    public static void Round(SKCanvas canvas, SKRect box, float gloss)
    {
        var (dark, light) = (new SKColor(0x10, 0, 0x08), new SKColor(0xff, 0xf4, 0xdc));
        using var shader = SKShader.CreateLinearGradient(
            box.Location,
            box.Height > box.Width ? new SKPoint(box.Right, box.Top) : new SKPoint(box.Left, box.Bottom),
            [dark.Fade(.5f), dark.Fade(0), light.Fade(.1f + gloss * .4f), light.Fade(0), dark.Fade(.3f),
                dark.Fade(.7f)],
            [0, .17f, .29f, .42f, .7f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawRoundRect(box, 4, 4, paint);
    }

    private static float Thickness(SKRect box) => Math.Min(box.Width, box.Height);

    private static SKRect Across(SKRect box, float place, float length, float overhang) => box.Height > box.Width
        ? Shapes.Box(box.MidX, box.Top + place * box.Height, box.Width + 2 * overhang, length)
        : Shapes.Box(box.Left + place * box.Width, box.MidY, length, box.Height + 2 * overhang);
}
