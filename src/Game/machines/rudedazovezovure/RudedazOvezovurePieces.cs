/*
 * Small overrides that fit the shared session, enter, animation and win classes to this machine:
 * its bet configuration, its play bar variants, its list of feature players, its line frame and
 * the amount a big win counts. The base classes keep the flow and call these members when they
 * need an answer.
 */
using BestQuillo.numbers;

namespace VELKRovav.rudedazovezovure;

// These differ from the common classes by a few lines.

public class RudedazOvezovureThemeSession : ThemeSessionV2
{
    public override IBetConfig CurThemeBetConfig() => new BetConfig_3();
}

public class RudedazOvezovureEnterThemeClass : ThemeEnterClassV2
{
    public override void InitConfig()
    {
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar_1024", "PlayBar_1228", "PlayBar", "PlayBar_1660");
        base.InitConfig();
    }
}

public class RudedazOvezovureAnimationChain : AnimationChainV3
{
    /// <summary>
    /// GetOrAdd reuses a component that is already on the object, so asking again for the list adds
    /// no second player.
    /// </summary>
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<CreateWildItemImage>(),
        GameObject.GetOrAdd<MultiplierWildsFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<RudedazOvezovureCollectFeature>(),
        GameObject.GetOrAdd<RespinFeaturePlayer>(),
        GameObject.GetOrAdd<RudedazOvezovureFreeSpinFeaturePlayer>(),
    ];
}

public class RudedazOvezovureLineAnimationPlayer : FramedLinePlayer
{
    /// <summary>
    /// The same name is listed under animation__lights in the theme data's Figures, so a rename has
    /// to be made in both.
    /// </summary>
    protected override string HitFrame => "zhongxian";

    protected override float TogetherSeconds => LineSeconds;
}

public class RudedazOvezovureBigWinPlayer : BigWinAnimationPlayerV22
{
    public override long GetWinCoins() => spinResult!.WinsWithoutBonus;
}
