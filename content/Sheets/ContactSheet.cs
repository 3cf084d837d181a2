using Rovav.Content.Kit;

namespace Rovav.Content.Sheets;

/// <summary>Pictures in rows on a dark ground, to judge many at once.</summary>
internal static class ContactSheet
{
    private static readonly SKColor Top = new(0x3a, 0x2a, 0x6a);
    private static readonly SKColor Bottom = new(0x15, 0x0a, 0x2c);

    /// <param name="cell">Size of one place; pictures are scaled to fit.</param>
    public static SKImage Compose(IReadOnlyList<SKImage> pictures, int columns, SKSize cell)
    {
        int rows = (pictures.Count + columns - 1) / columns;
        return Picture.Draw(cell.Width * columns, cell.Height * rows, canvas =>
        {
            DrawGround(canvas, cell.Height * rows);
            for (int i = 0; i < pictures.Count; i++)
            {
                var corner = new SKPoint(i % columns * cell.Width, i / columns * cell.Height);
                canvas.DrawFitted(pictures[i], SKRect.Create(corner, cell));
            }
        });
    }

    public static void DrawGround(SKCanvas canvas, float height)
    {
        using var ground = Paints.VerticalGradient(0, height, Top, Bottom);
        canvas.DrawPaint(ground);
    }
}
