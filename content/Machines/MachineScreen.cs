/*
 * Composes one picture of a machine from a theme, its rendered symbols and a layout that says
 * where everything goes. Render opens a canvas of the layout's size and hands it to Draw, which
 * paints the background and reels first and the displays and buttons over them. The helpers place
 * text by shares of their box through Part, so they follow the layout's proportions. Names and
 * amounts are fixed texts. The symbols belong to the caller, who must not dispose them before
 * Render has returned.
 */
using Rovav.Content.House;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>
/// A still of the whole machine, to judge a theme before it is in the game: background, reels, title and controls.
/// </summary>
public sealed class MachineScreen(MachineTheme theme, MachineArt art, ScreenLayout layout)
{
    /// <summary>
    /// The position in this table is the position in the layout's list of jackpots: the first box
    /// there gets GRAND. A layout may have fewer boxes than there are entries, but one more makes
    /// the lookup in DrawJackpot throw.
    /// </summary>
    private static readonly (string Name, string Amount, Material Color)[] Jackpots =
    [
        ("GRAND", "12,500,000", Material.Ruby),
        ("MAJOR", "1,250,000", Material.Violet),
        ("MINOR", "250,000", Material.Sapphire),
        ("MINI", "50,000", Material.Emerald),
    ];

    private Material Metal => theme.Frame.Metal;

    public SKImage Render() => Picture.Draw(layout.Size.Width, layout.Size.Height, Draw);

    private void Draw(SKCanvas canvas)
    {
        // The background has to come first, as whatever is drawn later lies on top of it.
        theme.Background(new Scenery(canvas, layout.Size));
        new ReelWindow(theme, art).Draw(canvas, layout.Reels);
        theme.TitleLettering.Draw(canvas, theme.Title, layout.Title, arch: .12f);
        DrawCoins(canvas, layout.Balance, "25,480,000");
        DrawGems(canvas, layout.Gems, "1,250");
        for (int i = 0; i < layout.Jackpots.Count; i++)
        {
            DrawJackpot(canvas, layout.Jackpots[i], i);
        }
        // A layout without a bonus meter leaves this box empty, and the step is skipped.
        if (!layout.BonusMeter.IsEmpty)
        {
            DrawBonusMeter(canvas, layout.BonusMeter);
        }
        DrawWin(canvas, layout.Win);
        DrawBet(canvas, layout.Bet);
        DrawButton(canvas, layout.MaxBet, "MAX BET", theme.Controls);
        DrawButton(canvas, layout.Auto, "AUTO", theme.Controls);
        DrawButton(canvas, layout.Spin, "SPIN", theme.SpinButton);
    }

    private void DrawCoins(SKCanvas canvas, SKRect bounds, string amount)
    {
        // The display is drawn inside this call, before the coin, so that the coin lies over its
        // left end.
        var icon = DrawBalance(canvas, bounds, amount);
        using var star = Shapes.FromSvg(Shapes.Star, Coin.StampArea(icon, bounds.Height * .56f));
        Coin.Draw(canvas, icon, bounds.Height * .56f, Material.Gold, star);
    }

    private void DrawGems(SKCanvas canvas, SKRect bounds, string amount)
    {
        var icon = DrawBalance(canvas, bounds, amount);
        Gem.Draw(canvas, icon, bounds.Height * .52f, 8, Material.Emerald);
    }

    /// <returns>The centre of the icon at the left end.</returns>
    private SKPoint DrawBalance(SKCanvas canvas, SKRect bounds, string amount)
    {
        // The text starts 1.25 heights from the left, turned into a share of the width for Part.
        // The icon's centre is .56 heights in and the coin's radius is .56 too, so it ends at
        // 1.12. In a box of 300 by 60 the share is .25: text from 75, coin up to 67.2.
        float textLeft = bounds.Height * 1.25f / bounds.Width;
        Panel.DrawDisplay(canvas, bounds, bounds.Height / 2, theme.Controls, Metal);
        HouseStyle.GoldNumbers.Draw(canvas, amount, Part(bounds, textLeft, .28f, .94f, .72f));
        return new SKPoint(bounds.Left + bounds.Height * .56f, bounds.MidY);
    }

    private void DrawJackpot(SKCanvas canvas, SKRect bounds, int rank)
    {
        var (name, amount, color) = Jackpots[rank];
        Panel.DrawDisplay(canvas, bounds, 18, color, Metal);
        HouseStyle.WhiteText.Draw(canvas, name, Part(bounds, .1f, .19f, .9f, .43f));
        HouseStyle.GoldNumbers.Draw(canvas, amount, Part(bounds, .08f, .56f, .92f, .78f));
    }

    private void DrawBonusMeter(SKCanvas canvas, SKRect bounds)
    {
        Panel.DrawDisplay(canvas, bounds, 24, theme.Controls, Metal);
        // The symbol is looked up by the bonus label, so the art must come from a theme with the
        // same label; otherwise the lookup throws.
        canvas.DrawFitted(art.Symbols[theme.Bonus.Label], Part(bounds, .03f, .03f, .97f, .53f));
        HouseStyle.WhiteText.Draw(canvas, "FREE SPINS", Part(bounds, .1f, .59f, .9f, .67f));
        HouseStyle.GoldNumbers.Draw(canvas, "x10", Part(bounds, .15f, .74f, .85f, .92f));
    }

    private void DrawWin(SKCanvas canvas, SKRect bounds)
    {
        Panel.DrawDisplay(canvas, bounds, 26, theme.Controls, Metal);
        HouseStyle.WhiteText.Draw(canvas, "WIN", Part(bounds, .35f, .12f, .65f, .29f));
        HouseStyle.GoldNumbers.Draw(canvas, "1,250,000", Part(bounds, .1f, .41f, .9f, .84f));
    }

    /// <summary>The bet between a round button to lower it and one to raise it.</summary>
    private void DrawBet(SKCanvas canvas, SKRect bounds)
    {
        // Both buttons are squares as high as the box, set at its two ends and made a little
        // smaller by Shrink.
        var minus = SKRect.Create(bounds.Left, bounds.Top, bounds.Height, bounds.Height).Shrink(4);
        var plus = SKRect.Create(bounds.Right - bounds.Height, bounds.Top, bounds.Height, bounds.Height).Shrink(4);
        // The display runs from the centre of one button to the centre of the other. Its ends are
        // hidden only because the buttons are drawn after it.
        var display = new SKRect(minus.MidX, bounds.Top, plus.MidX, bounds.Bottom);
        Panel.DrawDisplay(canvas, display, 16, theme.Controls, Metal);
        HouseStyle.WhiteText.Draw(canvas, "BET", Part(bounds, .35f, .14f, .65f, .34f));
        HouseStyle.GoldNumbers.Draw(canvas, "50,000", Part(bounds, .3f, .48f, .7f, .82f));
        DrawButton(canvas, minus, "-", theme.Controls);
        DrawButton(canvas, plus, "+", theme.Controls);
    }

    private void DrawButton(SKCanvas canvas, SKRect bounds, string label, Material body)
    {
        // A corner radius of half the height gives round ends, and a square box, as for minus and
        // plus, becomes a circle.
        Button.Draw(canvas, bounds, bounds.Height / 2, body, Metal);
        HouseStyle.WhiteText.Draw(canvas, label, Part(bounds, .16f, .32f, .84f, .68f));
    }

    /// <summary>Part of a box, its sides given as shares of the width and height.</summary>
    private static SKRect Part(SKRect bounds, float left, float top, float right, float bottom) => new(
        bounds.Left + bounds.Width * left,
        bounds.Top + bounds.Height * top,
        bounds.Left + bounds.Width * right,
        bounds.Top + bounds.Height * bottom);
}
