using System.Numerics;

namespace VELKRovav.vuvadidorud;

/// <summary>Shogun Gate: in free spins, doors open on one symbol everywhere.</summary>
public class VuvadidOrudRovavClasses : LinkRovavClasses
{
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
        RespinStartPopup = "respin_spin_start",
        RespinEndPopup = "respin_spin_end",
        JackpotPopup = "respin_jackpot_collect",
        Collecting = new() { Effect = "bonus_jiesuan", Spacing = .8f, Way = 0 },
        Effects = Petals,
        FreeEffects = Petals,
    };

    private static LinkEffect[] Petals => [new("bg_loop_particle2")];

    public override IResultBuilder GetCurThemeResultBuilder() => new VuvadidOrudResultBuilder();
}
