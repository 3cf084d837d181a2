using VELKCommon;
using VELKModel;
using VELKNet;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>What a press on the level bar opens. It fills those parts that its template has.</summary>
public abstract class LevelUpItem(bool closesWithClick = true) : Bubble
{
    private const int Order = 2000;

    private (bool Promotion, bool Boost) _running;

    protected override GameObject Body => GameObject.Part("bg");

    /// <summary>By the gifts' panel, after which it is still there.</summary>
    protected override bool IsCovered => Scenes.FindComponent<LevelUpBombs>() is not null;

    private static (bool Promotion, bool Boost) Running =>
        (UserData.bombsData.IsRunning, UserData.user.XpBoostEndTime > TimeUtils.GetCurrentTimeUnix());

    protected override void OnCreate()
    {
        base.OnCreate();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        _running = Running;
        var user = UserData.user;
        ShowReward();
        // A promotion that has ended since the last profile takes its share of the reward away.
        MessageSender.Instance.Profile(reply =>
        {
            if (this != null && reply.IsSucceed())
            {
                user.UpdateNextLevelUpCoins(reply.Data);
                ShowReward();
            }
        });
        if (GameObject.Find("ex_label") is not null)
        {
            GameObject.SetAmount("ex_label", user.NextLevelUpExp - user.Exp);
        }
        if (GameObject.Find("level_up_btn") is not null)
        {
            GameObject.Bind("level_up_btn", () => LevelUpBombs.Open());
        }
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_running != Running)
        {
            // What it says no longer holds.
            GameObject.Destroy();
        }
    }

    protected override void close()
    {
        if (closesWithClick)
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
        }
        GameObject.Destroy();
    }

    private void ShowReward() => GameObject.SetAmount("reward_label", UserData.user.NextLevelUpCoins);
}

public sealed class LevelUpItemBombs : LevelUpItem;

public sealed class LevelUpItemXpAndBombs : LevelUpItem;

public sealed class LevelUpItemXp() : LevelUpItem(closesWithClick: false);

public sealed class LevelUpItemExp : LevelUpItem;
