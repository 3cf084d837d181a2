/*
 * Chooses the reels for each form of the game, says which cells stay put, and stores, resumes and
 * collects a series. InitRespinData starts the stored state with the server's reply, and
 * OnRotationStoped moves it on after each respin or, at the last one, asks for the coins and
 * clears it. After a restart Check puts a stored series back into the session and lets
 * SwitchRespin rebuild the screen and spin on. The session, helper and play bar are shared objects
 * that must exist before these steps run.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>
/// Spins the machine, and keeps a series over a restart. All that a series wins, the lines of its first spin included,
/// is paid when it is collected.
/// </summary>
public class RararIduvThemeController : SceneThemeController
{
    private const float ResumeSeconds = 2;

    /// <summary>
    /// Null when no series is stored; set by InitRespinData or Check and dropped when the last
    /// respin stops.
    /// </summary>
    private RespinState? state;

    public static new RararIduvThemeController? Instance => ThemeController.Instance as RararIduvThemeController;

    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    private static RararIduvPlayBarUIController PlayBar => RararIduvPlayBarUIController.Instance!;

    private static string MachineName => ThemeManager.current_theme?.Name ?? "";

    /// <summary>Takes a stored series up again.</summary>
    public void Check()
    {
        if (RespinState.UnSerializer(MachineName) is not { } stored)
        {
            return;
        }
        // During free spins the record isn't even read. In both cases it is cleared, so the series
        // won't be offered again.
        if (Session.IsFreeSpin() || RararIduvSpinResultList.Restore(stored) is not { } list)
        {
            stored.Clear();
            return;
        }
        state = stored;
        Session.UpdateReSpinData(list);
        // Has to precede UpdateSpinResultData, which would otherwise count the stored respin as a
        // spin of the base game.
        Session._IsInRespin = true;
        var result = (RararIduvSpinResult)list.resultList[stored._ResultIndex];
        UpdateSpinResultData(result);
        OnSpinResult(result);
        // A respin's own list holds only what has just landed, but the rebuilt grid needs
        // everything so far: at index 2, the symbols of results 0, 1 and 2. The list's RespinBonus
        // was filled in its constructor and doesn't change with this.
        result.bonus_feature = list.GetBonusFeatures(stored._ResultIndex);
        StartRoutine(SwitchRespin(result, stored._RespinLeft));
        SpinTotalWinLabel.Instance?.SetLabelCoins(list.resultList[0].TotalWins);
    }

    public override void InitRespinData(ReceiveMessage receiveMessage) =>
        state = new RespinState(MachineName, receiveMessage.Data!);

    public override void UpdateSpinResultData(SpinResult? result)
    {
        // Bubbles belong to the base game, so respins and free spins must not reach the record.
        if (result is RararIduvSpinResult spin && !Session.IsInRespin() && !Session.IsFreeSpin())
        {
            Helper.spinRecord.Count(spin);
        }
        base.UpdateSpinResultData(result);
    }

    public override bool IsFreeOrHitFree(SpinResult? result) => Session.IsHitRespin() || base.IsFreeOrHitFree(result);

    /// <summary>
    /// Bonus symbols hold their cells during a series and in the spin that starts it; otherwise no
    /// cell is fixed.
    /// </summary>
    public override List<int> GetFixedUnitId(SpinResult result) =>
        Session.IsInRespin() || Session.IsHitRespin() ? PositionToUnitID(result.FindItemPositions(BonusId)) : [];

    public override void ReSetRotation()
    {
        // Must come before the swap, while Instance is still the controller that holds the
        // results. Free spins are then checked ahead of a newly hit series.
        RotationController.Instance?.PushAllResultIntoBackend();
        SetRotationController(
            Session.IsFreeSpin() ? Helper.InitFreePanel()
            : Session.IsHitRespin() ? Helper.InitRespinPanel()
            : Helper.InitNormalPanel());
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        base.OnRotationStoped(result);
        if (!Session.IsInRespin() || Session.SpinResultList is not { } list)
        {
            return;
        }
        if (Session.IsLastRespin())
        {
            // Set before the request goes out, since OnCollectRespond may take it back.
            HasPaidWhatItShows = true;
            SetCollectMsg(list);
            state?.Clear();
            state = null;
        }
        else
        {
            // The index follows from the respins left: with 6 results and 4 left it is 6 - 1 - 4 =
            // 1. Restore checks the same relation when it reads the record.
            state?.UpdateRespinState(
                PlayBar.respinRemainingCtr!.ReSpinLeft, list.resultList.Count - 1 - Session.ReSpinLeft);
        }
    }

    protected override void ParseQuest(JsonNode data) => ZevurOvodaData.Instance.ParseSpinQuestData2List(data, 0);

    /// <summary>
    /// Empty on purpose: the coins arrive through SetCollectMsg, and paying here too would count
    /// them twice.
    /// </summary>
    protected override void PaySeriesAtOnce(SpinResultList list)
    {
    }

    /// <summary>
    /// The answer may come when the session holds another series, or none, so this one is handed along.
    /// </summary>
    private void SetCollectMsg(SpinResultList list)
    {
        // Read once, so that a repeated request still names the machine of this series if the
        // current theme has changed.
        string machine = MachineName;
        Send();

        void Send() =>
            MessageSender.Instance.ColllectSpinCoins(
                list.RespinID, "respin", machine, list.TotalWins, OnCollectRespond);

        void OnCollectRespond(ReceiveMessage message)
        {
            // A timeout sends the same request again, with the same respin id and total.
            if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
            {
                Send();
            }
            else if (message.Code != 0)
            {
                HasPaidWhatItShows = false;
                LumexDebug.LogErrorFormat(
                    "Collect Respin Msg Error : respin_id : {0} ,user_id : {1} \n msg : {2}",
                    list.RespinID, UserData.user.GetUserID(), message.Msg);
            }
            else
            {
                LumexDebug.Log("collect_respin_coins Succeed");
                // A reply without coins counts as the full total. If 5,000 was expected and 4,800
                // came, the flag turns false and 4,800 is what gets taken.
                long paid = JsonUtil.GetLong(message.Data, "coins", list.TotalWins);
                HasPaidWhatItShows = paid == list.TotalWins;
                TakeCollected(paid);
            }
        }
    }

    private IEnumerator SwitchRespin(RararIduvSpinResult result, int respinsLeft)
    {
        // No press may start the respin early.
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.RespinChange);
        PlaySystemThemeSiderBar.Current?.Hide();
        Helper.SetLogoState(false);
        SetRotationController(Helper.InitRespinPanel());
        PlayBar.ShowRecoverRespinFrameAni();
        PlayBar.SwitchToGridRotation(result);
        rotation!.ResetResult(result);
        PlayBar.respinRemainingCtr!.Show(respinsLeft);
        PlayBar.ShowGridRotationPanel();
        // Only symbols in open rows count towards the locks. With 5 rows open these are grid rows
        // 3 to 7, since row 3 is the fifth from the bottom.
        PlayBar.CreateLock(result.bonus_feature.Count(bonus => result.IsOpen(bonus.position.Row)), isRecover: true);
        yield return Wait.Seconds(ResumeSeconds);
        StartSpin();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }
}
