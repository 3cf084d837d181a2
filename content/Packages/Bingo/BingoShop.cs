/*
 * Builds the shop panel for Bingo's boosters: a backdrop, a table with a sign and a close button,
 * and three offers between them. Build gives the layout, and Offer makes a card from a colour, a
 * caption, an explanation and a picture. Amounts, coins, ball counts and prices are empty labels
 * here, so their node names are what other code has to find them by.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Bingo;

/// <summary>The three boosters side by side.</summary>
internal sealed class BingoShop : BingoPackage
{
    /// <summary>
    /// The cards are 310 wide and stand 328 apart, which leaves 18 between them.
    /// </summary>
    protected override void Build() => Template("bingogame__buy_panel__buy_panel", Backdrop("buy_panel").With(
        Table("bg", 1040, 620).At(0, -24).With(
            Sign("BINGO BOOSTERS", 560).At(0, 308),
            Offer("power_ball_panel", Material.Amber, "count_text", "POWER BALLS",
                "Each one is sure\nto mark a number.",
                Art("power_150", 130, 130, (canvas, box) => BallArt.DrawPower(canvas, box.Center(), 65))).At(-328, -14),
            Offer("power_chest_panel", Material.Aqua, "time_left_text", "MINUTES OF CHEST RUSH",
                "Draws may drop\nnew chests on your card.", Chest(140)).At(0, -14),
            Offer("power_x2Ball_panel", Material.Violet, "time_left_text", "MINUTES OF DOUBLE BALL",
                "Every draw calls\na second number.", Ball(4, 130, "x2")).At(328, -14),
            CloseButton("close_btn").At(502, 292))));

    /// <summary>
    /// The card's art is named after the colour alone, so two offers of one colour would share a
    /// name. For the power balls the amount is called count_text, like the label in ball_panel, and
    /// just the parent node tells the two apart.
    /// </summary>
    private GameObject Offer(
        string name, Material color, string amount, string caption, string explanation, Sprite picture) =>
        Picture(name, Art("offer_" + color.Name, 310, 520, (canvas, box) =>
            Plaque.Draw(canvas, box, Cuts.Arched(30), Material.Gold, 6, () =>
            {
                // The shade is clear 150 below the top and full at 280, so it runs across the
                // rays' lower edge at 210 and hides the cut.
                using var shade = Paints.VerticalGradient(box.Top + 150, box.MidY + 20, color.Darkest.Fade(0),
                    color.ColorAt(.06f));
                Plaque.FillWithRays(canvas, box with { Bottom = box.Top + 210 }, color);
                canvas.DrawPaint(shade);
            })))
        .With(
            Picture("picture", picture).At(0, 164),
            Node("title").At(0, 62).With(
                Label(amount, "", 200, 56, TextStyle.Gold.At(54)),
                Label("caption", caption, 280, 26, BingoStyle.Cream.At(23)).At(0, -38)),
            Label("explanation", explanation, 250, 46, TextStyle.Body.At(19)).At(0, -16),
            Plate("coins_frame", 270, 46).At(0, -74).With(
                Picture("coin", CoinPicture(36)).At(-108, 0),
                Label("coins_text", "", 200, 34, TextStyle.Gold.At(28)).At(18, 0)),
            Plate("ball_panel", 270, 46).At(0, -128).With(
                Picture("balls", Balls(42)).At(-108, 0),
                Label("count_text", "", 60, 34, TextStyle.Gold.At(28), TextAlignment.Right).At(-44, 0),
                Label("caption", "BALLS", 100, 30, BingoStyle.Cream.At(24), TextAlignment.Left).At(46, 0)),
            Key("buy_btn", "", Material.Emerald, 230, 72).At(0, -204)
                .With(Label("price_text", "", 190, 48, BingoStyle.Cream.At(38))));
}
