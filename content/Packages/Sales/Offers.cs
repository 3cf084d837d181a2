/*
 * Builds four popups that sell coins, all in the frame that Offer makes: board, ribbon and close
 * button around the parts it is handed. Three of them show one large package, laid out by Single;
 * the last shows three smaller ones, each from Column. Amounts, prices and points are empty labels
 * whose names end in the package's number, which ties them to the buy button of the same number.
 * The small helpers below draw the stars, rays and sums that both layouts use.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Sales;

/// <summary>
/// Coins at a better price than in the shop. The game fills in the amounts of each package by its number. The first of
/// them is what the shop gives for $4.99. At the dearer prices the shop sells nothing, so there it is a part of the sum.
/// </summary>
internal sealed class Offers() : Package("Sales")
{
    protected override void Build()
    {
        // Single's parts with a clock and the time left added below the treasure. Discount is
        // given the label's whole name, because the offers don't spell it alike.
        Offer("FirstSpecialOffer", "WELCOME OFFER", BoardStyle.Ruby,
        [
            .. Single("wrapped-gift", Material.Ruby,
                Discount("extra_precent_label_1", 150), Was("origin_coins_label_1", 420, 30).With(CrossingLine(246))),
            Picture("clock", Icon("sales__texture__clock", "alarm-clock", 44)).At(-318, -186),
            Label("time_left_label", "", 180, 40, TextStyle.Gold.At(34)).At(-214, -186),
        ]);
        Offer("SpecialOffer", "SPECIAL OFFER", BoardStyle.Emerald,
            Single("money-bag", Material.Emerald,
                Discount("extra_percent_label_1", 150), Was("origin_coins_label_1", 420, 30)));
        // Here the percentage stands in the sum above the amount, so the star only says BONUS.
        Offer("MermaidOffer", "MERMAID'S TREASURE", BoardStyle.Sapphire,
            Single("mermaid", Material.Aqua, Bonus(150), Sum(1, 420, 30)));
        // The columns are 276 wide and 292 apart, which leaves 16 between them and 40 to the
        // board's edges.
        Offer("3MermaidOffer", "TREASURES OF THE SEA", BoardStyle.Sapphire,
        [
            Column(1, "spiral-shell").At(-292, -16), Column(2, "oyster").At(0, -16), Column(3, "mermaid").At(292, -16),
        ]);
    }

    /// <summary>The board moves and is scaled; around it the game darkens the screen.</summary>
    private void Offer(string name, string title, BoardStyle style, GameObject[] parts)
    {
        // The invariant form keeps the keys the same whatever the culture of the machine.
        // 3MermaidOffer, for one, becomes sales__3mermaidoffer__fab_promotion_3mermaidoffer.
        string lower = name.ToLowerInvariant();
        Template($"sales__{lower}__fab_promotion_{lower}", Node("fab_promotion_" + lower).With(
            Node("promotion_bg", 940, 560).Script("VELKPopup.PopUp").With(
                Board("board", 940, 560, style),
                Ribbon("title", title, 620).At(0, 262)).With(parts).With(
                CloseButton("close_btn").At(444, 252))));
    }

    /// <summary>
    /// Lays out package 1: treasure on the left, amounts and button on the right. The star and the
    /// line above the amount come ready made from the caller, since they differ between offers;
    /// only their places are set here.
    /// </summary>
    private GameObject[] Single(string icon, Material light, GameObject star, GameObject without) =>
    [
        Picture("rays", Rays(icon, 420, light)).At(-240, 4).Untouchable(),
        Picture("treasure", Treasure(icon)).At(-240, 4),
        EffectNode("glitter", "sales__particles__" + icon, Glitter(330, 290, 9)).At(-240, 4),
        star.At(-358, 130),
        without.At(190, 142),
        Label("now_coins_label_1", "", 460, 92, TextStyle.Gold.At(84)).At(190, 74),
        Label("coins", "COINS", 200, 40, TextStyle.Title.At(36)).At(190, 8),
        Label("vip_points_1", "", 380, 34, TextStyle.Body.At(28)).At(190, -40),
        Buy(1, 320, 88).At(190, -124),
    ];

    /// <summary>What gives the offer its name, deep in the coins that it brings.</summary>
    private Sprite Treasure(string icon) => Sprite("sales__texture__" + icon, 390, 330, canvas =>
    {
        Sticker.DrawIcon(canvas, icon, Shapes.Box(195, 136, 272, 272), SKColor.Parse("#ffcf5a"));
        // Moves the origin to where the heap goes: 196 + 134 = 330 reaches the sprite's lower
        // edge, and 5 stay free on either side. The heap comes after the icon and so hides its
        // foot. Whatever is drawn later would be shifted as well.
        canvas.Translate(5, 196);
        InterfaceArt.DrawCoinHeap(canvas, new SKSize(380, 134));
    });

    private GameObject Column(int number, string icon)
    {
        var size = new SKSize(276, 424);
        var box = SKRect.Create(4, 3, size.Width - 8, size.Height - 11);
        // The three columns share this key, so the drawing must not depend on the number or the
        // icon.
        var board = Ui("sale_column", size.Width, size.Height, canvas =>
            Panel.DrawDisplay(canvas, box, 26, Material.Aqua, Material.Gold));
        // The small treasure has its own key, as the mermaid also exists as the large treasure of
        // a single offer.
        return Picture("package_" + number, board).With(
            Picture("rays", Rays("sea", 230, Material.Aqua)).At(0, 96).Untouchable(),
            Picture("treasure", Icon($"sales__texture__small_{icon}", icon, 140)).At(0, 98),
            Bonus(86).At(-88, 154),
            Sum(number, 240, 22).At(0, 8),
            Label($"now_coins_label_{number}", "", 244, 48, TextStyle.Gold.At(42)).At(0, -32),
            Label($"vip_points_{number}", "", 230, 28, TextStyle.Body.At(22)).At(0, -78),
            Buy(number, 220, 70).At(0, -146));
    }

    /// <summary>
    /// Neither size nor light is part of the key, so a name must stay with one pair of them. That
    /// is why the columns use "sea" and not the name of their icon: the mermaid's rays are already
    /// taken at 420.
    /// </summary>
    private Sprite Rays(string name, float size, Material light) =>
        Ui("sale_rays_" + name, size, size, canvas => InterfaceArt.DrawRays(canvas, size, light));

    /// <summary>What the shop gives for the same price.</summary>
    private static GameObject Was(string label, float width, float height) =>
        Label(label, "", width, height, TextStyle.Body.At(height));

    /// <summary>
    /// One sprite, stretched to the width asked for, so that the key needs no width.
    /// </summary>
    private GameObject CrossingLine(float width) => Picture("line", Ui("sale_line", 200, 8, canvas =>
    {
        using var line = Paints.Stroke(SKColor.Parse("#ff4a5a"), 5);
        canvas.DrawLine(4, 4, 196, 4, line);
    })).Sized(width, 6).Untouchable();

    /// <summary>The coins and their bonus, which make up the amount below.</summary>
    private static GameObject Sum(int number, float width, float height)
    {
        // The amount is aligned right and the percentage left, so both stay close to the plus
        // however long they are. With a width of 420 the amount ends at 42, the plus is centred on
        // 63 and the percentage starts at 84.
        var style = TextStyle.Body.At(height);
        return Node("sum").With(
            Label($"origin_coins_label_{number}", "", width * .6f, height, style, TextAlignment.Right)
                .At(-width * .2f, 0),
            Label("plus", "+", height, height, style).At(width * .15f, 0),
            Label($"extra_precent_label_{number}", "", width * .28f, height, style, TextAlignment.Left)
                .At(width * .34f, 0));
    }

    private GameObject Bonus(float size) =>
        Star(size).With(Label("bonus", "BONUS", size * .66f, size * .26f, TextStyle.Button.At(size * .2f)));

    /// <summary>
    /// The texts are fractions of the star's size and grow with it: at 150 the percentage has 105
    /// by 45.
    /// </summary>
    private GameObject Discount(string label, float size) => Star(size).With(
        Label(label, "", size * .7f, size * .3f, TextStyle.Button.At(size * .29f)).At(0, size * .09f),
        Label("more", "MORE", size * .6f, size * .18f, TextStyle.Button.At(size * .16f)).At(0, -size * .14f));

    /// <summary>
    /// The size is in the key because the star is drawn anew for each size and not stretched: 150
    /// for single offers, 86 in columns.
    /// </summary>
    private GameObject Star(float size) => Picture("discount", Ui($"sale_star_{size}", size, size, canvas =>
        Medallion.Draw(canvas, new SKPoint(size / 2, size / 2 - 2), size * .42f, Material.Gold, Material.Ruby)))
        .Untouchable();

    /// <summary>
    /// The button's own caption is empty; the price is a label of its own, with 25 free on either
    /// side.
    /// </summary>
    private GameObject Buy(int number, float width, float height) =>
        Button($"buy_btn_{number}", "", Material.Emerald, width, height)
            .With(Label($"price_label_{number}", "", width - 50, height * .6f, TextStyle.Button.At(height * .5f))
                .At(0, 3));
}
