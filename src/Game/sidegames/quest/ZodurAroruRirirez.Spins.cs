using System.Collections;
using System.Text.Json.Nodes;
using VELKPS;
using VELKPurchase;
using VELKPurchaseConfirm;
using VELKRovav;

// This part decides when a machine shows what a spin has brought the quest.
public sealed partial class ZodurAroruRirirez
{
    private readonly List<IEnumerator> waitList_stoped = [];
    private readonly List<IEnumerator> waitList_Finished = [];

    /// <summary>What waits for the end of a big win, a series or a free game.</summary>
    private readonly List<IEnumerator> waitList_UpdateQuestPercent = [];

    private static List<QuestEntrance> Entries => PlaySystemThemeSiderBar.Current?.GetQuestEntrances() ?? [];

    /// <summary>
    /// A routine that shows the machine's reward. It ends with the machine, since its panel sends the player home.
    /// </summary>
    public static IEnumerator CheckAllTask()
    {
        LumexDebug.Log("CheckAllTask");
        var panel = QuestArt.Create("quest__prefabs__excellect_finished")?.Add<ThemeTask_Complete>();
        yield return Wait.While(() => panel != null);
    }

    /// <summary>
    /// A routine that offers to finish the machine for money. The machine waits for the purchase too.
    /// </summary>
    public static IEnumerator ShowStagePass()
    {
        LumexDebug.Log("stage pass");
        var offer = QuestArt.Create("quest__prefabs__pop__toohard_pop")?.Add<ZevurOvodaStagePass>();
        yield return Wait.While(() => offer != null || Purchase.Instance.IsPurchasing
            || Scenes.FindComponent<LoadingImage>() is not null
            || Scenes.FindComponent<QuestStagePassPurchaseConfirm>() is not null);
    }

    public override IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult)
    {
        if (spinResult is null || PlaySystemThemeSiderBar.Current?.GetQuestEntrance() is null)
        {
            return null;
        }
        ClearWaitLists();
        ThemeTask_Sidebar.Instance?.HideDescribe();
        // The first entry's panel may end with the machine, so the others must have refreshed before it.
        foreach (var (index, entry) in Entries.Index().Reverse())
        {
            entry.OnSpinResult(spinResult, waitList_stoped, waitList_Finished, waitList_UpdateQuestPercent, index);
        }
        return null;
    }

    public override IReadOnlyList<IEnumerator>? OnSpinStoped(SpinResult? spinResult) => Take(waitList_stoped);

    public override IReadOnlyList<IEnumerator>? OnSpinFinished()
    {
        // Some machines tell the end of a spin while a game of their own is still open.
        if (UILogicController.BlockSpinObjectList.Exists(blocker => blocker != null))
        {
            waitList_UpdateQuestPercent.AddRange(Take(waitList_Finished) ?? []);
        }
        return Take(waitList_Finished);
    }

    /// <summary>A big win may end in the middle of a feature, or after the next automatic spin has begun.</summary>
    public override IReadOnlyList<IEnumerator>? OnUpdateQuestPercent() =>
        OpenMachine.IsBetweenSpins ? Take(waitList_UpdateQuestPercent) : null;

    /// <summary>A win has been celebrated: the quest's display may show what it brought.</summary>
    /// <param name="delayTime">In seconds.</param>
    public void UpdateQuestPercent(float delayTime) => StartRoutine(Refresh(delayTime));

    /// <summary>
    /// A free game is traded for coins or ends in a way of its own. What is due shows when the machine rests.
    /// </summary>
    public void HandleSpecialFreeSpin()
    {
        LumexDebug.Log("HandleSpecialFreeSpin ,time=" + Time.Now);
        waitList_UpdateQuestPercent.Clear();
        waitList_UpdateQuestPercent.AddRange(Entries.Select(entry => entry.RefreshProcess()));
        if (Entries.Count > 0 && Data.IsReadyCollect())
        {
            waitList_UpdateQuestPercent.Add(CheckAllTask());
        }
    }

    /// <summary>A choice or a pick may bring the tasks on, too.</summary>
    /// <param name="data">The reply's.</param>
    public void TakePrize(JsonNode? data)
    {
        if (JsonUtil.GetJsonData(data, "quest") is not null)
        {
            Data.ParseSpinQuestData2List(data, 0);
            HandleSpecialFreeSpin();
        }
    }

    public void ClearWaitLists()
    {
        waitList_stoped.Clear();
        waitList_Finished.Clear();
        waitList_UpdateQuestPercent.Clear();
    }

    /// <summary>Not every feature ends with a panel that tells of it, such as a series without a big win.</summary>
    protected override void OnUpdate()
    {
        if (waitList_UpdateQuestPercent.Count > 0 && OpenMachine.IsBetweenSpins && !OpenMachine.IsInTransition)
        {
            UILogicController.AC_OnUpdateQuestPercent?.Invoke();
        }
    }

    private static IEnumerator[]? Take(List<IEnumerator> waitList)
    {
        var routines = waitList.Count > 0 ? waitList.ToArray() : null;
        waitList.Clear();
        return routines;
    }

    private static IEnumerator Refresh(float delayTime)
    {
        LumexDebug.Log("WaitForQuest->AC_OnUpdateQuestPercent,time=" + Time.Now);
        yield return Wait.Seconds(delayTime);
        LumexDebug.Log("WaitForQuest->AC_OnUpdateQuestPercent,time=" + Time.Now);
        UILogicController.AC_OnUpdateQuestPercent?.Invoke();
    }
}
