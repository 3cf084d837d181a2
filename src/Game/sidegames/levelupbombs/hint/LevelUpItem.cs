using Rovav.Engine;
using VELKModel;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>What a press on the level bar opens. It fills those parts that its template has.</summary>
public abstract class LevelUpItem(bool closesWithClick = true) : Bubble
{
    private const int Order = 2000;

    protected override GameObject Body => GameObject.Part("bg");

    /// <summary>By the gifts' panel, after which it is still there.</summary>
    protected override bool IsCovered => Scenes.FindComponent<LevelUpBombs>() is not null;

    protected override void OnCreate()
    {
        base.OnCreate();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(Order);
        var user = UserData.user;
        GameObject.SetAmount("reward_label", user.NextLevelUpCoins);
        if (GameObject.Find("ex_label") is not null)
        {
            GameObject.SetAmount("ex_label", user.NextLevelUpExp - user.Exp);
        }
        if (GameObject.Find("level_up_btn") is not null)
        {
            GameObject.Bind("level_up_btn", () => LevelUpBombs.Open());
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
}

public sealed class LevelUpItemBombs : LevelUpItem;

public sealed class LevelUpItemXpAndBombs : LevelUpItem;

public sealed class LevelUpItemXp() : LevelUpItem(closesWithClick: false);

public sealed class LevelUpItemExp : LevelUpItem;
