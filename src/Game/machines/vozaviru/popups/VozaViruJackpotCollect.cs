namespace VELKRovav.vozaviru;

/// <summary>
/// A jackpot of a series. It is counted into the total at once, while its plate stands until the series is over.
/// </summary>
public class VozaViruJackpotCollect : VozaViruCollectPopup
{
    protected override float ClosingSeconds => .3f;

    public void Init(long coins, JackpotType jpType)
    {
        GameObject.Find(jpType.ToString().ToLowerInvariant())?.Active = true;
        Show(coins);
        SpinTotalWinLabel.Instance?.AddCoins(coins, 2, 0);
    }
}
