/*
 * Builds the page where spare cards are traded, the wheel that the trade pays for, and the popup
 * with the wheel's prize. BuildExchangeParts registers what is used by key or as a prefab: wedge
 * pictures, the winning light, the card tile and the prize popup. ExchangePage lays out the
 * scrolling grid, the bar below it and a help sheet, and nests WheelPage inside itself, so the
 * wheel can show only while the exchange page is active. WheelRadius ties the disc, its rim and
 * the winning light together.
 */
using System.Numerics;
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

// This part holds the exchange with its wheel.
internal sealed partial class CollectionScreen
{
    /// <summary>
    /// The disc, rim, pointer and winning light are all drawn from this radius. The distances in
    /// Wedge are plain numbers and have to be adjusted by hand if it changes.
    /// </summary>
    private const float WheelRadius = 296;
    private const string WedgePictures = "collection__texture__exchange__wheel__popup__";

    /// <summary>
    /// Twelve slices take these in turn. As 12 divides by 3, the last slice (index 11, the third
    /// colour) differs from the first, and no neighbours match.
    /// </summary>
    private static readonly Material[] WedgeColors =
        [CollectionStyle.Wine.Darker(.14f), CollectionStyle.Peacock.Darker(.14f), CollectionStyle.Plum.Darker(.14f)];

    private void BuildExchangeParts()
    {
        // Registered for its key alone; the returned sprite is not used. The "card" image of a
        // wedge gets no picture in Wedge, so one has to be assigned later.
        Sprite(WedgePictures + "kabao", 68, 88, canvas =>
            CardArt.DrawClosedPack(canvas, SKRect.Create(4, 3, 58, 77), isTop: false));
        Sprite(WedgePictures + "wild-card", 68, 88,
            canvas => CardArt.DrawWildCard(canvas, SKRect.Create(4, 3, 58, 77)));
        // The light covers one slice of 30 degrees, from -105 to -75, centred on -90, which points
        // straight up. It therefore marks the slice that stands at the top.
        Character(FigureKey("wedge"), "anim lunpan_win .5 loop\n  light.alpha wave .15 1",
            new Limb("light", new SKRect(-76, -WheelRadius, 76, -40), canvas =>
            {
                using var wedge = Shapes.Slice(default, WheelRadius * .88f, -105, 30);
                using var light = Paints.Fill(SKColor.Parse("#30ffd070"));
                using var edge = Paints.Soften(Paints.Stroke(SKColor.Parse("#fff0b0"), 7), 2);
                canvas.DrawPath(wedge, light);
                canvas.DrawPath(wedge, edge);
            })
            { AddsLight = true });
        // The tile is 196 wide to fit the grid's cells of 200. "btn_plus2" is a clear image over
        // the card, which gives the button an area to touch without hiding the picture.
        Prefab(Node("exchange_card", 196, 232).With(
            Node("card_image").At(0, 20).Scaled(.8f),
            Node("btn_plus2", 136, 180).Has<Image>(touches => touches.Color = Color.Clear)
                .Has<Engine.Button>().At(0, 20),
            Amount("count_text", 84, 36).At(0, -94),
            Stepper("btn_sub", isPlus: false).At(-58, -95),
            Stepper("btn_plus", isPlus: true).At(58, -95)));
        // All three prizes start hidden on the same board, so one has to be shown before the popup
        // opens. Setting "close" to 1 shrinks the board away.
        Prefab(Springing(PopupRoot("wheel_popup").With(PrizeBoard("Congratulations", "congra",
            WheelPrize("coins", null, ""),
            WheelPrize("coins_bag", Pack(150), "CARD PACK"),
            WheelPrize("coins_wild", WildCard(150), "WILD CARD"))), "close", .3f));
    }

    /// <summary>
    /// Both outlines lie on a grid of 100 by 100 with bars 24 thick, from 38 to 62. The minus is
    /// the plus without its upright bar.
    /// </summary>
    private GameObject Stepper(string name, bool isPlus) =>
        DrawnButton(name, name, 44, 44, isPlus ? Material.Emerald : Material.Ruby, (canvas, box) => Piece.Draw(
            canvas, isPlus ? "M38 0H62V38H100V62H62V100H38V62H0V38H38Z" : "M0 38H100V62H0Z", box.Shrink(12),
            Material.Pearl, 2));

    /// <summary>
    /// Without an extra picture, the coins stand in the middle. With one, they move to -110, where
    /// the plate of 320 ends at x 50, and the picture of 150 at 200 begins at 125.
    /// </summary>
    private GameObject WheelPrize(string name, Sprite? extra, string caption) => Node(name).With(
        Node("money").At(extra is null ? 0 : -110, 0)
            .With(CoinHeap().At(0, 56), Amount("reward_coins", 320, 76).At(0, -70)),
        extra is null ? null : Picture("extra", extra).At(200, 34).With(Caption(caption, 190, 28).At(0, -128)))
            .Untouchable().Hidden();

    private GameObject ExchangePage()
    {
        // Six cells of 200 fill the width of 1200 exactly. The height starts at 0 because the
        // layout fits it to the rows.
        var grid = Node("view_container", 1200, 0).From(0, 1).Has<GridLayout>(layout =>
            (layout.CellSize, layout.Columns, layout.FitsContent, layout.Padding) =
                (new Vector2(200, 232), 6, true, new Vector4(0, 8, 0, 8)));
        // With its pivot on the top edge, the grid grows downwards as rows are added, so the first
        // row stays in place.
        grid.Pivot = new Vector2(.5f, 1);
        // The clear image on "middle" lets a drag that starts between the cards reach the scroll
        // view, and the mask cuts off rows outside the 514 of height. The help sheet and the wheel
        // sit one order above the page.
        return Cover("Cards_Exchange", PageOrder).With(
            Room("bg", "exchange", (canvas, box) => StudyArt.DrawCounter(canvas, box, CollectionStyle.Peacock, 116)),
            Label("no_spares", "You have no spare cards yet.\nEvery copy after the first can be traded here.", 800, 100,
                TextStyle.Body.At(34)),
            Node("middle", 1200, 514).At(0, 15).With(grid).Has<Image>(touches => touches.Color = Color.Clear)
                .Has<RectMask>()
                .Has<ScrollView>(view => (view.Content, view.IsHorizontal) = (grid, false)),
            Sign("Card Exchange", 500).At(0, 318),
            Key("btn_info", "?", CollectionStyle.Peacock, 66, 66).At(-588, 318),
            CloseButton("btn_close").At(588, 318),
            ExchangeBar(),
            Overlay("paytable", .8f, PageOrder + 1).With(Sheet("How it works").With(
                Node("values").At(0, 130).Scaled(.8f).With([.. Enumerable.Range(1, 5).Select(StarValue)]),
                Reading("Pick spare cards until the bar is full, then spin the wheel for coins, a pack or a wild card. "
                    + "You always keep one of each card. More spare stars open richer wheels.", 820, 170).At(0, -50),
                Key("btn_got", "GOT IT", Material.Emerald, 240, 72).At(0, -206).LeadingBack())).Hidden(),
            WheelPage()).Hidden();
    }

    /// <summary>
    /// Shows that a card is worth its stars squared, so 4 stars give 16. The plate stands at (4 -
    /// 3) * 226 = 226, and its stars at -54, -18, 18 and 54, centred on the plate.
    /// </summary>
    private GameObject StarValue(int stars) =>
        Plate("value", 210, 150, CollectionStyle.Peacock).At((stars - 3) * 226, 0).With(
            [
                .. Enumerable.Range(0, stars).Select(index => Star().At((index - (stars - 1) / 2f) * 36, 34)),
                Label("worth", $"= {stars * stars}", 180, 64, TextStyle.Gold.At(56)).At(0, -28),
            ]);

    private GameObject Star() =>
        Drawn("star", "star", 34, 32, (canvas, box) => CardArt.DrawStar(canvas, box, Material.PolishedGold));

    /// <summary>
    /// "btn_select" and "btn_deselect" share one place, and just the first is visible at the start,
    /// so they have to be swapped and not shown together.
    /// </summary>
    private GameObject ExchangeBar()
    {
        var size = new SKSize(372, 32);
        var progress = Picture("progress", Sprite("collection__texture__progress", size.Width, size.Height, canvas =>
            InterfaceArt.DrawProgress(canvas, size, Material.Amber)));
        // As a filled image, the bar is uncovered by its fill amount instead of being stretched,
        // so its drawing keeps its proportions.
        progress.Get<Image>()!.Kind = ImageKind.Filled;
        return Node("bottom_bg").At(0, -304).With(
            Caption("WIN UP TO", 240, 20).At(-480, 32),
            Amount("reward_coins", 270, 52).At(-480, -12),
            Caption("STARS PICKED", 240, 20).At(-110, 32),
            Display("progress_frame", 386, 46, CollectionStyle.Peacock).At(-110, -12).With(
                progress.At(0, 1).With(Sparks("progress_ptc", Glitter(20, 40, 50)).From(-1, 0).Hidden()),
                Star().At(-192, 2).Scaled(1.5f),
                Caption("", 200, 28, "star_progress").At(0, 1)),
            Key("btn_select", "PICK FOR ME", Material.Sapphire, 236, 68).At(230, -2),
            Key("btn_deselect", "CLEAR", CollectionStyle.Wine, 236, 68).At(230, -2).Hidden(),
            Key("btn_spin", "SPIN", Material.Emerald, 240, 84).At(494, -2)
                .With(Sparks("star_light", Glitter(240, 84, 10)).Hidden()));
    }

    private GameObject WheelPage()
    {
        const float size = WheelRadius * 2;
        // The slices have empty texts because the prizes are written on the labels of Wedge. Their
        // number also sets how many wedges are made, but Wedge assumes 30 degrees for each, which
        // holds just for twelve.
        WheelSlice[] slices =
            [.. Enumerable.Range(0, 12).Select(index => new WheelSlice("", WedgeColors[index % WedgeColors.Length]))];
        // The wedges are children of the disc and turn with it. The winning light, rim and pointer
        // are its siblings, so they stay still while it spins. The animator makes the wheel's own
        // "btn_spin" pulse; the bar's key of that name lies outside this node.
        return Cover("wheel_parent", PageOrder + 1).With(
            Room("stage", "wheel", (canvas, box) =>
                StudyArt.DrawStage(canvas, box, CollectionStyle.Wine, CollectionStyle.Peacock.Darker(-.08f))),
            Node("wheel_go").At(0, -52).With(
                Drawn("wheel", "disc", size, size, (canvas, box) =>
                    Wheel.DrawDisc(canvas, box.Center(), WheelRadius, slices, HouseStyle.GoldNumbers, Material.Gold))
                    .With([.. Enumerable.Range(0, slices.Length).Select(Wedge)]),
                Actor("win_spine", FigureKey("wedge"), "lunpan_win").Hidden(),
                Drawn("rim", "rim", size + 40, size + 40, (canvas, box) =>
                {
                    // The picture is 40 wider than the disc, which leaves 20 on each side for the
                    // rim and the pointer.
                    Wheel.DrawRim(canvas, box.Center(), WheelRadius, Material.Brass);
                    Wheel.DrawPointer(canvas, box.Center(), WheelRadius, Material.Gold, Material.Aqua);
                }),
                Key("btn_spin", "SPIN", Material.Emerald, 136, 136)),
            Plate("banner", 680, 66, CollectionStyle.Peacock).At(0, 310)
                .With(Label("title", "", 640, 50, TextStyle.Gold.At(40))))
            .Has<Animator>(animator => animator.Data = Animator(new AnimatorData("collection__animator__wheel")
            {
                States = [new AnimatorState("idle", 1, new AnimatorMove(
                    "btn_spin", AnimatedProperty.Scale, (0, 1), (.5f, 1.1f), (1, 1))) { Loops = true }],
            })).Hidden();
    }

    /// <summary>
    /// Places one prize by turning its node about the wheel's centre: index 3 is turned by -90. The
    /// label "coin" is 138 long and centred at 152, so it reaches from 83 to 221 and runs into the
    /// card at 212. "coin_2" is the short label for use with a card, at 212 - 88 = 124 from the
    /// centre.
    /// </summary>
    private static GameObject Wedge(int index) => Node($"c_{index}").Turned(-30 * index).With(
        Label("coin", "", 138, 50, TextStyle.Gold.At(42)).At(0, 152).Turned(90),
        Node("card").Has<Image>().At(0, 212)
            .With(Label("coin_2", "", 88, 32, TextStyle.Gold.At(27)).At(0, -88).Turned(90))).Untouchable();
}
