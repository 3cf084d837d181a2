using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>The free game and the super game, which has its own music, panels and board.</summary>
public class ZevovuDadurFreeUILogicController : FreeUILogicController
{
    private bool isSuperFree;
    private bool _hasSpun;

    /// <summary>It holds until the base game is back, although the count is cleared with the last spin.</summary>
    public static bool IsSuperGame => Instance is ZevovuDadurFreeUILogicController { isSuperFree: true };

    private static ZevovuDadurHelper Helper => ZevovuDadurHelper.Shared;

    private static bool IsBingoRunning => ZevovuDadurBingoPanelController.Instance?.Bingo.IsRunning == true;

    /// <summary>The music begins when the balloons have passed, and not before.</summary>
    public override void InitFreespin() => StartRoutine(Begin());

    public override void OnRotationStart()
    {
        _hasSpun = true;
        base.OnRotationStart();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        base.OnResultAnimationFinished(result);
        if (Session.FreeSpinLeft() == 0 && Helper.IsSuperFree())
        {
            Helper.EndSuperFree();
        }
    }

    public override IEnumerator SettlementFreeSpinVovaPombar()
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinPanel);
        yield return Wait.Seconds(1);
        yield return base.SettlementFreeSpinVovaPombar();
    }

    public override IEnumerator CheckChooseRetrigger()
    {
        if (Session.RetriggerCount() == 0)
        {
            SetActionState(false);
            yield return ZevovuDadurHelper.SwitchScene(isSuperFree);
        }
        yield return base.CheckChooseRetrigger();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        isSuperFree = Helper.IsSuperFree();
        Helper.free_Bingo_reward = 0;
        ZevovuDadurBingoPanelController.Instance?.SwitchBingoPanelData();
        RovavMusicPlayer.Instance?.Stop();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ZevovuDadurSuperFreeBarController.Instance?.GameObject.Active = false;
    }

    private IEnumerator Begin()
    {
        yield return Wait.Seconds(1.5f);
        RovavMusicPlayer.Instance?.PlaySpecialBGM(isSuperFree ? "super_free_bgm" : "fg_bgm");
        RovavMusicPlayer.Instance?.SetVolumn(IsBingoRunning ? 0 : 1);
        if (Session.FreeSpinLeft() < 1 && !_hasSpun)
        {
            yield return CheckChooseRetrigger();
            yield break;
        }
        yield return Wait.Seconds(1);

        // A player who didn't wait has started the spins already, and an unfinished bingo comes first.
        yield return Wait.While(() => IsBingoRunning);
        SpinWhenReady(() => !_hasSpun);
    }
}
