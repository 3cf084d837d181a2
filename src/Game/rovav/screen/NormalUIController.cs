using VELKModel;
using VELKPopup.checkcoins;
using VELKPopup.RateUs;

namespace VELKRovav;

/// <summary>
/// The screen of the base game on the newer framework: takes the bet off the coins and clears the last win.
/// </summary>
public class NormalUIController : UIController
{
    /// <summary>Seconds that the last win stays on the bar after the next spin has begun.</summary>
    private const float TotalWinStays = 0.5f;

    public bool IsAutoSpin { get; private set; }

    public override void Init()
    {
        base.Init();
        Session._IsFreeSpin = false;
        AC_EnterNormalGame?.Invoke();
        PlaySystemThemeSiderBar.Current?.Show(0.5f);
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        UserCoinsLabel.Instance?.StopAddCoins();
        if (RovavClasses.GetDefault()!.IsNewMode() && !Session.HasReSpinLeft())
        {
            RovavMusicPlayer.Instance?.PlayBackgroundMusic();
        }
        if (IsNeedIncreaseUserCoins())
        {
            CheckUserCoins();
            UserCoinsLabel.Instance?.AddCoins(-Session.TotalBets);
        }
        Session.EndNormalSpin();
        CallLater(ClearTotalWinLabel, TotalWinStays);
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        CancelCalls(nameof(ClearTotalWinLabel));
        ClearTotalWinLabel();
        base.OnRotationStoped(spinResult);
        SetBackGroundMusic(spinResult);
    }

    public virtual void CheckUserCoins() => CheckCoinsPop.CheckCoinsOnSpin();

    public virtual void SetBackGroundMusic(SpinResult? spinResult)
    {
        if (RovavClasses.GetDefault()!.IsNewMode() && !GetAutoStatus())
        {
            RovavMusicPlayer.Instance?.BackgroundMusicPauseController(spinResult, false);
        }
    }

    public virtual bool GetAutoStatus() => IsAutoSpin;

    /// <summary>Whether this spin takes a bet.</summary>
    public virtual bool IsNeedIncreaseUserCoins() => !Session.HasReSpinLeft();

    public virtual void ClearTotalWinLabel()
    {
        if (!Session.IsInRespin())
        {
            SpinTotalWinLabel.Instance?.Reset();
        }
    }

    // The game doesn't use what follows; the names are given.

    public virtual void SetAutoSpin(bool auto) => IsAutoSpin = auto;

    public virtual void RateUsOnSpinEnd(SpinResult? result)
    {
        if (string.IsNullOrEmpty(GameConfig.default_theme) && !RovavClasses.GetDefault()!.IsBigWinPlayerV2())
        {
            RateUsPop.CheckRateUsPop();
        }
    }
}
