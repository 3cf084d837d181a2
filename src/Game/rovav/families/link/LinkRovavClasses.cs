/*
 * Answers the framework's questions about which type to use for each role, and holds the style
 * that the screens, popups and players read through CurrentStyle. A concrete machine must supply
 * Style and overrides only the answers in which it differs. Most answers are types; the jackpot
 * meters and the theme configuration come as finished objects.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// Which class plays which part of a hold-and-spin machine of the newer framework, unless it names its own. A machine
/// that only has a free game can build on it too.
/// </summary>
public abstract class LinkRovavClasses : RovavClassesV2
{
    /// <summary>The answers of the open machine.</summary>
    public static LinkRovavClasses Current => (LinkRovavClasses)GetDefault()!;

    /// <summary>
    /// Usable only while the open machine's classes derive from this one: with others the cast in
    /// Current fails, and with none the reading of Style does.
    /// </summary>
    public static LinkStyle CurrentStyle => Current.Style;

    public abstract LinkStyle Style { get; }

    public virtual Type GetRespinStartPopup() => typeof(LinkRespinStartPopup);

    public virtual Type GetRespinEndPopup() => typeof(LinkRespinEndPopup);

    public virtual Type GetCollectJackpotPopup() => typeof(LinkCollectJackpotPopup);

    /// <summary>
    /// The same for any bet; totalBet is ignored.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData)
    {
        // Compared only if the server sends "jp_min" as an array. A mismatch is logged but stops
        // nothing: with five told and four in the style, the meters are still built from the
        // style's four.
        if (JsonUtil.GetJsonData(jackpotData, "jp_min") is JsonArray told && told.Count != Style.Jackpots.Count)
        {
            LumexDebug.LogError(
                $"The server has {told.Count} jackpots, but the style of {Style.Machine} has {Style.Jackpots.Count}.");
        }
        // Tiers come from the style, so their order there has to match the server's data.
        return new JackpotMeters(jackpotData, Style.Jackpots);
    }

    public override ThemeConfigData GetThemeConfigData() => new LinkThemeConfigData();

    public override Type GetThemeController() => typeof(LinkThemeController);

    public override Type GetThemeHelper() => typeof(LinkHelper);

    public override Type GetSpinResult() => typeof(LinkSpinResult);

    public override Type GetNormalUIController() => typeof(LinkNormalUIController);

    public override Type GetFreeUIController() => typeof(LinkFreeUIController);

    public override Type GetRespinUIController() => typeof(LinkRespinUIController);

    public override Type GetJackpotUIController() => typeof(JackpotMeterBar);

    public override Type GetAnimationChain() => typeof(LinkAnimationChain);

    public override Type GetThemeJackpotPlayer() => typeof(LinkJackpotPlayer);

    public override Type GetClassicRotationUnit() => typeof(LinkClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(LinkGridRotationUnit);

    public override Type GetLineAnimationPlayer() => typeof(LinkLineAnimationPlayer);

    public override Type GetTriggerFreeSpin() => typeof(LinkTriggerFreeSpin);

    public override Type GetFreeSpinHitPlayer() => typeof(LinkFreeSpinHitPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(LinkFreeSpinEnd);

    public override Type GetRespinHitPlayer() => typeof(LinkRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(LinkRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(LinkRespinSettlementPlayer);
}
