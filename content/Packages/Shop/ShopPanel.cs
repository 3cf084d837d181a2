using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Shop;

/// <summary>The shop, once for each orientation. Its rows are copies of one hidden row.</summary>
internal sealed class ShopPanel() : Package("Shop")
{
    private const int Packages = 6;

    /// <summary>Rows with a wide ribbon in place of a number.</summary>
    private static readonly Dictionary<int, (string Word, Material Color)> Ribbons = new()
    {
        [1] = ("BEST VALUE", Material.Ruby),
        [3] = ("POPULAR", Material.Violet),
    };

    protected override void Build()
    {
        Template("buy__new_shop__new_shoppanel", Shade("new_shoppanel").With(Landscape()));
        Template("buy__vertical_shop__verticalshop__shoppanel", Shade("verticalshop").With(Portrait()));
        for (int row = 1; row <= Packages; row++)
        {
            BuildLabels(row);
        }
    }

    private GameObject Landscape()
    {
        var row = Row(832, 78, isPortrait: false);
        return Board("panel", 1230, 664, BoardStyle.Sapphire).With(
            Heading(),
            Rows(row, 832, 510).At(-144, -16),
            Vip().At(431, 168),
            Stamps().At(431, -16),
            Gift().At(431, -200),
            CloseButton("shopclose").From(1, 1).At(-20, -30))
            .Script("VELKFunction.Shop.NewShopView", ("productUITemplate", row));
    }

    private GameObject Portrait()
    {
        var row = Row(620, 122, isPortrait: true);
        return Board("panel", 700, 1160, BoardStyle.Sapphire).With(
            Heading(),
            Rows(row, 620, 780).At(0, 92),
            Vip().At(-212, -410).Scaled(.72f),
            Stamps().At(0, -410).Scaled(.72f),
            Gift().At(212, -410).Scaled(.72f),
            CloseButton("shopclose").From(1, 1).At(-20, -30))
            .Script("VELKFunction.Shop.NewShopView", ("productUITemplate", row));
    }

    /// <summary>New customers read something else.</summary>
    private GameObject Heading() => Ribbon("title", "WELCOME OFFERS", 560)
        .With(Label("title_2", "COIN SHOP", 426, 50, TextStyle.Title).At(0, 12).Untouchable()).From(0, 1).At(0, -22);

    private static GameObject Rows(GameObject row, float width, float height) => Node("rows", width, height)
        .Has<VerticalLayout>(layout => (layout.Spacing, layout.ChildAlignment) = (new(0, 1), TextAlignment.Top)).With(row);

    private GameObject Row(float width, float height, bool isPortrait)
    {
        var size = new SKSize(width + 6, height + 8);
        var plate = Sprite($"buy__texture__row_{width}", size.Width, size.Height, canvas => DrawRow(canvas, size));
        float middle = isPortrait ? 18 : 0;
        var points = Node("item", 190, height).With(
            Node("vippoint", 80, 60).With(
                Picture("vip", Icon("buy__texture__vip", "crown", 46)).At(0, 10),
                Label("extra_label", "", 90, 26, TextStyle.Gold.At(21)).At(0, -22)).At(-44, 0),
            Picture("wheel", Icon("buy__texture__wheel", "ferris-wheel", 52)).At(44, 0));
        return Picture("product", plate).With(
            Picture("coins", Icon("buy__texture__coins", "money-bag", 70)).At(-width / 2 + (isPortrait ? 106 : 84), middle + 6),
            Label("sale_coins", "", isPortrait ? 220 : 250, 38, TextStyle.Gold.At(34)).At(isPortrait ? -52 : -130, isPortrait ? 26 : 12),
            Label("original_coins", "", 230, 24, TextStyle.Body.At(20)).At(isPortrait ? -52 : -130, isPortrait ? -8 : -22),
            Extra().At(isPortrait ? 98 : 60, middle + (isPortrait ? 6 : 0)),
            points.At(isPortrait ? 98 : 168, isPortrait ? -28 : 0).Scaled(isPortrait ? .66f : 1),
            Buy(isPortrait ? 160 : 180).At(width / 2 - (isPortrait ? 98 : 112), 2),
            Node("biaoqian", 40, 60).Has<Image>(label => label.IsTouchable = false)
                .At(isPortrait ? -230 : -330, isPortrait ? -42 : -25));
    }

    private GameObject Buy(float width)
    {
        var button = Button("Purchase", "", Material.Emerald, width, 58);
        return button.With(Label("Price", "", width - 34, 38, TextStyle.Button.At(30)).At(0, 3));
    }

    private GameObject Extra()
    {
        var star = Sprite("buy__texture__extra", 104, 80, canvas =>
        {
            Medallion.Draw(canvas, new SKPoint(52, 37), 34, Material.Gold, Material.Ruby);
        });
        return Picture("extra", star).With(
            Label("extra_value", "", 62, 28, TextStyle.Button.At(23)).At(0, 10),
            Label("more", "MORE", 54, 18, TextStyle.Button.At(14)).At(0, -9));
    }

    private static void DrawRow(SKCanvas canvas, SKSize size)
    {
        var bounds = new SKRect(4, 3, size.Width - 4, size.Height - 7);
        Panel.DrawDisplay(canvas, bounds, 18, Material.Violet, Material.Gold);
        using var window = Shapes.RoundRectangle(bounds.Shrink(5), 14);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        Rays.DrawGlow(canvas, new SKPoint(100, size.Height / 2), 170, Material.Violet.ColorAt(.7f).Fade(.8f));
        Rays.Draw(canvas, new SKPoint(84, size.Height / 2), 420, 20, Material.Violet.ColorAt(.7f).Fade(.35f), softness: 2);
        canvas.Restore();
    }

    private void BuildLabels(int row)
    {
        foreach (string shape in (string[])["horizonal", "vertical"])
        {
            string key = $"buy__texture__{shape}__label_{row}";
            if (Ribbons.TryGetValue(row, out var ribbon))
            {
                Sprite(key, 150, 36, canvas =>
                {
                    Kit.Ribbon.Draw(canvas, new SKRect(3, 2, 147, 32), ribbon.Color);
                    HouseStyle.WhiteText.Draw(canvas, ribbon.Word, new SKRect(30, 7, 120, 19));
                });
            }
            else
            {
                // A stud on the row's left edge.
                Sprite(key, 30, 34, canvas => Gem.Draw(canvas, new SKPoint(15, 15), 12, 8, Material.Emerald));
            }
        }
    }

    private GameObject Vip() => Box("vip_group", Material.Violet).With(
        Node("vip_icon", 110, 110).Has<Image>().At(-78, 18).Scaled(.8f),
        Node("vip_text", 300, 60).Has<Image>().Scaled(.5f).At(56, 26),
        Label("level", "", 100, 30, TextStyle.Gold.At(26)).At(56, -10),
        Label("next_tips", "", 236, 26, TextStyle.Body.At(19)).At(0, -54)).Untouchable();

    private GameObject Gift() => Box("gift_group", Material.Ruby).With(
        Picture("gift", Icon("buy__texture__gift", "wrapped-gift", 84)).At(-82, 18),
        Label("coins", "", 160, 40, TextStyle.Gold.At(32)).At(48, 24),
        Label("wait", "COME BACK TOMORROW", 236, 28, TextStyle.Body.At(22)).At(0, -50),
        Button("gift_btn", "COLLECT", Material.Emerald, 180, 54).At(0, -46));

    /// <summary>A stamp for each purchase; a full card pays.</summary>
    private GameObject Stamps()
    {
        var stamp = Icon("buy__texture__stamp", "star", 44);
        var places = Enumerable.Range(0, 4).Select(index => Display($"star_bottom_{index}", 50, 50)
            .With(Picture("start", stamp).At(0, 2)).At(-96 + 64 * index, 8));
        return Box("stmamp", Material.Emerald).With(
            [
                Node("value", 240, 30).At(0, 54).With(
                    Label("prize", "PRIZE", 70, 26, TextStyle.Body.At(20)).At(-80, 0),
                    Label("estimated_value", "", 150, 32, TextStyle.Gold.At(27)).At(36, 0)),
                Label("make_purchase", "4 PURCHASES, 1 PRIZE", 240, 26, TextStyle.Body.At(21)).At(0, 54),
                .. places,
                Node("day_left_group", 200, 26).At(0, -50).With(Label("time", "", 200, 26, TextStyle.Body.At(19))),
            ]).Untouchable();
    }

    private GameObject Box(string name, Material glass)
    {
        var size = new SKSize(286, 176);
        return Picture(name, Sprite("buy__texture__" + name, size.Width, size.Height, canvas =>
        {
            var bounds = new SKRect(4, 3, size.Width - 4, size.Height - 8);
            Panel.DrawDisplay(canvas, bounds, 26, glass, Material.Gold);
            using var window = Shapes.RoundRectangle(bounds.Shrink(6), 20);
            canvas.Save();
            canvas.ClipPath(window, antialias: true);
            Rays.Draw(canvas, new SKPoint(size.Width / 2, 70), 240, 20, glass.ColorAt(.7f).Fade(.4f), softness: 2);
            Rays.DrawGlow(canvas, new SKPoint(size.Width / 2, 70), 120, glass.ColorAt(.75f).Fade(.7f));
            canvas.Restore();
        }));
    }
}
