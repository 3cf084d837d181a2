/*
 * Makes the boxes that Landscape stacks beside the rows and Portrait sets in two pairs below them.
 * Vip, Gift and Stamps put their parts on the glass plate of Box, while MonthCard draws a picture
 * of its own. Each call builds new nodes, and the calls for both orientations name the same
 * sprites, so a drawing must not depend on the orientation. What changes in play is left as empty
 * labels and images, and some parts share a place because they take turns.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using Rovav.Content.Packages.MonthCard;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Shop;

// The four boxes beside the rows.
internal sealed partial class ShopPanel
{
    /// <summary>
    /// The shop's layouts rely on this size. Upright, the boxes are scaled to 1.08, so 286 becomes
    /// 309, on centres 316 apart.
    /// </summary>
    private static readonly SKSize BoxSize = new(286, 142);

    /// <summary>One of its three faces shows at a time: for sale, ready to be collected, or counting down.</summary>
    private GameObject MonthCard()
    {
        // The face that shows at first; the node with the other two starts hidden.
        var forSale = Node("card_purchase").With(
            Label("sale_coins", "", 154, 28, TextStyle.Gold.At(26)).At(48, 16),
            Label("span", "OVER 30 DAYS", 150, 16, TextStyle.Button.At(14)).At(48, -4),
            Picture("vip", VipTiers.Points).Sized(34, 34).At(-112, -38),
            Label("card_vippoints", "", 60, 24, TextStyle.Gold.At(20)).At(-68, -38),
            Button("card_buy", "", Material.Emerald, 150, 40).At(48, -38)
                .With(Label("card_price", "", 116, 30, TextStyle.Button.At(24)).At(0, 4)));
        // The word is part of the drawing, but the number of days changes and is therefore a label
        // on top.
        var leaf = Sprite("buy__texture__leaf", 84, 88,
            canvas => Morning.DrawLeaf(canvas, SKRect.Create(6, 9, 72, 72), "DAYS"));
        // Holds two faces, which share the leaf: the button to collect and the countdown. The
        // countdown is hidden inside it, so showing this node alone brings up the button.
        var owned = Node("card_day_remaining").Hidden().With(
            Picture("leaf", leaf).At(-88, -14).With(
                Label("day_left", "", 60, 44, new TextStyle(TextStyle.House, 42) { Color = "#8a1020" }).At(0, -12)),
            Node("collect_vipcard").With(Button("collect_btn", "COLLECT", Material.Emerald, 160, 48).At(44, -28)),
            Node("left_time_remaining").Hidden().Script("VELKFunction.Shop.NextCollectLeftTimeView")
                .With(Label("time_value", "", 168, 60, TextStyle.Button.At(24)).At(42, -14)));
        var heap = Sprite("buy__texture__heap", 76, 56,
            canvas => Morning.DrawHeap(canvas, SKRect.Create(4, 3, 68, 48), 3));
        // The two heaps are one sprite in two places, the second of them clear of the leaf. They
        // hang beside the faces and not inside them, so a change of face has to switch them as
        // well.
        return Picture("month_card", Sprite("buy__texture__month_card", BoxSize.Width, BoxSize.Height, DrawMonthCard))
            .With(
                Picture("card_purchase_coins_di", heap).At(-88, 2),
                Picture("card_collect_coins_di", heap).At(44, 6).Hidden(),
                forSale,
                owned).Script("VELKFunction.Shop.VipMonthCardView");
    }

    private static void DrawMonthCard(SKCanvas canvas)
    {
        var box = new SKRect(3, 2, BoxSize.Width - 3, BoxSize.Height - 7);
        Plaque.Draw(canvas, box, Cuts.Round(26), Material.Gold, 6, () =>
        {
            Morning.DrawSunrise(canvas, box);
            // Dims the sunrise by about a third (0x58 of 255) behind the labels. SrcOver matters:
            // with Src the colour would replace the picture instead of tinting it.
            canvas.DrawColor(new SKColor(0x30, 0x08, 0x30, 0x58), SKBlendMode.SrcOver);
        });
        // Drawn after the plaque and its tint, so the title keeps its full brightness.
        Morning.Title.DrawByInk(canvas, "THIRTY MORNINGS", Shapes.Box(box.MidX, box.Top + 27, 220, 32));
    }

    /// <summary>
    /// Icon and text get their pictures in play. After scaling they take up 77 by 77 and 150 by 30.
    /// </summary>
    private GameObject Vip() => Box("vip_group", Material.Violet).With(
        Node("vip_icon", 110, 110).Has<Image>().At(-84, 16).Scaled(.7f),
        Node("vip_text", 300, 60).Has<Image>().Scaled(.5f).At(44, 34),
        Label("level", "", 100, 30, TextStyle.Gold.At(26)).At(44, 2),
        Label("next_tips", "", 236, 26, TextStyle.Body.At(19)).At(0, -36)).Untouchable();

    /// <summary>
    /// The waiting text and the button lie on the same spot, as alternatives; which one shows isn't
    /// decided here.
    /// </summary>
    private GameObject Gift() => Box("gift_group", Material.Ruby).With(
        Picture("gift", Icon("buy__texture__gift", "wrapped-gift", 84)).At(-88, 4),
        Label("coins", "", 160, 40, TextStyle.Gold.At(32)).At(44, 32),
        Label("wait", "COME BACK TOMORROW", 160, 50, TextStyle.Body.At(21)).At(44, -20),
        Button("gift_btn", "COLLECT", Material.Emerald, 160, 48).At(44, -24));

    /// <summary>A stamp for each purchase of coins; a full card pays.</summary>
    private GameObject Stamps()
    {
        var stamp = Icon("buy__texture__stamp", "star", 40);
        // Four places at -96, -32, 32 and 96. The query is lazy and makes new nodes whenever it is
        // run; the spread below runs it just once.
        var places = Enumerable.Range(0, 4).Select(index => Display($"star_bottom_{index}", 46, 46)
            .With(Picture("start", stamp).At(0, 2)).At(-96 + 64 * index, 2));
        // The prize and the line about coin packs share the place at 44. The 4 in that line has to
        // agree with the number of places above.
        return Box("stmamp", Material.Emerald).With(
            [
                Node("value", 240, 30).At(0, 44).With(
                    Label("prize", "PRIZE", 70, 26, TextStyle.Body.At(20)).At(-80, 0),
                    Label("estimated_value", "", 150, 32, TextStyle.Gold.At(27)).At(36, 0)),
                Label("make_purchase", "4 COIN PACKS, 1 PRIZE", 240, 26, TextStyle.Body.At(21)).At(0, 44),
                .. places,
                Node("day_left_group", 200, 26).At(0, -38).With(Label("time", "", 200, 26, TextStyle.Body.At(19))),
            ]).Untouchable();
    }

    private GameObject Box(string name, Material glass)
    {
        var size = BoxSize;
        // The name serves as the node's name and as the end of the texture key, so two boxes can't
        // share one.
        return Picture(name, Sprite("buy__texture__" + name, size.Width, size.Height, canvas =>
        {
            var bounds = new SKRect(4, 3, size.Width - 4, size.Height - 8);
            Panel.DrawDisplay(canvas, bounds, 26, glass, Material.Gold);
            using var window = Shapes.RoundRectangle(bounds.Shrink(6), 20);
            // The clip keeps rays and glow inside the frame, 6 in from the plate's edge. It lasts
            // until Restore, so the two calls must stay a pair.
            canvas.Save();
            canvas.ClipPath(window, antialias: true);
            Rays.Draw(canvas, new SKPoint(size.Width / 2, 60), 240, 20, glass.ColorAt(.7f).Fade(.4f), softness: 2);
            Rays.DrawGlow(canvas, new SKPoint(size.Width / 2, 60), 120, glass.ColorAt(.75f).Fade(.7f));
            canvas.Restore();
        }));
    }
}
