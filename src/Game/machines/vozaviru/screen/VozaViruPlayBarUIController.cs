using System.Collections;

namespace VELKRovav.vozaviru;

/// <summary>Between two games the reels fade away and the volcano erupts.</summary>
public class VozaViruPlayBarUIController : PlayBarUIControllerV2
{
    /// <summary>The light of the eruption on the background.</summary>
    public static readonly Color Glow = new(247 / 255f, 68 / 255f, 0, 1);

    /// <summary>The light under the cloud of ash.</summary>
    private static readonly Color Dusk = new(.74f, .62f, .68f, 1);

    private const float FadeSeconds = .66f;

    public static new VozaViruPlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as VozaViruPlayBarUIController;

    private IEnumerable<CanvasGroup> Fading =>
        ((string[])["RotatingRegion", "jackpotbar"]).Select(name => cur_panel.Part(name).GetOrAdd<CanvasGroup>());

    /// <summary>Ends when the next game begins to fade in.</summary>
    /// <param name="seconds">Of the eruption, until the game changes.</param>
    /// <param name="change">Turns to the next game.</param>
    /// <param name="light">What that game's background turns to.</param>
    public IEnumerator Erupt(float seconds, Action change, Color light)
    {
        var transition = GameObject.Add<Transition>();
        RovavSoundPlayer.Instance?.Play("change_scene", GameObject);
        FadeOutCurPanel();
        yield return Wait.Seconds(1);
        VozaViruHelper.Instance?.ScreeShake(2);
        var ash = RaiseAsh();
        VolcanoEruption();
        yield return Wait.Seconds(seconds);
        change();
        ash?.SetAnimation(1, "blast", false);
        ash?.FadeTo(0, FadeSeconds).OnDone(() => ash.GameObject.Active = false);
        FadeInCurPanel(light);
        transition.Destroy();
    }

    public void VolcanoEruption()
    {
        foreach (string name in (string[])["eruption", "huoqiu_qian", "huoqiu_hou"])
        {
            GameObject.Find("volcano")?.Find(name)?.GetOrAdd<ParticleEffect>().Play();
        }
    }

    private void FadeOutCurPanel()
    {
        foreach (var part in Fading)
        {
            part.FadeTo(0, FadeSeconds);
        }
        // The ash takes some of the light, but leaves stone and sky their colours.
        LightCurPanel(Dusk, Dusk);
    }

    /// <summary>Only between two games: it hides the upper half of the screen.</summary>
    private Figure? RaiseAsh()
    {
        if (GameObject.Find("volcano/ash")?.Get<Figure>() is not { } ash)
        {
            return null;
        }
        ash.KillTweens();
        ash.Color = Color.White;
        ash.GameObject.Active = true;
        ash.ClearTracks();
        ash.SetAnimation(0, "erupt", false);
        return ash;
    }

    private void FadeInCurPanel(Color light)
    {
        foreach (var part in Fading)
        {
            part.Alpha = 0;
            part.FadeTo(1, FadeSeconds);
        }

        // Half of the light, as the sky of an evening has it, so that the land isn't left in daylight.
        LightCurPanel(light, Color.Lerp(Color.White, light, .5f));
    }

    private void LightCurPanel(Color light, Color onLand)
    {
        cur_panel.Find("background")?.Get<Image>()?.ColorTo(light, 1);
        cur_panel.Find("land")?.Get<Image>()?.ColorTo(onLand, 1);
    }
}
