/*
 * Builds the shop's two templates, one lying and one upright, from the same parts at different
 * places and sizes. Landscape and Portrait each make one Row, hang it in a Rows container and hand
 * that same object to the NewShopView script as its product template. Besides the templates, Build
 * makes sprites that no node here refers to: a label for each package and three stars, in both
 * cases once per orientation. Their keys are put together from Layouts and a number.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.MonthCard;
using Rovav.Content.Packages.GameBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Shop;

/// <summary>The shop, once for each orientation. Its rows are copies of one hidden row.</summary>
internal sealed partial class ShopPanel() : Package("Shop")
{
    /// <summary>
    /// DrawTreasure depends on this number too: it knows ranks 0 to 5, so a seventh package would
    /// need another entry among its sacks.
    /// </summary>
    private const int Packages = 6;

    /// <summary>
    /// These words are parts of texture keys, so their spelling matters.
    /// </summary>
    private static readonly string[] Layouts = ["horizonal", "vertical"];

    /// <summary>Rows with a ribbon across their coins.</summary>
    private static readonly Dictionary<int, (string Word, Material Color)> Ribbons = new()
    {
        [1] = ("BEST VALUE", Material.Ruby),
        [3] = ("POPULAR", Material.Violet),
    };

    /// <summary>
    /// The order of the steps is free, as none uses what another has made. Rows count from 1, like
    /// the numbers in their keys.
    /// </summary>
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

    /// <summary>The board leaves only a margin free, which isn't worth drawing the lobby or a machine for.</summary>
    private static GameObject Root(string name) => Node(name).Stretch()
        .Has<Image>(wall => wall.Color = new Engine.Color(.05f, .03f, .16f, 1))
        .Has<Canvas>(canvas => canvas.HidesBackdrop = true).Has<TouchLayer>();

    private GameObject Landscape()
    {
        // Kept in a variable because the script must get the very object that hangs in the rows,
        // not a second one.
        var row = Row(832, 78, isPortrait: false);
        // The four boxes stand in a column to the right, their centres 141 apart, which is about
        // the height of a box.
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
        // There is no room at the side here, so the boxes form two pairs under the rows. They are
        // scaled up to fill the width.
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

    /// <summary>
    /// The layout stacks what hangs in it from the top, 1 apart, so rows need no positions of their
    /// own.
    /// </summary>
    private static GameObject Rows(GameObject row, float width, float height) => Node("rows", width, height)
        .Has<VerticalLayout>(layout => (layout.Spacing, layout.ChildAlignment) = (new(0, 1), TextAlignment.Top))
        .With(row);

    /// <summary>
    /// Builds the template for one package. Places are counted from the middle of the row, and most
    /// are chosen by orientation: the lying row is long and low and sets its parts side by side,
    /// while the upright one has to put some below others.
    /// </summary>
    private GameObject Row(float width, float height, bool isPortrait)
    {
        var size = new SKSize(width + 6, height + 8);
        // Only the width is in the key, which is enough as long as the two orientations differ in
        // it: row_832 and row_620.
        var plate = Sprite($"buy__texture__row_{width}", size.Width, size.Height, canvas => DrawRow(canvas, size));
        // Where both lines of coins are centred; the upright row also measures its cards from
        // here.
        float amounts = isPortrait ? -58 : -146;

        // The wheel is never offered in an upright window, so its mark stays away there.
        var points = Node("item", 150, height).With(
            Node("vippoint", 70, 60).With(
                Picture("vip", VipTiers.Points).Sized(50, 50).At(0, 12),
                Label("extra_label", "", 70, 26, TextStyle.Gold.At(21)).At(0, -18)).At(isPortrait ? 0 : -34, 0),
            isPortrait ? null : Picture("wheel", Sprite("buy__texture__wheel", 60, 60, DrawWheelMark)).At(34, 1));

        // The game puts the row's own picture at a fixed place, so its parent is moved to where the picture belongs.
        var heap = Node("heap").At(isPortrait ? 14 : 84, 0).With(Node("biaoqian", 40, 60)
            .Has<Image>(label => label.IsTouchable = false).At(isPortrait ? -252 : -416, 0)
            .Scaled(isPortrait ? 1.1f : 1));
        // The button is measured from the right edge. Lying, its centre is 832 / 2 - 86 = 330 and
        // its end 400, which leaves 16; upright it ends at 292 of 310.
        return Picture("product", plate).With(
            heap,
            Label("sale_coins", "", 216, 38, TextStyle.Gold.At(34)).At(amounts, isPortrait ? 30 : 12),
            Label("original_coins", "", 216, 24, TextStyle.Body.At(20)).At(amounts, isPortrait ? -2 : -20),
            Extra().At(isPortrait ? 92 : 4, isPortrait ? 20 : 0).Scaled(isPortrait ? .9f : 1),
            Cards(isPortrait).At(isPortrait ? amounts + 14 : 82, isPortrait ? -32 : 1),
            points.At(isPortrait ? 92 : 190, isPortrait ? -28 : 0).Scaled(isPortrait ? .72f : 1),
            Buy(isPortrait ? 156 : 140).At(width / 2 - (isPortrait ? 96 : 86), 2));
    }

    /// <summary>How many cards of how many stars come with the package, for those that have any.</summary>
    private static GameObject Cards(bool isPortrait)
    {
        // The way from the stars to the word after them; the text before them goes the opposite
        // way. Upright the three stand in a line, at -76, 0 and 68. Lying they are stacked, at 18,
        // 0 and -18, with y pointing up.
        var step = isPortrait ? new SKPoint(76, 0) : new SKPoint(0, -18);
        // Five stars of 20 with four overlaps of 5 make exactly 80, the node's width. If fewer are
        // shown, the layout centres them.
        var stars = Node("stars", 80, 20)
            .Has<HorizontalLayout>(
                layout => (layout.Spacing, layout.ChildAlignment) = (new(-5, 0), TextAlignment.Center))
            .With([.. Enumerable.Range(0, 5).Select(index => Node($"star_{index}", 20, 20).Has<Image>())]);
        // Starts hidden, so a package without cards needs nothing done.
        return Node("star_group").Hidden().With(
            Label("desc", "", 72, 18, TextStyle.Body.At(16)).At(-step.X, -step.Y),
            stars,
            Label("cards", "CARDS", 60, 18, TextStyle.Body.At(16)).At(step.X * .9f, step.Y)).Untouchable();
    }

    private void BuildStars()
    {
        // The order sets the keys: gold is star_1, bronze star_3.
        foreach (var (index, metal) in ((Material[])[Material.Gold, Material.Silver, Material.Bronze]).Index())
        {
            foreach (string shape in Layouts)
            {
                // Both orientations get the same drawing, each under its own key. The result is
                // dropped, since the sprite is wanted for its key.
                Sprite($"buy__texture__{shape}__star_{index + 1}", 20, 20, canvas =>
                    Piece.Draw(canvas, Shapes.Star, SKRect.Create(2, 2, 16, 15), metal, 2));
            }
        }
    }

    private static void DrawWheelMark(SKCanvas canvas)
    {
        var center = new SKPoint(30, 29);
        Material[] colors = [Material.Aqua, Material.Rose, Material.Amber, Material.Sapphire];
        // The four colours taken twice give eight slices without words, and opposite slices have
        // the same colour.
        Wheel.DrawDisc(canvas, center, 27, [.. colors.Concat(colors).Select(color => new WheelSlice("", color))],
            HouseStyle.WhiteText, Material.Silver);
        // The ring covers the outer 5 of the disc, and the ball after it hides the point where the
        // slices meet.
        using var rim = Shapes.Ring(center, 27, 22);
        Piece.Draw(canvas, rim, Material.Silver, 2);
        Piece.DrawBall(canvas, center, 6, Material.Gold);
    }

    private GameObject Buy(float width)
    {
        var button = Button("Purchase", "", Material.Emerald, width, 58);
        // The price is a label of its own, because the button's caption stays empty.
        return button.With(Label("Price", "", width - 34, 38, TextStyle.Button.At(30)).At(0, 3));
    }

    private GameObject Extra()
    {
        var star = Sprite("buy__texture__extra", 104, 80, canvas =>
        {
            // The medallion reaches from 3 to 71 of the sprite's 80, so more is left free below it
            // than above.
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
        // Keeps the light inside the frame. Glow and rays start near the left end, where the heap
        // of coins stands, and would otherwise run over the border.
        canvas.ClipPath(window, antialias: true);
        Rays.DrawGlow(canvas, new SKPoint(100, size.Height / 2), 170, Material.Violet.ColorAt(.7f).Fade(.8f));
        Rays.Draw(canvas, new SKPoint(84, size.Height / 2), 420, 20, Material.Violet.ColorAt(.7f)
            .Fade(.35f), softness: 2);
        // Ends the clip set after Save; without it the clip would hold for whatever is drawn next.
        canvas.Restore();
    }

    /// <summary>The dearer the package, the more coins lie at the head of its row.</summary>
    private void BuildLabels(int row)
    {
        foreach (string shape in Layouts)
        {
            Sprite($"buy__texture__{shape}__label_{row}", 140, 84, canvas =>
            {
                // Turns the row into a rank: row 1, the dearest, gets 5 and row 6 gets 0.
                DrawTreasure(canvas, new SKPoint(70, 68), Packages - row);
                if (Ribbons.TryGetValue(row, out var ribbon))
                {
                    // Comes after the treasure, so that it lies across the coins. Kit.Ribbon is
                    // the type that draws, not the method that makes a ribbon's node.
                    Kit.Ribbon.Draw(canvas, new SKRect(6, 53, 134, 80), ribbon.Color);
                    HouseStyle.WhiteText.Draw(canvas, ribbon.Word, new SKRect(29, 57, 111, 68));
                }
            });
        }
    }

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="rank">From 0 for the cheapest package. From 3 on, sacks stand behind the coins.</param>
    private static void DrawTreasure(SKCanvas canvas, SKPoint foot, int rank)
    {
        const int firstWithSack = 3;
        if (rank < firstWithSack)
        {
            // The cheapest three get a single heap that grows by a row each time. Rank 0 has 2
            // rows and is 42.5 wide, rank 2 has 4 rows and is 76.5 wide.
            Heap(0, rank + 2, 17);
            return;
        }

        // One, two or three sacks for ranks 3, 4 and 5. The middle one of three comes last, so
        // that it stands in front of the other two.
        float[][] sacks = [[0], [-15, 15], [-27, 27, 0]];
        foreach (float x in sacks[rank - firstWithSack])
        {
            // A sack in the middle is larger and stands higher than those at the sides; y points
            // down here, so -36 is above -30.
            Sticker.DrawIcon(canvas, "money-bag",
                Shapes.Square(foot + new SKPoint(x, x == 0 ? -36 : -30), x == 0 ? 30 : 27),
                SKColor.Parse("#ffcf5a"));
        }

        // Drawn after the sacks to lie in front of them, and further apart as the sacks spread: 36
        // from the middle at rank 3, 44 at rank 5. There a heap 35 wide ends at 61.5, still within
        // the 70 on each side.
        Heap(-24 - 4 * rank, 3, 10);
        Heap(24 + 4 * rank, 3, 10);

        void Heap(float x, int rows, float step)
        {
            // The size follows from the rows, so coins keep their scale: 3 rows at a step of 10
            // give 35 by 26.5. The heap is centred on x and stands on the foot, growing upwards.
            float width = step * (rows + .5f), height = step * (.6f * rows + .85f);
            Morning.DrawHeap(canvas, SKRect.Create(foot.X + x - width / 2, foot.Y - height, width, height), rows);
        }
    }
}
