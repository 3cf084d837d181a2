using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>The scene shared by machines without one of their own, with bare templates.</summary>
public class MachineSceneTests : GameTest
{
    private const string Prefabs = "rovav__themebase__prefabs__";

    private readonly GameObject _canvas;
    private readonly TestLoader _loader;

    public MachineSceneTests()
    {
        _loader = TestMachine.Open(extra: """
            "rotation_type":"ClassicAndGrid",
            "game_prefabs":[{"object_name":"jackpotbar","data":{"res_path":"jackpots",
                "transform_data":{"parent":"PlayBar","offset_position":{"y":250}}}}],
            """);
        ThemeManager.current_theme = new Theme("TestClassic");
        UserData.user.User_Step = 100;
        ThemeSession.Instance.TotalBets = 10_000;
        ThemeSession.Instance.TotalBetsList = [10_000];

        _canvas = Bars.AddRoot();
        var canvas = new GameObject("Canvas", _canvas).Stretch();
        canvas.Add<Canvas>();
        _ = new GameObject("TopView", canvas);
        _loader.Templates[Prefabs + "background"] = CaptureBackground();
        _loader.Templates["jackpots"] = CaptureJackpots();
        RovavPrefabs.Init(_loader);
    }

    public override void Dispose()
    {
        RovavPrefabs.Clear();
        ThemeManager.current_theme = null;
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

    private static Template CaptureAndRemove(GameObject root)
    {
        var template = Template.Capture(root);
        root.DestroyNow();
        return template;
    }

    private int Count(string name) => _canvas.Descendants().Count(descendant => descendant.Name == name);

    [Fact]
    public void The_screen_is_built_and_spins()
    {
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);

        Assert.True(ThemeSceneManager.IsEnterThemeScene);
        Assert.NotNull(ThemeSceneManager.Instance!.CurPlayingScene);
        Assert.IsType<NormalUILogicController>(UILogicController.Instance);
        Assert.Equal((1, 1), (Count("View"), Count("View_3")));
        Assert.False(_canvas.Find("View_3")!.Active);
        Assert.Equal("PlayBar", _canvas.Find("JackpotBar")!.Parent!.Name);

        PlayingScene.Instance!.SetStaticUI();
        Assert.Equal(1, Count("JackpotBar"));
        Assert.NotNull(JackPotUIController.instance);

        // During respins every cell turns by itself, on the same screen.
        var result = TestMachine.PlainResult;
        UILogicController.Instance!.SwitchToGridRotation(result);
        Assert.IsType<GridRotationController>(RotationController.Instance);
        Assert.Equal(5, RotationController.Instance!.GetItemImage(0, 1)!.Item.symbol.ItemID);
        RotationController.Instance.StartRotation();
        RotationController.Instance.StopRotation(result);
        RunSeconds(4);
        Assert.Equal(SpinState.STATUS_IDLE, RotationController.Instance.Status);
        UILogicController.Instance.SwitchToClassicRotation(result);
        Assert.IsType<ClassicRotationController>(RotationController.Instance);
        Assert.Equal(9, RotationController.Instance.GetItemImage(4, 0)!.Item.symbol.ItemID);
    }

    [Fact]
    public void A_waiting_free_game_is_entered_at_once_and_leaving_leaves_nothing()
    {
        ThemeSession.Instance._FreeSpinInfo.AddFreeSpin(1, 5, 5, 0, 10_000, null, 0);
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);
        Assert.IsType<FreeUILogicController>(UILogicController.Instance);

        ThemeSession.Instance.Clear();
        Scenes.Register("empty", () => { });
        Scenes.Load("empty");
        Run(2);
        Assert.Null(RotationController.Instance);
        Assert.Null(ThemeController.Instance);
        Assert.Null(UILogicController.Instance);
    }
}
