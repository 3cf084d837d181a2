using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Packages.Machines;

/// <summary>The package of a slot machine: its symbols, reels and backgrounds in the machine's own style.</summary>
/// <param name="file">Given by the compiler; see <see cref="Package"/>.</param>
public abstract partial class MachinePackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : Package(label, file)
{
    protected override bool HasAnimationTable => false;

    protected MachineTheme Theme => theme;

    /// <summary>All symbols by id.</summary>
    /// <param name="key">With {0:00} for the id.</param>
    /// <param name="size">Of the square; symbols are made for 180.</param>
    protected Sprite[] Symbols(string key, float size, IReadOnlyList<MachineSymbol> symbols) =>
        [.. symbols.Select((symbol, id) => Scaled(string.Format(null, key, id), size, canvas => symbol.Draw(canvas, theme)))];

    /// <summary>The background for a screen; 1600 by 720 and 720 by 1600 cover every window.</summary>
    protected Sprite Background(string key, float width, float height) =>
        Sprite(key, width, height, canvas => theme.Background(new Scenery(canvas, new SKSize(width, height))));

    /// <summary>The ground of the reels with lines between the columns.</summary>
    protected Sprite ReelGround(string key, float width, float height, int columns) =>
        Sprite(key, width, height, canvas => ReelArt.DrawGround(canvas, theme, new SKSize(width, height), columns));

    /// <summary>The frame around an opening for the reels, which stays clear.</summary>
    /// <param name="width">Of the opening; the picture is larger by the frame and its shadow on all sides.</param>
    /// <param name="look">Another theme than the machine's own.</param>
    protected Sprite ReelFrame(string key, float width, float height, MachineTheme? look = null)
    {
        var style = (look ?? theme).Frame;
        float margin = style.Width + ReelArt.FrameShadow;
        return Sprite(key, width + 2 * margin, height + 2 * margin, canvas =>
            Frame.Draw(canvas, SKRect.Create(width + 2 * margin, height + 2 * margin).Shrink(ReelArt.FrameShadow), style));
    }

    /// <summary>A word or number in the machine's own letters.</summary>
    /// <param name="look">Another theme than the machine's own.</param>
    protected Sprite Words(string key, string text, float width, float height, float arch = 0, MachineTheme? look = null) =>
        Sprite(key, width, height, canvas =>
            (look ?? theme).Title.Draw(canvas, text, SKRect.Create(width, height).Shrink(height * .16f), arch));

    /// <summary>The pages of the pay table and the board behind them.</summary>
    /// <param name="frame">Key of the board, from the machine's configuration.</param>
    /// <param name="page">Keys of the pages, with {0} for their number.</param>
    /// <param name="drop">How far the configuration moves the buttons down; board and pages follow them.</param>
    protected void PayTable(bool isPortrait, string frame, string page, float drop, params IReadOnlyList<PayTablePage> pages)
    {
        var size = isPortrait ? PayTablePages.Portrait : PayTablePages.Landscape;
        var board = new SKSize(size.Width + 84, size.Height + 150);
        Sprite(frame, board.Width, board.Height + 2 * drop, canvas => Kit.Panel.Draw(
            canvas,
            SKRect.Create(8, 6 + 2 * drop, board.Width - 16, board.Height - 18),
            theme.Frame with { Width = 26 },
            theme.ReelColors.Middle,
            theme.ReelColors.Edge));
        for (int i = 0; i < pages.Count; i++)
        {
            var content = pages[i];
            Sprite(string.Format(null, page, i + 1), size.Width, size.Height + 2 * drop, canvas =>
            {
                canvas.Translate(0, 2 * drop);
                PayTablePages.Draw(canvas, size, content);
            });
        }
    }

    protected PayTablePage Page(string title, params IReadOnlyList<MachineSymbol> symbols) =>
        new(title, [.. symbols.Select(symbol => new PayTableEntry(canvas => symbol.Draw(canvas, theme), symbol.Text))])
        {
            Note = symbols.All(symbol => symbol.ShowsPays) ? "Wins in line bets. 50 line bets make the total bet." : "",
        };

    /// <param name="draw">Into a square of 180 units, whatever the size.</param>
    protected Sprite Scaled(string key, float size, Action<SKCanvas> draw) => Sprite(key, size, size, canvas =>
    {
        canvas.Scale(size / SymbolArt.Size);
        draw(canvas);
    });
}
