namespace VELKRovav.vedererud;

/// <summary>High Roller: coins and jackpots on held symbols.</summary>
public class VederErudRovavClasses : RovavClassesV2
{
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override int GetMultiplier(long totalBet) => 50;

    public override ThemeConfigData GetThemeConfigData() => new VederErudThemeConfigData();
}
