namespace VELKRovav.dizederur;

// A jackpot's own popup has counted its coins into the total already.

public class DizeDerurRespinSmallWinPlayer : DizeDerurSmallWinPlayer
{
    protected override long GetUncountedCoins() =>
        GetWinCoins() - (DizeDerurRespinSettlementBigWinPlayer.Instance?.jackpot_coins ?? 0);
}

public class DizeDerurRespinBigWinPlayer : BigWinAnimationPlayerV2
{
    protected override float MusicVolume => 1;

    protected override long GetUncountedCoins() =>
        GetWinCoins() - (DizeDerurRespinSettlementBigWinPlayer.Instance?.jackpot_coins ?? 0);
}
