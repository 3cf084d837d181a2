using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>A symbol of the reels.</summary>
/// <param name="Draw">Around <see cref="SymbolArt.Square"/>; the rectangle is the whole cell.</param>
/// <param name="Text">Explains it on the pay table, below what it pays.</param>
public sealed record MachineSymbol(Action<SKCanvas, MachineTheme, SKRect> Draw, string Text = "")
{
    /// <summary>What the pay table lists, the most first; see <see cref="WithPays"/>.</summary>
    public IReadOnlyList<(int Count, string Amount)> Pays { get; init; } = [];

    /// <summary>A low symbol: a picture and nothing else.</summary>
    public static MachineSymbol Plain(Motif picture) =>
        new((canvas, _, _) => picture.Draw(canvas, SymbolArt.Square.Shrink(16)));

    /// <summary>A low symbol: a card rank.</summary>
    /// <param name="rank">A, K, Q, J, 10 or 9.</param>
    public static MachineSymbol Rank(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 146, 122)));

    /// <summary>
    /// A high symbol: a picture that fills a tile and is cut by its frame; see <see cref="Motif.Zoomed"/>.
    /// </summary>
    public static MachineSymbol Portrait(Motif picture, Material color) => new((canvas, theme, cell) =>
        theme.Cabinet.DrawTile(canvas, cell.Shrink(6), color, () => picture.Draw(canvas, cell.Shrink(10))));

    /// <summary>A high symbol: a picture on a medallion.</summary>
    public static MachineSymbol Medal(Motif picture, Material color) => new((canvas, theme, _) =>
    {
        theme.Cabinet.DrawMedallion(canvas, new SKPoint(90, 88), 82, color);
        picture.Draw(canvas, Shapes.Square(new SKPoint(90, 88), 66));
    });

    public static MachineSymbol Special(SpecialSymbol special, string text) =>
        new((canvas, theme, cell) => SymbolArt.DrawSpecial(canvas, theme, cell, special), text);

    /// <summary>Gives each symbol what the server pays for it.</summary>
    /// <param name="symbols">In the order of their ids.</param>
    public static MachineSymbol[] WithPays(string machine, params MachineSymbol[] symbols)
    {
        var facts = new MachineFacts(machine);
        return [.. symbols.Select((symbol, id) => symbol with { Pays = facts.PaysOf(id) })];
    }

    /// <summary>With a word across its foot.</summary>
    public MachineSymbol WithWord(string word, Material color) =>
        With((canvas, theme, cell) => SymbolArt.DrawWord(canvas, theme, cell, word, color));

    /// <summary>For symbols that swell by a fifth when they win, so that the words of neighbours stay apart.</summary>
    public MachineSymbol WithNarrowWord(string word, Material color) =>
        With((canvas, theme, cell) => SymbolArt.DrawWord(canvas, theme, SKRect.Inflate(cell, -18, 0), word, color));

    /// <summary>With something more drawn on top.</summary>
    public MachineSymbol With(Action<SKCanvas, MachineTheme, SKRect> more) => this with { Draw = Draw + more };

    /// <summary>With another that pays the same, so that both share a card of the pay table.</summary>
    public MachineSymbol Beside(MachineSymbol other) => this with
    {
        Draw = (canvas, theme, _) =>
        {
            // The lower one keeps the word at its foot.
            SymbolArt.Draw(canvas, this, theme, Shapes.Box(56, 124, 120, 120));
            SymbolArt.Draw(canvas, other, theme, Shapes.Box(128, 60, 120, 120));
        },
    };

    /// <summary>For cells that only wait for a prize.</summary>
    public MachineSymbol Faint() =>
        this with { Draw = (canvas, theme, cell) => Layers.Faded(canvas, .3f, () => Draw(canvas, theme, cell)) };

    /// <summary>The whole symbol as a picture for a popup, a face or a transition.</summary>
    public Motif AsMotif(MachineTheme theme) => new((canvas, box) =>
        SymbolArt.Draw(canvas, this, theme, Shapes.Square(box.Center(), Math.Min(box.Width, box.Height) / 2)));
}
