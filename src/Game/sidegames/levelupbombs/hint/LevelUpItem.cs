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

    /// <summary>The experience that is still missing, and the coins of the next level, as they are written.</summary>
    private (long Experience, long Coins)? _shown;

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
        ShowNextLevel();
        // A promotion that has ended since the last profile takes its share of the reward away.
        MessageSender.Instance.Profile(reply =>
        {
            if (this != null && reply.IsSucceed())
            {
                UserData.user.UpdateNextLevelUpCoins(reply.Data);
            }
        });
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
        ShowNextLevel();
    }

    protected override void close()
    {
        if (closesWithClick)
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
        }
        GameObject.Destroy();
    }

    /// <summary>Automatic spins go on behind it.</summary>
    private void ShowNextLevel()
    {
        var user = UserData.user;
        (long Experience, long Coins) next = (user.NextLevelUpExp - user.Exp, user.NextLevelUpCoins);
        if (next == _shown)
        {
            return;
        }
        _shown = next;
        GameObject.SetAmount("reward_label", next.Coins);
        if (GameObject.Find("ex_label") is not null)
        {
            GameObject.SetAmount("ex_label", next.Experience);
        }
    }
}

public sealed class LevelUpItemBombs : LevelUpItem;

public sealed class LevelUpItemXpAndBombs : LevelUpItem;

public sealed class LevelUpItemXp() : LevelUpItem(closesWithClick: false);

public sealed class LevelUpItemExp : LevelUpItem;
