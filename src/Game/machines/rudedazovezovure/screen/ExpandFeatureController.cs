/*
 * Switches a screen's reels between three and six rows by setting one state number on both the
 * background's and the reels' animator. No field records the state, so IsOpen reads it back from
 * the background. Play6ReelsAni and Play3ReelsAni give routines that wait out the change, while
 * ResetReels shuts the reels without waiting.
 */
using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>Opens a screen's reels from three rows to six and closes them again, by its two animators.</summary>
public sealed class ExpandFeatureController : Component
{
    private const int Grow = 1;
    private const int Shrink = 2;
    private const int ShutAtOnce = -1;
    private const float Seconds = 1;

    private Animator bg_animator = null!;
    private Animator rotatingRegion_animator = null!;

    private bool IsOpen => bg_animator.GetInteger("scale_change") == Grow;

    protected override void OnCreate()
    {
        bg_animator = GameObject.Part("background").Get<Animator>()!;
        rotatingRegion_animator = GameObject.Part("RotatingRegion").Get<Animator>()!;
    }

    public IEnumerator Play6ReelsAni()
    {
        // The rows grow over its place.
        PlaySystemThemeSiderBar.Current?.Hide();
        // This method is no iterator: the side bar hides at the call, but the reels grow only when
        // the returned routine runs.
        return Switch(Grow, "upreel");
    }

    public IEnumerator Play3ReelsAni()
    {
        // Reels that are shut already cost no sound and no second of waiting.
        if (IsOpen)
        {
            yield return Switch(Shrink, "downreel");
            if (!ThemeSession.Instance.IsFreeSpin())
            {
                PlaySystemThemeSiderBar.Current?.Show(.2f);
            }
        }
    }

    public void ResetReels()
    {
        if (IsOpen)
        {
            Set(ShutAtOnce);
        }
    }

    private IEnumerator Switch(int state, string sound)
    {
        Set(state);
        RovavSoundPlayer.Instance?.Play(sound, GameObject);
        yield return Wait.Seconds(Seconds);
    }

    private void Set(int state)
    {
        bg_animator.SetInteger("scale_change", state);
        rotatingRegion_animator.SetInteger("expand", state);
    }
}
