/*
 * Paints one fixed sheet that shows the interface parts side by side in the house's materials.
 * Draw lays out a prize board at the left, a prize wheel at the right and seven columns below
 * them, one per enamel. The lists of materials, labels and icons are matched by index, so their
 * lengths depend on each other.
 */
using Rovav.Content.Art;
using Rovav.Content.House;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>What the kit offers apart from symbols: a prize board, a wheel, buttons, coins and gems.</summary>
internal static class InterfaceSheet
{
    private static readonly SKSize Size = new(1200, 730);
    private static readonly FrameStyle GoldFrame =
        new(Material.Gold, Material.Ruby, Material.Emerald) { LampSpacing = 30 };

    /// <summary>
    /// DrawColumn has a label for each of these seven, and its four icons and the three coin metals
    /// add up to seven as well. A further enamel needs a further label and an icon or metal, or an
    /// index runs out of range.
    /// </summary>
    private static readonly Material[] Enamels =
    [
        Material.Ruby, Material.Amber, Material.Emerald, Material.Aqua,
        Material.Sapphire, Material.Violet, Material.Rose,
    ];

    private static readonly Material[] CoinMetals = [Material.Gold, Material.Silver, Material.Bronze];

    private static readonly string[] Prizes =
        ["100", "5,000", "250", "JACKPOT", "500", "1,000", "50", "10,000", "200", "2,000", "750", "MEGA"];

    public static SKImage Draw() => Picture.Draw(Size.Width, Size.Height, canvas =>
    {
        ContactSheet.DrawGround(canvas, Size.Height);
        DrawBigWin(canvas, new SKRect(30, 30, 670, 400));
        DrawWheel(canvas, new SKPoint(940, 250), 215);
        for (int i = 0; i < Enamels.Length; i++)
        {
            // Columns are 146 wide with gaps of 20; the last starts at 1026 and ends at 1172,
            // within the 1200 of the sheet.
            DrawColumn(canvas, 30 + i * 166, i);
        }
    });

    private static void DrawBigWin(SKCanvas canvas, SKRect bounds)
    {
        var title = new Lettering(Fonts.LuckiestGuy, new SolidStyle(Material.Pearl) { Bevel = 9, OutlineWidth = 5 });
        Panel.Draw(canvas, bounds, GoldFrame, new SKColor(0x8a, 0x12, 0x3a), new SKColor(0x2a, 0x05, 0x18));
        canvas.Save();
        // The rays reach 330 from the centre, but the board is 640 by 370, so they are clipped to
        // the frame's opening. Restore lifts the clip before the ribbon and coins, which may
        // overlap the frame.
        canvas.ClipRect(Frame.Opening(bounds, GoldFrame));
        Rays.Draw(canvas, bounds.Center(), 330, 20, Material.Amber.ColorAt(.6f).Fade(.5f), softness: 2);
        canvas.Restore();
        Ribbon.Draw(canvas, SKRect.Create(bounds.MidX - 240, bounds.Top + 56, 480, 100), Material.Violet);
        title.Draw(canvas, "BIG WIN!", SKRect.Create(bounds.MidX - 150, bounds.Top + 72, 300, 46));
        HouseStyle.WinNumbers.Draw(canvas, "2,500,000", SKRect.Create(bounds.MidX - 235, bounds.Top + 180, 470, 84));
        for (int i = -3; i <= 3; i++)
        {
            // The square of i bends the row into an arch: the middle coin is 34 above the bottom
            // edge, the outer ones 16. With a radius of 36 and steps of 56 the coins overlap, each
            // lying on its left neighbour.
            DrawStarCoin(canvas, new SKPoint(bounds.MidX + i * 56, bounds.Bottom - 34 + i * i * 2), 36, Material.Gold);
        }
    }

    private static void DrawWheel(SKCanvas canvas, SKPoint center, float radius)
    {
        // Steps of two through seven enamels give 0, 2, 4, 6, 1, 3, 5 and then 0 again. The
        // twelfth slice gets 1, so it also differs from the first, which it meets on the wheel.
        WheelSlice[] slices = [.. Prizes.Select((prize, i) => new WheelSlice(prize, Enamels[i * 2 % Enamels.Length]))];
        Wheel.DrawDisc(canvas, center, radius, slices, HouseStyle.GoldNumbers, Material.Gold);
        Wheel.DrawRim(canvas, center, radius, Material.Gold);
        Wheel.DrawPointer(canvas, center, radius, Material.Gold, Material.Ruby);
    }

    /// <summary>A button, a gem and a coin or icon in one of the enamels.</summary>
    private static void DrawColumn(SKCanvas canvas, float left, int index)
    {
        const float width = 146;
        string[] labels = ["SPIN", "BUY", "COLLECT", "PLAY", "BET", "BONUS", "GIFT"];
        string[] icons = [Shapes.Heart, Shapes.Star, Shapes.Horseshoe, Shapes.Spade];
        var enamel = Enamels[index];
        var button = SKRect.Create(left, 500, width, 66);
        Button.Draw(canvas, button, 33, enamel, Material.Gold);
        HouseStyle.WhiteText.Draw(canvas, labels[index], button.Shrink(20));
        Gem.Draw(canvas, new SKPoint(left + 36, 660), 34, 6 + index, enamel);

        var place = new SKPoint(left + 110, 660);
        if (index < icons.Length)
        {
            using var icon = Shapes.FromSvg(icons[index], Shapes.Square(place, 32));
            Solid.Draw(canvas, icon, new SolidStyle(enamel) { Rim = Material.Gold, RimWidth = 3.5f, Gloss = .3f });
            return;
        }
        // Columns 0 to 3 have returned with an icon; 4, 5 and 6 get gold, silver and bronze.
        DrawStarCoin(canvas, place, 38, CoinMetals[index - icons.Length]);
    }

    private static void DrawStarCoin(SKCanvas canvas, SKPoint center, float radius, Material metal)
    {
        using var star = Shapes.FromSvg(Shapes.Star, Coin.StampArea(center, radius));
        Coin.Draw(canvas, center, radius, metal, star);
    }
}
