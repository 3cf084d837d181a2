/*
 * Announces a series that has just been hit. PlayAnimation prepares the play bar at once, and the
 * coroutine shows the banner for 2.3 seconds and then removes it.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Turns the columns into cells behind a banner.</summary>
public class RaviduDudiRespinChangePlayer : RespinChangePlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override string GetSoundName() => "ravidu_dudi_start";

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        var bar = RaviduDudiPlayBarUIController.Instance!;
        bar.InitItemLine();
        bar.InitRespinHint();
        bar.SetBottomText("MIGHTY RESPIN FEATURE WON!");
    }

    /// <summary>
    /// The last wait is as long as the fade-out, so the banner is destroyed only when its picture
    /// has gone. Without a banner or picture the waits still run, and the timing stays the same.
    /// </summary>
    public override IEnumerator PlayAnimationCoroutines()
    {
        var banner = OpenBanner();
        var picture = banner?.Find("mighty_image");
        if (picture is not null)
        {
            Painter.FadeIn(picture, 1, .5f);
        }
        yield return Wait.Seconds(2);
        if (picture is not null)
        {
            Painter.FadeOut(picture, .3f);
        }
        yield return Wait.Seconds(.3f);
        banner?.Destroy();
    }

    /// <summary>
    /// Gives null when the template can't be loaded, so callers have to allow for that.
    /// </summary>
    protected static GameObject? OpenBanner() =>
        RovavResourcesLoader.GetGameObject(RaviduDudi.Instance!.Path_respin_start)?.Instantiate(
            PlayBarUIController.Instance?.TopView);
}
