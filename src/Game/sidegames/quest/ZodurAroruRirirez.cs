using System.Collections;
using VELKAss;
using VELKFunction.Lobby;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKRovav;

/// <summary>The machine quest's side game. This part talks to the server and opens the quest from the lobby.</summary>
public sealed partial class ZodurAroruRirirez : PlaySystem<ZodurAroruRirirez>
{
    /// <summary>Squarer screens than this get the guide's narrow form.</summary>
    private const float NarrowRatio = 1.4f;

    /// <summary>In seconds, for the quest's state, which tells whether an invitation is due.</summary>
    private const float LongestWait = 5;

    /// <summary>The player and the quest that he was invited to last.</summary>
    private const string InvitedKey = "quest_invitation";

    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    public static void GetQuestInformation(Action? callBack = null)
    {
        LumexDebug.Log("GetQuestInformation-send");
        MessageSender.Instance.GetQuestInformation(reply =>
        {
            LumexDebug.Log("GetQuestInformation-recive");
            if (!reply.IsSucceed())
            {
                LumexDebug.LogError("GetQuestInformation-recive-error");
                return;
            }
            Data.ParseQuestInformation(reply.Data);
            callBack?.Invoke();
        });
    }

    /// <param name="callBack">Gets the reply whatever its code.</param>
    public static void SelectQuestDifficulty(int quest_id, QuestDifficulty difficulty, MessageCallback callBack)
    {
        LumexDebug.Log("SelectQuestDifficulty-send");
        MessageSender.Instance.SelectQuestDifficulty(quest_id, (int)difficulty, reply =>
        {
            LumexDebug.Log("SelectQuestDifficulty-recive");
            callBack(reply);
        });
    }

    public static bool IsResReady() => ResourcesLoaderPool.ZevurOvoda?.IsFinished() == true;

    /// <summary>A routine that loads the quest's package and opens the map.</summary>
    public static IEnumerator OpenQuest()
    {
        yield return QuestArt.Load();
        OpenMap();
    }

    /// <returns>None while the package is still loading, and when there is no quest or its map is open.</returns>
    public static ZevurOvodaCtr? OpenMap()
    {
        if (!IsResReady() || Scenes.FindComponent<ZevurOvodaCtr>() is not null)
        {
            return null;
        }
        if (Data.HasMap)
        {
            return QuestArt.Create(QuestArt.Map)?.Add<ZevurOvodaCtr>();
        }
        PlatformHelper.GetPlatformHelper().Toast("The quest can't be opened now. Please try again.");
        GetQuestInformation();
        return null;
    }

    /// <summary>
    /// A routine that invites the player to a quest that he hasn't begun, once, and waits for his answer. A machine that
    /// is finished already leads straight to the map, and the routine waits until that is closed.
    /// </summary>
    public static IEnumerator ShowQuestGuide()
    {
        if (Data.QuestComplete || LobbyInfoData.GetInstance().quest?.IsShow() != true || GameManager.login_lobby != 0)
        {
            yield break;
        }
        double patience = Time.RealNow + LongestWait;
        yield return Wait.Until(() => Data.HasMap || Time.RealNow >= patience);
        // Each player's quests are counted from 1.
        string quest = $"{UserData.user.Id}/{Data.quest_id}";
        bool isInvited = !Data.HasMap || Data.HasBegun || Settings.GetString(InvitedKey) == quest;
        if (isInvited && !Data.IsReadyCollect())
        {
            yield break;
        }
        yield return QuestArt.Load();
        if (Data.IsReadyCollect())
        {
            var map = OpenMap();
            yield return Wait.While(() => map != null);
        }
        else if (IsResReady() && Scenes.FindComponent<ZevurOvodaCtr>() is null)
        {
            bool isNarrow = DynamicAdaptation.GetScreeRatio() < NarrowRatio;
            var guide =
                QuestArt.Create(isNarrow ? "quest__prefabs__guide_2" : "quest__prefabs__guide")?.Add<ZevurOvodaGuide>();
            Settings.SetString(InvitedKey, quest);
            ForgetLastVoyage();
            yield return Wait.While(() => guide != null);
        }
    }

    /// <summary>The player knows of the present voyage, so nobody tells him any more that the last one is over.</summary>
    public static void ForgetLastVoyage() => NewsTeller.ForgetGame("quest");

    /// <summary>The pass has finished the machine, so the player goes back to the map.</summary>
    public static void ShowStagePassPurchaseSuccess()
    {
        LumexDebug.Log("ShowStagePassPurchaseSuccess");
        TopBarUIController.Instance?.HomeOnClick();
    }

    /// <summary>Another player may have signed in.</summary>
    public override void InitData()
    {
        Data.ForgetMachine();
        Data.ClearRecord();
        ThemeManager.GetInstance().questID = 0;
        ThemeManager.GetInstance().ClearEnterThemeType();
    }

    protected override void OnDestroy() => QuestArt.Release();
}
