namespace VELKRovav;

/// <summary>What a free game has won, on the newer framework. The base game comes back with it.</summary>
public class FreeStatementV2 : StatementPanel
{
    public override void OnClickButtonClick()
    {
        CheckCoins();
        base.OnClickButtonClick();
        ThemeControllerV2.Instance?.EndFreeGame();
    }
}
