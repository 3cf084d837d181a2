using System.Collections;
using System.Numerics;
using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>The family's keys and measures, and the bonus symbols that a series has gathered.</summary>
public class RaraderirUzavThemeUtility : ThemeUtility
{
    private const string Effects = "rovav__baseraraderiruzav__effects__prefab__";

    /// <summary>None outside the family's machines.</summary>
    public static RaraderirUzavThemeUtility? Current =>
        PlayingScene.Instance?.CurThemeUtility as RaraderirUzavThemeUtility;

    /// <summary>What the keys of the machine's own resources begin with.</summary>
    public string path { get; } =
        ThemeManager.GetInstance().GetThemeResourcesName().ToLowerInvariant().Replace("/", "__");

    /// <summary>What the keys of its symbols' pictures begin with.</summary>
    public string SymbolPath =>
        field ??= $"{path}__symbol__{ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant()}_";

    /// <summary>The series' bonus symbols in the order of their counting: by column, then by row.</summary>
    public List<BonusFeature> BonusFeatureList { get; private set; } = [];

    public virtual int BONUS_ID => Constants.ITEM_BONUS_ID;

    public virtual string ItemMaskPath => field ??= path + "__base__black";

    public FontAsset? BonusFont => field ??= RovavResourcesLoader.GetFont(path + "__font__bonuns_font");

    public virtual string RespinCountEffectPath1 => Effects + "reset_spin_count_effect_fab";

    public virtual string VillSwitchRespinPath1 => Effects + "switch_respin_fab";

    public virtual string VillSwitchRespinPath2 => Effects + "switch_respin_effect_fab";

    public virtual string LightningSettlementEffectPath1 => Effects + "settlement_lightning_effect_fab";

    public virtual string LightningSettlementEffectPath2 => Effects + "settlement_burst_effect_fab";

    public virtual string LightningBonusBigSymbolPath => SymbolPath + "big_02";

    public virtual string HoldSpinFeatureIconPath => "default_hold_spin_feature_icon";

    public virtual string LightningBonusFrameAnimationName_1x1 => "raraderir_uzav_1x1";

    public virtual string LightningBonusFrameAnimationName_3x3 => "raraderir_uzav_3x3";

    /// <summary>The share of a symbol's width by which its frame is wider.</summary>
    public virtual float BonusFrameWidthScaleRate => 0;

    public virtual float BonusFrameHeightScaleRate => 0;

    public virtual float Lightning_particle_startsize_rate => .244f;

    /// <summary>Where a jackpot's name stands on a bonus symbol, measured from the symbol's middle.</summary>
    public virtual Vector2 BonusBadgePlace => Vector2.Zero;

    /// <summary>Where the coins stand on a bonus symbol, measured from the symbol's middle.</summary>
    public virtual Vector2 BonusTextPlace => Vector2.Zero;

    public virtual float BonusTextScale => 1;

    /// <summary>The share of a bonus symbol's width that its coins may take up.</summary>
    public virtual float BonusTextRoom => BonusLabels.Room;

    public static IEnumerator PlayLightLink(params CustomAnimationData[]? lightningParticleDatas) =>
        RaraderirUzavCustomAnimationData.PlayCustomAnimation(lightningParticleDatas);

    public virtual List<ItemImage> GetFixedList() => RotationController.Instance?.FindItemImageList(BONUS_ID) ?? [];

    /// <summary>A cell is counted once, also where a server lists the held symbols with every respin.</summary>
    public virtual void AddBonusFeatures(BonusFeature feature) => BonusFeatureList =
    [
        .. BonusFeatureList.Where(held => held.position != feature.position).Append(feature)
            .OrderBy(held => (held.position.Column, held.position.Row)),
    ];

    public virtual void ClearBonusList() => BonusFeatureList = [];

    /// <param name="name">Of one of the machine's own templates.</param>
    public Template? GetPrefab(string name) => RovavResourcesLoader.GetGameObject($"{path}__prefabs__{name}");

    // The game doesn't use what follows; the names are given.

    public virtual string ChangeJackpotEffectPath => Effects + "fash_jackpotchange";

    public IEnumerator PlaySettlementByEachBonus(ItemImage bonus, SpinResult result, SettlementData settlementData) =>
        PlayEachBonus(bonus, result, settlementData);

    /// <summary>For a machine with a settlement of its own.</summary>
    public virtual IEnumerator PlayEachBonus(ItemImage bonus, SpinResult result, SettlementData settlementData)
    {
        yield break;
    }

    /// <summary>For a machine with a settlement of its own.</summary>
    public virtual IEnumerator ShowJackpot(SpinResult spinResult, JackpotType type, JackpotWin jackpotResult)
    {
        yield break;
    }

    /// <summary>Whatever a machine passes to its own settlement.</summary>
    public class SettlementData;
}
