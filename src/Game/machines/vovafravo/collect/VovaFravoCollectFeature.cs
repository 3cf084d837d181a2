/*
 * Plays the bar's part of a spin, using the collect data that the helper has put into the result.
 * IsReady decides whether there is anything to play; the work is in PlayAnimationCoroutines, which
 * runs the helper's flight and, for a full bar, its map.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>
/// Lets the gold diamonds fly to the bar. Only a full bar holds the machine up, until the map has paid.
/// </summary>
public class VovaFravoCollectFeature : BaseFeaturePlayer
{
    private CollectData? Collected => (spinResult as VovaFravoSpinResult)?.collect_data;

    /// <summary>
    /// A blue diamond alone is enough; then no gold one flies and the bar just glints.
    /// </summary>
    public override bool IsReady() => Collected is { } collected
        && (collected.isFull || (VovaFravoHelper.IsCollecting && HasDiamonds(spinResult!)));

    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }

    public override IEnumerator WaitForSecond()
    {
        yield return null;
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = VovaFravoHelper.Instance!;
        // Started on the helper, so it plays on when this coroutine ends early for a bar that
        // isn't full.
        var flight = helper.StartRoutine(helper.CollectScatterAnimation(
            RotationController.Instance?.FindItemImageList(VovaFravoSymbols.GoldDiamond) ?? [], Collected!));
        if (!Collected!.isFull)
        {
            yield break;
        }
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        yield return flight;
        yield return Wait.Seconds(2);
        yield return helper.StartRoutine(helper.OpenMap((VovaFravoSpinResult)spinResult!));
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    private static bool HasDiamonds(SpinResult result) =>
        result.IsHaveItemInResult(VovaFravoSymbols.BlueDiamond)
            || result.IsHaveItemInResult(VovaFravoSymbols.GoldDiamond);
}
