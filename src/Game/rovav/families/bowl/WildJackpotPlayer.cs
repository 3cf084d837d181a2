using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The step in which the bowl bursts, the player picks coins, and a window shows the jackpot that he has won.
/// </summary>
public abstract class WildJackpotPlayer : BaseFeaturePlayer
{
    private const float CoverSize = 3000;

    /// <summary>What the spin has won from the bowl, if anything.</summary>
    protected abstract JackpotWin? Won { get; }

    /// <summary>Key of the template that holds "jackpot_parent" and "mark".</summary>
    protected abstract string PickLayout { get; }

    /// <summary>Key of the template for <see cref="WildJackpotWindow"/>.</summary>
    protected abstract string WindowLayout { get; }

    public override AnimationState GetAnimationState() => AnimationState.ThemeJackpot;

    public override string GetSoundName() => "";

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation() { }

    public override IEnumerator PlayAnimationCoroutines()
    {
        if (Won is not { } win || BowlPlayBarUIController.Instance is not { } playBar)
        {
            yield break;
        }
        yield return Wait.Seconds(1);
        SetJackPotWin(win);
        TopBarUIController.Instance?.SetButtonStatus(false);
        yield return SelectWild_Jackpot(playBar, win);

        // A free game keeps the player in the machine until it is over.
        TopBarUIController.Instance?.SetButtonStatus(!Session.IsFreeSpin());
    }

    protected abstract WildJackpotPanel AddPanel(GameObject parent);

    /// <summary>The bowl has burst, and the screen begins to darken.</summary>
    protected virtual void OnDimming() { }

    /// <summary>The screen is dark, and the pick is about to open.</summary>
    protected virtual void OnDimmed() { }

    private IEnumerator SelectWild_Jackpot(BowlPlayBarUIController playBar, JackpotWin win)
    {
        playBar.AgateFull();
        yield return Wait.Seconds(1);

        var dark = RovavPrefabs.NewImage(playBar.TopView);
        (dark.Sprite, dark.Color, dark.GameObject.Size) = (null, Color.Black, new Vector2(CoverSize));
        Painter.FadeOutSelf(dark, 0);
        playBar.AgateBoom();
        playBar.SetAgateParent(dark.GameObject, back: false);
        yield return Wait.Seconds(.56f);

        OnDimming();
        Painter.FadeToSelf(dark, .93f, .9f);
        yield return Wait.Seconds(.9f);

        Painter.FadeOutSelf(dark, 1.1f);
        OnDimmed();
        var layout = RovavResourcesLoader.GetGameObject(PickLayout)!.Instantiate(playBar.GameObject);
        yield return AddPanel(layout.Part("jackpot_parent"))
            .DisplaySelectUI(WildJackpotPicks.Draw(win.jackpotType), win, dark.GameObject);
        yield return JackpotMoment.Show(win.jackpotType, win.coins);
        yield return WildJackpotWindow.Show(WindowLayout, win);

        playBar.ChangeAgateState();
        RestoreScreen();
        layout.DestroyNow();
    }

    /// <summary>The music of the base game waits for the next spin.</summary>
    private static void RestoreScreen()
    {
        var music = RovavMusicPlayer.Instance;
        if (Session.IsFreeSpin())
        {
            music?.PlayFreeBGM();
            return;
        }
        music?.PlayNormalBGM();
        music?.SetVolumn(0);
        music?.PausePlay();
        PlaySystemThemeSiderBar.Current?.Show(.2f);
    }
}
