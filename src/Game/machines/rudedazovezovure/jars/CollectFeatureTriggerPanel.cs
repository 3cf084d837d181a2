/*
 * Plays the announcement of one jar's feature as a single timed routine. Build copies the panel,
 * starts the routine and returns at once, so a caller that must wait has to do so itself. The
 * picture shows for 2.367 seconds, the ball rests for a second and flies for another, and then the
 * jar lights up while the panel fades. The whole takes about 4.9 seconds.
 */
using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// A monster announces its feature over the reels, and a ball of light flies from there into its jar.
/// </summary>
public sealed class CollectFeatureTriggerPanel : Component
{
    private const float ShownSeconds = 2.367f;
    private const float BallSeconds = 1;
    private const float FadeSeconds = .5f;

    /// <summary>The panel destroys itself when it has played.</summary>
    public static GameObject Build(JarKind kind)
    {
        var panel = RudedazOvezovureHelper.Instance!.Copy(kind.Panel, null);
        var player = panel.Add<CollectFeatureTriggerPanel>();
        player.StartRoutine(player.PlayAni(kind));
        return panel;
    }

    private IEnumerator PlayAni(JarKind kind)
    {
        var bg = GameObject.Part("bg");
        // Looked up before the first wait, because Instance follows the screen that is current at
        // the moment of the call.
        var jar = CollectFeatureManager.Instance![kind];
        RudedazOvezovurePlayBarUIController.Instance!.PutOverReels(bg);
        RudedazOvezovureHelper.Reels.PushAllResultIntoBackend();
        SpineAnimation.CreateSpineItem(kind.Color, bg.Part("animation_parent"), false, true);
        RudedazOvezovureCatRoleController.Instance?.PlayCatPassBtn();
        RovavSoundPlayer.Instance?.Play("respinopen", PlayBarUIControllerV2.Instance!.GameObject);
        yield return Wait.Seconds(ShownSeconds);

        RovavSoundPlayer.Instance?.Play("respinclose", PlayBarUIControllerV2.Instance!.GameObject);
        var ball = RudedazOvezovureHelper.Instance!.Copy("guangqiu_" + kind.Color, GameObject);
        // The ball starts from the middle picture and not from the panel's own position, and it
        // stays there until the next wait is over.
        ball.WorldPosition = bg.WorldPosition;
        yield return Wait.Seconds(BallSeconds);
        RovavSoundPlayer.Instance?.Play("fly", ball);
        ball.MoveWorldTo(jar.GameObject.WorldPosition, BallSeconds);
        // As long as the flight itself, so the ball is removed on reaching the jar.
        yield return Wait.Seconds(BallSeconds);
        ball.Destroy();

        // The lights are placed beside the jar and not in this panel, so they outlast it, until
        // the jar is reset or drawn anew.
        jar.WaterFullEffect();
        Painter.FadeOut(GameObject, FadeSeconds);
        // Delayed by the length of the fade, which would otherwise be cut off.
        GameObject.Destroy(FadeSeconds);
    }
}
