using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>One symbol of a pay table and what it does: amounts for three, four, five of it, or an explanation.</summary>
/// <param name="Draw">Draws the symbol into a square of 180 units.</param>
public sealed record PayTableEntry(Action<SKCanvas> Draw, string Text);

/// <summary>A page: a heading and symbols in one row or two.</summary>
public sealed record PayTablePage(string Title, params IReadOnlyList<PayTableEntry> Entries)
{
    /// <summary>Small, below everything.</summary>
    public string Note { get; init; } = "";
}

/// <summary>Draws the pages of pay tables.</summary>
public static class PayTablePages
{
    public static readonly SKSize Landscape = new(840, 430);
    public static readonly SKSize Portrait = new(600, 860);

    private const float TitleHeight = 54;
    private const float NoteHeight = 26;

    public static void Draw(SKCanvas canvas, SKSize size, PayTablePage page)
    {
        HouseStyle.GoldNumbers.Draw(canvas, page.Title, SKRect.Create(60, 8, size.Width - 120, TitleHeight - 16));
        bool isPortrait = size.Height > size.Width;
        int count = page.Entries.Count;
        int columns = isPortrait ? (count > 4 ? 2 : 1) : count > 3 ? (count + 1) / 2 : count;
        int rows = (count + columns - 1) / columns;
        float noteHeight = page.Note.Length > 0 ? NoteHeight : 0;
        Prose.Draw(canvas, page.Note, new SKRect(0, size.Height - noteHeight, size.Width, size.Height), 19);
        var cell = new SKSize(size.Width / columns, (size.Height - TitleHeight - noteHeight) / rows);
        for (int i = 0; i < count; i++)
        {
            int row = i / columns;
            int inRow = Math.Min(columns, count - row * columns);
            float left = (size.Width - inRow * cell.Width) / 2 + i % columns * cell.Width;
            DrawEntry(canvas, page.Entries[i], SKRect.Create(new SKPoint(left, TitleHeight + row * cell.Height), cell).Shrink(8));
        }
    }

    /// <summary>The symbol stands beside its text in wide cells, above it in high ones.</summary>
    private static void DrawEntry(SKCanvas canvas, PayTableEntry entry, SKRect cell)
    {
        bool isWide = cell.Width > cell.Height * 1.1f;
        float symbol = Math.Min(isWide ? cell.Width * .46f : cell.Width * .8f, isWide ? cell.Height : cell.Height * .55f);
        symbol = Math.Min(symbol, isWide ? Math.Max(SymbolArt.Size, cell.Height * .7f) : SymbolArt.Size);
        var place = isWide
            ? SKRect.Create(cell.Left, cell.MidY - symbol / 2, symbol, symbol)
            : SKRect.Create(cell.MidX - symbol / 2, cell.Top, symbol, symbol);
        var text = isWide
            ? new SKRect(place.Right + 6, cell.Top, cell.Right, cell.Bottom)
            : new SKRect(cell.Left, place.Bottom + 4, cell.Right, cell.Bottom);
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(symbol / SymbolArt.Size);
        entry.Draw(canvas);
        canvas.Restore();
        Prose.Draw(canvas, entry.Text, text, Math.Clamp(cell.Width / 20, 28, 42));
    }
}
