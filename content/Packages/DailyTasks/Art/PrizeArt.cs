using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The six kinds of reward, and the padlock before the paid ones. Each fills a square.</summary>
internal static class PrizeArt
{
    public static readonly (string Type, string Name, Action<SKCanvas, SKRect> Draw)[] Kinds =
    [
        ("dollars", "COINS", DrawCoins), ("collection", "CARD PACKS", DrawPack),
        ("wild_card", "WILD CARDS", DrawWildCard),
        ("fravo_wheel", "WHEELS", DrawWheel), ("vip_points", "VIP POINTS", VipTiers.DrawPoints),
        ("xp_boosts", "DOUBLE XP", DrawBoost),
    ];

    public static void DrawCoins(SKCanvas canvas, SKRect box)
    {
        foreach (var (x, y, size) in ((float, float, float)[])
            [(.5f, .27f, .23f), (.25f, .47f, .22f), (.75f, .47f, .22f), (.22f, .74f, .2f), (.78f, .74f, .2f),
                (.5f, .66f, .3f)])
        {
            CoinArt.Draw(canvas, new SKPoint(box.Left + box.Width * x, box.Top + box.Height * y), box.Width * size);
        }
    }

    public static void DrawWheel(SKCanvas canvas, SKRect box)
    {
        Material[] colors = [Material.Ruby, Material.Amber, Material.Emerald, Material.Sapphire, Material.Rose];
        var (center, radius) = (box.Center(), box.Width * .48f);
        Plaque.Draw(canvas, Shapes.Square(center, radius), Cuts.Oval, Material.Gold, radius * .15f, () =>
        {
            for (int wedge = 0; wedge < 10; wedge++)
            {
                using var slice = Shapes.Slice(center, radius, wedge * 36, 36);
                using var paint = Paints.RadialGradient(
                    center, radius, colors[wedge % 5].ColorAt(.85f), colors[wedge % 5].ColorAt(.45f));
                canvas.DrawPath(slice, paint);
            }
        });
        Piece.DrawBall(canvas, center, radius * .24f, Material.Gold);
        Piece.Draw(canvas, "M0 0H100L50 100Z",
            Shapes.Box(center.X, box.Top + radius * .22f, radius * .4f, radius * .44f),
            Material.Pearl, 3);
    }

    public static void DrawPadlock(SKCanvas canvas, SKRect box)
    {
        float unit = box.Width / 100;
        using var bow = Shapes.Stretch(
            "M0 100V50A50 50 0 0 1 100 50V100", Shapes.Box(box.MidX, box.Top + 30 * unit, 46 * unit, 46 * unit));
        using var shackle = Shapes.Thicken(bow, 14 * unit);
        Piece.Draw(canvas, shackle, Material.Silver, 6 * unit);
        var body = Shapes.Box(box.MidX, box.Top + 70 * unit, 80 * unit, 58 * unit);
        Piece.Draw(canvas, body, Material.Gold, 10 * unit, 12 * unit);
        using var hole = Shapes.FromSvg(Shapes.Star, Shapes.Square(body.Center(), 17 * unit));
        using var dark = Paints.Fill(DailyTaskStyle.Midnight.ColorAt(.2f));
        canvas.DrawPath(hole, dark);
    }

    private static void DrawPack(SKCanvas canvas, SKRect box)
    {
        foreach (var (angle, color) in ((float, Material)[])[(-20, Material.Aqua), (20, Material.Rose),
            (0, Material.Emerald)])
        {
            Layers.Turned(canvas, new SKPoint(box.MidX, box.Bottom), angle, () => DrawCard(canvas, box, .52f, color));
        }
        DailyTaskStyle.DrawStar(canvas, Shapes.Square(box.Center(), box.Width * .17f));
    }

    private static void DrawWildCard(SKCanvas canvas, SKRect box) => Layers.Turned(canvas, box.Center(), -7, () =>
    {
        DrawCard(canvas, box, .66f, Material.Ruby);
        DailyTaskStyle.DrawStar(
            canvas, Shapes.Square(new SKPoint(box.MidX, box.Top + box.Height * .36f), box.Width * .2f), Material.Pearl);
        DrawWord(canvas, "WILD", box, .72f);
    });

    private static void DrawBoost(SKCanvas canvas, SKRect box)
    {
        Sticker.DrawIcon(canvas, "rocket", box with { Bottom = box.Bottom - box.Height * .1f }, SKColors.White);
        DrawWord(canvas, "2X XP", box, .82f);
    }

    private static void DrawCard(SKCanvas canvas, SKRect box, float width, Material color)
    {
        var card = Shapes.Box(box.MidX, box.MidY, box.Width * width, box.Width * width * 1.42f);
        Plaque.Draw(canvas, card, Cuts.Round(box.Width * .07f), Material.Gold, box.Width * .045f, () =>
            Plaque.FillWithRays(canvas, card, color));
    }

    private static void DrawWord(SKCanvas canvas, string word, SKRect box, float y) =>
        HouseStyle.GoldNumbers.DrawByInk(
            canvas, word, Shapes.Box(box.MidX, box.Top + box.Height * y, box.Width * .86f, box.Height * .25f));
}
