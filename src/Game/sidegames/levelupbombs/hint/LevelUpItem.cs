using System.Numerics;
using Rovav.Engine;
using VELKModel;
using VELKPS;

namespace VELKRovav.levelupbombs;

/// <summary>
/// What a press on the level bar opens, until the next press, which also does what it would do without it. It fills those
/// parts that its template has.
/// </summary>
public abstract class LevelUpItem(bool closesWithClick = true) : Component, ITouchFilter
{
    private const int Order = 2000;

    /// <summary>A press beside the bubble has begun.</summary>
    private bool _isLeft;

    public bool CatchesTouch(Vector2 position) => GameObject.Part("bg").Contains(position);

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

    protected override void OnUpdate()
    {
        // The gifts' panel lies over it, and it is still there afterwards.
        _isLeft |= Pointer.WasPressed && !CatchesTouch(Pointer.Position)
            && Scenes.FindComponent<LevelUpBombs>() is null;
        if (_isLeft && Pointer.WasReleased)
        {
            Close();
        }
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
