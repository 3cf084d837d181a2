using System.Collections;
using Rovav.Engine;
using VELKPS;
using VELKRovav;

/// <summary>The machine quests' side game.</summary>
public sealed class ZodurAroruRirirez : PlaySystem<ZodurAroruRirirez>
{
    /// <summary>A win has been celebrated: the quest's display may show what it brought.</summary>
    /// <param name="delayTime">In seconds.</param>
    public void UpdateQuestPercent(float delayTime) => StartRoutine(Refresh(delayTime));

    private static IEnumerator Refresh(float delayTime)
    {
        LumexDebug.Log("WaitForQuest->AC_OnUpdateQuestPercent,time=" + Time.Now);
        yield return Wait.Seconds(delayTime);
        LumexDebug.Log("WaitForQuest->AC_OnUpdateQuestPercent,time=" + Time.Now);
        UILogicController.AC_OnUpdateQuestPercent?.Invoke();
    }
}
