using BestQuillo.numbers;

namespace VELKRovav.zarudarevov;

/// <summary>Offers bets of which most can be divided by three.</summary>
public class ZarudArevovThemeSession : ThemeSessionV2
{
    public override IBetConfig? CurThemeBetConfig() => new BetConfig_3();
}
