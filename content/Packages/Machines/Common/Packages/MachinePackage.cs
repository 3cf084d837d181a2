using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// What the packages of all machines and of their families are made with, in the style of a theme. A machine derives
/// from <see cref="MachinePackageV1"/> or <see cref="MachinePackageV2"/>, after its framework.
/// </summary>
/// <param name="file">Given by the compiler; see <see cref="Package"/>.</param>
public abstract partial class MachinePackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : Package(label, file)
{
    /// <summary>Of a lifted symbol in the client's tables: in front of all that lie in the reels.</summary>
    protected const int LiftedOrder = 100;

    protected override bool HasAnimationTable => BringsTables;

    /// <summary>Whether the client's tables come with the package, instead of being in its code.</summary>
    protected bool BringsTables { get; set; }

    protected MachineTheme Theme => theme;

    /// <summary>Lower case, as in keys.</summary>
    protected string Name => PackageLabel.ToLowerInvariant();

    protected MachineFacts Facts => field ??= new MachineFacts(PackageLabel);

    /// <summary>The symbols that were declared first, for the preview.</summary>
    internal IReadOnlyList<Sprite> ReelSymbols { get; private set; } = [];

    /// <summary>The key of a picture that the game doesn't ask for by a name of its own.</summary>
    protected string Texture(string name) => $"rovav__{Name}__texture__{name.ToLowerInvariant().Replace(' ', '_')}";

    /// <summary>Symbols with consecutive ids, each as large as a cell.</summary>
    /// <param name="key">With {0:00} for the id.</param>
    protected Sprite[] Symbols(string key, MachineLayout layout, IEnumerable<MachineSymbol> symbols, int firstId = 0)
    {
        Sprite[] pictures = [.. symbols.Select((symbol, index) =>
            Symbol(string.Format(null, key, firstId + index), layout.CellWidth, layout.CellHeight, symbol))];
        ReelSymbols = ReelSymbols.Count == 0 ? pictures : ReelSymbols;
        return pictures;
    }

    protected Sprite Symbol(string key, float width, float height, MachineSymbol symbol) =>
        Sprite(key, width, height, canvas => SymbolArt.Draw(canvas, symbol, theme, SKRect.Create(width, height)));

    /// <summary>A motif with room for its shadow.</summary>
    protected Sprite Sprite(string key, float width, float height, Motif motif) =>
        Sprite(key, width, height, canvas => motif.Draw(canvas, SKRect.Create(width, height).Shrink(8)));

    /// <summary>A word or number in the machine's own letters.</summary>
    protected Sprite Words(string key, string text, float width, float height, float arch = 0) =>
        Sprite(key, width, height, canvas =>
            theme.Letters.DrawByInk(canvas, text, SKRect.Create(width, height).Shrink(height * .16f), arch));

    /// <summary>The pages of the pay table and the board behind them.</summary>
    /// <param name="frame">Key of the board, from the machine's configuration.</param>
    /// <param name="page">Keys of the pages, with {0} for their number.</param>
    /// <param name="drop">How far the configuration moves the buttons down, or up if below 0; board and pages follow
    /// them.</param>
    protected void PayTable(
        bool isPortrait, string frame, string page, float drop, params IReadOnlyList<PayTablePage> pages)
    {
        var size = isPortrait ? PayTablePages.Portrait : PayTablePages.Landscape;
        var reach = theme.Cabinet.Reach;
        var (above, below) = (Math.Max(0, 2 * drop), Math.Max(0, -2 * drop));

        // The field ends behind the buttons that turn the pages.
        var field = SKRect.Create(reach.Width, reach.Height + above, size.Width + 24, size.Height + 94);

        // Of a board that lies low, the window's edge would cut off the lower rail.
        float room = (isPortrait ? 640 : 360) - drop + PayTablePages.BoardY - field.Height / 2;
        var framed = field with { Bottom = field.Bottom + Math.Min(0, room - 44) };
        Sprite(frame, field.Right + reach.Width, field.Bottom + reach.Height + below,
            canvas => theme.Cabinet.DrawBoard(canvas, framed));
        foreach (var (index, content) in pages.Index())
        {
            Sprite(string.Format(null, page, index + 1), size.Width, size.Height + above + below, canvas =>
            {
                canvas.Translate(0, above);
                PayTablePages.Draw(canvas, size, theme, content);
            });
        }
        NameFrames("paytable", [.. pages.Select((_, index) => string.Format(null, page, index + 1))]);
    }

    /// <summary>
    /// Up to eight symbols with their pays and texts; a single one with a long text explains a feature.
    /// </summary>
    protected PayTablePage Page(string title, params IReadOnlyList<MachineSymbol> symbols) =>
        new(title, (canvas, area) => PayTablePages.DrawSymbols(canvas, area, theme, symbols))
        {
            Note = PayNote(symbols),
        };

    /// <summary>
    /// Rows of up to three cards below each other. A long text has the width of the page in a row of its own.
    /// </summary>
    protected PayTablePage RowsPage(string title, params MachineSymbol[][] rows) => new(title, (canvas, area) =>
    {
        foreach (var (symbols, row) in rows.Zip(area.Split(1, rows.Length)))
        {
            PayTablePages.DrawSymbols(canvas, row, theme, symbols);
        }
    })
    {
        Note = PayNote(rows.SelectMany(row => row)),
    };

    private string PayNote(IEnumerable<MachineSymbol> symbols) =>
        symbols.Any(symbol => symbol.Pays.Count > 0) ? Facts.PayNote : "";

    /// <summary>The lines that the server pays on. Where they pay otherwise, the machine replaces the note.</summary>
    protected PayTablePage LinesPage(string title, MachineLayout layout) => new(title, (canvas, area) =>
    {
        int[][] lines = [.. Facts.Lines.Select(line =>
            Array.ConvertAll(line, row => layout.RowsFromBottom ? layout.Rows - 1 - row : row))];
        PayTablePages.DrawLines(canvas, area, lines, layout.Rows, Kit.Material.Gold);
    })
    {
        Note = "Lines pay from the left. Only the highest win on a line counts.",
    };
}
