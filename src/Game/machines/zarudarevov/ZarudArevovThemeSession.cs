using BestQuillo.numbers;

namespace VELKRovav.zarudarevov;

/// <summary>Offers the bets that can be divided by three.</summary>
public class ZarudArevovThemeSession : ThemeSessionV2
{
    public override IBetConfig? CurThemeBetConfig() => new BetConfig_3();
}
