using System.Runtime.CompilerServices;
using Rovav.Content.House;
using Rovav.Content.Kit;
using Rovav.Content.Packing;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Content.Packages.Machines;

/// <summary>The package of a slot machine: its symbols, reels and backgrounds in the machine's own style.</summary>
/// <param name="file">Given by the compiler; see <see cref="Package"/>.</param>
public abstract partial class MachinePackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : Package(label, file)
{
    protected override bool HasAnimationTable => false;

    protected MachineTheme Theme => theme;

    /// <param name="size">Of the square; symbols are made for 180.</param>
    protected Sprite Symbol(string key, string icon, float size = SymbolArt.Size) =>
        Scaled(key, size, canvas => SymbolArt.DrawPicture(canvas, theme, icon));

    /// <param name="rank">A, K, Q, J or 10.</param>
    protected Sprite Rank(string key, string rank, float size = SymbolArt.Size) =>
        Scaled(key, size, canvas => SymbolArt.DrawRank(canvas, theme, rank));

    protected Sprite Special(string key, SpecialSymbol special, float size = SymbolArt.Size) =>
        Scaled(key, size, canvas => SymbolArt.DrawSpecial(canvas, theme, special));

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
    protected Sprite Words(string key, string text, float width, float height, float arch = 0) =>
        Sprite(key, width, height, canvas =>
            theme.Title.Draw(canvas, text, SKRect.Create(width, height).Shrink(height * .16f), arch));

    /// <summary>The pages of the pay table, under "rovav__NAME__paytable__1" and so on.</summary>
    /// <returns>Their keys, for the machine's animation "paytable".</returns>
    protected string[] PayTable(bool isPortrait, params IReadOnlyList<PayTablePage> pages)
    {
        var size = isPortrait ? PayTablePages.Portrait : PayTablePages.Landscape;
        return [.. pages.Select((page, index) => Sprite(
            $"rovav__{Name}__paytable__{index + 1}", size.Width, size.Height, canvas => PayTablePages.Draw(canvas, size, page)).Name)];
    }

    private Sprite Scaled(string key, float size, Action<SKCanvas> draw) => Sprite(key, size, size, canvas =>
    {
        canvas.Scale(size / SymbolArt.Size);
        draw(canvas);
    });
}
