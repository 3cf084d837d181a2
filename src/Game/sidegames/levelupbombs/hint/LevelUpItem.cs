using Rovav.Engine;
using VELKModel;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>
/// What a press on the level bar opens, until the next press. It fills those parts that its template has.
/// </summary>
public abstract class LevelUpItem(bool closesWithClick = true) : Component
{
    private const int Order = 2000;

    protected override void OnCreate()
    {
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
        Get<Button>()!.Clicked += Close;
    }

    private void Close()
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
