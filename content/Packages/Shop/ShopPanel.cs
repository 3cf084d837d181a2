using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Shop;

/// <summary>The shop, once for each orientation. Its rows are copies of one hidden row.</summary>
internal sealed partial class ShopPanel() : Package("Shop")
{
    private const int Packages = 6;

    private static readonly string[] Layouts = ["horizonal", "vertical"];

    /// <summary>Rows with a wide ribbon in place of a number.</summary>
    private static readonly Dictionary<int, (string Word, Material Color)> Ribbons = new()
    {
        [1] = ("BEST VALUE", Material.Ruby),
        [3] = ("POPULAR", Material.Violet),
    };

    protected override void Build()
    {
        Template("buy__new_shop__new_shoppanel", Root("new_shoppanel").With(Landscape()));
        Template("buy__vertical_shop__verticalshop__shoppanel", Root("verticalshop").With(Portrait()));
        for (int row = 1; row <= Packages; row++)
        {
            BuildLabels(row);
        }
        BuildStars();
    }

    /// <summary>The shop covers most of the window, so what lies behind it is drawn less often.</summary>
    private static GameObject Root(string name) =>
        Shade(name).Has<Canvas>(canvas => canvas.StillsBackdrop = true).Has<TouchLayer>();

    private GameObject Landscape()
    {
        var row = Row(832, 78, isPortrait: false);
        return Board("panel", 1230, 664, BoardStyle.Sapphire).With(
            Heading(),
            Rows(row, 832, 510).At(-144, -16),
            MonthCard().At(431, 192),
            Vip().At(431, 51),
            Stamps().At(431, -90),
            Gift().At(431, -231),
            CloseButton("shopclose").From(1, 1).At(-20, -30))
            .Script("VELKFunction.Shop.NewShopView", ("productUITemplate", row));
    }

    private GameObject Portrait()
    {
        var row = Row(620, 122, isPortrait: true);
        return Board("panel", 700, 1220, BoardStyle.Sapphire).With(
            Heading(),
            Rows(row, 620, 780).At(0, 126),
            MonthCard().At(-158, -348).Scaled(1.08f),
            Vip().At(158, -348).Scaled(1.08f),
            Stamps().At(-158, -498).Scaled(1.08f),
            Gift().At(158, -498).Scaled(1.08f),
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
        // The wheel is never offered in an upright window, so its mark stays away there.
        var points = Node("item", 150, height).With(
            Node("vippoint", 70, 60).With(
                Picture("vip", Icon("buy__texture__vip", "crown", 46)).At(0, 12),
                Label("extra_label", "", 70, 26, TextStyle.Gold.At(21)).At(0, -18)).At(isPortrait ? 0 : -34, 0),
            isPortrait ? null : Picture("wheel", Sprite("buy__texture__wheel", 60, 60, DrawWheelMark)).At(34, 1));
        return Picture("product", plate).With(
            Picture("coins", Icon("buy__texture__coins", "money-bag", 70)).At(-width / 2 + (isPortrait ? 106 : 84), middle + 6),
            Label("sale_coins", "", 220, 38, TextStyle.Gold.At(34)).At(isPortrait ? -52 : -146, isPortrait ? 30 : 12),
            Label("original_coins", "", 220, 24, TextStyle.Body.At(20)).At(isPortrait ? -52 : -146, isPortrait ? -2 : -20),
            Extra().At(isPortrait ? 98 : 4, middle + (isPortrait ? 6 : 0)),
            Cards(isPortrait).At(isPortrait ? -52 : 82, isPortrait ? -34 : 2),
            points.At(isPortrait ? 98 : 190, isPortrait ? -30 : 0).Scaled(isPortrait ? .7f : 1),
            Buy(isPortrait ? 160 : 140).At(width / 2 - (isPortrait ? 98 : 86), 2),
            Node("biaoqian", 40, 60).Has<Image>(label => label.IsTouchable = false)
                .At(isPortrait ? -230 : -330, isPortrait ? -42 : -25));
    }

    /// <summary>How many cards of how many stars come with the package, for those that have any.</summary>
    private static GameObject Cards(bool isPortrait) => Node("star_group").Hidden().With(
        [
            Label("desc", "", 80, 20, TextStyle.Body.At(16)).At(isPortrait ? -44 : 0, isPortrait ? 0 : 12),
            .. Enumerable.Range(0, 5).Select(index => Node($"star_{index}", 20, 20).Has<Image>()
                .At((isPortrait ? 42 : 0) + (index - 2) * 15, isPortrait ? 0 : -10)),
        ]).Untouchable();

    private void BuildStars()
    {
        foreach (var (index, metal) in ((Material[])[Material.Gold, Material.Silver, Material.Bronze]).Index())
        {
            foreach (string shape in Layouts)
            {
                Sprite($"buy__texture__{shape}__star_{index + 1}", 20, 20, canvas =>
                    Piece.Draw(canvas, Shapes.Star, SKRect.Create(2, 2, 16, 15), metal, 2));
            }
        }
    }

    private static void DrawWheelMark(SKCanvas canvas)
    {
        var center = new SKPoint(30, 29);
        Material[] colors = [Material.Aqua, Material.Rose, Material.Amber, Material.Sapphire];
        Wheel.DrawDisc(canvas, center, 27, [.. colors.Concat(colors).Select(color => new WheelSlice("", color))],
            HouseStyle.WhiteText, Material.Silver);
        using var rim = Shapes.Ring(center, 27, 22);
        Piece.Draw(canvas, rim, Material.Silver, 2);
        Piece.DrawBall(canvas, center, 6, Material.Gold);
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
        foreach (string shape in Layouts)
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
}
