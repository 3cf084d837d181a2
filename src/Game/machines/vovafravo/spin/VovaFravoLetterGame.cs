namespace VELKRovav.vovafravo;

/// <summary>The respins of the letter game. They win nothing themselves: its prize is a win of its own afterwards.</summary>
public sealed class VovaFravoLetterGame(List<SpinResult> respins, VovaFravoSpinResult trigger)
    : SpinResultList(respins, respins.Count, app_version: 1)
{
    public VovaFravoSpinResult Prize { get; } = new(itemList: [])
    {
        bonus_wins = trigger.bonus_wins,
        TotalWins = trigger.TotalWins,
        WinType = WinType.BIG_WIN_120,
        jackpotGameAddCoins = true,
    };

    /// <summary>It comes some seconds after the last respin. Who counts it knows whether it has been shown.</summary>
    public override SpinResult GetWinToCome() => Prize;
}
