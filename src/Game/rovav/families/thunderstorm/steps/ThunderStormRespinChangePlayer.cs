/*
 * Leads from the triggering spin into the series as one timed coroutine. An overlay fades in, the
 * frame and the dark scenery are put in place behind it, and after 3.3 s in all (.2 + .5 + 2.6)
 * the overlay goes. From then on the coroutine idles on _isWaitingForMarks until Stop clears it.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>
/// A storm covers the screen and leaves the cells to mark. Only the player's first respin ends this step.
/// </summary>
public class ThunderStormRespinChangePlayer : RespinChangePlayer
{
    private const float FirstAlpha = .1f;
    private const float FirstSeconds = .2f;
    private const float FadeSeconds = .5f;
    private const float StormSeconds = 2.6f;

    /// <summary>
    /// True from the moment the hints are up until Stop. It tells Stop whether the storm has
    /// already run its course.
    /// </summary>
    private bool _isWaitingForMarks;

    public override float MIN_PLAYING_TIME => 0;

    public override float MAX_PLAYING_TIME => 0;

    public override bool IsReady() => Session.IsHitRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var playBar = PlayBarUIController.Instance!;
        playBar.SetBottomText("THUNDER STORM FEATURE WON!");
        var overlay = OpenOverlay(playBar.TopView);
        var group = overlay?.GetOrAdd<CanvasGroup>();
        // The fade has two stages: alpha reaches .1 after .2 s and 1 after another .5 s, so the
        // screen is covered at .7 s.
        group?.Alpha = 0;
        group?.FadeTo(FirstAlpha, FirstSeconds);
        yield return Wait.Seconds(FirstSeconds);
        group?.FadeTo(1, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);

        overlay?.Get<Canvas>()?.HidesBackdrop = true;
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var frame = RovavResourcesLoader.GetGameObject(ThunderStorm.Path_respin_iceframe)!.Instantiate(
            playBar.basePanel)
            .GetOrAdd<ThunderStormRespinFrameManamger>();
        frame.SetBonusPosition(ThunderStorm.Instance!.GetBonusPos());
        frame.Init(config.Columns, config.Rows);
        // The overlay is at full alpha by now, so the change of scenery happens behind it.
        StormScenery.Darken();
        yield return Wait.Seconds(StormSeconds);

        Renderer.Dissolve();
        overlay?.Destroy();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        frame.InitHintUI();
        _isWaitingForMarks = true;
        yield return Wait.While(() => _isWaitingForMarks);
    }

    public override void Stop()
    {
        // While the storm still runs the flag is false, and a stop then goes straight to the base
        // without dropping the presentation.
        if (_isWaitingForMarks)
        {
            // At its end the first spin's presentation would start the first respin once more.
            UILogicController.Instance?.DropPresentation();
            _isWaitingForMarks = false;
        }
        base.Stop();
    }

    /// <summary>
    /// Gives null when the template can't be had. The caller then keeps its timing, only without
    /// the picture and the sound.
    /// </summary>
    private static GameObject? OpenOverlay(GameObject? topView)
    {
        if (RovavResourcesLoader.GetGameObject(ThunderStorm.Path_respin_start)?.Instantiate(topView) is not { } overlay)
        {
            return null;
        }
        overlay.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("respin_start", overlay);
        SymbolAnimationBuilder.BuildSymbolAnimation(
            overlay.Get<Image>(), "storm", removeMask: true, animationOrder: false)?.Play();
        return overlay;
    }
}
