using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

// These differ from the common classes by a few lines.

public class ZerorIzideThemeEnter : ThemeEnterClassV2
{
    public override void InitConfig()
    {
        ScreenShape.Choose(GameObject, "height_1024", "height_1228", "height_1280", "height_1660");
        base.InitConfig();
    }

    /// <summary>The chosen layout fits the screen as it is.</summary>
    public override void ScreenAdaptation(ThemeConfig themeConfig)
    {
    }
}

public class ZerorIzideAnimationChain : AnimationChainV3
{
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<ZerorIzideSpecialFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<ZerorIzideFreespinFeayurePlayer>(),
    ];
}

public class ZerorIzideJackPotInfo(JsonNode? jsonData) : LinkJackpotInfo(jsonData);
