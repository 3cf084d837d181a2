global using ZaraDeVavivereJackpotType = VELKRovav.StarJackpotType;

using System.Text.Json.Nodes;

namespace VELKRovav.zaradevavivere;

// These differ from the common classes by a line or two.

public class ZaraDeVavivereFreeSpinBigWinSettlement : FreeSpinBigWinSettlement;

public class ZaraDeVaviverePlayingScene : PlayingScene
{
    /// <summary>
    /// The sign and the jackpots fill the screen, so in a narrow window all of it shrinks towards the middle.
    /// </summary>
    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        playTF.Size = playTF.Size with { X = DynamicAdaptation.BASE_1280 };
        base.ScreenAdaptation(themeConfig, playTF);
        playTF.Position = playTF.Position with { X = playTF.Position.X * playTF.Scale.X };
    }
}

public class ZaraDeVavivereRotationUnitHelper : RotationUnitHelper02
{
    public override bool IsSpeedUp(SpinResult? result, int column) =>
        !ZaraDeVavivereMiniGameController.IsOn && base.IsSpeedUp(result, column);
}

public class ZaraDeVavivereSpinResultList : SpinResultList
{
    public ZaraDeVavivereSpinResultList(JsonNode data)
        : base(data)
    {
    }

    /// <summary>The spins of the mini games. Each counts its own win, so the series has none.</summary>
    public ZaraDeVavivereSpinResultList(List<SpinResult> results)
        : base(results, results.Count, app_version: 1)
    {
    }

    public override long SeriesWins => resultList.Sum(spin => spin.TotalWins);
}

// The game doesn't use what follows; the names are given.

public class ZaraDeVavivereAllLineAnimationPlayer : AllLineAnimationPlayer;
