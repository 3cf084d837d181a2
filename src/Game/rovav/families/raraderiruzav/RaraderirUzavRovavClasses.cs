/*
 * Tells the framework which parts make up a machine of this family. The session and the jackpot
 * info are built here on request, while the other parts are named as types. The class is abstract,
 * so a machine derives from it and may override these answers again.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A hold-and-spin family on the older framework: fifty lines, bonus symbols in frames of lightning, four jackpots. Its
/// machines bring their configurations in their packages.
/// </summary>
public abstract class RaraderirUzavRovavClasses : RovavClasses
{
    public override string? GetFamilyPackage() => ThemeAssetsConstants.baseRaraderirUzav;

    /// <summary>
    /// Each call gives a new session, so a caller that needs its state has to keep the object.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    /// <summary>
    /// The same for each bet: a total of 100 and one of 5000 both give 50.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsTransplantTheme() => true;

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new RaraderirUzavJackpotInfo(jackpotData);

    public override Type GetSpinResultList() => typeof(RaraderirUzavSpinResultList);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetBottomBarUIController() => typeof(RaraderirUzavBottomBarUIController);

    public override Type GetJackpotUIController() => typeof(RaraderirUzavJackpotUIController);

    public override Type GetJackpotPlayingController() => typeof(RaraderirUzavJackpotPlayingController);

    public override Type GetThemeJackpotPlayer() => typeof(RaraderirUzavJackpotAnimationPlayer);

    public override Type GetRespinHitPlayer() => typeof(RaraderirUzavRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(RaraderirUzavRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(RaraderirUzavRespinSettlementPlayer);
}
