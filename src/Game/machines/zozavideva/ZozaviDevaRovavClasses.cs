/*
 * Names the classes, style and transitions that make up this machine. The common link code asks it
 * for a type wherever it needs a machine's own part, and a getter left out keeps the base class's
 * answer. Style supplies the animation and sound names those parts share, while
 * ZozaviDevaThemeDataConfig lists the assets behind many of them, so a renamed animation has to
 * change in both.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.zozavideva;

/// <summary>
/// Pepper Plaza: behind one of two horses wait free spins with more wilds, or chillies that hold and spin.
/// </summary>
public class ZozaviDevaRovavClasses : LinkRovavClasses
{
    /// <summary>Its two transitions sound alike.</summary>
    private static readonly LinkTransition Sunrise = new("taiyang_cutto", "respin_transition", 2.5f, 2.16f);

    /// <summary>
    /// Symbols up to 12 have plain copies from 14 on, so 3 becomes 14 and 12 becomes 23; 13 is left
    /// for the scatter's copy. The respin transition takes its sound and times from Sunrise and
    /// changes only the animation.
    /// </summary>
    public override LinkStyle Style { get; } = new("zozavideva")
    {
        FirstCopy = 14,
        LastCopied = 12,
        ScatterAppear = "taiyang_appear",
        ScatterLoop = "taiyang_loop",
        BonusAppear = "lajiao_appear",
        BonusLoop = "lajiao_loop",
        SpeedUp = "lajiao_jiasuzhuan",
        HitFrame = "lajiao_zhongxiankuang",
        WildLoopDelay = .3f,
        RespinTransition = Sunrise with { Animation = "lajiao_cutto" },
        FreeTransition = Sunrise,
        BonusText = "rovav__didurezavsceneassets__prefabs__bonus_text",
        BonusTextPlace = new Vector2(-8, 0),
        BonusBadgePlace = new Vector2(-4, 0),
        JackpotPicture = "rovav__zozavideva__dynamicloadassets__",
        RespinOverSound = "respin_end",
        Collecting = new()
        {
            Animations = ["lajiao_baozha", "bonus_respin_loop_dyz"],
            ArrivalSound = "respin_feedback",
        },
        Effects = [new("tiankong_yun")],
        FreeEffects = [new("windows"), new("tiankong_xingxing")],
    };

    public override ThemeConfigData GetThemeConfigData() => new ZozaviDevaThemeDataConfig();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new ZozaviDevaJackpotInfo(jackpotData);

    /// <summary>
    /// For a series that begins from the reels. After a pick, the choose popup names
    /// ZozaviDevaSelectRespinStartPopup itself.
    /// </summary>
    public override Type GetRespinStartPopup() => typeof(ZozaviDevaRespinStartPopup);

    public override Type GetRespinEndPopup() => typeof(ZozaviDevaRespinEndPopup);

    public override Type GetCollectJackpotPopup() => typeof(ZozaviDevaCollectJackpotPopup);

    /// <summary>
    /// The animation chain looks for exactly this type or one derived from it; with another
    /// controller no feature could be picked.
    /// </summary>
    public override Type GetThemeController() => typeof(ZozaviDevaThemeController);

    public override Type GetThemeHelper() => typeof(ZozaviDevaHelper);

    /// <summary>
    /// Its extra data carries the keys free_spin_count and wild_count, which ZozaviDevaAward reads
    /// back.
    /// </summary>
    public override Type GetSpinResult() => typeof(ZozaviDevaSpinResult);

    public override Type GetPlayBarUIController() => typeof(ZozaviDevaPlayBarUIController);

    public override Type GetNormalUIController() => typeof(ZozaviDevaNormalUIController);

    public override Type GetFreeUIController() => typeof(ZozaviDevaFreeUIController);

    public override Type GetRespinUIController() => typeof(ZozaviDevaRespinUIController);

    public override Type GetJackpotUIController() => typeof(ZozaviDevaJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(ZozaviDevaClassicRotationUnit);

    /// <summary>
    /// Draws the respin grid with plain copies in place of scatters and wilds.
    /// </summary>
    public override Type GetGridRotationUnit() => typeof(ZozaviDevaGridRotationUnit);

    /// <summary>
    /// Puts the pick in front of the retrigger step.
    /// </summary>
    public override Type GetAnimationChain() => typeof(ZozaviDevaAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZozaviDevaLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZozaviDevaSmallWinPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZozaviDevaFreeHitPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(ZozaviDevaFreeSpinSettlement);

    public override Type GetRespinHitPlayer() => typeof(ZozaviDevaRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ZozaviDevaRespinChangePlayer);

    /// <summary>
    /// Clears the picked series when it is over.
    /// </summary>
    public override Type GetRespinSettlementPlayer() => typeof(ZozaviDevaRespinSettlementPlayer);
}
