/*
 * Lays out pay table pages and paints them on a canvas in three steps: the title at the top, an
 * optional note at the bottom, and between them whatever the page's own delegate draws. Two ready
 * fillers suit that middle area: a grid of symbol cards and a grid of numbered line boards. Both
 * work out their grid from the area they get, so the same page data fits wide and high boards.
 * Cards split their room between picture, amounts and text. Nothing is kept between calls.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>Draws the pages of pay tables.</summary>
public static class PayTablePages
{
    public static readonly SKSize Landscape = new(840, 430);
    public static readonly SKSize Portrait = new(600, 860);

    /// <summary>How far the middle of the board lies above that of the screen.</summary>
    public const float BoardY = 4;

    /// <summary>The same for a page, which leaves room for the buttons below it.</summary>
    public const float PageY = 40;

    private const float TitleHeight = 60;
    private const float NoteHeight = 28;
    private const float PayHeight = 34;
    private const float TextGap = 16;
    private const float SymbolBesideText = 160;

    public static void Draw(SKCanvas canvas, SKSize size, MachineTheme theme, PayTablePage page)
    {
        // An empty note gives its strip back to the page: in landscape the delegate gets 370 units
        // of height without a note and 342 with one.
        float bottom = size.Height - (page.Note.Length > 0 ? NoteHeight : 0);
        DrawTitle(canvas, theme.Letters, page.Title, new SKRect(70, 10, size.Width - 70, TitleHeight - 12));
        Prose.Draw(canvas, page.Note, new SKRect(0, bottom, size.Width, size.Height), 19);
        page.Draw(canvas, new SKRect(0, TitleHeight, size.Width, bottom));
    }

    /// <summary>Letters with tails are as high in a title that has some as in one without.</summary>
    private static void DrawTitle(SKCanvas canvas, Lettering letters, string title, SKRect box)
    {
        if (letters.IsMixedCase)
        {
            // Mixed case gets a box 4 units higher and 1 less tall, so 6 to 43 instead of 10 to
            // 48.
            letters.Draw(canvas, title, new SKRect(box.Left, box.Top - 4, box.Right, box.Bottom - 5));
        }
        else
        {
            letters.DrawByInk(canvas, title, box);
        }
    }

    /// <summary>Each symbol on a card with what it pays and does.</summary>
    public static void DrawSymbols(
        SKCanvas canvas, SKRect area, MachineTheme theme, IReadOnlyList<MachineSymbol> symbols)
    {
        int count = symbols.Count;
        // High areas stack up to four cards in one column and use two columns beyond that; wide
        // ones keep up to three in one row and use two rows beyond that. Seven symbols on a wide
        // area give 4 columns and 2 rows. A wide area needs at least one symbol, or the next line
        // divides by zero.
        int columns = area.Height > area.Width ? (count > 4 ? 2 : 1) : count > 3 ? (count + 1) / 2 : count;
        int rows = (count + columns - 1) / columns;
        var allPays = symbols.SelectMany(symbol => symbol.Pays).ToArray();
        foreach (var (index, cell) in area.Split(columns, rows).Take(count).Index())
        {
            // Centres a last row that isn't full: with 7 cards in 4 by 2 cells one is missing, so
            // the row moves right by half a cell.
            float shift = index / columns == rows - 1 ? (rows * columns - count) * cell.Width / 2 : 0;
            DrawCard(canvas, (cell with { Location = cell.Location + new SKPoint(shift, 0) }).Shrink(5), theme,
                symbols[index], allPays);
        }
    }

    /// <summary>A small numbered board for each line.</summary>
    public static void DrawLines(SKCanvas canvas, SKRect area, int[][] lines, int rows, Material color)
    {
        int reels = lines[0].Length;
        // Tries each number of columns and keeps the one with the largest cells. For 50 lines of 5
        // reels and 3 rows on 840 by 342, ten columns win with cells of 14; nine would need a
        // sixth row and drop to about 11.9.
        int columns = Enumerable.Range(1, lines.Length).MaxBy(CellSize);
        float size = CellSize(columns);
        using var font = new SKFont(Fonts.Lilita, Math.Min(size * 1.25f, 22));
        using var white = Paints.Fill(SKColors.White);
        using var on = Paints.Fill(color.ColorAt(.66f));
        using var off = Paints.Fill(SKColors.Black.Fade(.55f));
        foreach (var (index, place) in area.Split(columns, (lines.Length + columns - 1) / columns)
            .Take(lines.Length).Index())
        {
            // Moved down by .6 of a cell, the board leaves at least 1.5 cells above it for the
            // number and .3 below.
            var board = Shapes.Box(place.MidX, place.MidY + size * .6f, reels * size, rows * size);
            canvas.DrawText($"{index + 1}", board.MidX, board.Top - size * .2f, SKTextAlign.Center, font, white);
            foreach (var (cell, box) in board.Split(reels, rows).Index())
            {
                canvas.DrawRoundRect(box.Shrink(.7f), 1.5f, 1.5f,
                    lines[index][cell % reels] == cell / reels ? on : off);
            }
        }

        // A board takes one cell more than its reels across and 1.8 more than its rows down, for
        // gaps and number; the tighter direction decides.
        float CellSize(int across) =>
            Math.Min(area.Width / across / (reels + 1),
                area.Height / ((lines.Length + across - 1) / across) / (rows + 1.8f));
    }

    /// <summary>
    /// The symbol stands beside its text on wide cards, above it on high ones. A single amount has more room below it.
    /// </summary>
    private static void DrawCard(SKCanvas canvas, SKRect card, MachineTheme theme, MachineSymbol symbol,
        IReadOnlyList<(int Count, string Amount)> allPays)
    {
        using var ground = Paints.Fill(SKColors.Black.Fade(.38f));
        using var edge = Paints.Stroke(theme.Cabinet.Trim.ColorAt(.6f).Fade(.5f), 1.5f);
        canvas.DrawRoundRect(card, 12, 12, ground);
        canvas.DrawRoundRect(card, 12, 12, edge);

        var inner = card.Shrink(8);
        bool isSingle = symbol.Text.Length == 0 && symbol.Pays.Count == 1;
        bool isWide = inner.Width > inner.Height * (isSingle ? 2 : 1.1f);
        var (usual, share) = symbol.Text.Length > 0 ? (SymbolBesideText, .42f) : (SymbolArt.Size, .48f);
        // The share of the card limits the picture first, then a cap; on very wide cards .3 of the
        // width may exceed the usual cap.
        float size = isWide
            ? Math.Min(Math.Min(inner.Height, inner.Width * share), Math.Max(usual, inner.Width * .3f))
            : Math.Min(Math.Min(inner.Width, inner.Height * (isSingle ? .66f : .4f)), SymbolArt.Size);
        var place = isWide
            ? Shapes.Box(inner.Left + size / 2 + (inner.Width - size) * .05f, inner.MidY, size, size)
            : Shapes.Box(inner.MidX, inner.Top + size / 2 + inner.Height * .04f, size, size);
        var text = isWide ? inner with { Left = place.Right + 14 } : inner with { Top = place.Bottom + 2 };
        text = isWide
            ? new SKRect(text.Left, text.Top + 4, text.Right - inner.Width * .03f, text.Bottom - 4)
            : SKRect.Inflate(text, -4, 0);
        SymbolArt.Draw(canvas, symbol, theme, place);

        // Pays and text share the room by what each would like, and stand together in the middle.
        float letters = Math.Clamp(text.Width / 15, 24, 34);
        float listed = symbol.Pays.Count * PayHeight;
        float told = Prose.HeightOf(symbol.Text, text, letters) + TextGap;
        // Pays shrink only when both don't fit. In 200 units, three pays want 102 and a text of
        // 180 wants 196 with its gap, so the pays get about 68.
        listed = symbol.Text.Length == 0 ? text.Height : Math.Min(listed, text.Height * listed / (listed + told));
        // Measured again without the gap, because the text now has only the room below the pays.
        told = Prose.HeightOf(symbol.Text, text with { Top = text.Top + listed }, letters);
        // Half of what is left over comes off each end, keeping the gap; Max stops a full card
        // from growing instead.
        text = SKRect.Inflate(text, 0, -Math.Max(0, text.Height - listed - told - TextGap) / 2);
        DrawPays(canvas, text with { Bottom = text.Top + listed }, symbol.Pays, allPays);
        Prose.Draw(canvas, symbol.Text, text with { Top = text.Top + listed }, letters);
    }

    /// <summary>The page's longest amount decides how large they all are.</summary>
    private static void DrawPays(SKCanvas canvas, SKRect box, IReadOnlyList<(int Count, string Amount)> pays,
        IReadOnlyList<(int Count, string Amount)> allPays)
    {
        if (pays.Count == 0)
        {
            // Width below can't take the maximum of an empty list.
            return;
        }
        float step = Math.Min(PayHeight * 1.15f, box.Height / pays.Count);
        using var font = new SKFont(Fonts.Lilita, step * .86f);
        using var gold = Paints.Fill(Material.Gold.ColorAt(.66f));
        using var white = Paints.Fill(SKColors.White);
        float Width(IReadOnlyList<(int Count, string Amount)> list) =>
            list.Max(pay => font.MeasureText($"{pay.Count}   ") + font.MeasureText(pay.Amount));
        // Only ever shrinks, and must come before the next line, which measures at the final size.
        font.Size *= Math.Min(1, box.Width / Width(allPays));
        float width = Width(pays);
        foreach (var (index, (count, amount)) in pays.Index())
        {
            // Rows spread evenly around the middle, three of them at -1, 0 and 1 steps; the last
            // term lowers the baseline so that the digits look centred.
            float y = box.MidY + (index - (pays.Count - 1) / 2f) * step + font.Size * .35f;
            canvas.DrawText($"{count}", box.MidX - width / 2, y, SKTextAlign.Left, font, gold);
            canvas.DrawText(amount, box.MidX + width / 2, y, SKTextAlign.Right, font, white);
        }
    }
}
