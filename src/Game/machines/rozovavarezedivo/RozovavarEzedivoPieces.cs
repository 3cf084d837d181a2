global using RozovavarEzedivosJackpotType = VELKRovav.StarJackpotType;

using System.Collections;

namespace VELKRovav.rozovavarezedivo;

// These differ from the common classes by a line or two.

public class RozovavarEzedivoThemeEnter : ThemeEnterClassV2
{
    protected override void OnStart()
    {
        ChoosePlayBar();
        base.OnStart();
    }

    public void ChoosePlayBar() =>
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar1024", "PlayBar1228", "PlayBar1280", "PlayBar1660");
}

public class RozovavarEzedivoAnimationChain : AnimationChainV3
{
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<RozovavarEzedivoSpecialFeaturePlayer>(),
        GameObject.GetOrAdd<RozovavarEzedivoRovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<RozovavarEzedivoMiniGameFeature>(),
        GameObject.GetOrAdd<RozovavarEzedivoFreespinFeaturePlayer>(),
    ];
}

public class RozovavarEzedivoRovavWinFeaturePlayer : RovavWinFeaturePlayer
{
    /// <summary>The mini games count their wins themselves, later.</summary>
    public override IEnumerator Ani_RovavWinAnimation(SpinResult spinResult)
    {
        var shown =
            spinResult is RozovavarEzedivoSpinResult own && own.IsHitMiniGame() ? own.GetNewSpinResult() : spinResult;
        if (shown.WinRatio > 0)
        {
            yield return base.Ani_RovavWinAnimation(shown);
        }
    }
}

/// <summary>Celebrates a spin as a whole after its mini games. The total shows all of its win by then.</summary>
public class RozovavarEzedivoWholeWinPlayer : BigWinAnimationPlayerV22
{
    protected override long GetUncountedCoins() => 0;
}

public class RozovavarEzedivoBottomBarUIController : BottomBarUIControllerV2
{
    /// <summary>
    /// The win of the lines opens the bar, but mini games that are still to come play for the spin's bet.
    /// </summary>
    protected override bool IsBetFrozen =>
        RozovavarEzedivoSpinResult.Last?.IsHitMiniGame() == true && AnimationChain.GetInstance()?.WithoutAni() == false;
}

public class RozovavarEzedivoJackpotInfo()
    : StarJackpots("rozovavarezedivos", [100, 85, 75, 30, 45, 100, 85, 75, 30, 45])
{
    public static RozovavarEzedivoJackpotInfo Current =>
        (RozovavarEzedivoJackpotInfo)ThemeSession.Instance.GetJackpotInfo()!;
}
