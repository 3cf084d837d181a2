/*
 * Runs the base game's round, from taking the bet to paying the win. Init starts ActionChain,
 * which keeps the action state off until the screen is ready. A spin then passes through
 * StartSpin, OnRotationStart, OnRotationStoped and OnResultAnimationFinished, which chooses
 * between a respin, the free game's panel, and a payout followed by the next auto spin.
 * SwitchFreeScene destroys the controller, and OnDestroy names the free game's controller as
 * successor. The music state is shared between spins: a fade is meant to hold only while the state
 * is pause.
 */
using System.Collections;
using VELKModel;
using VELKPopup.checkcoins;
using VELKPopup.RateUs;

namespace VELKRovav;

/// <summary>
/// The base game of a machine on the older framework: takes the bet, counts the win onto the coins, runs auto spins and
/// lets the music fall silent between spins.
/// </summary>
public class NormalUILogicController : UILogicController
{
    /// <summary>Seconds that the last win stays on the bar after the next spin has begun.</summary>
    private const float TotalWinStays = 0.5f;

    private const float CountSeconds = 1.5f;
    /// <summary>
    /// Passed to the fade after a spin without a win or feature; otherwise 0 is passed.
    /// </summary>
    private const float MusicFadeSeconds = 5;

    public event Action? event_EnterNormalGame;

    /// <summary>A spin has started the music.</summary>
    public bool IsPlayBackgroundMusic { get; protected set; }

    public BackgroundMusicPlayState backgroundMusicPlayState { get; private set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnEnable()
    {
        // Cleared before the base call, so code that reads the flag there already sees the base
        // game.
        Session._IsFreeSpin = false;
        base.OnEnable();
        Session.EndNormalSpin();
    }

    protected override void OnDestroy()
    {
        // Turns the condition given to FadeOut false, so a fade begun by this controller no longer
        // has its ground.
        backgroundMusicPlayState = BackgroundMusicPlayState.play;
        base.OnDestroy();
        AddSuccessor(Classes.GetFreeUILogicController());
    }

    public override IEnumerator ActionChain()
    {
        SetActionState(false);
        yield return base.ActionChain();
        // The component is looked up again at each check, so the chain goes on only once the big
        // win settlement of a free game has gone.
        yield return Wait.While(() => Scenes.FindComponent<FreeSpinBigWinSettlement>() is not null);
        AC_OnAniFinihed?.Invoke();
        // The bar gets its own remaining count back: a run with 7 auto spins left resumes with 7.
        BottomBar?.InitAutoButton(BottomBar.autoTimes);
        SetActionState(true);
    }

    public override void Init()
    {
        base.Init();
        // In new mode the music waits for OnRotationStart, where the first spin outside a respin
        // starts it.
        if (!Classes.IsNewMode())
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
        }
        Notify("", () => event_EnterNormalGame?.Invoke());
        StartRoutine(ActionChain());
        ShowSliderBar();
    }

    public override void InitEvent()
    {
        base.InitEvent();
        // Adding null leaves an event unchanged, so a missing bar merely loses its own handler.
        event_EnterNormalGame += BottomBar is { } bottomBar ? bottomBar.EnterNormalGame : null;
        event_EnterNormalGame += PlayBar is { } playBar ? playBar.EnterNormalGame : null;
    }

    public override void StartSpin()
    {
        UserCoinsLabel.Instance?.StopAddCoins();
        // A respin takes no bet, so it skips the coin check and can't be refused for lack of
        // coins.
        if (!Session.HasReSpinLeft())
        {
            BottomBar?.CheckUserCoins();
            if (!CheckUserCoinsEnough())
            {
                BottomBar?.RefuseSpin();
                // Leaving before the base call keeps the reels still, so a refused spin doesn't
                // get as far as taking the bet.
                return;
            }
        }
        base.StartSpin();
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (Classes.IsNewMode() && !Session.HasReSpinLeft())
        {
            PlayBackgroundMusic();
        }
        if (IsNeedIncreaseUserCoins())
        {
            CheckUserCoins();
            // The label has no separate call for spending; a bet of 500 is added as -500.
            UserCoinsLabel.Instance?.AddCoins(-Session.TotalBets);
        }
        CallLater(ClearTotalWinLabel, TotalWinStays);
        Session.EndNormalSpin();
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        // When the reels stop within the half second, the delayed clear is still pending. It is
        // cancelled and done now, so it can't wipe a win that is shown later.
        CancelCalls(nameof(ClearTotalWinLabel));
        ClearTotalWinLabel();
        base.OnRotationStoped(spinResult);
        // During auto spins the music isn't faded between rounds.
        if (Classes.IsNewMode() && !IsAutoSpin)
        {
            BackgroundMusicPauseController(spinResult);
        }
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        base.OnResultAnimationFinished(result);
        if (Session.ReSpinCount > 0)
        {
            // While respins are left, the round goes on without paying. After the last one
            // EndRespin runs and control falls through, so the series can still lead to a free
            // game or a payout.
            if (Session.HasReSpinLeft())
            {
                AnimationChain.GetInstance()?.ResetAnimationState();
                SwitchReSpin(result);
                return;
            }
            EndRespin();
        }
        if (result?.HasFreeSpin() == true)
        {
            ShowFreeTriggerPanel(result);
            // Returns before AddCoinsToUserUI, so the win isn't counted onto the coins here when a
            // free game follows.
            return;
        }
        AddCoinsToUserUI();
        AnimationChain.GetInstance()?.ResetAnimationState();
        if (IsAutoSpin)
        {
            // Passed as a function and not as a value, so that auto spin being switched off in the
            // meantime can be noticed.
            StartNextSpin(() => IsAutoSpin);
        }
        else
        {
            RateUsOnSpinEnd(result);
        }
    }

    public override void SwitchRotation(SpinResult? result)
    {
        base.SwitchRotation(result);
        ShowSliderBar(result);
    }

    public override void SwitchToClassicRotation(SpinResult result)
    {
        // Makes the next PlayBackgroundMusic start the track again instead of only lifting the
        // pause.
        IsPlayBackgroundMusic = false;
        base.SwitchToClassicRotation(result);
    }

    /// <summary>Makes room for the free game's controller.</summary>
    public override void SwitchFreeScene()
    {
        BlendScene();
        PlayBar?.SetLineText(null);
        RotationController.Instance?.ReSetContainer();
        AnimationChain.GetInstance()?.StopAll();
        // Comes last, as it leads to OnDestroy, which hands over to the free game.
        Destroy();
    }

    public virtual void ShowSliderBar() => ShowSideBars(0.5f);

    public virtual void ShowSliderBar(SpinResult? result)
    {
        // The side bars stay away while respins or free spins are still to be played.
        if (!Session.HasReSpinLeft() && Session.FreeSpinLeft() <= 0)
        {
            ShowSideBars(0.2f);
        }
    }

    protected static void ShowSideBars(float seconds) => PlaySystemThemeSiderBar.Current?.Show(seconds);

    public virtual void CheckUserCoins() => CheckCoinsPop.CheckCoinsOnSpin();

    public virtual void PlayBackgroundMusic()
    {
        if (!IsPlayBackgroundMusic)
        {
            IsPlayBackgroundMusic = true;
            RovavMusicPlayer.Instance?.PlayNormalBGM();
        }
        // Needed on the first call too: it sets the state to play, which takes away the condition
        // of a fade from the previous spin.
        BackgroundMusicUnPause();
    }

    /// <summary>A spin has ended: silence at once for a feature or a win, else after a while.</summary>
    public virtual void BackgroundMusicPauseController(SpinResult? spinResult)
    {
        if (spinResult is null || Session.IsInRespin())
        {
            return;
        }
        // One winning line is enough for a delay of 0; no free spins, no respin and HitLineWins of
        // 0 give 5 seconds.
        bool isAtOnce = spinResult.FreeSpinCount > 0 || Session.IsHitRespin() || spinResult.HitLineWins >= 1;
        StartRoutine(SetBackgroundMusicPause(isAtOnce ? 0 : MusicFadeSeconds));
    }

    public virtual IEnumerator SetBackgroundMusicPause(float delayTime)
    {
        // Set before the fade starts, because the fade's condition tests for this very state.
        backgroundMusicPlayState = BackgroundMusicPlayState.pause;
        yield return RovavMusicPlayer.Instance?.FadeOut(
            stays: 0, delayTime, () => backgroundMusicPlayState == BackgroundMusicPlayState.pause);
    }

    public virtual void BackgroundMusicUnPause()
    {
        backgroundMusicPlayState = BackgroundMusicPlayState.play;
        RovavMusicPlayer.Instance?.BackgroundMusicUnPause();
    }

    /// <summary>Whether this spin takes a bet.</summary>
    public virtual bool IsNeedIncreaseUserCoins() => !Session.HasReSpinLeft() && !IsInOwnGame;

    public virtual void ClearTotalWinLabel()
    {
        // Within a respin series the total stays on the bar.
        if (!Session.IsInRespin())
        {
            SpinTotalWinLabel.Instance?.Reset();
        }
    }

    public virtual void AddCoinsToUserUI()
    {
        // If the theme reports that what it shows isn't paid, and results exist, the label is
        // matched to the user's coins instead of counting up. A missing ThemeController gives
        // null, not false, and so takes the ordinary way.
        if (ThemeController.Instance?.HasPaidWhatItShows == false && Session.SpinResultList is not null)
        {
            UserCoinsLabel.Instance?.SyncBackedCoins(UserData.user.Coins);
            return;
        }
        // The amount is read from the total win label, not from the spin result, so that label
        // mustn't be reset before this point; a missing label adds 0.
        long wins = SpinTotalWinLabel.Instance?.TotalWins ?? 0;
        LumexDebug.Log("AddUserCoins" + wins);
        UserCoinsLabel.Instance?.AddCoins(wins, CountSeconds, 0, false);
    }

    public virtual void ShowFreeTriggerPanel(SpinResult result)
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        PlayBar?.ShowFreeTriggerPanel(result);
    }

    public virtual void RateUsOnSpinEnd(SpinResult? result)
    {
        if (string.IsNullOrEmpty(GameConfig.default_theme) && !Classes.IsBigWinPlayerV2())
        {
            RateUsPop.CheckRateUsPop();
        }
    }

    // The game doesn't use what follows; the names are given.

    public void SetBackgroundMusicPlayState(BackgroundMusicPlayState state) => backgroundMusicPlayState = state;
}
