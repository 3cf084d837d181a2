/*
 * Builds the club's screen and the popup that thanks the player for an e-mail address. Build
 * assembles the wall from the status panel, the e-mail panel and the benefits table, makes a
 * template of it, then adds the reward, the lights and the sound clips. In the table, dividers,
 * headings, rows and figures take their places from LeftOf, ColumnAt and RowAt, and line up
 * because they share them. Scripts are attached by class names held in strings, which the compiler
 * can't check.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using static Rovav.Content.Widgets.Nodes;
using Image = Rovav.Engine.Image;
using TextAlignment = Rovav.Engine.TextAlignment;

namespace Rovav.Content.Packages.VipClub;

/// <summary>The club with its table of benefits, and the reward for a first e-mail address.</summary>
internal sealed class ClubPanel() : ScreenPackage("vipsystem", "vipsystem__")
{
    private const string Classes = "VELKFunction.Lobby.VIP.";

    /// <summary>The game turns a page by this much. Four rows fill it.</summary>
    private const float PageHeight = 262;

    /// <summary>
    /// 262 / 4 = 65.5. The pictures of the rows are 6 lower than this, which leaves the gap between
    /// them.
    /// </summary>
    private const float RowHeight = PageHeight / 4;
    /// <summary>
    /// The columns take 840 of this, so 230 remain at the left for a tier's badge and title. A
    /// wider or an added column eats into that space.
    /// </summary>
    private const float TableWidth = 1070;

    /// <summary>The game runs its trail along a bar of this length.</summary>
    private const float BarLength = 652;

    /// <summary>
    /// VIP points have a sign of their own in the place of an emblem. The daily coins grow with the player to thirteen
    /// characters and more.
    /// </summary>
    private static readonly (string Name, string Emblem, string Heading, float Width)[] Columns =
    [
        ("coins_deals", "two-coins", "COIN\nDEALS", 106), ("vip_point", "", "PURCHASE\nVIP POINTS", 112),
        ("store_gift", "present", "SHOP\nGIFT", 106), ("checkin_bonus", "calendar", "CHECK-IN\nBONUS", 106),
        ("vip_daily_gift", "envelope", "DAILY\nVIP COINS", 190),
        ("weekly_gift", "open-treasure-chest", "WEEKLY\nVIP GIFT", 108),
        ("timing_bonus", "hourglass", "TIME BONUS\nAND WHEEL", 112),
    ];

    protected override void Build()
    {
        // Places count from the middle of the parent, with y upwards. The status panel reaches
        // from -586 to 194 and the e-mail panel from 206 to 586, so neither can grow by more than
        // 12 without moving the other. The table ends at 508, just before the arrows, which begin
        // at 520.
        var club = Drawn("club", "wall", 1230, 664, Lounge.DrawWall).At(0, -16).With(
            Sign("VIP CLUB").At(0, 326),
            Status().At(-196, 190),
            Email().At(396, 190),
            Benefits().At(-40, -112),
            ArrowButton("top_btn", isLeft: true, 60, Material.Amber).Turned(-90).At(550, -70),
            ArrowButton("down_btn", isLeft: false, 60, Material.Amber).Turned(-90).At(550, -200),
            Label("note", "Purchases and daily rewards earn VIP points. Daily and weekly gifts come to your inbox.",
                1040, 26, TextStyle.Body.At(20)).At(-40, -293),
            CloseButton("B_Close").At(596, 318));
        // The club turns its pages by the mouse wheel, which reaches it only over something that can be touched.
        club.Get<Engine.Image>()!.IsTouchable = true;
        Template("vipsystem__vip", Shade("vip", 1).With(club.Script(Classes + "VipUI")));
        BuildReward();
        BuildLights();
        Clips(("bgm", "lounge"), ("reward", "win-middle"));
    }

    /// <summary>
    /// Columns are packed against the table's right edge, so a left edge is half the table less the
    /// widths from that column to the last. The first gives 535 - 840 = -305, the last 535 - 112 =
    /// 423.
    /// </summary>
    private static float LeftOf(int column) => TableWidth / 2 - Columns[column..].Sum(each => each.Width);

    /// <summary>
    /// The middle of a column, for its heading and its figures: the first lies at -305 + 53 = -252.
    /// </summary>
    private static float ColumnAt(int column) => LeftOf(column) + Columns[column].Width / 2;

    /// <summary>
    /// Four rows are centred on zero, the first at the top: 98.25, 32.75, -32.75 and -98.25. Later
    /// indices run on downwards, out of the window.
    /// </summary>
    private static float RowAt(int index) => (1.5f - index) * RowHeight;

    private static GameObject Caption(string text, float width) =>
        Label("caption", text, width, 24, TextStyle.Body.At(19) with { Color = "#d8bc84" });

    /// <summary>
    /// Every column gives its left edge as a border. The first of them parts the figures from the
    /// tier's title, and the table's right end needs none.
    /// </summary>
    private static void DrawRow(SKCanvas canvas, SKRect box, Material color) =>
        Lounge.DrawRow(canvas, box, color, Enumerable.Range(0, Columns.Length).Select(LeftOf));

    /// <summary>
    /// The words are painted into the picture, so they belong in its name as well: the club and the
    /// reward have signs of one size but with different words.
    /// </summary>
    private GameObject Sign(string words) =>
        Drawn("sign", "sign_" + words, 560, 84, (canvas, box) => Lounge.DrawSign(canvas, box, words));

    /// <summary>
    /// The size is part of the picture's name, such as lacquer_780x166, because panels of different
    /// sizes need different pictures.
    /// </summary>
    private GameObject Lacquer(string name, float width, float height) =>
        Drawn(name, $"lacquer_{width}x{height}", width, height, Lounge.DrawLacquer);

    private GameObject Status()
    {
        // Three groups stand at -256, 0 and 256. The status pictures are scaled to 228 wide, which
        // keeps them apart. The points end at -13 and their maximum starts at 13, aligned towards
        // the slash between them, so both stay close to it whatever their length.
        var way = Node("youstatus").With(
            Caption("YOUR STATUS", 200).At(-256, 54),
            Node("vip_text", 300, 60).Has<Image>().Scaled(.76f).At(-256, 16),
            Caption("VIP POINTS", 200).At(0, 54),
            Label("points_value", "", 118, 40, TextStyle.Gold.At(32), TextAlignment.Right).At(-72, 16),
            Label("of", "/", 20, 40, TextStyle.Button.At(30)).At(0, 16),
            Label("maxnum", "", 118, 40, TextStyle.Button.At(32), TextAlignment.Left).At(72, 16),
            Caption("NEXT STATUS", 200).At(256, 54),
            Node("next_status", 300, 60).Has<Image>().Scaled(.76f).At(256, 16),
            Bar());
        // This takes the same space as the way to the next status, so just one of the two may be
        // visible at a time. It starts hidden.
        var summit = Node("max_vip_level_panel").Hidden().With(
            Picture("badge", VipTiers.Badge("blackdiamond")).Scaled(1.25f).At(-280, 0),
            Caption("YOU ARE", 200).At(60, 52),
            Picture("title", VipTiers.Title("blackdiamond")).Scaled(1.5f).At(60, 4),
            Label("praise", "The highest status of the club is yours.", 480, 30, TextStyle.Body.At(24)).At(60, -48));
        return Lacquer("status", 780, 166).With(way, summit).Untouchable().Script(Classes + "StatusUI");
    }

    private GameObject Bar()
    {
        var fill = Picture("fill", Sprite("vipsystem__texture__fill", BarLength, 28, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(BarLength, 28), Material.Amber)));
        fill.Get<Image>()!.Kind = Engine.ImageKind.Filled;
        // The bed is 14 longer than the fill and so shows 7 at each end. The name maxnum occurs
        // here and also beside the points, so a search for it has to start from the right parent.
        var bar = Node("process", BarLength, 40).Has<Engine.Slider>(slider => slider.Fill = fill).With(
            Display("bed", BarLength + 14, 40, Lounge.Oxblood).At(0, -2),
            fill,
            Label("processnum", "", 120, 28, TextStyle.Button.At(23)),
            Label("maxnum", "", 110, 24, TextStyle.Button.At(18), TextAlignment.Right).At(BarLength / 2 - 70, 0));
        // The place of the bar counts from its pivot. With that on the right edge, moving it by
        // half the length, 326, leaves the bar centred from -326 to 326. Change the two together.
        bar.Pivot = new(1, .5f);
        return bar.At(BarLength / 2, -44).Script(Classes + "RefreshProcess");
    }

    private GameObject Email()
    {
        // Both faces lie in the same place, and the one for changing an address starts hidden.
        // Their captions and inputs have the same names, so they can be told apart by their parent
        // or by the button.
        return Lacquer("email", 380, 166).Script(Classes + "BinderEmailUI").With(
            Face("binder_email", "ADD YOUR E-MAIL FOR FREE COINS", "B_Binder", "ADD"),
            Face("update_email", "YOUR E-MAIL", "B_Update", "CHANGE").Hidden());

        GameObject Face(string name, string heading, string button, string word)
        {
            var input = Input("input", "", 340, 44, maxLength: 64);
            // Part looks for the lower-case name, so the renaming has to follow it. The colour
            // below is reached through the field itself and doesn't depend on the name.
            input.Part("placeholder").Name = "Placeholder";
            input.Get<Engine.InputField>()!.Placeholder!.Color = new Engine.Color(1, 1, 1, .7f);
            return Node(name).With(
                Caption(heading, 340).At(0, 56), input.At(0, 12),
                Key(button, word, Material.Emerald, 170, 48).At(0, -48));
        }
    }

    /// <summary>
    /// The headings stand still, while the rows, their figures and their lights move behind a window.
    /// </summary>
    private GameObject Benefits()
    {
        // The headings' lower edge lies at 103 and the window's upper edge at 99, so moving rows
        // can't run over the headings.
        var top = Node("top").At(0, 140);
        foreach (var (index, (name, emblem, heading, width)) in Columns.Index())
        {
            // An empty emblem stands for the picture of the VIP points, which is a little larger
            // than the drawn ornaments.
            top.With(Node(name).At(ColumnAt(index), 0).With(
                (emblem.Length == 0 ? Picture("emblem", VipTiers.Points).Sized(46, 46) : Drawn(
                    "emblem", emblem, 38, 38, (canvas, box) => Ornament.Draw(canvas, emblem, box, Material.Gold)))
                    .At(0, 28),
                Label("heading", heading, width - 8, 42, TextStyle.Body.At(17)).At(0, -16)));
        }
        // Three groups hold the rows, the figures and the lights apart, yet each has one child per
        // tier at the same height. They must be moved by the same amount to stay together.
        GameObject rows = Node("content"), down = Node("down"), lights = Node("animation_group");
        foreach (var (index, tier) in VipTiers.Names.Index())
        {
            rows.With(Row(tier).At(0, RowAt(index)));
            lights.With(Node($"ani_{index + 1}").At(0, RowAt(index)));
            // Figures are named by column from 1 to 7. The groups that hold them count from 0 and
            // the lights from 1: the second tier has group_1 and ani_2, both at 32.75. The query
            // makes new labels whenever it is read, so it is read just once.
            var cells = Columns.Select((each, column) =>
                Label($"{column + 1}", "", each.Width - 14, 34, TextStyle.Button.At(26)).At(ColumnAt(column), 0));
            down.With(Node($"group_{index}").At(0, RowAt(index)).With([.. cells]));
        }
        // The mask cuts off what lies beyond one page: a fifth row would begin at -134, below the
        // window's edge at -131. The summit bar is no child of the rows, so it keeps the fourth
        // place while they move.
        var window = Node("window", TableWidth + 16, PageHeight).Has<Engine.RectMask>().At(0, -32).With(
            Node("header").Script(Classes + "BenefitsUI").With(rows), down, lights,
            SummitBar().At(0, RowAt(3)).Hidden());
        return Lacquer("Benefits", TableWidth + 26, 400).With(
            Words("title", "BENEFITS", Lounge.Title, 190, 36).At(-420, 146), Node("content").With(top, window))
            .Untouchable();
    }

    /// <summary>
    /// The ground is the same for each tier and has one picture name; the badge and title laid over
    /// it differ. The mark for the player's own tier starts hidden.
    /// </summary>
    private GameObject Row(string tier) =>
        Drawn(tier, "row", TableWidth, RowHeight - 6, (canvas, box) => DrawRow(canvas, box, Lounge.Oxblood)).With(
            Picture("badge", VipTiers.Badge(tier)).Scaled(.52f).At(-502, 0),
            Picture("title", VipTiers.Title(tier)).Scaled(.56f).At(-390, 0),
            Drawn("active", "you", 44, 20, (canvas, box) =>
            {
                Plaque.DrawGlossy(canvas, box, Cuts.Pill, Material.Gold, 2, Material.Emerald);
                HouseStyle.WhiteText.Draw(canvas, "YOU", Shapes.Box(box.MidX, box.MidY, 32, 10));
            }).At(-502, -20).Hidden());

    private GameObject SummitBar() => Drawn("black_diamond_bar", "summit", TableWidth, RowHeight - 10, (canvas, box) =>
    {
        Plaque.DrawDark(canvas, box, Cuts.Pointed(24), Material.Silver, 3, Material.Ebony);
        Ornament.DrawPair(canvas, "cut-diamond", Shapes.Box(box.Left + 110, box.MidY, 40, 36), box.MidX,
            Material.Silver);
        Lounge.Title.DrawByInk(canvas, "BLACK DIAMOND: THE BEST OF EVERYTHING",
            Shapes.Box(box.MidX, box.MidY, 740, 30));
    });

    private void BuildReward() => Template("vipsystem__vipcollect", Shade("vipcollect", .75f).With(
        Drawn("board", "reward", 680, 440, Lounge.DrawWall).Has<Engine.Animator>(pop => pop.Data = PopupAnimator())
            .With(
                Sign("THANK YOU").At(0, 216),
                Label("words", "A gift for adding your e-mail", 560, 40, TextStyle.Body.At(30)).At(0, 136),
                Drawn("heap", "heap", 440, 170, (canvas, box) =>
                {
                    // The heap is told its size but not its place, so the canvas is moved to the
                    // box's corner first.
                    canvas.Translate(box.Location);
                    InterfaceArt.DrawCoinHeap(canvas, box.Size);
                }).At(0, 46),
                Lacquer("plate", 440, 72).With(Label("coins", "", 400, 58, TextStyle.Gold.At(52))).At(0, -50),
                Key("B_collect", "COLLECT", Material.Emerald, 260, 76).At(0, -148),
                Sparks("shower", CoinFountain(), Glitter(620, 380, 8)))));

    private void BuildLights()
    {
        // The picture is larger than the row by 10 on each side, and the row is drawn that far in.
        // Its dividers fall where those of the other rows do.
        Sprite("vipsystem__base__vip_3", TableWidth + 20, RowHeight + 14, canvas =>
            DrawRow(canvas, SKRect.Create(10, 10, TableWidth, RowHeight - 6), Material.Violet));
        var frame = Shapes.Box(0, 0, TableWidth, RowHeight - 8);
        // The animation finds its limb by the name frame, so the two must be renamed together.
        Character(
            "vipsystem__animation__hint__hint",
            """
            anim vip_tishikuang 1.8 loop
              frame.alpha wave 1 .35
            """,
            new Limb("frame", frame, canvas =>
            {
                using var line = Shapes.RoundRectangle(frame, 10);
                Neon.Draw(canvas, line, SKColor.Parse("#ffd040"), 2.4f);
            }));
        Particles("lizi_vip_you_are", Glitter(720, 140, 12));
        Particles("shenti", Glitter(10, 22, 4));
    }
}
