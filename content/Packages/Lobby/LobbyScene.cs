using System.Numerics;
using Rovav.Content.Packing;
using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Lobby;

/// <summary>The lobby itself: machines between two bars, and the boulevard behind them.</summary>
internal sealed partial class LobbyScene() : Package("Lobby")
{
    protected override void Build()
    {
        Template("scenes/lobby", Node("RootCanvas").Stretch().Has<Canvas>().With(
            Node("lobby").Stretch().With(
                MachineList(), Node("PointParent", 600, 20).At(0, -246), TopBar(), BottomBar(), Shade("mask").Hidden(),
                Shade("dark").Has<Engine.Button>(dark => dark.ShrinksWhenPressed = false).Hidden())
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

    private void BuildBackground()
    {
        var size = new SKSize(1600, 720);
        var view = Sprite("hall__texture__lobby_bg", size.Width, size.Height, canvas => LobbyArt.DrawBackground(canvas, size));
        Template("hall__prefabs__lobby_bg", Picture("lobby_bg", view).Untouchable());
    }

    private void BuildLights()
    {
        Figure("hall__animation__glint", new Act("leve_kuang", "glint/wide"), new Act("lan", "glint/near"));
        var hand = Icon("hall__texture__hand", "backhand-index-pointing-up", 96);
        Figure("hall__animation__hand", new Act("shou2", "hand/come", hand), new Act("shou", "hand/tap", hand));
        Effect("hall__sweepanimation__prefabs__sg2", Glitter(1240, 10, 5));
        Effect("hall__sweepanimation__prefabs__sg1", Glitter(1240, 10, 5));
    }
}
