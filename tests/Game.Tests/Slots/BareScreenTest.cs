/*
 * Sets up a game screen from bare templates for tests of a machine. The constructor opens the
 * machine, fills in the player's and the session's values, builds a canvas and registers the
 * templates before the loader is handed to RovavPrefabs. Derived tests use Root and Loader, and
 * Dispose drops the errors that such a bare screen brings.
 */
using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>What the screen of a machine on the older framework is built from, as bare templates.</summary>
public abstract class BareScreenTest : GameTest
{
    private const string Prefabs = "rovav__themebase__prefabs__";

    protected BareScreenTest(string machine)
    {
        // The text is a fragment of JSON to be followed by more, hence the comma at its end. Its
        // "jackpots" and "PlayBar" have to match the template key and the object made below.
        Loader = TestMachine.Open(machine, extra: """
            "rotation_type":"ClassicAndGrid",
            "game_prefabs":[{"object_name":"jackpotbar","data":{"res_path":"jackpots",
                "transform_data":{"parent":"PlayBar","offset_position":{"y":250}}}}],
            """);
        UserData.user.User_Step = 100;
        ThemeSession.Instance.TotalBets = 10_000;
        ThemeSession.Instance.TotalBetsList = [10_000];

        Root = Bars.AddRoot();
        var canvas = new GameObject("Canvas", Root).Stretch();
        canvas.Add<Canvas>();
        _ = new GameObject("TopView", canvas);
        Loader.Templates[Prefabs + "background"] = CaptureBackground();
        Loader.Templates["jackpots"] = CaptureJackpots();
        RovavPrefabs.Init(Loader);
    }

    protected GameObject Root { get; }

    private protected TestLoader Loader { get; }

    public override void Dispose()
    {
        // The machine has neither figures nor sounds.
        RemoveErrors("There is no figure");
        RemoveErrors("Can not find ");
        base.Dispose();
    }

    private static Template CaptureBackground()
    {
        var background = new GameObject("Background") { Size = new Vector2(1280, 720) };
        background.Add<Image>();
        new GameObject("theme_bg", background).Add<Image>();
        Bars.AddTop(background);
        var playBar = new GameObject("PlayBar", background);
        _ = new GameObject("Base_Plane", playBar);
        new GameObject("view_spin_btn", playBar).Add<Button>();
        Bars.AddBottom(background);
        _ = new GameObject("Siderbar", background);
        return CaptureAndRemove(background);
    }

    private static Template CaptureJackpots()
    {
        var bar = new GameObject("bar");
        new GameObject("grand", bar).Add<Text>();
        return CaptureAndRemove(bar);
    }

    /// <summary>
    /// The template is captured first, as the object is destroyed at once and must not be used by
    /// the caller afterwards.
    /// </summary>
    protected static Template CaptureAndRemove(GameObject root)
    {
        var template = Template.Capture(root);
        root.DestroyNow();
        return template;
    }
}
