/*
 * Names what is particular to this machine: its style, its result builder, configuration and
 * jackpot info, and the types of its controllers, players and popups. A class of the machine takes
 * effect through the method that returns it here. Some depend on one another: column unit, spin
 * result and special-feature player must all be the machine's own for doors to appear and open.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.vuvadidorud;

/// <summary>Shogun Gate: in free spins, doors open on one symbol everywhere.</summary>
public class VuvadidOrudRovavClasses : LinkRovavClasses
{
    /// <summary>
    /// FirstCopy has to match Symbols in VuvadidOrudThemeConfigData, where ids 0 to 11 are followed
    /// by the door at 12 and the copies from 13. A wild of count 3 appears with
    /// wushi_wild_1_3_appear and loops with wushi_wild_1x3_win; Figures lists loops for counts 1 to
    /// 3.
    /// </summary>
    public override LinkStyle Style { get; } = new("vuvadidorud")
    {
        FirstCopy = 13,
        ScatterAppear = "wushi_scatter_appear",
        ScatterLoop = "wushi_scatter_loop",
        SpeedUp = "wushi_jiasuzhuan",
        HitFrame = "wushi_zhongxiankuang",
        WildAppear = count => count == 2 ? "wushi_wild_1_3_appear2" : "wushi_wild_1_3_appear",
        WildLoop = count => $"wushi_wild_1x{count}_win",
        WildLoopDelay = .1f,
        BonusText = "bonusParent",
        BonusTextPlace = new Vector2(-5, 6),
        BonusBadgePlace = new Vector2(2, 6),
        PopupBody = "ani_main",
        PopupsGlintAtOnce = true,
        RespinStartPopup = "respin_spin_start",
        RespinEndPopup = "respin_spin_end",
        JackpotPopup = "respin_jackpot_collect",
        Collecting = new() { Effect = "bonus_jiesuan", Spacing = .8f, Way = 0 },
        Effects = Petals,
        FreeEffects = Petals,
    };

    /// <summary>
    /// Builds a new array at each reading, so Effects and FreeEffects do not share one.
    /// </summary>
    private static LinkEffect[] Petals => [new("bg_loop_particle2")];

    /// <summary>
    /// A new builder starts all its strips at place 0.
    /// </summary>
    public override IResultBuilder GetCurThemeResultBuilder() => new VuvadidOrudResultBuilder();

    public override ThemeConfigData GetThemeConfigData() => new VuvadidOrudThemeConfigData();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VuvadidOrudJackpotInfo(jackpotData);

    public override Type GetRespinEndPopup() => typeof(VuvadidOrudRespinEndPopup);

    public override Type GetCollectJackpotPopup() => typeof(VuvadidOrudCollectJackpotPopup);

    public override Type GetThemeEnterClass() => typeof(VuvadidOrudThemeEnter);

    public override Type GetThemeController() => typeof(VuvadidOrudThemeController);

    public override Type GetThemeHelper() => typeof(VuvadidOrudHelper);

    /// <summary>
    /// The doors depend on this type: with another result the column finds no door positions and
    /// the special feature is not ready.
    /// </summary>
    public override Type GetSpinResult() => typeof(VuvadidOrudSpinResult);

    public override Type GetPlayBarUIController() => typeof(VuvadidOrudPlayBarUIController);

    public override Type GetNormalUIController() => typeof(VuvadidOrudNormalUIController);

    public override Type GetFreeUIController() => typeof(VuvadidOrudFreeUIController);

    public override Type GetRespinUIController() => typeof(VuvadidOrudRespinUIController);

    public override Type GetJackpotUIController() => typeof(VuvadidOrudJackpotUIController);

    public override Type GetClassicRotationController() => typeof(VuvadidOrudClassicRotationController);

    /// <summary>
    /// VuvadidOrudClassicRotationController casts its units to this type.
    /// </summary>
    public override Type GetClassicRotationUnit() => typeof(VuvadidOrudClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VuvadidOrudGridRotationUnit);

    /// <summary>
    /// This chain leaves TurnToFreeGame empty, so the popup from GetTriggerFreeSpin has to begin
    /// the free game when it closes.
    /// </summary>
    public override Type GetAnimationChain() => typeof(VuvadidOrudAnimationChain);

    public override Type GetSpecialFeaturePlayer() => typeof(VuvadidOrudSpecialFeaturePlayer);

    public override Type GetLineAnimationPlayer() => typeof(VuvadidOrudLineAnimationPlayer);

    public override Type GetTriggerFreeSpin() => typeof(VuvadidOrudTriggerFreeSpinManager);

    public override Type GetFreeSpinHitPlayer() => typeof(VuvadidOrudFreeSpinHitPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(VuvadidOrudFreeStatement);

    public override Type GetRespinHitPlayer() => typeof(VuvadidOrudRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VuvadidOrudRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VuvadidOrudRespinSettlementPlayer);
}
