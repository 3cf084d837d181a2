/*
 * Runs the shared classic scene, which a ThemeSceneManager builds within a few frames, and looks
 * at it through the static instances of its controllers. The tests follow the screen from building
 * through respins and back, into a waiting free game and out again, and check that a sound effect
 * doesn't replace the music.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>The scene shared by machines without one of their own.</summary>
public class MachineSceneTests() : BareScreenTest("TestClassic")
{
    /// <summary>
    /// Objects that are switched off count too: View_3 is found once although it isn't active.
    /// </summary>
    private int Count(string name) => Root.Descendants().Count(descendant => descendant.Name == name);

    [Fact]
    public void The_screen_is_built_and_spins()
    {
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);

        Assert.True(ThemeSceneManager.IsEnterThemeScene);
        Assert.NotNull(ThemeSceneManager.Instance!.CurPlayingScene);
        Assert.IsType<NormalUILogicController>(UILogicController.Instance);
        Assert.Equal((1, 1), (Count("View"), Count("View_3")));
        Assert.False(Root.Part("View_3").Active);
        Assert.Equal("PlayBar", Root.Part("JackpotBar").Parent!.Name);

        // The bar is already on the screen, so this call must not add a second one.
        PlayingScene.Instance!.SetStaticUI();
        Assert.Equal(1, Count("JackpotBar"));
        Assert.NotNull(JackPotUIController.instance);

        // During respins every cell turns by itself, on the same screen.
        var result = TestMachine.PlainResult;
        UILogicController.Instance!.SwitchToGridRotation(result);
        // Switching the rotation replaces the shared instance, so it is read afresh after each
        // switch and not kept in a local.
        Assert.IsType<GridRotationController>(RotationController.Instance);
        Assert.Equal(5, RotationController.Instance!.GetItemImage(0, 1)!.Item.symbol.ItemID);
        RotationController.Instance.StartRotation();
        RotationController.Instance.StopRotation(result);
        // The stop takes time to play out, and the status is idle only after it.
        RunSeconds(4);
        Assert.Equal(SpinState.STATUS_IDLE, RotationController.Instance.Status);
        UILogicController.Instance.SwitchToClassicRotation(result);
        Assert.IsType<ClassicRotationController>(RotationController.Instance);
        Assert.Equal(9, RotationController.Instance.GetItemImage(4, 0)!.Item.symbol.ItemID);
    }

    [Fact]
    public void A_waiting_free_game_is_entered_at_once_and_leaving_leaves_nothing()
    {
        // The free spins have to be in the session before the manager is added, because the kind
        // of controller is chosen while the scene is built.
        ThemeSession.Instance._FreeSpinInfo.AddFreeSpin(1, 5, 5, 0, 10_000, null, 0);
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);
        Assert.IsType<FreeUILogicController>(UILogicController.Instance);

        ThemeSession.Instance.Clear();
        Scenes.Register("empty", () => { });
        Scenes.Load("empty");
        Run(2);
        // These are static, so a controller that stayed behind would be found by the next machine.
        Assert.Null(RotationController.Instance);
        Assert.Null(ThemeController.Instance);
        Assert.Null(UILogicController.Instance);
    }

    /// <summary>Steps after a spin live on the background, and play many of their sounds there.</summary>
    [Fact]
    public void A_sound_on_the_background_leaves_the_music_on()
    {
        Loader.HasSounds = true;
        new GameObject("ThemeSceneManager").Add<ThemeSceneManager>();
        Run(5);
        var music = RovavMusicPlayer.Instance!;
        music.PlayNormalBGM();
        RovavSoundPlayer.Instance!.Play("3_rapid", AnimationChain.GetInstance()!.GameObject);
        RunSeconds(1);
        // Had the effect used the music's own source, the clip here would be 3_rapid.
        Assert.Equal(("bg_bgm", true), (music.GetAudioClicp()!.Name, music.IsPlaying()));
    }
}
