namespace VELKRovav;

/// <summary>Shows a jackpot won without a series. The win that follows counts its coins with the others.</summary>
public class LinkJackpotPlayer : ThemeJackpotPlayer
{
    public override long GetWinCoins() => 0;
}
