using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;

namespace VELKRovav.rorevudodid;

/// <summary>The base game, which applies for a super game when the pig has reached a bank.</summary>
public class RorevUdodidNormalUILogicController : NormalUILogicController
{
    private static RorevUdodidHelper Helper => RorevUdodidHelper.Instance!;

    private static RorevUdodidSpinRecord Record => Helper.rorevUdodidSpinRecord;

    protected override void OnEnable()
    {
        Helper.isSuperFreeSpin = Session._IsFreeSpin = false;
        RotationController.Instance?.DestroyContainers();
        RotationController.Instance?.Initialize();
        Helper.InitMapProgressBar();
        Helper.DestroyEachPigWinPanel();
        base.OnEnable();
        ShowWinningSpin();
        EnterSuperFree();
    }

    /// <summary>
    /// Neither the player nor a run of auto spins may start while the map or a super game has the screen.
    /// </summary>
    public override IEnumerator ActionChain()
    {
        SetActionState(false);
        while (Helper.auto_open_map || Helper.isSuperFreeSpin)
        {
            yield return null;
        }
        yield return base.ActionChain();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        // Free spins of the same spin go first, and the super game follows when the base game is back.
        bool isSuperNext = result?.HasFreeSpin() != true && Helper.IsMatchSuperFreeCondition();
        if (isSuperNext)
        {
            BottomBar?.SetAutoSpin(false);
        }
        base.OnResultAnimationFinished(result);
        if (isSuperNext)
        {
            EnterSuperFree();
        }
    }

    private void EnterSuperFree()
    {
        if (!Helper.IsMatchSuperFreeCondition())
        {
            return;
        }
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
        (Helper.next_Point, Helper.isSuperFreeSpin) = (Record.feature_Hit_Count, true);
        Helper.SetOpenMapBtnState(false);
        BottomBar?.SetAutoSpin(false);
        ApplyForSuperFree();
    }

    private void ApplyForSuperFree() => this.SendAction(
        "super_free",
        new JsonObject
        {
            ["avg_bet"] = Record.AverageOrPresentBet,
            ["conditions"] = new JsonArray([.. Record.WonConditions.Select(name => (JsonNode)name)]),
            ["free_index"] = MapPoints.SectionOf(Record.feature_Hit_Count),
        },
        OnSuperFreeReply);

    public void OnSuperFreeReply(ReceiveMessage reply)
    {
        if (reply.Code != 0)
        {
            GiveUpSuperFree();
            return;
        }
        Record.SetFinishedState(false);
        var result =
            new RorevUdodidSpinResult(itemList: []) { FreeSpinId = JsonUtil.GetInt(reply.Data, "free_spin_id") };
        result.SetFreeSpinCount(JsonUtil.GetInt(reply.Data, "free_spin_count"));
        // The last spin's win is paid already and must not count into the game's total.
        Session.EndNormalSpin();
        Session.BuildFreeSpin(result);
        Helper.TakeSuperGame(JsonUtil.GetJsonData(reply.Data, "extra"));
        StartRoutine(OpenSuperFreeStartPanel(result.FreeSpinCount, reply.Data));
    }

    private static void GiveUpSuperFree()
    {
        Record.FinishSection();
        (Helper.next_Point, Helper.isSuperFreeSpin) = (RorevUdodidHelper.NoPoint, false);
        Helper.RefreshMapProgressBar();
        Helper.SetOpenMapBtnState(true);
        AnimationChain.GetInstance()?.ResetAnimationState();
        BottomBar?.CancelAutoSpin();
    }

    private static IEnumerator OpenSuperFreeStartPanel(int free_count, JsonNode? data)
    {
        yield return Wait.Seconds(2);
        PlaySystemThemeSiderBar.Current?.Hide();
        Props.OpenPanel("super_freespin_start").Add<RorevUdodidSuperFreespinStartPanel>()
            .SetData(free_count, JsonUtil.GetJsonData(data, "extra"));
    }
}
