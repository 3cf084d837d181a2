/*
 * Draws the slot machine's pictures: its symbols, the pay table, the cabinet, the glass over the
 * reels and the stormy sky. The pay table and the reels share DrawSymbol, which scales its details
 * to the box it gets. Field gives the place of a line in the table, and the panels and effects use
 * it too, so that labels, lights and bolts meet the painted fields. The colours of a machine come
 * in as enamel and metal, so one set of methods serves both machines.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.BonusSlot;

/// <summary>The cabinet, the symbols and the pay table of Spark Trio.</summary>
internal static class SlotArt
{
    /// <summary>
    /// This has to equal the number of rows in Pays, since the panels and effects count up to it
    /// while the table is painted from Pays.
    /// </summary>
    public const int Lines = 14;
    /// <summary>
    /// The ids of the reels' symbols run from 1 to this. Id 0 is drawn in the pay table alone.
    /// </summary>
    public const int Symbols = 10;

    public static readonly SKColor Spark = SKColor.Parse("#58d8ff");

    public static readonly Lettering Title = new(Fonts.Bungee, new SolidStyle(Material.PolishedGold)
    {
        Rim = Material.Ebony,
        RimWidth = 6,
        Depth = 5,
    })
    { Spacing = .1f };

    /// <summary>The symbols of each line, as the server pays them. A 0 stands for any symbol.</summary>
    private static readonly int[][] Pays =
    [
        [1, 1, 1], [2, 2, 2], [3, 3, 3], [2, 3, 2], [4, 4, 4], [5, 5, 5], [6, 6, 6], [7, 7, 7], [8, 8, 8], [6, 7, 8],
        [9, 9, 9], [10, 10, 10], [10, 10, 0], [10, 0, 0],
    ];

    /// <summary>A line's field in the pay table, from the table's middle, with y downwards.</summary>
    public static SKRect Field(int line) => line switch
    {
        0 => Shapes.Box(0, -270, 272, 124),
        < 4 => Shapes.Box(0, -232 + line * 55, 272, 52),
        _ => Shapes.Box(line % 2 == 0 ? -69 : 69, -1 + (line - 4) / 2 * 74, 134, 71),
    };

    /// <summary>
    /// Ids 6, 7 and 8 give three, two and one bars, and an id without a case of its own ends up as
    /// cherries.
    /// </summary>
    public static void DrawSymbol(SKCanvas canvas, SKRect box, int id)
    {
        var square = Shapes.Square(box.Center(), Math.Min(box.Width, box.Height) / 2);
        // Margins and rims are written for a symbol 120 high. A reel's picture, 118 high, gives a
        // unit near 1, and a cell of the pay table about .3.
        float unit = square.Height / 120;
        switch (id)
        {
            case 0:
                HouseStyle.WhiteText.Draw(canvas, "-", square.Shrink(30 * unit));
                break;
            case 1:
                Plaque.Draw(canvas, box, Cuts.Pointed(22 * unit), Material.Gold, 6 * unit, () =>
                    Plaque.FillWithRays(canvas, box, Material.Violet));
                Sticker.DrawIcon(canvas, "high-voltage", square.Shrink(8 * unit), SKColors.White);
                break;
            case 2 or 3:
                new Lettering(Fonts.TitanOne,
                    new SolidStyle(id == 2 ? Material.Ruby : Material.Sapphire) { Rim = Material.Gold, Gloss = .3f })
                    .DrawByInk(canvas, "7", square.Shrink(8 * unit));
                break;
            case >= 6 and <= 8:
                DrawBars(canvas, box, 9 - id, unit);
                break;
            default:
                // Ids 4, 5, 9 and 10 come here.
                string icon = id switch { 4 => "gem-stone", 5 => "bell", 9 => "watermelon", _ => "cherries" };
                // In the pay table the sticker's margin would leave too little of the picture.
                Sticker.DrawIcon(canvas, icon, square.Shrink(unit < .5f ? -4 : 0), SKColor.Parse("#ffcf5a"));
                break;
        }
    }

    public static void DrawPayTable(SKCanvas canvas, SKRect box, Material enamel, Material metal)
    {
        Plaque.DrawGlossy(canvas, box, Cuts.Chamfered(16), metal, 7, enamel.Darker(.2f));
        // From here on the origin is the table's middle, as Field expects. The shift is not
        // undone, so a caller that goes on drawing on this canvas has to save and restore it.
        canvas.Translate(box.MidX, box.MidY);
        foreach (var (line, symbols) in Pays.Index())
        {
            var field = Field(line);
            Plaque.DrawDark(canvas, field, Cuts.Round(8), metal, 2, line == 0 ? Material.Violet : enamel);
            var row = line switch
            {
                0 => Shapes.Box(0, field.MidY - 2, 168, 40),
                < 4 => Shapes.Box(-66, field.MidY, 124, 42),
                _ => Shapes.Box(field.MidX, field.Top + 23, 124, 34),
            };
            foreach (var (cell, id) in row.Split(3).Zip(symbols))
            {
                DrawSymbol(canvas, cell.Shrink(1), id);
            }
        }
        Title.Draw(canvas, "JACKPOT", Shapes.Box(0, Field(0).Top + 22, 200, 22));
    }

    /// <param name="window">Where the reels show.</param>
    /// <param name="words">What stands below it.</param>
    public static void DrawCabinet(
        SKCanvas canvas, SKRect box, SKRect window, Material enamel, Material metal, string words)
    {
        var body = new SKRect(box.Left + 70, box.Top + 70, box.Right - 70, box.Bottom - 16);
        // The coils come before the body, which then covers the inner edge of their feet.
        foreach (float x in (float[])[box.Left + 36, box.Right - 36])
        {
            DrawCoil(canvas, new SKPoint(x, window.MidY), body.Bottom, metal);
        }
        Plaque.DrawGlossy(canvas, body, Cuts.Round(40), metal, 10, enamel.Darker(.1f));
        var deck = new SKRect(body.Left + 26, window.Bottom + 74, body.Right - 26, body.Bottom - 26);
        Plaque.DrawDark(canvas, deck, Cuts.Chamfered(20), metal, 5, enamel);
        Ornament.DrawPair(canvas, "lightning-trio", Shapes.Box(deck.Left + 92, deck.MidY, 112, 112), deck.MidX, metal);
        // The words stand in the strip of 74 between the window and the deck, below the frame that
        // DrawGlass puts around the window.
        HouseStyle.WhiteText.Draw(canvas, words, Shapes.Box(box.MidX, window.Bottom + 47, 600, 24));
        var sign = Shapes.Box(box.MidX, box.Top + 58, 640, 112);
        Plaque.DrawDark(canvas, sign, Cuts.Pointed(40), metal, 8, Material.Violet);
        Neon.DrawLightning(
            canvas, new SKPoint(sign.Left + 30, sign.MidY), new SKPoint(sign.Right - 30, sign.MidY), Spark, 3, 3);
        Title.Draw(canvas, "SPARK TRIO", Shapes.Box(sign.MidX, sign.MidY - 2, 510, 58));
        using var paper = Paints.Fill(SKColor.Parse("#fffaf0"));
        canvas.DrawRect(window, paper);
    }

    /// <summary>
    /// What lies over the reels: their curve's shade, the bars between them, the frame and the pay line.
    /// </summary>
    public static void DrawGlass(SKCanvas canvas, SKRect window, Material enamel, Material metal)
    {
        // The clear colour keeps the dark one's red, green and blue, so the shade fades without a
        // change of hue.
        SKColor dark = SKColor.Parse("#d0100820"), clear = dark.WithAlpha(0);
        using var curve = Paints.VerticalGradient(
            window.Top, window.Bottom, dark, dark.Fade(.15f), clear, clear, dark.Fade(.15f), dark);
        canvas.DrawRect(window, curve);
        foreach (int side in (int[])[-1, 1])
        {
            // The offset is half a reel and half a gap: 105 + 7.4 = 112.4. A change of the reels'
            // width or gap in SlotPanels has to be repeated here.
            Posts.Draw(canvas, Shapes.Box(window.MidX + side * 112.4f, window.MidY, 12, window.Height), metal);
        }
        // The frame reaches 22 beyond the window, so the canvas needs that much room around it.
        Frame.Draw(canvas, window.Shrink(-22),
            new FrameStyle(metal, enamel, Material.Ruby) { Width = 24, LampSpacing = 30, CornerRadius = 22 });
        Piece.Draw(canvas, "M0 0L40 22L0 44Z", Shapes.Box(window.Left + 4, window.MidY, 36, 40), Material.Ruby);
        Piece.Draw(canvas, "M40 0L0 22L40 44Z", Shapes.Box(window.Right - 4, window.MidY, 36, 40), Material.Ruby);
    }

    public static void DrawStorm(SKCanvas canvas, SKSize size, bool isGolden) => new Scenery(canvas, size)
        .Sky(isGolden ? ["#2a0c04", "#8a3c08", "#2a0c04"] : ["#030824", "#10307a", "#040a28"])
        .Clouds(0, 1, isGolden ? "#70ffb040" : "#604a90ff", 7)
        .Beams(.58f, .45f, 18, isGolden ? "#30ffd870" : "#2060c0ff")
        .Vignette();

    private static void DrawBars(SKCanvas canvas, SKRect box, int count, float unit)
    {
        Material[] colors = [Material.Emerald, Material.Amber, Material.Rose];
        // The bars get lower as their number grows, so that the stack stays within the 120 units
        // of the symbol: 54, 92 or 114.
        float height = (count == 1 ? 54 : count == 2 ? 46 : 38) * unit;
        // The box's width is the limit in the narrow cells of the pay table, and 150 units on the
        // reels.
        foreach (var bar in Shapes.Box(box.MidX, box.MidY, Math.Min(box.Width, 150 * unit), height * count)
            .Split(1, count))
        {
            Plaque.DrawGlossy(canvas, bar, Cuts.Round(8 * unit), Material.Gold, 3 * unit, colors[count - 1]);
            HouseStyle.WhiteText.Draw(canvas, "BAR", Shapes.Box(bar.MidX, bar.MidY, bar.Width * .7f, height * .58f));
        }
    }

    private static void DrawCoil(SKCanvas canvas, SKPoint ball, float foot, Material metal)
    {
        Posts.Draw(canvas, new SKRect(ball.X - 13, ball.Y, ball.X + 13, foot), Material.Iron);
        // The windings widen by 6% of their distance from the ball and stop 50 above the foot. On
        // the cabinet's 900 by 690 picture that makes 13; with less than 110 between ball and foot
        // there would be none.
        for (float y = ball.Y + 60; y < foot - 50; y += 22)
        {
            Piece.Draw(canvas, Shapes.Box(ball.X, y, 40 + (y - ball.Y) * .06f, 15), Material.Copper, 6, 7);
        }
        Piece.Draw(canvas, Shapes.Box(ball.X, foot - 20, 74, 40), metal, 8, 8);
        Rays.DrawGlow(canvas, ball, 46, Spark);
        Piece.DrawBall(canvas, ball, 28, Material.Chrome);
    }
}
