using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Packages.Machines;

/// <summary>A symbol of the reels.</summary>
/// <param name="Draw">Into a square of 180 units.</param>
/// <param name="Text">On the pay table: amounts for five, four and three of it, or an explanation.</param>
public sealed record MachineSymbol(Action<SKCanvas, MachineTheme> Draw, string Text)
{
    /// <param name="icon">See <see cref="Art.ArtSource"/>.</param>
    public static MachineSymbol Picture(string icon, string text) =>
        new((canvas, theme) => SymbolArt.DrawPicture(canvas, theme, icon), text);

    /// <param name="rank">A, K, Q, J or 10.</param>
    public static MachineSymbol Rank(string rank, string text) =>
        new((canvas, theme) => SymbolArt.DrawRank(canvas, theme, rank), text);

    public static MachineSymbol Special(SpecialSymbol special, string text) =>
        new((canvas, theme) => SymbolArt.DrawSpecial(canvas, theme, special), text);

    /// <summary>Faint, for cells that only wait for a prize.</summary>
    public void DrawFaint(SKCanvas canvas, MachineTheme theme)
    {
        using var faint = Paints.Fill(SKColors.White.Fade(.42f));
        canvas.SaveLayer(faint);
        Draw(canvas, theme);
        canvas.Restore();
    }

    public PayTableEntry ToEntry(MachineTheme theme) => new(canvas => Draw(canvas, theme), Text);
}
