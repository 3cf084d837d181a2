using System.Collections;
using VELKModel;
using VELKNet;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// Spins the machine, and keeps a series over a restart, which then plays from its first respin. A series is collected
/// by itself as soon as it ends; one that a free spin has started is paid with the free game.
/// </summary>
public class ZovarededUruzeruriThemeController : HoldThemeController
{
    /// <summary>The free game starts its own spins a little later, unless a respin is under way.</summary>
    private const float ResumeSeconds = 1;

    private RespinState? state;

    public static new ZovarededUruzeruriThemeController? Instance =>
        ThemeController.Instance as ZovarededUruzeruriThemeController;

    private static ZovarededUruzeruriHelper Helper => ZovarededUruzeruriHelper.Instance!;

    private static string MachineName => ThemeManager.current_theme?.Name ?? "";

    /// <summary>Takes a stored series up again. All that it wins has been counted when it was won.</summary>
    public void Check()
    {
        if (RespinState.UnSerializer(MachineName) is not { } stored)
        {
            return;
        }
        if (Helper.GetRespinHitInFree() != IsFree || Restore(stored) is not { } list)
        {
            stored.Clear();
            return;
        }
        state = stored;
        var first = list.resultList[0];
        (Session.SpinResultList, Session.ReSpinCount) = (list, list.RespinCount);
        (Session.SpinResult, Session.ReSpinLeft, Session._IsInRespin) = (first, first.RespinLeft, true);
        Session.FixedUnitID = GetFixedUnitId(first);
        Helper.Resume(first);
        UILogicController.Instance!.SwitchToGridRotation(first);
        TopBarUIController.Instance?.SetHomeStatus(false);
        SpinTotalWinLabel.Instance?.SetLabelCoins(IsFree ? Session.TotalWins - list.TotalWins : 0);
        StartRoutine(Resume());
    }

    public override void InitRespinData(ReceiveMessage receiveMessage)
    {
        state = new RespinState(MachineName, receiveMessage.Data!);
        Helper.SetRespinHitInFree(IsFree);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        if (Session.IsHitRespin())
        {
            Helper.respinHitResult = result;
        }
        base.OnSpinResult(result);
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        Helper.DestroySpeedUpDarkPanel();
        base.OnRotationStoped(result);
        if (!Session.IsLastRespin())
        {
            return;
        }
        if (!IsFreeOrHitFree(null) && Session.SpinResultList is { } list)
        {
            HasPaidWhatItShows = true;
            SetCollectMsg(list.RespinID, list.TotalWins, MachineName);
        }
        state?.Clear();
        state = null;
    }

    /// <summary>
    /// What the server answers to the claim of a series. By then the session may hold another one, or none.
    /// </summary>
    /// <param name="shown">The coins that the player has been shown.</param>
    public void OnCollectRespond(ReceiveMessage message, int respin_id, long shown, string machine)
    {
        if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
        {
            SetCollectMsg(respin_id, shown, machine);
        }
        else if (message.Code != 0)
        {
            HasPaidWhatItShows = false;
            LumexDebug.LogErrorFormat(
                "Collect Respin Msg Error : respin_id : {0} ,user_id : {1} \n msg : {2}",
                respin_id, UserData.user.GetUserID(), message.Msg);
        }
        else
        {
            LumexDebug.Log("collect_respin_coins Succeed");
            long paid = JsonUtil.GetLong(message.Data, "coins");
            HasPaidWhatItShows = paid == shown;
            TakeCollected(paid);
        }
    }

    protected override IEnumerable<Position> FindHeldCells(SpinResult result) =>
        [.. base.FindHeldCells(result), .. result.FindItemPositions(BONUS_ID_2)];

    protected override void PaySeriesAtOnce(SpinResultList list)
    {
    }

    protected override void LogFailure(ReceiveMessage message)
    {
        base.LogFailure(message);
        if (IsFree)
        {
            LumexDebug.LogErrorFormat(
                "Receive Error, cmd:{0}, msg:{1},freespin_id:{2},freespin_count:{3},freespin_left:{4}",
                message.Cmd, message.Msg, Session._FreeSpinInfo.GetCurFreeSpinId(), Session.FreeSpinCount(),
                Session.FreeSpinLeft());
        }
    }

    /// <summary>None for a text that is damaged or that holds no respin.</summary>
    private static SpinResultList? Restore(RespinState stored)
    {
        try
        {
            return stored.GetSpinResultList() is { } data
                && new SpinResultList(data) is { resultList: [{ RespinLeft: > 0 }, _, ..] } list
                ? list
                : null;
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            return null;
        }
    }

    private void SetCollectMsg(int respin_id, long coins, string machine) => MessageSender.Instance.ColllectSpinCoins(
        respin_id, "respin", machine, coins, reply => OnCollectRespond(reply, respin_id, coins, machine));

    private IEnumerator Resume()
    {
        // No press may start the respin early.
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.RespinChange);
        yield return Wait.Seconds(ResumeSeconds);
        yield return Wait.While(() => isOpen);
        StartSpin();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }
}
