/*
 * Builds the two bars that frame a machine's reels, for landscape and for portrait windows. A
 * derived package calls TopBar and BottomBar, which place the parts made by the smaller methods;
 * the two layouts share those methods but not their sizes and places. Most pictures are drawn here
 * under keys that hold their size, so both layouts can be registered side by side, while the spin
 * and stop buttons only refer to pictures by key. Nodes count y upwards from their parent's middle
 * and the drawing code counts it downwards. Several parts share a place and take turns, the later
 * child lying on top.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.DailyTasks;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>
/// The bars above and below the reels, alike in all machines. Places are measured from the middle of a bar of the
/// design's width; the game scales it where the window is narrower.
/// </summary>
internal abstract class MachineBars() : Package("ThemeBase")
{
    /// <summary>
    /// The heights set a bar's place as well as its strip, since a bar's middle is half its height
    /// from the screen's edge. The lower two also decide where the chooser of auto spins begins.
    /// </summary>
    internal const float TopHeight = 66;
    internal const float LandscapeBottomHeight = 114;
    internal const float PortraitBottomHeight = 164;

    /// <summary>
    /// In the order of the rows from the top. The board's height and button names such as Btn_500
    /// are worked out from this list.
    /// </summary>
    private static readonly int[] AutoCounts = [500, 200, 100, 50, 25];

    protected GameObject TopBar(bool isPortrait)
    {
        // The game hangs its level panels far below "Level_up", which stands so high that they touch the bar.
        float width = isPortrait ? 720 : 1280;
        // Tied to the middle of the screen's top edge. Places count to a node's middle, so
        // lowering it by half its height brings its upper edge to the screen's.
        var bar = Node("Top_Bar", width, TopHeight).From(0, 1).At(0, -TopHeight / 2)
            .With(Strip("strip", TopHeight, isTop: true))
            .Script("VELKRovav.UserLevChange");
        return isPortrait
            ? bar.With(
                Control("Home", 52, 52, Material.Violet, Face("house", .62f)).At(-331, 1),
                CoinsBar(218).At(-187, 1),
                BuyBar(84).At(-35, 1),
                GiftButton().At(1, -18).Scaled(.7f),
                MultiplierBar(79.3f, 40).At(45, 1).Scaled(.9f),
                LevelBar(122).At(204, 1),
                LevelHint(122, popShift: -14).At(204, -3),
                SettingsPage(42).At(289, 1),
                PigBank(42).At(335, 1),
                Node("Level_up").At(204, 168))
            : bar.With(
                Control("Home", 58, 58, Material.Violet, Face("house", .62f)).At(-596, 1),
                CoinsBar(300).At(-384, 1),
                BuyBar(190).At(-122, 1),
                GiftButton().At(-39, -14),
                MultiplierBar(102.67f, 50).At(50, 1),
                LevelBar(300).At(342, 1),
                LevelHint(300).At(342, -3),
                SettingsPage(54).At(530, 1),
                PigBank(58).At(596, 1),
                Node("Level_up").At(342, 32));
    }

    /// <summary>The account is left to the lobby: signing in or out would break the game off.</summary>
    private GameObject SettingsPage(float size) => Settings(
        Control("Btn_setting_open", size, size, Material.Violet, Face("gear", .62f)),
        440,
        Button("PayTable", "PAY TABLE", Material.Sapphire, 186, 58).At(-98, -36),
        Button("ContactUs", "SUPPORT", Material.Violet, 186, 58).At(98, -36),
        Button("RateUs", "RATE US", Material.Amber, 186, 58).At(-98, -104),
        Button("Policy", "TERMS", Material.Violet, 186, 58).At(98, -104));

    /// <summary>
    /// The multiplier's badge beside a track, along which the game moves the marker from the origin on. The badges and
    /// the light are in <see cref="TimingBonus.LadderInMachine"/>.
    /// </summary>
    private GameObject MultiplierBar(float track, float badge)
    {
        // The origin is the start of the track. With a track of 102.67 and a badge of 50 the panel
        // is 160.67 wide around 36.3, so it runs from -44 to about 117: under most of the badge on
        // the left and 14 past the track on the right.
        float width = track + badge + 8, middle = (track - badge) / 2 + 10;
        // The groove is 4 longer than the track at either end, so the marker still lies on it at
        // both limits.
        var groove = Ui($"multiplier_track_{track}", track + 8, 8, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(track + 8, 8), Material.Aqua));
        var marker = Ui("multiplier_marker", 18, 18,
            canvas => Gem.Draw(canvas, new SKPoint(9, 9), 8, 6, Material.Amber));
        var bubble = Display("multi_describe", 330, 84).With(
            Label("caption", "Spin to multiply your time bonus!", 280, 28, TextStyle.Body.At(20)).At(0, 14),
            Label("reset_desc_text", "", 260, 26, TextStyle.Gold.At(21)).At(0, -13));
        // The button is a panel behind the parts, and the parts let touches through to it. It must
        // not shrink when pressed, as the parts are its siblings and would keep their size.
        return Node("multiplier").Script("MultiplierUIController").With(
            Display("desc_btn", width, 46).At(middle, 0)
                .Has<Engine.Button>(button => button.ShrinksWhenPressed = false),
            Node("parts").With(
                Picture("track", groove).At(track / 2, -7),
                Label("time_left", "", track, 20, TextStyle.Button.At(17)).At(track / 2, 9),
                Node("marker").At(0, -7).With(Picture("progress", marker)),
                Node("multiplier_icon", badge, badge).Has<Image>().At(-badge / 2 - 4, 0),
                Node("frame", width, 46).Has<Image>(light => light.Color = Color.Clear).At(middle, 0),
                bubble.At(middle, -74)).Untouchable());
    }

    private GameObject PigBank(float size) =>
        Control("pig_btn", size, size, Material.Ruby, Face("pig-face", .66f)).Script("VELKFunction.Shop.PigBankBtn");

    /// <summary>The glints lie on an empty part over the display, as they take their carrier's picture away.</summary>
    private GameObject CoinsBar(float width) =>
        Node("coins", width, 46).With(CoinCounter("display", "chips_text", width, 46), Node("coins_bar", width, 46));

    private GameObject BuyBar(float width)
    {
        // DrawWord fills .74 of the width it is given, so the narrower box keeps BUY to about .59
        // of the button. The height is passed whole, and the letters stay as tall as on other
        // buttons.
        var button = Control("buy_bar", width, 54, Material.Amber, (canvas, box) =>
            DrawWord(canvas, "BUY", Shapes.Box(box.MidX, box.MidY, box.Width * .8f, box.Height)));
        // The light covers the whole button, so it is clear until something colours it, and not
        // touchable so that presses reach the button.
        return button.Script("VELKFunction.Shop.BuyButtonScript")
            .With(Node("sweep_light_ani", width, 54)
                .Has<Image>(light => (light.Color, light.IsTouchable) = (Color.Clear, false)));
    }

    private GameObject LevelBar(float width)
    {
        const float height = 46;
        // The fill keeps 6 from the display's edge on all sides. Its width is in the picture's
        // key, which separates the two layouts: 288 and 110.
        float inner = width - 12;
        var fill = Picture("lev_bar", Ui($"level_{inner}", inner, height - 12, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(inner, height - 12), Material.Sapphire)));
        // A filled image shows a part of its picture without squeezing it, so the bar's round
        // start keeps its shape. The .4 agrees with the 40% in the label.
        fill.Get<Image>()!.Kind = ImageKind.Filled;
        fill.Get<Image>()!.FillAmount = .4f;
        // The star is tied to the left edge and reaches 46 into the bar. The labels are 56
        // narrower than the bar and moved right by 16, so they begin at 44, where the star ends.
        return Display("level", width, height, Material.Sapphire).With(
            fill.At(0, 1),
            Label("lev_text", "LV 1", width - 56, 30, TextStyle.Button.At(26)).At(16, 1),
            Label("lev_percent", "40%", width - 56, 30, TextStyle.Button.At(26)).At(16, 1),
            Picture("star", Ui("level_star", 56, 56, canvas => DrawStar(canvas, 56))).From(-1, 0).At(18, 2))
            .Untouchable();
    }

    /// <summary>The bar with all its controls. The spin and stop buttons take each other's place.</summary>
    protected GameObject BottomBar(bool isPortrait) => isPortrait ? PortraitBottomBar() : LandscapeBottomBar();

    private GameObject LandscapeBottomBar()
    {
        const float middle = -3;
        // Spin, stop and auto stop share one place, as do MAX BET and the free spins, nearly. The
        // minus and plus come after the bet display because they lie on its ends: it starts at
        // -452, and the minus covers -474 to -402. The chooser comes last, over all the others,
        // and begins 4 above the bar.
        return Node("Bottom_Bar", 1280, LandscapeBottomHeight).From(0, -1).At(0, LandscapeBottomHeight / 2).With(
            Strip("strip", LandscapeBottomHeight, isTop: false),
            Control("Button_PayTable", 66, 66, Material.Violet, (canvas, box) => DrawWord(canvas, "i", box))
                .At(-590, middle),
            TaskButton(66).At(-514, middle),
            BetDisplay(232, 76).At(-336, middle),
            Control("Button_Minus", 72, 72, Material.Violet, Sign(isPlus: false)).At(-438, middle),
            Control("Button_Plus", 72, 72, Material.Violet, Sign(isPlus: true)).At(-234, middle),
            MaxBet(134, 68).At(-116, middle),
            FreeTimes(158, 76).At(-131, middle),
            WinDisplay(400, 88).At(160, middle),
            SpinButton("Button_Spin", SpinButtons.Landscape + "spin_", SpinButtons.LandscapeSize).At(492, middle),
            StopButton("Button_FastStop", SpinButtons.Landscape, SpinButtons.LandscapeSize).At(492, middle),
            AutoStop(226, 108).At(492, middle),
            AutoChooser(492, LandscapeBottomHeight / 2 + 4));
    }

    private GameObject PortraitBottomBar()
    {
        const float upper = 40;
        const float lower = -38;
        const float spin = 258;
        // Two rows, with the spin button beside both. The chooser begins 26 above the bar, at 108,
        // because the auto stop button is 190 high around 12 and so reaches up to 107, well past
        // the bar's edge at 82.
        return Node("Bottom_Bar", 720, PortraitBottomHeight).From(0, -1).At(0, PortraitBottomHeight / 2).With(
            Strip("strip", PortraitBottomHeight, isTop: false),
            TaskButton(58).At(-322, upper),
            WinDisplay(428, 72).At(-68, upper),
            Control("Button_PayTable", 58, 58, Material.Violet, (canvas, box) => DrawWord(canvas, "i", box))
                .At(-322, lower),
            BetDisplay(202, 66).At(-158, lower),
            Control("Button_Minus", 62, 62, Material.Violet, Sign(isPlus: false)).At(-248, lower),
            Control("Button_Plus", 62, 62, Material.Violet, Sign(isPlus: true)).At(-68, lower),
            MaxBet(154, 62).At(58, lower),
            FreeTimes(172, 66).At(60, lower),
            SpinButton("Button_Spin", SpinButtons.Portrait + "spin_btn_", SpinButtons.PortraitSize).At(spin, 12),
            StopButton("Button_FastStop", SpinButtons.Portrait, SpinButtons.PortraitSize).At(spin, 12),
            AutoStop(190, 190).At(spin, 12),
            AutoChooser(spin, PortraitBottomHeight / 2 + 26));
    }

    /// <summary>A gift in a ring that fills with the current task.</summary>
    private GameObject TaskButton(float size)
    {
        // The ring is a picture apart from the button so that it can be filled on its own. For a
        // size of 66 it runs from about 23 to 31 from the middle. A negative value for Darker
        // makes the green lighter.
        var ring = Picture("process", Ui($"task_ring_{size}", size, size, canvas =>
        {
            using var band = Shapes.Ring(new SKPoint(size / 2, size / 2), size * .47f, size * .35f);
            Piece.Draw(canvas, band, Material.Emerald.Darker(-.12f), 2);
        }));
        // Filled around the circle, starting empty; the amount is the share of the task that is
        // done.
        var fill = ring.Get<Image>()!;
        (fill.Kind, fill.FillDirection, fill.FillAmount) = (ImageKind.Filled, FillDirection.Radial, 0);
        // Rounded because the number is both the icon's size and a piece of its key: 66 * .56 =
        // 36.96 becomes 37, and 58 gives 32. The light is larger than the button by 20 on each
        // side.
        float icon = MathF.Round(size * .56f), light = size + 40;
        // The button's own face draws nothing, as the gift, the tick and the ring are children
        // that can change. The ring is raised by 3 because Control leaves more room below a button
        // than above, which puts the button's middle 3 above the picture's. The children let
        // touches through, and the button itself still takes them.
        return Control("Button_DailyTask", size, size, Material.Violet, (_, _) => { }).With(
            Picture("light_big",
                Ui($"task_light_{size}", light, light, canvas => InterfaceArt.DrawRays(canvas, light, Material.Amber)))
                .Hidden(),
            ring.At(0, 3),
            Picture("gift", Icon($"rovav__themebase__texture__task_gift_{icon}", "wrapped-gift", icon)).At(0, 6),
            Picture("image_completed", Sprite($"rovav__themebase__texture__task_done_{icon}", icon, icon, canvas =>
                DailyTaskStyle.DrawTick(canvas, Shapes.Box(icon / 2, icon / 2, icon * .9f, icon * .8f))))
                .At(0, 6).Hidden(),
            Label("explain", "", size, 22, TextStyle.Button.At(20)).At(0, 10 - size / 2))
            .Untouchable(exceptItself: true);
    }

    /// <summary>
    /// All heights are shares of the display's, so one layout serves both bars. The number keeps to
    /// .54 of the width to fit between minus and plus: 232 * .54 = 125, where the gap is 132.
    /// </summary>
    private GameObject BetDisplay(float width, float height) => Display("bet", width, height).With(
        Label("Label_total_bet", "TOTAL BET", width * .62f, height * .28f, TextStyle.Button.At(height * .25f))
            .At(0, height * .24f),
        Label("Label_TotalBet", "0", width * .54f, height * .5f, TextStyle.Gold.At(height * .42f))
            .At(0, -height * .12f))
        .Untouchable();

    /// <summary>
    /// The three labels lie over one another in the same display. The win stands a little below the
    /// middle to leave room for its caption, while top_text is centred and has a controller of its
    /// own.
    /// </summary>
    private GameObject WinDisplay(float width, float height) => Display("win", width, height).With(
        Label("Label_caption", "WIN", width * .4f, height * .26f, TextStyle.Button.At(height * .24f))
            .At(0, height * .27f),
        Label("top_text", "", width * .84f, height * .4f, TextStyle.Body.At(height * .32f))
            .WithSymbols().Script("VELKRovav.TopTextController"),
        Label("Label_Win", "", width * .84f, height * .56f, TextStyle.Gold.At(height * .5f)).At(0, -height * .1f))
        .Untouchable();

    /// <summary>The overlay lies on it while the highest bet is chosen; the button below may respond then.</summary>
    private GameObject MaxBet(float width, float height)
    {
        var button = Control("Button_Max", width, height, Material.Rose,
            (canvas, box) => DrawWord(canvas, "MAX BET", box));
        // The overlay borrows the grey picture that Control has already made for the button's
        // disabled state, so the two match exactly. It lets touches through.
        return button.With(Picture("Button_Max_disable", button.Get<Engine.Button>()!.DisabledSprite).Untouchable());
    }

    /// <summary>
    /// Starts hidden, as it stands almost where MAX BET does and the two would cover each other.
    /// </summary>
    private GameObject FreeTimes(float width, float height) => Display("Free_Times", width, height, Material.Aqua).With(
        Label("caption", "FREE SPINS", width * .8f, height * .3f, TextStyle.Button.At(height * .27f))
            .At(0, height * .23f),
        Label("Label_FreeTime", "0/0", width * .8f, height * .5f, TextStyle.Gold.At(height * .44f))
            .At(0, -height * .13f))
        .Untouchable().Hidden();

    /// <summary>A light runs over it while it invites to press.</summary>
    private static GameObject SpinButton(string name, string key, SKSize size) =>
        Picture(name, Reference(key + "normal", size)).Has<Engine.Button>(button =>
        {
            // One picture serves for both states, so a button that is switched off looks as if it
            // were held down.
            button.PressedSprite = button.DisabledSprite = Reference(key + "click", size);
            var image = button.Get<Image>()!;
            // Engine.Material is written out because the plain name stands for the kit's material
            // here.
            image.Material =
                new Engine.Material(MaterialEffect.Flash) { ["_Speed"] = 1.2f, ["_Width"] = .25f, ["_Pause"] = 2.5f };
        });

    /// <summary>
    /// Hidden at first, in the spin button's place. It adds stop_ to the key itself, whereas
    /// SpinButton is handed the whole beginning, since that part differs between the layouts: spin_
    /// and spin_btn_.
    /// </summary>
    private static GameObject StopButton(string name, string key, SKSize size) =>
        Picture(name, Reference(key + "stop_normal", size)).Hidden().Has<Engine.Button>(button =>
            button.PressedSprite = button.DisabledSprite = Reference(key + "stop_disable", size));

    /// <summary>
    /// Names a picture and its size without drawing it: the function that would supply the picture
    /// returns null. The key must therefore be registered by other code, with the same size.
    /// </summary>
    private static Sprite Reference(string key, SKSize size) =>
        new(key, new System.Numerics.Vector2(size.Width, size.Height), () => null);

    /// <summary>Covers the spin button during a run of auto spins.</summary>
    private GameObject AutoStop(float width, float height)
    {
        // The letters grow with the button but stop at 40: a height of 108 gives 32.4, and 190
        // would give 57.
        float letters = Math.Min(height * .3f, 40);
        // Control adds 12 and 14 around a button for its margins, so they are taken off first and
        // the picture comes out at the size asked for. The words lie below the middle and the
        // count above it, although both offsets are positive, because the canvas counts y
        // downwards and nodes count it upwards.
        return Control("Button_AutoStop", width - 12, height - 14, Material.Ruby, (canvas, box) =>
            HouseStyle.WhiteText.Draw(canvas, "STOP AUTO", SKRect.Create(
                box.MidX - box.Width * .36f, box.MidY + letters * .2f, box.Width * .72f, letters * .72f)))
            .With(Label("auto_times", "0", width * .6f, letters * 1.3f, TextStyle.Gold.At(letters * 1.15f))
                .At(0, letters * .62f));
    }

    /// <summary>
    /// Copied when the spin button is held. The whole screen closes it; the counts rise above the spin button.
    /// </summary>
    private GameObject AutoChooser(float x, float bottom)
    {
        const float width = 210;
        const float row = 66;
        // Five rows of 66 and 92 for the caption and margins make 422.
        float height = row * AutoCounts.Length + 92;
        var board = Picture("board", Ui("auto_board", width, height, canvas => Panel.DrawDisplay(
            canvas, new SKRect(4, 3, width - 4, height - 8), 26, Material.Violet, Material.Gold)));
        board.With(Label("caption", "AUTO SPINS", width - 40, 30, TextStyle.Button.At(24)).From(0, 1).At(0, -36));
        // Rows are measured from the board's top edge, the first at -88 and the fifth at -352. The
        // button's name holds the count, so it changes with the list.
        for (int i = 0; i < AutoCounts.Length; i++)
        {
            string count = $"{AutoCounts[i]}";
            board.With(Control($"Btn_{count}", width - 36, row - 10, Material.Emerald,
                (canvas, box) => DrawWord(canvas, count, box))
                .From(0, 1).At(0, -88 - row * i));
        }
        // A clear image larger than the screen catches a touch anywhere outside the board. Its
        // button must not shrink when pressed, since the board hangs in it and would shrink too.
        // Adding half the board's height to bottom makes that the board's lower edge, so a longer
        // list grows upwards.
        return Node("auto_times_panel", 4000, 4000).Hidden()
            .Has<Image>(image => image.Color = Color.Clear)
            .Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
            .With(board.Has<Animator>().At(x, bottom + height / 2));
    }

    /// <summary>A button with a picture for each of its states.</summary>
    private GameObject Control(string name, float width, float height, Material color, Action<SKCanvas, SKRect> face)
    {
        var size = new SKSize(width + 12, height + 14);
        // Colour and face are not in the key, so a name and size used twice must mean the same
        // button. Home at 58 by 58 gives a key ending in home_58x58, and its disabled picture adds
        // _off.
        string key = $"rovav__themebase__texture__{name.ToLowerInvariant()}_{width}x{height}";
        return Picture(name, Draw("", isOff: false))
            .Has<Engine.Button>(button => button.DisabledSprite = Draw("_off", isOff: true));

        // Button and face are drawn inside the same call to Dimmed, so that both turn grey
        // together.
        Sprite Draw(string ending, bool isOff) => Sprite(key + ending, size.Width, size.Height, canvas =>
            Dimmed.Draw(canvas, isOff, () =>
            {
                // The picture is larger than the button by 6 at the left and right, 4 above and 10
                // below. A corner of half the height makes the ends round, and a square button a
                // circle.
                var bounds = SKRect.Create(6, 4, width, height);
                Kit.Button.Draw(canvas, bounds, height / 2, color, Material.Gold);
                face(canvas, bounds);
            }));
    }

    /// <summary>
    /// Returns a painter for Control. The share is of the button's height and is halved because
    /// Square measures from the middle: .62 of 58 is an icon about 36 across.
    /// </summary>
    private static Action<SKCanvas, SKRect> Face(string icon, float share) => (canvas, box) =>
        Sticker.DrawIcon(canvas, icon, Shapes.Square(box.Center(), box.Height * share / 2),
            new SKColor(0xff, 0xe9, 0xa8));

    private static Action<SKCanvas, SKRect> Sign(bool isPlus) => (canvas, box) =>
    {
        float arm = box.Height * .2f;
        float half = box.Height * .055f;
        using var bar = Shapes.RoundRectangle(
            new SKRect(box.MidX - arm, box.MidY - half, box.MidX + arm, box.MidY + half), half * .6f);
        using var upright = Shapes.RoundRectangle(
            new SKRect(box.MidX - half, box.MidY - arm, box.MidX + half, box.MidY + arm), half * .6f);
        // The plus is joined into one path so that bevel and outline run around the whole sign and
        // not across its middle. The minus is a copy, so that sign and bar each own the path they
        // dispose of.
        using var sign = isPlus ? bar.Op(upright, SKPathOp.Union) : new SKPath(bar);
        Solid.Draw(canvas, sign, new SolidStyle(Material.Pearl) { Bevel = 3, OutlineWidth = 3 });
    };

    /// <summary>
    /// The field is .4 of the box's height and .74 of its width, centred in it, so a button 54 high
    /// has letters of about 22.
    /// </summary>
    private static void DrawWord(SKCanvas canvas, string word, SKRect box)
    {
        float letters = box.Height * .4f;
        HouseStyle.WhiteText.Draw(canvas, word, SKRect.Create(
            box.MidX - box.Width * .37f, box.MidY - letters / 2, box.Width * .74f, letters));
    }

    /// <summary>
    /// Leaves 3 at the sides, 2 above and 6 below, so that the outline stays within the picture.
    /// </summary>
    private static void DrawStar(SKCanvas canvas, float size)
    {
        using var star = Shapes.FromSvg(Shapes.Star, SKRect.Create(3, 2, size - 6, size - 8));
        Solid.Draw(canvas, star, new SolidStyle(Material.Gold) { Bevel = 7, OutlineWidth = 3 });
    }

    /// <summary>
    /// The ground of a bar, wide enough for every window. It goes on beyond the screen's edge, for windows in which the
    /// bar is drawn smaller.
    /// </summary>
    private GameObject Strip(string name, float height, bool isTop)
    {
        const float shade = 12;
        const float beyond = 24;
        // A top bar of 66 makes a picture of 102: from above, 24 beyond the screen, 66 of bar and
        // 12 of shadow. A bottom bar is the reverse, with the shadow first and the extra part
        // last.
        float all = shade + height + beyond;
        // Nothing in the picture changes from left to right, so 32 are drawn and stretched to 2600
        // without harm.
        return Picture(name, Ui($"strip_{(isTop ? "top" : "bottom")}_{height}", 32, all, canvas =>
        {
            // The edge is the bar's border towards the reels: 90 in the top bar's picture of 102,
            // and 12 in a bottom bar's. The colours run over the visible part alone, which starts
            // at shown.
            float edge = isTop ? all - shade : shade;
            float shown = isTop ? beyond : shade;
            using var ground = Paints.VerticalGradient(shown, shown + height, SKColor.Parse("#4a2a86"),
                SKColor.Parse("#1c0c3c"));
            // Darkest at the bar's edge and fading out towards the reels, so the two layouts swap
            // the ends.
            using var shadow = Paints.VerticalGradient(
                isTop ? edge : 0, isTop ? all : shade, SKColors.Black.Fade(isTop ? .5f : 0),
                SKColors.Black.Fade(isTop ? 0 : .5f));
            using var gold = Paints.VerticalGradient(edge - 3, edge + 3, Material.Gold.ColorAt(.9f),
                Material.Gold.ColorAt(.3f));
            // The gold line comes last because it lies across the seam between shadow and ground,
            // 2 on either side.
            canvas.DrawRect(0, isTop ? edge : 0, 32, shade, shadow);
            canvas.DrawRect(0, isTop ? 0 : shade, 32, height + beyond, ground);
            // The extra part is 12 deeper than the shadow, so the picture's middle is 6 from the
            // bar's. The shift makes up for it, upwards for the top bar and downwards for a bottom
            // bar.
            canvas.DrawRect(0, edge - 2, 32, 4, gold);
        })).Sized(2600, all).At(0, (beyond - shade) / (isTop ? 2 : -2));
    }
}
