/*
 * Plays the jackpot feature of a spin. Play checks IsReady, sets the chillies burning through
 * PlayAnimation and then runs PlayAnimationCoroutines, which goes on to the popup only from five
 * chillies up. The burning symbols are kept in the helper's jackpot_item_animation, not here,
 * because the collect panel and the next spin's start clear them through the helper.
 */
using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>Three or more chillies burn; from five on their jackpot is shown.</summary>
public class ZividazArezezJackpotPlayer : BaseFeaturePlayer
{
    private const int LeastBurning = 3;
    private const float BurnSeconds = 2;

    private static readonly int[] FireIds = [20, 21];

    private ZividazArezezSpinResult? spinresult => spinResult as ZividazArezezSpinResult;

    /// <summary>
    /// Five chillies give super_fire_5 and seven give super_fire_7, while three or four fall below
    /// the table and give none. It needs a result, so IsReady has to be true first.
    /// </summary>
    private ZividazArezezJackpotType Tier => ZividazArezezJackpotInfo.TypeOf(spinresult!.jackpot_count);

    public static List<ItemImage> GetAnimationImages() =>
        [.. FireIds.SelectMany(id => RotationController.Instance?.FindItemImageList(id) ?? [])];

    /// <summary>There is no lead-in, and the coins are counted later with the spin's other wins.</summary>
    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        RovavSoundPlayer.Instance?.Play(GetSoundName());
        PlayAnimation();
        yield return PlayAnimationCoroutines();
    }

    /// <summary>
    /// With no result of this machine's type the comparison is with null, which gives false.
    /// </summary>
    public override bool IsReady() => spinresult?.jackpot_count >= LeastBurning;

    public override long GetWinCoins() => spinresult?.jackpot_wins ?? 0;

    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override string GetSoundName() => "";

    public bool IsOpen() => ZividazArezezJackpotInfo.Current.IsOpen(Tier, Session.TotalBets);

    public override void PlayAnimation()
    {
        var burning = ZividazArezezHelper.Instance!.jackpot_item_animation;
        burning.Clear();
        SymbolAnimationBuilder.PlayAll(GetAnimationImages(), burning, BurnSeconds, int.MaxValue);
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        if (spinresult!.jackpot_count < ZividazArezezJackpotInfo.LeastCount)
        {
            yield break;
        }
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        // Only the hit animation depends on the tier being open; the popup follows either way.
        if (IsOpen())
        {
            ZividazArezezHelper.Instance!.PlayJackpotHitAnimation(spinresult.jackpot_count);
        }
        yield return JackpotPopup();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    private IEnumerator JackpotPopup()
    {
        yield return Wait.Seconds(BurnSeconds);
        yield return JackpotMoment.Show(Tier, spinresult!.jackpot_wins);
        var panel = (ZividazArezezJackpotPlayingController)GameObject.Add(
            RovavClasses.GetDefault()!.GetJackpotPlayingController());
        panel.ShowJackPotScene(Tier, spinresult);
        // ShowJackPotScene has already set isShow, so this holds the feature until the panel is
        // closed.
        yield return Wait.While(() => panel.isShow);
    }
}
