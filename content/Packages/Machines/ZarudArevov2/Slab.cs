using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>A slab that walls up a row of the grid, and how it breaks.</summary>
internal static class Slab
{
    public static readonly SKSize Size = new(ZarudArevov2Look.Grid8.Width + 6, ZarudArevov2Look.CellHeight);

    /// <summary>
    /// A frame of the breaking left half. The slab lies at its top, with room for what flies off and falls.
    /// </summary>
    public static readonly SKSize FrameSize = new(Size.Width / 2 + 40, 330);

    private const float Margin = 20;
    private const int Columns = 7;
    private const int Rows = 3;

    public static void Draw(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, box.Shrink(2), Masonry.Stone.Darker(.02f), 8, 6);
        using var groove = Shapes.Border(box.Shrink(10), 4, 3);
        Piece.Draw(canvas, groove, Masonry.Stone.Darker(.18f), 1.5f);
        foreach (int side in (int[])[-1, 1])
        {
            Ornament.Carve(canvas, "snake-totem", Shapes.Box(box.MidX + side * 266, box.MidY, 60, 60));
            Ornament.Carve(canvas, "aztec-calendar-sun", Shapes.Box(box.MidX + side * 190, box.MidY, 60, 60));
        }
        Plaque.DrawDark(canvas, Shapes.Box(box.MidX, box.MidY, 272, 62), Cuts.Stepped(8), Material.Brass, 4,
            Material.Ebony);
        Masonry.DrawMoss(canvas, box.Left, box.Right, box.Top + 4, 13, (int)box.Top + 3);
        Masonry.DrawMoss(canvas, box.Left, box.Right, box.Bottom - 8, 8, 5);
    }

    /// <summary>Cracks run through the stone and glow; then it bursts, and the pieces fall.</summary>
    /// <param name="share">Of the time that has passed, from 0 to 1.</param>
    public static void DrawBreaking(SKCanvas canvas, float share)
    {
        const float crackShare = .22f;
        using var whole = Picture.Draw(Size.Width, Size.Height, layer => Draw(layer, SKRect.Create(Size)));
        var slab = SKRect.Create(Margin, Margin, Size.Width / 2, Size.Height);
        float crack = Math.Min(1, share / crackShare), fall = Math.Max(0, (share - crackShare) / (1 - crackShare));
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ff7a10").Fade(crack * (1 - fall)), 7 * crack), 3);
        using var line = Paints.Stroke(SKColor.Parse("#fff0b0").Fade(crack * (1 - fall)), 1 + 2 * crack);
        foreach (var (shape, middle, random) in Pieces(slab))
        {
            using (shape)
            {
                // Pieces near the middle of the whole slab are thrown up before they fall.
                float side = (middle.X - slab.Right) / slab.Width;
                float dx = fall * (side * 60 + (random - .5f) * 60);
                float dy = fall * (-70 - 90 * random) + fall * fall * (330 + 80 * random);
                canvas.Save();
                canvas.Translate(dx, dy);
                canvas.RotateDegrees(fall * (random - .5f) * 260, middle.X, middle.Y);
                canvas.Scale(1 - fall * .35f, 1 - fall * .35f, middle.X, middle.Y);
                Layers.Faded(canvas, Math.Clamp((1 - fall) * 3, 0, 1), () =>
                {
                    Layers.Clipped(canvas, shape, () => canvas.DrawImage(whole, slab.Left, slab.Top, Picture.Smooth));
                    canvas.DrawPath(shape, glow);
                    canvas.DrawPath(shape, line);
                });
                canvas.Restore();
            }
        }
        if (fall is > 0 and < .8f)
        {
            Layers.Faded(canvas, .7f * (1 - fall / .8f), () => Vapour.DrawCloud(
                canvas, Shapes.Box(slab.MidX, slab.MidY + fall * 60, slab.Width * (.9f + fall * .2f), 90 + 60 * fall),
                SKColor.Parse("#d8dcc0"), SKColor.Parse("#6c7860"), 4));
        }
    }

    /// <summary>
    /// The half slab in jagged pieces, each with its middle and a number by which it differs from the others.
    /// </summary>
    private static IEnumerable<(SKPath Shape, SKPoint Middle, float Random)> Pieces(SKRect slab)
    {
        var random = new Random(11);
        var corners = new SKPoint[Columns + 1, Rows + 1];
        for (int column = 0; column <= Columns; column++)
        {
            for (int row = 0; row <= Rows; row++)
            {
                float x = column is 0 or Columns ? 0 : random.NextSingle() - .5f, y = row is 0 or Rows
                    ? 0
                    : random.NextSingle() - .5f;
                corners[column, row] = new(
                    slab.Left + (column + x * .7f) * slab.Width / Columns,
                    slab.Top + (row + y * .7f) * slab.Height / Rows);
            }
        }
        for (int column = 0; column < Columns; column++)
        {
            for (int row = 0; row < Rows; row++)
            {
                var shape = Shapes.Polygon(
                    corners[column, row], corners[column + 1, row], corners[column + 1, row + 1],
                    corners[column, row + 1]);
                yield return (shape, shape.TightBounds.Center(), random.NextSingle());
            }
        }
    }
}
