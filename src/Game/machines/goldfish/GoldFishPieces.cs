/*
 * Fits the shared theme classes to this machine by small overrides: the layout variant used on
 * entry, the feature players of a spin, the ids that count as scatters, the frame around a win and
 * the popups of the free game. The classes do not call each other; the engine gets most of them as
 * types from GoldFishRovavClasses. The three popups draw on one style, GoldFishHelper.Popups, and
 * two of them swap its opening sound.
 */
namespace VELKRovav.goldfish;

// These differ from the common classes by a line or two.

public class GoldFishThemeEnter : ThemeEnterClassV2
{
    private GameObject? _layout;

    protected override GameObject? Plane => _layout;

    protected override void OnStart()
    {
        // Chosen before the base start runs, so that Plane already gives the layout there.
        ChoosePlayBar();
        base.OnStart();
    }

    public void ChoosePlayBar() => _layout = ScreenShape.Choose(
        GameObject.Part("Base_Plane"), "width_1024", "width_1228", "width_1280", "width_1660");
}

public class GoldFishAnimationChain : AnimationChainV3
{
    public override List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<GoldFishSpecialFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<FreespinFeaturePlayer>(),
    ];
}

public class GoldFishIRotationUnitHelper : RotationUnitHelper02
{
    /// <summary>
    /// A chest on a gold reel carries id 16 instead of 0, so both must count.
    /// </summary>
    public override bool IsScatter(int itemId) => itemId is GoldFishSymbols.Scatter or GoldFishSymbols.GoldScatter;
}

public class GoldFishLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => "zxk";

    protected override HitFrames CreateFrames(GameObject basePanel) =>
        HitFrames.OfAnimation(PlayBarUIControllerV2.Instance!.view_2!.Parent!, HitFrame);
}

public class GoldFishSpinRecord(string playingName, long leastBet)
    : TriggerSpinRecord(playingName, leastBet, "goldfish");

public class GoldFishFreeStartPopup : ShadedFreeStart
{
    protected override ShadedPopupStyle Style => GoldFishHelper.Popups;

    /// <summary>The tenth light brings a super game, and the popup says so.</summary>
    public override void Init()
    {
        base.Init();
        // Without a helper this is false, and the ordinary heading and line show.
        bool isSuper = GoldFishHelper.Instance?.spinRecord.IsSuperFreeSpin() == true;
        GameObject.Find("super")?.Active = isSuper;
        GameObject.Find("heading")?.Active = !isSuper;
        GameObject.Find("line")?.Active = !isSuper;
    }
}

public class GoldFishRetriggerFreeSpin : ShadedRetrigger
{
    protected override ShadedPopupStyle Style => GoldFishHelper.Popups with { OpenSound = "retrigger" };
}

public class GoldFishFreeSpinEnd : ShadedFreeEnd
{
    protected override ShadedPopupStyle Style => GoldFishHelper.Popups with { OpenSound = "free_spin_end" };

    /// <summary>The next spin begins the base game's music.</summary>
    public override void Init()
    {
        RovavMusicPlayer.Instance?.Stop();
        base.Init();
    }
}
