/*
 * Tells the shared link-game code which parts make up this machine. Some methods hand out finished
 * objects, such as the result builder and the configuration; the others name the types for the
 * controllers, players and popups. A part that is written but not named here isn't chosen through
 * this class, so a replacement has to be entered in the matching method.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.vozaviru;

/// <summary>
/// Cinder Forum: hold and spin on a grid that arrows enlarge, where fires double values. Rows count from the bottom.
/// </summary>
public class VozaViruRovavClasses : LinkRovavClasses
{
    /// <summary>
    /// Set once with the object, so later reads get the same style.
    /// </summary>
    public override LinkStyle Style { get; } = new("vozaviru")
    {
        FirstCopy = 16,
        BonusAppear = "pangbei_huoqiu1_appear",
        BonusLoop = "pangbei_huoqiu1_loop",
        BonusTextPlace = new Vector2(0, -6),
        BonusBadgePlace = new Vector2(3, -5),
    };

    public override bool IsPortrait() => true;

    /// <summary>
    /// Row 0 is the lowest, so rows 0 to 2 keep their numbers when arrows open higher ones.
    /// </summary>
    public override bool IsBottomUp() => true;

    /// <summary>
    /// The bet plays no part: 50 and 5000 both give 100.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    /// <summary>
    /// Makes a new builder for each call, so callers share no state through it.
    /// </summary>
    public override IResultBuilder GetCurThemeResultBuilder() => new VozaViruSpinResultBuilder();

    public override ThemeConfigData GetThemeConfigData() => new VozaViruThemeConfigData();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VozaViruJackpotInfo(jackpotData);

    /// <summary>
    /// From here on the methods return types, which the compiler can't check for fitness; a wrong
    /// one only shows when it is used.
    /// </summary>
    public override Type GetThemeController() => typeof(VozaViruThemeController);

    /// <summary>
    /// Must stay VozaViruHelper or a subclass, because VozaViruHelper.Instance casts the current
    /// helper and gives null for another type.
    /// </summary>
    public override Type GetThemeHelper() => typeof(VozaViruHelper);

    public override Type GetSpinResult() => typeof(VozaViruSpinResult);

    public override Type GetSpinResultList() => typeof(VozaViruSpinResultList);

    public override Type GetPlayBarUIController() => typeof(VozaViruPlayBarUIController);

    /// <summary>
    /// The normal game has no controller of its own and uses the shared one.
    /// </summary>
    public override Type GetNormalUIController() => typeof(NormalUIController);

    public override Type GetFreeUIController() => typeof(VozaViruFreeUIController);

    public override Type GetRespinUIController() => typeof(VozaViruRespinUIController);

    public override Type GetJackpotUIController() => typeof(VozaViruJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(VozaViruClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VozaViruGridRotationUnit);

    public override Type GetAnimationChain() => typeof(VozaViruAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(VozaViruLineAnimationPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(FreeSpinHitPlayerV2);

    public override Type GetTriggerFreeSpin() => typeof(VozaViruTriggerFreeSpin);

    public override Type GetRetriggerFreeSpin() => typeof(VozaViruExtraFree);

    public override Type GetFreeStatementFreeSpin() => typeof(VozaViruFreeStatement);

    public override Type GetRespinHitPlayer() => typeof(VozaViruRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VozaViruRespinChangePlayer);

    /// <summary>
    /// Despite its name, this player is registered for the course of the respins.
    /// </summary>
    public override Type? GetRespinInProcessPlayer() => typeof(VozaViruFreeInProcessPlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VozaViruRespinSettlementPlayer);

    public override Type? GetRespinExitPlayer() => typeof(VozaViruRespinExitPlayer);

    public override Type GetRespinEndPopup() => typeof(VozaViruRespinEnd);

    public override Type GetCollectJackpotPopup() => typeof(VozaViruJackpotCollect);
}
