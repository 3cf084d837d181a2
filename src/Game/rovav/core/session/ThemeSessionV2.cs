namespace VELKRovav;

/// <summary>The session of a machine on the newer framework: jackpots are part of the results' totals.</summary>
public class ThemeSessionV2 : ThemeSession
{
    public override void UpdateData(SpinResult spinResult)
    {
        TakeResult(spinResult);
        TotalWins += spinResult.TotalWins;
        LumexDebug.LogFormat("this.TotalWins {0},spinResult.TotalWins {1}", TotalWins, spinResult.TotalWins);
        EventLogger.LogSpinEvent(SpinTimes);
    }

    public override void UpdateReSpinData(SpinResultList spinResultList)
    {
        SpinResultList = spinResultList;
        ReSpinCount = spinResultList.RespinCount;
        TotalWins += spinResultList.TotalWins;
    }

    // The game doesn't use what follows; the names are given.

    public static new ThemeSessionV2? Instance => ThemeSession.Instance as ThemeSessionV2;
}
