namespace VELKRovav;

/// <summary>What a free game has won, on the newer framework. The base game comes back with it.</summary>
public class FreeStatementV2 : StatementPanel
{
    public override void OnClickButtonClick()
    {
        CheckCoins();
        base.OnClickButtonClick();
        if (ThemeControllerV2.Instance is { } controller)
        {
            controller.ChangeScene(
                new ThemeState { themeScene = GameType.Normal, spinResult = controller._themeState?.spinResult });
        }
        Session.ClearFreeSpin();
    }
}
