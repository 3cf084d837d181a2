namespace VELKRovav.vozaviru;

/// <summary>A jackpot of a series. It is counted into the total at once, and its meter runs on.</summary>
public class VozaViruJackpotCollect : VozaViruCollectPopup
{
    protected override float ClosingSeconds => .3f;

    public void Init(JackpotType jpType)
    {
        GameObject.Find(jpType.ToString().ToLowerInvariant())?.Active = true;
        long coins = ThemeSession.Instance.SpinResultList?.jackpotWinList.Find(win =>
            win.jackpotType == jpType)?.coins ?? 0;
        Show(coins);
        SpinTotalWinLabel.Instance?.AddCoins(coins, 2, 0);
        JackpotMoment.ShowOverPanel(GameObject, jpType, coins);
    }
}
