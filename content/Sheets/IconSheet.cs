using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Sheets;

/// <summary>Icons with their names, as they look on a reel: the catalogue to choose a theme's pictures from.</summary>
internal static class IconSheet
{
    private const int Columns = 10;
    private static readonly SKSize Cell = new(150, 170);

    public static SKImage Draw(IReadOnlyList<string> names)
    {
        SKImage[] entries = [.. names.Select(name => DrawEntry(name))];
        var sheet = ContactSheet.Compose(entries, Columns, Cell);
        foreach (var entry in entries)
        {
            entry.Dispose();
        }
        return sheet;
    }

    private static SKImage DrawEntry(string name) => Picture.Draw(Cell.Width, Cell.Height, canvas =>
    {
        using var flat = ArtSource.Render(name, 256);
        using var puffed = Puff.Apply(flat);
        using var font = new SKFont(Fonts.Lilita, 13);
        using var white = Paints.Fill(SKColors.White);
        Sticker.Draw(canvas, puffed, new SKRect(11, 8, 139, 136), new SKColor(0xff, 0xcf, 0x5a));
        font.Size *= Math.Min(1, (Cell.Width - 8) / font.MeasureText(name));
        canvas.DrawText(name, Cell.Width / 2, 158, SKTextAlign.Center, font, white);
    });
}
