/*
 * Plays one transition over the top view and then removes its own object. Play creates that
 * object, and OnCreate sets its order and starts the routine that runs the animation and the
 * sound.
 */
using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>Gates that close over the screen and open on another game.</summary>
public class VorozavadaMakeTransation : Component
{
    /// <summary>Seconds until the screen is covered.</summary>
    public const float CoverSeconds = .75f;

    private const string Animation = "zhuanchang1";
    private const float Seconds = 1.9f;
    private const int Order = 300;

    public static void Play() =>
        new GameObject("transition", PlayingScene.Instance?.TopView).Add<VorozavadaMakeTransation>();

    protected override void OnCreate()
    {
        Add<Transition>();
        Add<UGUIOrder>().SetOrder(Order);
        StartRoutine(PlayTraonstion());
    }

    private IEnumerator PlayTraonstion()
    {
        var gates = SpineAnimation.CreateSpineItem(Animation, GameObject, loop: false, removeMask: true);
        // Fits the animation into 1.9 seconds, just before the object goes at 2: one of 3.8
        // seconds gets a time scale of 3.8 / 1.9 = 2.
        gates?.TimeScale = gates.GetDuration(Animation) / Seconds;
        GameObject.Destroy(2);
        yield return Wait.Seconds(.5f);
        VoroZavadaAssets.PlaySound("startbutton");
    }
}
