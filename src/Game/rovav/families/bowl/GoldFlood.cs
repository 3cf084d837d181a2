using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Gold floods the screen while a machine with a bowl changes its game, with coins from below and ingots from above.
/// </summary>
public static class GoldFlood
{
    /// <summary>Seconds until the games may be changed behind it.</summary>
    public const float CoveredAfter = 2.5f;

    /// <summary>Until the last gold has left the screen, which takes no presses before.</summary>
    private const float Seconds = 4.4f;

    /// <summary>The scale where it would be too large for the screen.</summary>
    private const float Reduced = .83f;

    public static void Play()
    {
        float height = DynamicAdaptation.GetScalePercentageY();
        var cover = RovavPrefabs.NewImage(PlayBarUIController.Instance?.TopView).GameObject.Stretch();
        cover.Get<Image>()!.IsTouchable = true;
        cover.Add<Transition>();
        var flood = SpineAnimation.CreateSpineItem("fg_zc", cover, loop: false, removeMask: true)?.GameObject;
        flood?.Scale = new Vector2(DynamicAdaptation.IsWiderThanStandard() ? Reduced : height);
        string effects = ThemeNameHelper.GetResoureName().Replace("/", "__") + "__particle__prefabs__";
        ParticleManager.AddParticle(effects
            + "fg_zc_yuanbao_ptc", cover, new Vector2(0, 1290 * height), isLocal: true)?.Play();
        ParticleManager.AddParticle(effects
            + "fg_zc_coin_ptc", cover, new Vector2(0, -445 * height), isLocal: true)?.Play();
        RovavSoundPlayer.Instance?.Play("changescene", flood);
        cover.Destroy(Seconds);
    }
}
