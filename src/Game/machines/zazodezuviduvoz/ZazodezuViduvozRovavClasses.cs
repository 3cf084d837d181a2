/*
 * Tells the game which classes make up this machine. The session and the jackpot info are built
 * here, while the controllers, results, reel parts and win players are only named by their Type,
 * so creating them is left to the caller. Whatever is not overridden falls back to RovavClasses.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// Comet Coffer: six comets are held for respins, and every comet leaves some dust in a coffer that pays later.
/// </summary>
public class ZazodezuViduvozRovavClasses : RovavClasses
{
    /// <summary>
    /// The same for each bet; totalBet is not looked at.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    /// <summary>
    /// Each call makes another session, so a caller that needs the running one has to keep it.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    /// <summary>
    /// The server's jackpotData is not passed on.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new ZazodezuViduvozJackpotInfo();

    public override Type GetThemeController() => typeof(ZazodezuViduvozController);

    public override Type GetPlayingScene() => typeof(ZazodezuViduvozPlayingScene);

    public override Type GetPlayBarUIController() => typeof(ZazodezuViduvozPlayBarUIController);

    public override Type GetNormalUILogicController() => typeof(ZazodezuViduvozNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(ZazodezuViduvozFreeUILogicController);

    public override Type GetSpinResult() => typeof(ZazodezuViduvozSpinResult);

    public override Type GetSpinResultList() => typeof(ZazodezuViduvozSpinResultList);

    public override Type GetClassicRotationUnit() => typeof(ZazodezuViduvozRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(ZazodezuViduvozRotationUnitHelper);

    public override Type GetJackpotUIController() => typeof(ZazodezuViduvozJackPotUIController);

    public override Type GetJackpotPlayingController() => typeof(ZazodezuViduvozJackPotPlayingController);

    public override Type GetSpecialFeaturePlayer() => typeof(ZazodezuviduvozSpecialFeaturePlayer);

    public override Type GetRespinHitPlayer() => typeof(ZazodezuViduvozRespinHitPlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZazodezuViduvozRespinSettlementPlayer);
}
