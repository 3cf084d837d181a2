using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>Bare templates of celebrations, and what they look for on a machine's screen.</summary>
internal static class WinScreen
{
    public static Template BigWinPanel()
    {
        var panel = new GameObject("bigwin_pop_v2");
        var body = new GameObject("bg", panel);
        new GameObject("btn", body).Add<Button>();
        new GameObject("coins_h", body).Add<Text>();
        new GameObject("coins_v", body).Add<Text>();
        return Capture(panel);
    }

    public static Template Text(string name)
    {
        var text = new GameObject(name);
        text.Add<Text>();
        return Capture(text);
    }

    public static Template Capture(GameObject root)
    {
        var template = Template.Capture(root);
        root.DestroyNow();
        return template;
    }

    /// <summary>The play bar and the layer above it on an older machine.</summary>
    public static void AddOlderBars(GameObject background)
    {
        _ = new GameObject("TopView", background);
        var playBar = new GameObject("PlayBar", background);
        _ = new GameObject("Base_Plane", playBar);
        playBar.Add<PlayBarUIController>();
    }
}
