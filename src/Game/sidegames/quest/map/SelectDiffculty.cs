/*
 * Offers three difficulties with their total coins and stars, and sends the player's pick to the
 * server. A press stores the pick, which locks the three buttons, and starts a timer. A successful
 * reply to an open panel puts the server's difficulty in its place and starts the closing, and
 * Remove then hands it to the callback. A failed reply, or 20 seconds without one, sets the pick
 * back to NULL, so the player can choose again or leave.
 */
using VELKNet;
using VELKPS;

/// <summary>Lets the player choose the difficulty, once for the whole quest.</summary>
public sealed class SelectDiffculty : QuestPopup
{
    private const float CloseSeconds = .8f;

    /// <summary>Seconds without an answer after which the player may choose again, or leave.</summary>
    private const float Patience = 20;

    private static readonly (QuestDifficulty Difficulty, string Button, string Coins, string Stars)[] Choices =
    [
        (QuestDifficulty.EASY, "button_3", "text_3", "text_3 (1)"),
        (QuestDifficulty.MEDIUM, "button_4", "text_4", "text_4 (1)"),
        (QuestDifficulty.HARD, "button_5", "text_5 (1)", "text_5"),
    ];

    /// <summary>
    /// NULL while the player may choose or leave. Choose sets it together with the buttons, so the
    /// two agree.
    /// </summary>
    private QuestDifficulty select_diffculty;
    private Action<QuestDifficulty>? OnDestoryAction;

    /// <param name="action">Is called when the panel has closed with a difficulty that the server has
    /// confirmed.</param>
    public void SetAction(Action<QuestDifficulty> action) => OnDestoryAction = action;

    public void SelectQuestDifficulty(QuestDifficulty selectDifficulty)
    {
        LumexDebug.Log("SelectQuestDifficulty selectDifficulty=" + selectDifficulty);
        Choose(selectDifficulty);
        // OnResponse cancels this by the method's name. A success that comes after it has run is
        // still taken if the panel is open.
        CallLater(AllowChoice, Patience);
        ZodurAroruRirirez.SelectQuestDifficulty(Data.quest_id, selectDifficulty, OnResponse);
    }

    protected override void OnCreate()
    {
        foreach (var (difficulty, button, coins, stars) in Choices)
        {
            GameObject.SetText(coins, QuestText.Short(Data.GetTotalReward(difficulty)));
            GameObject.SetText(stars, QuestText.Short(Data.GetTotalStar(difficulty)));
            Listen(button, () => SelectQuestDifficulty(difficulty));
        }
        Listen("Button", () =>
        {
            if (select_diffculty == QuestDifficulty.NULL)
            {
                CloseIn(CloseSeconds);
            }
        });
        GameObject.SetAmount("text_1", Data.CurPhaseIndex);
        // The factor only shrinks: .8 scales the panel to .8, while 1.2 is cut to 1.
        GameObject.Part("bg").Scale *= Math.Min(1, DynamicAdaptation.GetScalePercentageX());
        QuestArt.Play("open", GameObject);
    }

    protected override void Remove()
    {
        base.Remove();
        if (select_diffculty != QuestDifficulty.NULL)
        {
            OnDestoryAction?.Invoke(select_diffculty);
        }
    }

    private void OnResponse(ReceiveMessage reply)
    {
        if (!reply.IsSucceed())
        {
            LumexDebug.LogError("SelectQuestDifficulty-recive-error");
        }
        // The panel may be gone or closing when the reply comes. Even a success then goes on to
        // the request for the quest's information below, so the choice isn't lost.
        bool isOpen = this != null && !IsClosing;
        if (isOpen && reply.IsSucceed())
        {
            LumexDebug.Log("SelectQuestDifficulty-recive,data=" + reply.Data?.ToJsonString());
            CancelCalls(nameof(AllowChoice));
            // The value isn't NULL after a choice, so the buttons stay locked while the panel
            // closes.
            Choose((QuestDifficulty)JsonUtil.GetInt(reply.Data, "difficulty"));
            CloseIn(CloseSeconds);
            return;
        }
        // The quest has ended, or the server has taken a choice that the map doesn't know of.
        ZodurAroruRirirez.GetQuestInformation();
        if (isOpen)
        {
            CancelCalls(nameof(AllowChoice));
            AllowChoice();
        }
    }

    private void AllowChoice() => Choose(QuestDifficulty.NULL);

    private void Choose(QuestDifficulty difficulty)
    {
        select_diffculty = difficulty;
        foreach (var choice in Choices)
        {
            GameObject.Part<Button>(choice.Button).IsInteractable = difficulty == QuestDifficulty.NULL;
        }
    }
}
