/*
 * Shows the total reward, and writes the phase and the countdown into parts of the whole screen,
 * which it reaches through the ZevurOvodaCtr above it. SetTotalReward redraws on each Informed
 * event, and OnUpdate calls it when the difficulty differs from the one last drawn.
 */
using VELKPS;

/// <summary>The board with the whole quest's reward. It also writes the screen's phase and time.</summary>
public sealed class ZevurOvodaTitle : Component
{
    private const float WideScale = .75f;
    private const float BoardX = 6;

    private QuestDifficulty difficulty;

    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    private GameObject Root => GameObject.GetInParents<ZevurOvodaCtr>()!.GameObject;

    public void SetTotalReward()
    {
        difficulty = Data.difficulty;
        // Hides the board by its alpha, so the object stays active until a difficulty is chosen.
        GameObject.GetOrAdd<CanvasGroup>().Alpha = difficulty == QuestDifficulty.NULL ? 0 : 1;
        GameObject.SetAmount("total_reward", Data.GetTotalReward());
        Root.SetAmount("Text_number", Data.GetCurrentPhaseIndex());
    }

    protected override void OnCreate()
    {
        GameObject.Scale *= DynamicAdaptation.IsWiderThanStandard() ? WideScale : 1;
        GameObject.Position = GameObject.Position with { X = BoardX };
        SetTotalReward();
        QuestCountdown.Show(Root.Part<Text>("day_left"), "days left");
        Data.Informed += SetTotalReward;
    }

    protected override void OnUpdate()
    {
        if (difficulty != Data.difficulty)
        {
            SetTotalReward();
        }
    }

    /// <summary>
    /// Data is shared and outlives the board, so it must not keep calling a destroyed one.
    /// </summary>
    protected override void OnDestroy() => Data.Informed -= SetTotalReward;
}
