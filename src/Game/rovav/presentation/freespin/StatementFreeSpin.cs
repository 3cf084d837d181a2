/*
 * Removes the fixed images from the view before the panel is set up. Collecting checks the coins,
 * counts them into the player's label and lets the base handle the press; only then is the total
 * registered for a celebration.
 */
namespace VELKRovav;

/// <summary>What a free game has won, on the older framework.</summary>
public class StatementFreeSpin : StatementPanel
{
    private const float BigWinDelay = 1;
    private const float CoinsSeconds = 2;

    public override void Init()
    {
        RotationController.Instance?.PushAllResultIntoBackend();
        Scenes.FindComponent<TopViewPort>()?.DestroyFixedItemImages();
        base.Init();
    }

    protected override void Collect()
    {
        OnClickButtonClick();
        RegisterBigWinEvent();
    }

    public override void OnClickButtonClick()
    {
        LumexDebug.Log("上方显示栏" + UserCoinsLabel.Instance?.UserCoins);
        LumexDebug.Log("上方显示栏位置" + TopBarUIController.Instance?.GameObject.Name);
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, CoinsSeconds, 0, false);
        base.OnClickButtonClick();
    }

    /// <summary>
    /// Whether the total is big enough is decided there, by its ratio to the bet.
    /// </summary>
    public virtual void RegisterBigWinEvent() => FreeSpinBigWinSettlement.RegisterBigWin(this, coins, BigWinDelay);
}
