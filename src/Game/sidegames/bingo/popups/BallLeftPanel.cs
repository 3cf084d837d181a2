namespace VELKPS.bingogame;

/// <summary>The balls are spent: the player may stay, or go back to earn more.</summary>
public sealed class BallLeftPanel : PopUpPanel
{
    protected override void OnCreate()
    {
        GameObject.Part<Button>("CloseBt").OnClick(Hide);
        GameObject.Part<Button>("BackGameBt").OnBingoClick(Manager.DestoryUIManager);
    }
}
