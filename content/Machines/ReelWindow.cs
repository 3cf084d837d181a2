using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>The reels at rest in their frame, with a win in the middle row.</summary>
internal sealed class ReelWindow(MachineTheme theme, MachineArt art)
{
    private const int Columns = 5;
    private const int Rows = 3;
    private static readonly int[] WinningCells = [5, 6, 7];

    /// <param name="bounds">The outer edge of the frame.</param>
    public void Draw(SKCanvas canvas, SKRect bounds)
    {
        var opening = Frame.Opening(bounds, theme.Frame);
        var cell = new SKSize(opening.Width / Columns, opening.Height / Rows);
        for (int column = 0; column < Columns; column++)
        {
            float left = opening.Left + column * cell.Width;
            DrawReel(canvas, SKRect.Create(left, opening.Top, cell.Width, opening.Height));
        }

        string[] symbols = VisibleSymbols();
        for (int i = 0; i < symbols.Length; i++)
        {
            var corner = new SKPoint(opening.Left + i % Columns * cell.Width, opening.Top + i / Columns * cell.Height);
            var place = SKRect.Create(corner, cell);
            if (WinningCells.Contains(i))
            {
                DrawWinFrame(canvas, place);
            }
            canvas.DrawFitted(art.Symbols[symbols[i]], place);
        }
        Frame.Draw(canvas, bounds, theme.Frame);
    }

    /// <summary>Row by row, with three of a kind in the middle row.</summary>
    private string[] VisibleSymbols()
    {
        var pictures = theme.Pictures;
        string[] ranks = [.. theme.Ranks.Faces.Keys];
        return
        [
            pictures[1], ranks[0], pictures[6], pictures[3], ranks[1],
            pictures[0], theme.Wild.Label, pictures[0], ranks[2], theme.Scatter.Label,
            pictures[4], pictures[5], theme.Bonus.Label, ranks[3], pictures[2],
        ];
    }

    /// <summary>Dark ends make the strip look like the front of a drum.</summary>
    private void DrawReel(SKCanvas canvas, SKRect strip)
    {
        var (edge, middle) = theme.ReelColors;
        var between = Colors.Mix(edge, middle, .8f);
        using var drum = Paints.VerticalGradient(strip.Top, strip.Bottom, edge, between, middle, between, edge);
        using var bar = Shapes.Rectangle(new SKRect(strip.Right - 2, strip.Top, strip.Right + 2, strip.Bottom));
        canvas.DrawRect(strip, drum);
        Emboss.Draw(canvas, bar, theme.Frame.Metal, 2);
    }

    /// <summary>Gold on every machine, so that a win is never mistaken for decoration.</summary>
    private static void DrawWinFrame(SKCanvas canvas, SKRect cell)
    {
        var light = Material.Gold.ColorAt(.6f);
        using var border = Shapes.Border(cell.Shrink(4), 14, 5);
        canvas.Save();
        canvas.ClipRect(cell);
        Rays.Draw(canvas, cell.Center(), cell.Width * .75f, 14, light.Fade(.6f));
        Rays.DrawGlow(canvas, cell.Center(), cell.Width * .6f, light.Fade(.5f));
        canvas.Restore();
        Solid.Draw(canvas, border, new SolidStyle(Material.Gold) { Bevel = 2.5f, OutlineWidth = 1.5f });
    }
}
