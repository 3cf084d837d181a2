using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// Draws symbols in a machine's style. Whatever their size on the screen, they are drawn around a square of 180 units;
/// a cell that isn't square reaches beyond it.
/// </summary>
public static class SymbolArt
{
    public const float Size = 180;

    public static readonly SKRect Square = SKRect.Create(Size, Size);
    public static readonly SKPoint Middle = Square.Center();

    /// <summary>Draws a symbol into a box of any size and shape, as if that were its cell.</summary>
    public static void Draw(SKCanvas canvas, MachineSymbol symbol, MachineTheme theme, SKRect box)
    {
        float scale = Math.Min(box.Width, box.Height) / Size;
        int depth = canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(scale);
        canvas.Translate(-Middle.X, -Middle.Y);
        symbol.Draw(canvas, theme, Shapes.Box(Middle.X, Middle.Y, box.Width / scale, box.Height / scale));
        canvas.RestoreToCount(depth);
    }

    public static void DrawSpecial(SKCanvas canvas, MachineTheme theme, SKRect cell, SpecialSymbol special)
    {
        var center = new SKPoint(Middle.X, 84);
        if (special.Stage == SymbolStage.Tile)
        {
            theme.Cabinet.DrawTile(canvas, cell.Shrink(4), special.Color, () => { });
        }
        else
        {
            Rays.Draw(canvas, Middle, 90, 16, special.Color.ColorAt(.6f));
            Rays.DrawGlow(canvas, Middle, 90, special.Color.ColorAt(.6f));
        }
        if (special.Stage == SymbolStage.Medallion)
        {
            theme.Cabinet.DrawMedallion(canvas, center, 79, special.Color);
        }
        special.Picture.Draw(canvas,
            Shapes.Square(new SKPoint(center.X, 77), special.Stage == SymbolStage.Medallion ? 66 : 76));
        DrawWord(canvas, theme, cell, special.Label, special.Color);
    }

    /// <summary>Across the foot of the cell.</summary>
    public static void DrawWord(SKCanvas canvas, MachineTheme theme, SKRect cell, string word, Material color) =>
        theme.LoudWords(color).DrawByInk(canvas, word, Shapes.Box(cell.MidX, 144, cell.Width - 24, 46), arch: -.08f);
}
