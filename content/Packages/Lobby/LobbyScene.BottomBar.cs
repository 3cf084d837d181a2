/*
 * Builds the bar along the window's bottom edge: seven feature tiles from the left and the wide
 * time bonus at the right. BottomBar lists the features and places what Feature returns for each,
 * then adds TimeBonus. Covers, signs, badges and locks are built into each tile but start hidden,
 * so showing a state means revealing a node that is already there. Nodes are found by name, which
 * makes the names in the list part of the contract with the scripts.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Bingo;
using Rovav.Content.Packages.DailyTasks;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

internal sealed partial class LobbyScene
{
    private const float BottomHeight = 96;

    /// <summary>
    /// Tiles stand 142 units apart, so a width of 140 leaves a gap of two; a wider tile needs a
    /// larger step.
    /// </summary>
    private static readonly SKSize Tile = new(140, 104);

    private static readonly SKSize TimeBonusTile = new(264, 104);

    private GameObject BottomBar()
    {
        (string Name, string Word, Action<SKCanvas, SKRect> Emblem, Material Color)[] features =
        [
            ("Btn_Card", "ALBUM", LobbyArt.Emblem("notebook-with-decorative-cover"), Material.Rose),
            ("Btn_checkin", "DAILY GIFT", LobbyArt.Emblem("wrapped-gift"), Material.Emerald),
            ("Btn_bingo", "BINGO", (canvas, box) => BallArt.DrawHeap(canvas, box.Shrink(3)), Material.Aqua),
            ("Btn_freecoins", "FREE COINS", LobbyArt.Emblem("money-bag"), Material.Ruby),
            ("Btn_spindash", "STAR ERRANDS", (canvas, box) => DailyTaskStyle.DrawEmblem(
                canvas, Shapes.Square(new(box.MidX, box.Top + box.Height * .37f), box.Height * .37f)),
                DailyTaskStyle.Midnight),
            ("Btn_quest", "QUEST", LobbyArt.Emblem("world-map"), Material.Sapphire),
            ("Btn_inbox", "INBOX", LobbyArt.Emblem("love-letter"), Material.Violet),
        ];
        // There is room for seven at full size, up to the time bonus.
        float scale = Math.Min(1, 7f / features.Length);
        const float step = 142;
        const float first = -560;
        const float left = first - step / 2;
        // The background is 14 units higher than the bar and raised by half of that, so the
        // surplus stands out at the top only. Its width of 2600 covers windows wider than the
        // bar's 1280.
        var bar = Node("bottom_bar", 1280, BottomHeight).From(0, -1)
            .With(Picture("bottom_bar_bg", Strip(BottomHeight, isTop: false)).Sized(2600, BottomHeight + 14).At(0, 7))
            .Script("VELKFunction.Lobby.LobbyBottomBarController");
        // With the pivot at its lower edge the bar stands on the window's bottom instead of being
        // half below it.
        bar.Pivot = new System.Numerics.Vector2(.5f, 0);
        for (int i = 0; i < features.Length; i++)
        {
            var (name, word, emblem, color) = features[i];
            // The first centre is -631 + 71 = -560 and the seventh is 292 at full scale. Counting
            // from the row's left edge keeps that edge in place when the scale shrinks.
            bar.With(Feature(name, word, emblem, color).Scaled(scale).At(left + (i + .5f) * step * scale, 4));
        }
        // The tile is looked up by name, so this has to follow the loop that adds it.
        bar.Part("Btn_spindash").With(Label("left_time_text", "", 104, 24, TextStyle.Button.At(23)).At(0, -3));
        // Mirrors the left end: 560 - 62 = 498, so the wide tile ends at 630 as the first one
        // begins at -630. It starts at 366, four units after the seventh tile.
        return bar.With(TimeBonus().At(-first - (TimeBonusTile.Width - Tile.Width) / 2, 4));
    }

    /// <summary>The widest tile, at the bar's right end, has room for a picture beside a countdown.</summary>
    /// <remarks>The game puts the figures of <see cref="TimingBonus.LadderInLobby"/> into its empty parts.</remarks>
    private GameObject TimeBonus()
    {
        // The emblem is left empty because the prizes are separate nodes laid over the plate.
        var plate = Sprite("hall__texture__time_bonus", TimeBonusTile.Width, TimeBonusTile.Height, canvas =>
            LobbyArt.DrawFeature(canvas, TimeBonusTile, (_, _) => { }, TimingBonus.LadderArt.Verdigris));
        // Three panels share the same place, and only the one for collecting starts visible.
        // Whoever shows another has to hide the present one, or they overlap.
        return Node("time_bonus", TimeBonusTile.Width, TimeBonusTile.Height).With(
            Picture("open_bonus_btn", plate).Has<Engine.Button>(button => button.ShrinksWhenPressed = false),
            Node("collect_btn_bg").With(
                Prize("collect_coins"),
                Key("Btn_collect"),
                Node("time_bg").At(60, -9).With(
                    Label("caption", "BONUS IN", 100, 18, TextStyle.Body.At(15)).At(0, 13),
                    Label("time", "", 102, 28, TextStyle.Gold.At(26)).At(0, -7))),
            Node("wheel_spin_btn_bg").Hidden().With(Prize("wheel"), Key("Btn_spin")),
            Node("rovav_spin_btn_bg").Hidden().With(
                Prize("rovav"), Button("Btn_spin", "PLAY", Material.Rose, 106, 52).At(62, -12)));

        static GameObject Prize(string name) => Node(name).At(-62, 6);

        // A key is a clear image with a button: the image gives touches something to hit while the
        // plate shows through.
        static GameObject Key(string name) =>
            Node(name, 118, 60).At(60, -9).Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>();
    }

    private GameObject Feature(string name, string word, Action<SKCanvas, SKRect> emblem, Material color)
    {
        string key = "hall__texture__" + name.ToLowerInvariant();
        var plate = Sprite(key, Tile.Width, Tile.Height, canvas => LobbyArt.DrawFeature(canvas, Tile, emblem, color));
        var shade = Sprite(key + "_dark", Tile.Width, Tile.Height, canvas =>
            LobbyArt.DrawFeatureShade(canvas, () => LobbyArt.DrawFeature(canvas, Tile, emblem, color)));
        var download = Picture("download", shade).Hidden();
        // As a vertically filled image the dark cover can recede by its fill amount alone, without
        // being resized.
        download.Get<Image>()!.Kind = ImageKind.Filled;
        download.Get<Image>()!.FillDirection = FillDirection.Vertical;
        return Picture(name, plate).Has<Engine.Button>().With(
            download.Untouchable(),
            Label("label", word, Tile.Width - 24, 26, TextStyle.Button.At(21)).At(0, -28),
            SoonSign("coming_soon").At(0, -30).Hidden().Untouchable(),
            Badge("tips", "label_tips").From(1, 1).At(-18, -22).Hidden(),
            Lock());
    }

    /// <summary>
    /// Each feature calls this, so the padlock is asked for repeatedly under one key with the same
    /// arguments; a different padlock needs a key of its own. The lock is as large as the tile and
    /// comes last in it, so while shown it lies over the tile and takes its presses.
    /// </summary>
    private GameObject Lock()
    {
        // No wider than its tile, since the first one stands at the window's edge.
        var hint = Display("hint_pop", Tile.Width, 74).With(
            Label("caption", "FROM LEVEL", 110, 22, TextStyle.Body.At(18)).At(0, 15),
            Label("level_text", "", 100, 32, TextStyle.Gold.At(28)).At(0, -10)).Untouchable();
        return Node("lock_btn", Tile.Width, Tile.Height)
            .Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>()
            .With(Picture("lock", Icon("hall__texture__lock", "locked", 54)).At(0, 14).Untouchable(), hint.At(0, 94))
            .Hidden();
    }

    /// <summary>
    /// The name given here is the node's only; the texture keeps its own key, apart from the wide
    /// sign of the icons, tag_soon.
    /// </summary>
    private GameObject SoonSign(string name = "soon") =>
        Picture(name, Tag("soon_small", "SOON", new SKSize(104, 36), Material.Violet));

    private Sprite Tag(string name, string word, SKSize size, Material color) =>
        Sprite("hall__texture__tag_" + name, size.Width, size.Height,
            canvas => LobbyArt.DrawTag(canvas, size, word, color));

    /// <summary>The ground of a bar, for windows of any width.</summary>
    private Sprite Strip(float height, bool isTop) =>
        Sprite($"hall__texture__strip_{(isTop ? "top" : "bottom")}", 32, height + 14, canvas =>
            LobbyArt.DrawStrip(canvas, new SKSize(32, height + 14), isTop));
}
