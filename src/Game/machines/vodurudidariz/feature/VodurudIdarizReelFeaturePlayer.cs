using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>
/// Lays the feature's screen over the machine, below the bars, and holds the chain until it has gone.
/// </summary>
public class VodurudIdarizReelFeaturePlayer : BaseFeaturePlayer
{
    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = VodurudIdarizThemeHelper.Instance!;
        var playBar = PlayBarUIControllerV2.Instance!.GameObject;
        helper.IsFeelFeature = true;
        PlaySystemThemeSiderBar.Current?.Hide();
        yield return helper.ReelFeatureTransition();

        var panel = helper.Copy("special_reel_panel", playBar.Parent);
        panel.SiblingIndex = 1;
        panel.Add<VodurudIdarizReelFeatureController>().Init((VodurudIdarizSpinResult)spinResult!);

        // The machine can't be seen behind the panel, so it needn't be drawn.
        var machine = playBar.GetOrAdd<CanvasGroup>();
        machine.Alpha = 0;
        yield return Wait.While(() => panel != null);
        machine.Alpha = 1;
        helper.IsFeelFeature = false;

        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        }
        else
        {
            PlaySystemThemeSiderBar.Current?.Show(.2f);
            BottomBarUIControllerV2.Instance?.InitAutoButton(BottomBarUIControllerV2.Instance.GetAutoTimes());
        }
    }
}
