using Rovav.Content.Kit;
using Rovav.Content.Machines;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>
/// All symbols of a machine on its own reel colours: large, and at the 100 pixels they have on a small phone,
/// where each must still be told from the others.
/// </summary>
internal static class SymbolSheet
{
    private const int LargeColumns = 5;
    private const float LargeSize = 180;
    private const int SmallColumns = 3;
    private const float SmallSize = 100;

    public static SKImage Draw(MachineTheme theme, MachineArt art)
    {
        SKImage[] symbols = [.. art.Symbols.Values];
        float middle = LargeColumns * LargeSize;
        float height = MathF.Ceiling(symbols.Length / (float)LargeColumns) * LargeSize;
        return Picture.Draw(middle + SmallColumns * SmallSize, height, canvas =>
        {
            using var ground = Paints.VerticalGradient(
                0, height, theme.ReelColors.Edge, theme.ReelColors.Middle, theme.ReelColors.Edge);
            canvas.DrawPaint(ground);
            DrawGrid(canvas, symbols, LargeColumns, LargeSize, new SKPoint(0, 0));
            DrawGrid(canvas, symbols, SmallColumns, SmallSize, new SKPoint(middle, 20));
        });
    }

    private static void DrawGrid(SKCanvas canvas, SKImage[] symbols, int columns, float size, SKPoint corner)
    {
        for (int i = 0; i < symbols.Length; i++)
        {
            canvas.DrawFitted(
                symbols[i], SKRect.Create(corner.X + i % columns * size, corner.Y + i / columns * size, size, size));
        }
    }
}
