/*
 * Draws a catalogue of the icons and emblems whose names match the wanted words. Draw collects the
 * names, pairs each with the method that paints its kind, renders the entries in parallel and has
 * ContactSheet compose them. The entries are freed once the sheet holds their pixels.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Sheets;

/// <summary>
/// Icons in their colours and emblems in gold, with their names: the catalogue to choose pictures from.
/// </summary>
internal static class IconSheet
{
    private const int Columns = 10;
    private static readonly SKSize Cell = new(150, 170);
    /// <summary>
    /// A square of 128, centred in the cell's width, that ends at 136 and leaves room for the name
    /// at 158.
    /// </summary>
    private static readonly SKRect Box = new(11, 8, 139, 136);

    /// <param name="words">Separated by commas; a name must contain one of them.</param>
    /// <returns>Null if nothing has such a name.</returns>
    public static SKImage? Draw(string words)
    {
        // Two words may find the same name, hence Distinct below. Icons come before emblems, and
        // AsOrdered keeps that order although entries may be finished in another.
        string[] wanted = words.Split(',');
        (string Name, Action<SKCanvas, string> Draw)[] found =
        [
            .. wanted.SelectMany(ArtSource.Find).Distinct().Select(name => (name, (Action<SKCanvas, string>)DrawIcon)),
            .. wanted.SelectMany(Emblems.Find).Distinct().Select(name => (name, (Action<SKCanvas, string>)DrawEmblem)),
        ];
        SKImage[] entries = [.. found.AsParallel().AsOrdered().Select(entry => DrawEntry(entry.Name, entry.Draw))];
        var sheet = entries.Length == 0 ? null : ContactSheet.Compose(entries, Columns, Cell);
        foreach (var entry in entries)
        {
            entry.Dispose();
        }
        return sheet;
    }

    private static SKImage DrawEntry(string name, Action<SKCanvas, string> draw) =>
        Picture.Draw(Cell.Width, Cell.Height, canvas =>
        {
            using var font = new SKFont(Fonts.Lilita, 13);
            using var white = Paints.Fill(SKColors.White);
            draw(canvas, name);
            // Names wider than 142 units are shrunk to fit: one of 284 gets half the size.
            font.Size *= Math.Min(1, (Cell.Width - 8) / font.MeasureText(name));
            canvas.DrawText(name, Cell.Width / 2, 158, SKTextAlign.Center, font, white);
        });

    private static void DrawIcon(SKCanvas canvas, string name) =>
        Sticker.DrawIcon(canvas, name, Box, new SKColor(0xff, 0xcf, 0x5a));

    private static void DrawEmblem(SKCanvas canvas, string name)
    {
        // The caller owns the path that Shape returns, so it is disposed after drawing.
        using var shape = Emblems.Shape(name, Box.Shrink(4));
        Solid.Draw(canvas, shape, new SolidStyle(Material.Gold) { Bevel = 4, OutlineWidth = 2 });
    }
}
