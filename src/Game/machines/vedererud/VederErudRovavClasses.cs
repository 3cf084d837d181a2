/*
 * Tells the shared link game which classes, looks and data belong to this machine. Most methods
 * only return a Type and create nothing; the theme configuration and jackpot info are the
 * exceptions and are built anew at each call. Style holds the looks and is built once for each
 * instance.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.vedererud;

/// <summary>High Roller: coins and jackpots on held symbols.</summary>
public class VederErudRovavClasses : LinkRovavClasses
{
    /// <summary>
    /// The initialiser runs once, when the object is built, and later reads return the same style.
    /// It can only use static members, which is why Lights is static.
    /// </summary>
    public override LinkStyle Style { get; } = new("vedererud")
    {
        HitFrame = "hit_line_frame",
        WildSound = "wild_merge",
        BonusText = "rovav__vedererudsceneassets__prefabs__bonus_text",
        BonusTextPlace = new Vector2(-9, 10.25f),
        BonusBadgePlace = new Vector2(0, 14),
        Collecting = new() { Effect = "rovav__vedererudsceneassets__particles__prefabs__bonus_jiesuan" },
        Effects = Lights,
        FreeEffects = Lights,
    };

    /// <summary>
    /// Each read builds a new array, so the normal and the free effects don't share one and a
    /// change to either leaves the other as it was.
    /// </summary>
    private static LinkEffect[] Lights =>
        [new("rovav__vedererudsceneassets__particles__prefabs__bg_guangzhu_loop", new Vector2(374, -60))];

    public override ThemeConfigData GetThemeConfigData() => new VederErudThemeConfigData();

    /// <summary>
    /// Data that is null is passed on as it is, so a jackpot info object comes back in that case
    /// too.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VederErudJackpotInfo(jackpotData);

    /// <summary>
    /// This and the methods below return a plain Type, so the compiler doesn't check that the class
    /// fits its role. A wrong class would only show when the game runs.
    /// </summary>
    public override Type GetRespinEndPopup() => typeof(VederErudRespinEndPopup);

    public override Type GetCollectJackpotPopup() => typeof(VederErudCollectJackpotPopup);

    public override Type GetThemeEnterClass() => typeof(VederErudThemeEnter);

    public override Type GetThemeController() => typeof(VederErudThemeController);

    public override Type GetThemeHelper() => typeof(VederErudHelper);

    public override Type GetSpinResult() => typeof(VederErudSpinResult);

    public override Type GetPlayBarUIController() => typeof(VederErudPlayBarUIController);

    public override Type GetNormalUIController() => typeof(VederErudNormalUIController);

    public override Type GetFreeUIController() => typeof(VederErudFreeUIController);

    public override Type GetRespinUIController() => typeof(VederErudRespinUIController);

    public override Type GetJackpotUIController() => typeof(VederErudJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(VederErudClassicRotationUnit);

    /// <summary>
    /// The type with the odd name in VederErudPieces, used for the grid and not for the classic
    /// reels.
    /// </summary>
    public override Type GetGridRotationUnit() => typeof(RazavEridGridRotationUnit);

    public override Type GetAnimationChain() => typeof(VederErudAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(VederErudLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VederErudSmallWinPlayer);

    /// <summary>
    /// The class returned here derives from LinkTriggerFreeSpin, whatever its own name suggests.
    /// </summary>
    public override Type GetTriggerFreeSpin() => typeof(VederErudCountFreeSpinMananger);

    public override Type GetFreeSpinHitPlayer() => typeof(VederErudFreeSpinHitPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(VederErudFreeSettlementPlayer);

    public override Type GetRespinHitPlayer() => typeof(VederErudRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VederErudRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VederErudRespinSettlementPlayer);
}
