using System.Collections;
using System.Text.Json.Nodes;
using BestQuillo.numbers;

namespace VELKRovav.zirorivuza;

// These differ from the common classes by a line or two.
public class ZirorIvuzaThemeSessionV2 : ThemeSessionV2
{
    public override IBetConfig CurThemeBetConfig() => new BetConfig_3();
}

public class ZirorIvuzaSpinResult : SpinResult
{
    public ZirorIvuzaSpinResult(JsonNode data)
        : base(data)
    {
    }

    public ZirorIvuzaSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The player has taken coins for the spins, so the spin ends like one that won none.</summary>
    public void ClearFreeSpinCount() => FreeSpinCount = 0;
}

public class ZirorIvuzaAnimationChain : AnimationChainV3
{
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<ZirorIvuzaFreespinFeaturePlayer>(),
    ];
}

public class ZirorIvuzaLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => "zhongxian";
}

public class ZirorIvuzaClassicUnit : ClassicRotationUnit
{
    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, "jiasu", PlayBarUIControllerV2.Instance?.view_2?.Parent);
        yield break;
    }
}

public class ZirorIvuzaBottomPlatBarUIController : BottomBarUIControllerV2
{
    public static new ZirorIvuzaBottomPlatBarUIController? Instance =>
        BottomBarUIControllerV2.Instance as ZirorIvuzaBottomPlatBarUIController;

    public void ResetFreeTimes() => RefreshFreeTimeText(false);
}

public class ZirorIvuzaNormalUIController : NormalUIController
{
    protected override void OnStart()
    {
        InitBGImage();
        ZirorIvuzaBackground.Show(GameObject, ZirorIvuzaBackground.IsWide || ZirorIvuzaBackground.IsSquat);
        RovavMusicPlayer.Instance?.PlayNormalBGM();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
    }
}

public class ZirorIvuzaSpecialBigWin : BigWinAnimationPlayerV22
{
    /// <summary>The credit holds the free game's wins already, so it counts up from nothing.</summary>
    public override void SetBaseValue(Text text)
    {
    }
}
