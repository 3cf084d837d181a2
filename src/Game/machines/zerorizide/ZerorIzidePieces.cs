/*
 * Picks the entry screen's layout by the shape of the screen, lists the feature players of the
 * animation chain and gives the jackpot info its own type.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

// These differ from the common classes by a few lines.

public class ZerorIzideThemeEnter : ThemeEnterClassV2
{
    private GameObject? _layout;

    protected override GameObject? Plane => _layout;

    public override void InitConfig()
    {
        // Must come before the base call, because Plane returns this field and is null until then.
        _layout = ScreenShape.Choose(GameObject, "height_1024", "height_1228", "height_1280", "height_1660");
        base.InitConfig();
    }
}

public class ZerorIzideAnimationChain : AnimationChainV3
{
    /// <summary>
    /// GetOrAdd reuses a player that the object already has, so asking again adds no second one.
    /// </summary>
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<ZerorIzideSpecialFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<ZerorIzideFreespinFeayurePlayer>(),
    ];
}

public class ZerorIzideJackPotInfo(JsonNode? jsonData) : LinkJackpotInfo(jsonData);
