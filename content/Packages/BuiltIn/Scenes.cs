/*
 * Builds the logo, start and loading scenes, the traffic on the boulevard and the trailer. Build
 * first draws the two backgrounds and the logo into fields, which the later steps share. Scene
 * then gives each scene its root, with the background at the bottom and TopView above all parts.
 * Progress and Tips supply the pieces that the loading scenes have in common, and scripts get
 * their nodes or components as named fields.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>The scenes from the start of the program to the lobby, and those between lobby and machines.</summary>
internal sealed class Scenes() : Package("BuiltIn")
{
    /// <summary>Wide enough for windows of 20:9; others show its middle.</summary>
    private static readonly SKSize Landscape = new(1600, 720);

    /// <summary>
    /// Null until Build has drawn them, so the builders that use them have to run afterwards. Scene
    /// takes a null background to mean none and leaves the picture out, so a wrong order could go
    /// unnoticed there.
    /// </summary>
    private Sprite _landscape = null!;
    private Sprite _portrait = null!;
    private Sprite _logo = null!;

    protected override void Build()
    {
        _landscape = Sprite("ui/boulevard", Landscape.Width, Landscape.Height,
            canvas => Boulevard.Draw(canvas, Landscape));
        _portrait = Sprite("ui/boulevard_vertical", 720, 1600, canvas => Boulevard.Draw(canvas, new SKSize(720, 1600)));
        _logo = Sprite("ui/logo", 640, 330, canvas => Boulevard.DrawLogo(canvas, new SKSize(640, 330)));

        // The logo scene has no background, and its script gets the image of this very node. The
        // start scene makes a node of its own from the same sprite.
        var logo = Picture("logo", _logo);
        Template("scenes/logo", Scene(null, logo).Script("LogoLoading", ("logo", logo.Get<Image>())));
        Template("scenes/start",
            Scene(_landscape, Picture("logo", _logo).At(0, 110), Node("GameManager").Script("GameManager")));
        BuildLoadingGame();
        BuildLoadingLobby();
        BuildLoadingTheme("scenes/loading_theme", _landscape, logoHeight: 110);
        BuildLoadingTheme("scenes/loading_theme_vertical", _portrait, logoHeight: 250);
        BuildTraffic();
        BuildVideo();
    }

    /// <summary>The house's own trailer, for players who watch it for coins.</summary>
    private void BuildVideo() => Template("prefabs/advertising/fab_video", Node("fab_video").Stretch().Layer(8000)
        .Has<Image>(ground => ground.Color = new Color(.07f, .02f, .18f))
        .With(
            Picture("street", _landscape).With(
                Drive("lights", "loading_game/animation/loading_game_road_light", "dimian_deng").At(0, -185),
                Drive("car", "loading_game/animation/loading_game_car", "loding_1").At(0, -134)),
            Picture("logo", _logo).At(0, 110),
            EffectNode("coins", "prefabs/advertising/fab_video", CoinFountain()).At(0, -60),
            Label("title", "Your reward is on its way!", 660, 48, TextStyle.Button.At(38)).From(0, -1).At(0, 92),
            Display("clock", 96, 62).From(-1, 1).At(74, -50)
                .With(Label("countdown", "", 70, 46, TextStyle.Gold.At(38))),
            CloseButton("Button_Close").From(1, 1).At(-54, -50)));

    /// <summary>
    /// Figure and animation are found by name, so both must match what BuildTraffic registers, odd
    /// spellings included: "loding_1" for the car, "dimian_deng" for the lights. The figure loops
    /// from the start and takes no touches.
    /// </summary>
    private static GameObject Drive(string name, string figureKey, string animation) =>
        Node(name, 200, 200).Has<Figure>(figure =>
        {
            (figure.Data, figure.StartingAnimation) = (FigureData.Reference(figureKey), animation);
            (figure.StartsLooping, figure.IsTouchable) = (true, false);
        });

    /// <summary>A car on the boulevard, and the lights that pass it.</summary>
    private void BuildTraffic()
    {
        var car = Icon("ui/car", "racing-car", 210);
        var light = Sprite("ui/street_light", 260, 26, canvas =>
        {
            // A round glow, drawn 12 around (13, 13), becomes a streak because the canvas is
            // stretched tenfold in x first. The circle's 1 to 25 turns into 10 to 250 of the 260
            // pixels, while the height stays 1 to 25 of 26.
            using var streak = Paints.Light(new SKPoint(13, 13), 12, new SKColor(0xff, 0xd0, 0x80));
            canvas.Scale(10, 1);
            canvas.DrawCircle(13, 13, 12, streak);
        });
        Figure("loading_game/animation/loading_game_car", new Act("loding_1", "car/drive", car));
        Figure("loading_game/animation/loading_game_road_light", new Act("dimian_deng", "street/pass", light));
        Effect("loading_game/particles/prefabs/guangshu", Glitter(900, 260));
        Effect("loading_game/particles/prefabs/loading", Glitter(620, 60, 8));
    }

    private void BuildLoadingGame()
    {
        var progress = Progress();
        var label = Label("label_loading", "", 700, 34, TextStyle.Body.At(24)).At(0, -312);
        // On a canvas 720 high, the bar's centre is at -360 + 98 = -262, the height used here. The
        // bar ends at -288 and the spinner at -322 + 27 = -295, which leaves a gap of 7.
        var spinner = Picture("loadingImage", SpinnerPicture(54)).At(-322, -262);
        // The empty nodes mark places for the traffic, at the same -185 and -134 as in the
        // trailer, and come before the logo so that it covers them. The hidden sign-in buttons lie
        // over the progress bar, so the two shouldn't show together.
        Template("scenes/loading_game", Scene(_landscape,
            Node("light_particle"), Node("light_ani").At(0, -185), Node("speed_particle"), Node("car_ani").At(0, -134),
            Picture("logo", _logo).At(0, 110),
            spinner, progress, label,
            Node("facebook", 700, 90).At(0, -272).Hidden().With(
                Button("facebookBtn", "SIGN IN", Material.Sapphire, 300).At(-170, 0),
                Button("playGameBtn", "PLAY", Material.Emerald, 300).At(170, 0)),
            Label("version_label", "", 200, 24, TextStyle.Body.At(18), TextAlignment.BottomLeft)
                .From(-1, -1).At(112, 18))
            .Script("VELKMod.Loading.LoadingGameAnimation")
            .Script(
                "VELKMod.Loading.LoadingGame",
                ("process", progress),
                ("label_loading", label.Get<Text>()),
                ("loadingImage", spinner)));
    }

    /// <summary>Out of a machine.</summary>
    private void BuildLoadingLobby()
    {
        // The bar stays at 98 from the lower edge, where Progress puts it, and covers 77 to 119.
        // The tips cover 27 to 57, so they fit below it.
        var progress = Progress();
        Template("scenes/loading_lobby", Scene(_landscape,
            Picture("logo", _logo).At(0, 110),
            progress,
            Tips())
            .Script("VELKRovav.ExitThemeLoading", ("process", progress)));
    }

    /// <summary>
    /// Into a machine. The machine's own pictures take the place of background and bar, if it has any.
    /// </summary>
    private void BuildLoadingTheme(string key, Sprite background, float logoHeight)
    {
        // Below the lettering of a machine's own picture.
        const float barHeight = 86;
        // The three rows must not touch: tips cover 27 to 57, the bar 65 to 107 and this label 113
        // to 143. Keep that in mind when you change a height.
        const float labelHeight = 128;
        // Replaces the height of 98 that Progress has set; the bar still hangs on the lower edge.
        var progress = Progress().At(0, barHeight);
        var label = Label("label_loading", "Loading  ...", 620, 30, TextStyle.Body.At(24)).From(0, -1)
            .At(0, labelHeight);
        // The two "default_loading" nodes are empty and mark the places of bar and label.
        // Process_top is a clear layer as large as the bar's plate; it takes no touches. Here the
        // script sits on a node of its own, not on the root.
        Template(key, Scene(background,
            Picture("logo", _logo).At(0, logoHeight),
            progress.With(Node("Process_top", 576, 42)
                .Has<Image>(top => (top.Color, top.IsTouchable) = (Color.Clear, false))),
            label,
            Tips(),
            Node("default_loading_bar").From(0, -1).At(0, barHeight),
            Node("default_loading_progress").From(0, -1).At(0, labelHeight),
            Button("Btn_BackLobby", "LOBBY", Material.Sapphire, 180, 62).From(-1, 1).At(120, -54).LeadingBack(),
            Node("loading").Script(
                "VELKMod.Loading.EnterThemeLoading", ("process", progress), ("labelLoading", label.Get<Text>()))));
    }

    private static GameObject Tips() =>
        Label("tips", "", 680, 30, TextStyle.Body.At(22)).From(0, -1).At(0, 42).Script("VELKMod.Loading.LoadingTips");

    /// <summary>A bar that fills, with a percentage on it.</summary>
    private GameObject Progress()
    {
        // The bar is 560 by 30 on a plate of 576 by 42, which leaves a rim of 8 at the sides and 6
        // above and below.
        var bar = Picture("Process_bar", Ui("progress_bar", 560, 30, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(560, 30), Material.Amber)));
        var image = bar.Get<Image>()!;
        // Filled lets a part of the picture show, as a bar needs. GameProcess gets this same
        // image, together with the text for the percentage.
        image.Kind = ImageKind.Filled;
        var text = Label("process_text", "0%", 200, 30, TextStyle.Button.At(22));
        return Display("Process_bg", 576, 42).From(0, -1).At(0, 98).With(bar, text)
            .Script("VELKMod.GameProcess", ("process_Bar", image), ("process_Text", text.Get<Text>()));
    }

    /// <summary>A root canvas with a background and, on top, the layer for popups.</summary>
    private static GameObject Scene(Sprite? background, params ReadOnlySpan<GameObject> parts)
    {
        var root = Node("RootCanvas").Stretch().Has<Canvas>();
        if (background is not null)
        {
            // Added first, so that the parts lie over it.
            root.With(Picture("bg_image", background));
        }
        // The order matters: TopView comes last and so stays above the parts. The root is
        // returned, so scripts that callers chain on sit there.
        return root.With(parts).With(Node("TopView").Stretch());
    }
}
