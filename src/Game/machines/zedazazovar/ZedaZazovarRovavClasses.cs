/*
 * Tells the shared framework which classes make up this machine. Nearly all the answers are types,
 * not objects; the jackpot info is the one thing built here. A class that is to take part in the
 * machine in one of these roles has to be named here.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>
/// Costume Revue: three reels with half stops, and hold and spin with four performers who play games of their own.
/// </summary>
public class ZedaZazovarRovavClasses : RovavClasses
{
    /// <summary>
    /// The performers' stages reach this controller through its own Instance, and their first spin
    /// doesn't start without it.
    /// </summary>
    public override Type GetThemeController() => typeof(ZedaZazovarThemeController);

    public override Type GetNormalUILogicController() => typeof(ZedaZazovarNormalUILogicController);

    public override Type GetPlayBarUIController() => typeof(ZedaZazovarPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(ZedaZazovarBottomBarUIController);

    public override Type GetSpinResult() => typeof(ZedaZazovarSpinResult);

    public override Type GetSpinResultList() => typeof(ZedaZazovarSpinResultList);

    public override Type GetGridRotationController() => typeof(ZedaZazovarGridRotationController);

    /// <summary>
    /// ZedaZazovarFeatureBase adds the same class to a performer's stage, so a change to it reaches
    /// both the machine's reels and the stage's.
    /// </summary>
    public override Type GetClassicRotationController() => typeof(ZedaZazovarClassicRotationController);

    /// <summary>
    /// Built here because it needs the data, which may be null and is passed on as it is.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new ZedaZazovarJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(ZedaZazovarClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(ZedaZazovarGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(ZedaZazovarRotationUnitHelper);

    public override Type GetJackpotUIController() => typeof(ZedaZazovarJackpotUIController);

    /// <summary>Jackpots are paid within the series.</summary>
    public override Type GetThemeJackpotPlayer() => typeof(NullAnimationPlayer);

    public override Type GetLineAnimationPlayer() => typeof(ZedaZazovarLineAnimationPlayer);

    public override Type GetRespinHitPlayer() => typeof(ZedaZazovarRespinHitPlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZedaZazovarRespinSettlementPlayer);

    /// <summary>
    /// The bet plays no part: the answer is 100 for every total bet.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    public override bool IsBigWinPlayerV2() => true;
}
