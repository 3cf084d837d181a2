using System.Numerics;

namespace VELKRovav.rudedazovezovure;

/// <summary>Has the cat and the light around the reels of a respin, and fades from one game into the other.</summary>
public class RudedazOvezovurePlayBarUIController : PlayBarUIControllerV2
{
    private const float FadeSeconds = .5f;
    private const float MusicStaysSeconds = 5;

    private GameObject? _viewFrame;

    public static new RudedazOvezovurePlayBarUIController? Instance =>
        PlayBarUIControllerV2.Instance as RudedazOvezovurePlayBarUIController;

    private GameObject Region => cur_panel.Part("RotatingRegion");

    public override void Init()
    {
        base.Init();
        Add<RudedazOvezovureCatRoleController>();
    }

    /// <summary>Lays the body of a popup over the three lower rows, at their scale.</summary>
    public void PutOverReels(GameObject body)
    {
        body.Scale = new Vector2(basePanel!.Scale.X * Region.Scale.X);
        body.WorldPosition = cur_panel.Part("target_pos").WorldPosition;
    }

    public void FadeOutCurPanel()
    {
        Renderer.Dissolve(FadeSeconds);
        cur_panel.SetAsFirstSibling();
    }

    /// <summary>The cat stays in sight meanwhile.</summary>
    public void FadeInCurPanel()
    {
        foreach (var graphic in cur_panel.GetInChildren<Graphic>()
            .Where(graphic => graphic.GameObject.Parent?.Parent?.Name != "cat_parent"))
        {
            graphic.CrossFade(0, 0);
            graphic.CrossFade(1, FadeSeconds);
        }
    }

    /// <param name="isExange">The light grows with the reels, and then stays around all six rows.</param>
    public void PlayViewAni(string ani_name, bool isExange)
    {
        _viewFrame = new GameObject("view_frame", Region) { Position = new Vector2(0, 25) };
        var figure = SpineAnimation.CreateSpineItem(ani_name, _viewFrame, loop: !isExange);
        if (isExange)
        {
            figure?.AddAnimation(0, "lunpan_lan2_loop", true);
        }
    }

    public void DestroyViewFrameAni() => _viewFrame.OrNull()?.Destroy();

    public override void PlayFadeoutBGM(SpinResult? result)
    {
        if (result is { HitLineWins: > 0 } and not RudedazOvezovureSpinResult { HasBonus: true })
        {
            CollectBonusAfterFadeoutBGM(result);
        }
    }

    /// <summary>The base game's music ends after a while, or at once before free spins.</summary>
    public void CollectBonusAfterFadeoutBGM(SpinResult result)
    {
        if (ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Normal
            && RovavMusicPlayer.Instance is { } music)
        {
            StartRoutine(music.SetBackgroundMusicPause(result.FreeSpinCount > 0 ? 0 : MusicStaysSeconds));
        }
    }
}
