using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>What lies behind the symbols.</summary>
public static class ReelArt
{
    /// <summary>How far the shadow of a frame reaches beyond it.</summary>
    public const float FrameShadow = 14;

    /// <param name="rows">More than one for cells that turn by themselves.</param>
    public static void DrawGround(SKCanvas canvas, MachineTheme theme, SKSize size, int columns, int rows = 1)
    {
        float column = size.Width / columns;
        var edge = SKColors.Black;
        using var ground = Paints.VerticalGradient(
            0, size.Height, theme.ReelColors.Edge, theme.ReelColors.Middle, theme.ReelColors.Edge);
        using var separator = Paints.Fill(theme.Frame.Metal.ColorAt(.7f));
        canvas.DrawPaint(ground);
        for (int i = 0; i < columns; i++)
        {
            // Darker at both sides, as if the reel were round.
            using var shade = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(
                    new SKPoint(i * column, 0),
                    new SKPoint((i + 1) * column, 0),
                    [edge.Fade(.45f), edge.Fade(0), edge.Fade(0), edge.Fade(.45f)],
                    [0, .18f, .82f, 1],
                    SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(i * column, 0, column, size.Height, shade);
            if (i > 0)
            {
                canvas.DrawRect(i * column - 1, 0, 2, size.Height, separator);
            }
        }
        for (int row = 1; row < rows; row++)
        {
            canvas.DrawRect(0, row * size.Height / rows - 1, size.Width, 2, separator);
        }
    }
}
