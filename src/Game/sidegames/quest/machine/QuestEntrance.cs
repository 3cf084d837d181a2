using System.Collections;
using VELKModel;
using VELKRovav;

namespace VELKPS;

/// <summary>The machine quest in the side bar: the number of the machine's tasks, and their mean progress.</summary>
public sealed class QuestEntrance : SideBarEntrance
{
    private const int BigWinRatio = 10;

    /// <summary>The stage pass is offered once in a visit, after so many paid spins.</summary>
    private const int SpinsToOffer = 50;

    /// <summary>The player's count of spins at which the pass is offered.</summary>
    private long needSpinTimes = UserData.user.Spin_times + SpinsToOffer;

    public event Action? Event_OnClick;

    public event Action? Event_OnRefreshProcess;

    public static IReadOnlyList<Quest> themeQuests => ZevurOvodaData.Instance.GetTaskList();

    protected override string Logo => "logo_03";

    protected override float Progress => GetCurTaskProcess();

    public static float GetCurTaskProcess() =>
        themeQuests.Count == 0 ? 0 : themeQuests.Average(quest => quest.Progress);

    public override void Init()
    {
        base.Init();
        GameObject.SetAmount("count", themeQuests.Count);
    }

    public override void OnClick() => Event_OnClick?.Invoke();

    /// <summary>Queues what the spin has made due for the moment at which it doesn't give a win away.</summary>
    /// <param name="index">A portrait bar has two entries, of which only the first opens panels.</param>
    public void OnSpinResult(
        SpinResult spinResult,
        List<IEnumerator> waitList_stoped,
        List<IEnumerator> waitList_Finished,
        List<IEnumerator> waitList_UpdateQuest,
        int index)
    {
        // Each spin of a feature queues anew what waits for its end, since some features end without a last spin.
        bool isDelayed = OpenMachine.HasMoreToPlay || spinResult.HasFreeSpin() || spinResult.WinRatio >= BigWinRatio;
        (isDelayed ? waitList_UpdateQuest : waitList_stoped).Add(RefreshProcess());
        if (index == 0 && FindPanel() is { } panel)
        {
            (isDelayed ? waitList_UpdateQuest : waitList_Finished).Add(panel);
        }
        bool isCompleted = ZevurOvodaData.Instance.IsReadyCollect();
        LumexDebug.LogFormat("OnSpinResult IsCompleted = {0},index = {1}", isCompleted, index);
        LumexDebug.LogFormat("OnSpinResult Finished count = {0},UpdateQuest count = {1}", waitList_Finished.Count,
            waitList_UpdateQuest.Count);
    }

    /// <summary>A routine of one step, so that it can wait in a list.</summary>
    public IEnumerator RefreshProcess()
    {
        FillMeter();
        Event_OnRefreshProcess?.Invoke();
        yield break;
    }

    protected override void OnDestroy() => ZodurAroruRirirez.Instance?.ClearWaitLists();

    private IEnumerator? FindPanel()
    {
        var data = ZevurOvodaData.Instance;
        if (data.IsReadyCollect())
        {
            return ZodurAroruRirirez.CheckAllTask();
        }
        return UserData.user.Spin_times >= needSpinTimes && data.quest_pass_payments is not null ? OfferPass() : null;
    }

    /// <summary>An offer that the next spin pushes out of its list is queued again.</summary>
    private IEnumerator OfferPass()
    {
        needSpinTimes = long.MaxValue;
        yield return ZodurAroruRirirez.ShowStagePass();
    }
}
