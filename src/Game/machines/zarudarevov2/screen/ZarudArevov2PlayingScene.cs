using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>A wall of stone closes the screen between two games.</summary>
public class ZarudArevov2PlayingScene : PlayingScene
{
    private const float CoverSeconds = 1.85f;

    /// <summary>The next game is built while the wall begins to go.</summary>
    private const float OpenSeconds = .35f;

    private const float EmberSeconds = 1.6f;

    public static new ZarudArevov2PlayingScene? Instance => PlayingScene.Instance as ZarudArevov2PlayingScene;

    /// <summary>The wall.</summary>
    public GameObject? GoBG { get; private set; }

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF) => MachineScreen.Adapt(
        themeConfig,
        playTF,
        IsNeedAdapterToIphoneX() ? scaleRatio
            : DynamicAdaptation.IsWiderThanStandard() ? DynamicAdaptation.GetScalePercentageY()
            : 1);

    /// <summary>The bar stays as it is during a series, and in a free game there is none.</summary>
    public override void InitJackpotBar(ThemeConfig themeConfig, GameObject? playBar, GameObject? japotPanel)
    {
        if (ThemeSession.Instance.HasReSpinLeft() || ThemeSession.Instance.IsFreeSpin())
        {
            return;
        }

        // The old one is hidden after a free game, and the base looks only for one in sight.
        playBar?.Find("JackpotBar")?.DestroyNow();
        base.InitJackpotBar(themeConfig, playBar, japotPanel);
        if (playBar?.Find("JackpotBar") is { } bar)
        {
            // In a lower window all comes closer to the middle.
            bar.Scale = DynamicAdaptation.GetScaleUniform(bar, fixWidth: false);
            bar.WorldPosition *= bar.Scale;
        }
    }

    /// <summary>The same as <see cref="StartCover"/> when effects were silenced.</summary>
    public void StartTransition()
    {
        RovavSoundPlayer.Instance?.SetVolumn(1);
        StartCover();
    }

    public void StartCover()
    {
        StartRoutine(PlayTransitionAni());
        ZarudArevov2Assets.AddEffect("Thanisition", TopView, EmberSeconds);
    }

    private IEnumerator PlayTransitionAni()
    {
        RovavSoundPlayer.Instance?.Play("respin_transformation");
        if (ZarudArevov2Assets.Create("Transformation", TopView, nameof(GoBG)) is not { } wall)
        {
            yield break;
        }
        GoBG = wall;
        wall.Add<Transition>();
        SymbolAnimationBuilder.BuildSpineAnimation(wall.GetOrAdd<Image>(), "maya_transition",
            removeMask: true)?.Play(2, 0, 1);
        yield return Wait.Seconds(CoverSeconds);
        wall.GetOrAdd<CanvasGroup>().FadeTo(0, OpenSeconds);
        wall.Destroy(OpenSeconds);
    }
}
