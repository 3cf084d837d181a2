/*
 * Supplies the resource keys that the family's panels and effects load by. Most are virtual
 * properties, so a machine can swap a single picture or effect without touching the code that
 * shows it. Keys built on Package are shared by the family, while those built on path belong to
 * the machine. Users reach the keys through Current, which depends on the scene that is playing.
 */
using System.Collections;
using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>The family's keys and measures.</summary>
public class VodizeRuzaThemeUtility : ThemeUtility
{
    /// <summary>What the keys of the family's resources begin with.</summary>
    public const string Package = "rovav__basevodizeruza__";

    /// <summary>None outside the family's machines.</summary>
    public static VodizeRuzaThemeUtility? Current => PlayingScene.Instance?.CurThemeUtility as VodizeRuzaThemeUtility;

    /// <summary>What the keys of the machine's own resources begin with.</summary>
    public string path { get; } =
        ThemeManager.GetInstance().GetThemeResourcesName().ToLowerInvariant().Replace("/", "__");

    /// <summary>What the keys of its symbols' pictures begin with.</summary>
    public string SymbolPath =>
        $"{path}__symbol__{ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant()}_";

    public virtual int BONUS_ID => Constants.ITEM_BONUS_ID;

    /// <summary>
    /// The path is lower-cased and its slashes become double underscores: a resources name of
    /// "Themes/Foo" gives "themes__foo__base__black" here.
    /// </summary>
    public virtual string ItemMaskPath => path + "__base__black";

    public virtual string RespingStatementPanelPath => path + "__prefabs__feature_win";

    public virtual string RespinCountEffectPath1 => Package + "prefab__reset_spin_count_effect_fab";

    public virtual string VillSwitchRespinPath1 => Package + "prefab__switch_respin_fab";

    public virtual string VillSwitchRespinPath2 => Package + "prefab__switch_respin_effect_fab";

    public virtual string DragonBonusFrameFirstImagePath => Package + "animation__ring_long_01";

    public virtual string DragonBonusFrameAnimationName => "dragon_bonus_frame";

    public virtual string DragonBonusFireFirstImagePath => Package + "animation__ring_fire__0_00000";

    public virtual string DragonBonusFireAnimationName => "dragon_bonus_fire";

    /// <summary>
    /// This key doesn't begin with Package: the effect lies in another family's resources, which
    /// have to be available too.
    /// </summary>
    public virtual string DragonSettlementEffectPath1 =>
        "rovav__baseraraderiruzav__prefab__settlement_lightning_effect_fab";

    public virtual string DragonSettlementEffectPath2 => Package + "prefab__settlement_start_burst_fab";

    public virtual string JackpotFireLockSpritePath => Package + "sprite__lock_jackpot";

    public virtual string JackpotFireUnLockSpritePath => Package + "sprite__unlock_jackpot";

    public virtual string JackpotBiggerSpritePath => Package + "sprite__bigger_jackpot";

    public virtual string JackpotSmallerSpritePath => Package + "sprite__smaller_jackpot";

    /// <summary>
    /// Handed to AimedBolt.Aim when DragonAnimationSettlementData sends a dragon on its way, so it
    /// belongs to the effect of DragonSettlementEffectPath1 and should be checked when that is
    /// overridden.
    /// </summary>
    public virtual float Dragon_particle_startsize_rate => .375f;

    /// <summary>Plays effects one after another.</summary>
    public static IEnumerator PlayVodizeRuza(params CustomAnimationData[] datas)
    {
        if (datas.Length == 0)
        {
            LumexDebug.LogError("DragonAnimationDatas == null || DragonAnimationDatas.Length == 0 ,");
        }
        return EffectRunner.Play(datas);
    }

    /// <summary>
    /// Searches the reels for BONUS_ID, so an override of the id changes this list too. Without a
    /// rotation controller the list is empty.
    /// </summary>
    public virtual List<ItemImage> GetFixedList() => RotationController.Instance?.FindItemImageList(BONUS_ID) ?? [];
}
