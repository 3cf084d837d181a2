using System.Numerics;
using Rovav.Content.House;
using Rovav.Content.Packing;
using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

/// <summary>The lobby itself: machines between two bars, and the boulevard behind them.</summary>
internal sealed class LobbyScene() : Package("Lobby")
{
    private const float TopHeight = 72;
    private const float BottomHeight = 96;

    protected override void Build()
    {
        Template("scenes/lobby", Node("RootCanvas").Stretch().Has<Canvas>().With(
            Node("lobby").Stretch().With(
                MachineList(), Node("PointParent", 600, 20).At(0, -246), TopBar(), BottomBar(), Shade("mask").Hidden())
                .Script("VELKFunction.Lobby.LobbySceneManager")
                .Script("VELKFunction.Lobby.NormalLobbyScene"),
            Node("TopView").Stretch()));
        BuildBackground();
        BuildLights();
    }

    /// <summary>Places of icons count from the list's left end.</summary>
    private static GameObject MachineList()
    {
        var content = Node("ThemeListContant", 1043, 496).From(-1, 0);
        content.Pivot = new Vector2(0, .5f);
        var list = Node("normal_theme_list", 0, 496).With(content)
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<ScrollView>(view => (view.Content, view.IsVertical) = (content, false));
        (list.AnchorMin, list.AnchorMax, list.Pivot) = (new Vector2(0, .5f), new Vector2(1, .5f), new Vector2(0, .5f));
        return list.At(0, 18);
    }

    private GameObject TopBar()
    {
        var crest = new SKSize(300, 108);
        var bar = Picture("topbar_bar", Strip(TopHeight, isTop: true)).From(0, 1).With(
            AccountFrame().At(-594, 4),
            CoinsBar(300).At(-384, 6),
            Picture("crest", Sprite("hall__texture__crest", crest.Width, crest.Height, canvas => LobbyArt.DrawCrest(canvas, crest))).At(0, -11),
            Picture("logo", Sprite("hall__texture__logo", 252, 92, canvas => LobbyArt.DrawName(canvas, new SKSize(252, 92)))).At(0, 2),
            LevelBar(300).At(384, 6));
        bar.Pivot = new Vector2(.5f, 1);
        return bar.Sized(2600, TopHeight + 14);
    }

    private GameObject BottomBar()
    {
        var bar = Node("bottom_bar", 1280, BottomHeight).From(0, -1).With(
            Picture("bottom_bar_bg", Strip(BottomHeight, isTop: false)).Sized(2600, BottomHeight + 14).At(0, 7));
        bar.Pivot = new Vector2(.5f, 0);
        return bar;
    }

    private GameObject AccountFrame()
    {
        var face = Icon("hall__texture__avatar", "smiling-face-with-sunglasses", 62);
        return Node("account", 70, 70).With(
            Node("facebook_frame", 70, 70).With(
                Node("avatar_mask", 62, 62).With(Picture("default_avatar", face)),
                Node("avatar", 62, 62).Has<Image>(image => image.Color = Color.Clear)),
            Button("back_btn", "BACK", Material.Sapphire, 110, 52).At(24, 0).Hidden());
    }

    private GameObject CoinsBar(float width) =>
        Node("coins", width, 50).With(CoinCounter("display", "chips_text", width, 50), Node("coins_bar", width, 50));

    private GameObject LevelBar(float width)
    {
        const float height = 50;
        float inner = width - 12;
        var fill = Picture("lev_bar", Ui($"lobby_level_{inner}", inner, height - 12, canvas =>
            InterfaceArt.DrawProgress(canvas, new SKSize(inner, height - 12), Material.Sapphire)));
        fill.Get<Image>()!.Kind = ImageKind.Filled;
        return Display("level", width, height, Material.Sapphire).With(
            fill.At(0, 1),
            Label("lev_text", "1", width * .6f, 32, TextStyle.Button.At(28)).At(12, 1),
            Node("level_bar", width, height)).Untouchable();
    }

    private Sprite Strip(float height, bool isTop) => Sprite($"hall__texture__strip_{(isTop ? "top" : "bottom")}", 32, height + 14, canvas =>
        LobbyArt.DrawStrip(canvas, new SKSize(32, height + 14), isTop));

    private void BuildBackground()
    {
        var size = new SKSize(1600, 720);
        var view = Sprite("hall__texture__lobby_bg", size.Width, size.Height, canvas => LobbyArt.DrawBackground(canvas, size));
        Template("hall__prefabs__lobby_bg", Picture("lobby_bg", view).Untouchable());
    }

    private void BuildLights()
    {
        Figure("hall__animation__glint", new Act("leve_kuang", "glint/wide"), new Act("lan", "glint/near"));
        Effect("hall__sweepanimation__prefabs__sg2", Glitter(1240, 10, 5));
        Effect("hall__sweepanimation__prefabs__sg1", Glitter(1240, 10, 5));
    }
}
