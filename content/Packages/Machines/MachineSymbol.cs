using System.Globalization;
using System.Text.Json;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>A symbol of the reels.</summary>
/// <param name="Draw">Into a square of 180 units.</param>
/// <param name="Text">Explains it on the pay table. Without one, see <see cref="WithPays"/>.</param>
public sealed record MachineSymbol(Action<SKCanvas, MachineTheme> Draw, string Text = "")
{
    /// <summary>Its text tells the amounts.</summary>
    public bool ShowsPays { get; private init; }

    /// <param name="icon">See <see cref="Art.ArtSource"/>.</param>
    public static MachineSymbol Picture(string icon) => new((canvas, theme) => SymbolArt.DrawPicture(canvas, theme, icon));

    /// <param name="rank">A, K, Q, J or 10.</param>
    public static MachineSymbol Rank(string rank) => new((canvas, theme) => SymbolArt.DrawRank(canvas, theme, rank));

    public static MachineSymbol Special(SpecialSymbol special, string text) =>
        new((canvas, theme) => SymbolArt.DrawSpecial(canvas, theme, special), text);

    /// <summary>Symbols without a text get the amounts that the server pays for five, four and three of them.</summary>
    /// <param name="symbols">In the order of their ids.</param>
    public static MachineSymbol[] WithPays(string machine, params MachineSymbol[] symbols)
    {
        using var data = JsonDocument.Parse(File.ReadAllText(ProjectFolder.MachineData(machine)));
        var pays = data.RootElement.GetProperty("pays");
        return [.. symbols.Select((symbol, id) => symbol.Text.Length > 0 ? symbol : symbol with { Text = Describe(id), ShowsPays = true })];

        string Describe(int id) => string.Join('\n', pays.GetProperty(id.ToString(CultureInfo.InvariantCulture)).EnumerateArray()
            .Select((pay, index) => (Count: index + 1, Amount: pay.GetInt32())).Reverse()
            .Where(pay => pay.Amount > 0).Select(pay => $"{pay.Count}x {pay.Amount}"));
    }

    /// <summary>Faint, for cells that only wait for a prize.</summary>
    public void DrawFaint(SKCanvas canvas, MachineTheme theme)
    {
        using var faint = Paints.Fill(SKColors.White.Fade(.42f));
        canvas.SaveLayer(faint);
        Draw(canvas, theme);
        canvas.Restore();
    }
}
