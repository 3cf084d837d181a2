using System.Collections;
using System.Numerics;

namespace VELKRovav.zividazarezez;

/// <summary>
/// Opens a panel: its board springs up, cacti shoot up around it, and its parts pop in, the last first.
/// </summary>
public sealed class ZividazArezezPopupEffect : Component
{
    /// <summary>Above the pick and below the bars.</summary>
    public const int PanelOrder = 50;

    private const float PopSeconds = .3f;

    /// <summary>Seconds from the first part's start to the last one's.</summary>
    private const float SpreadSeconds = .2f;

    /// <param name="action">Called when the board has settled.</param>
    public static void ShowPopupAnimation(GameObject target, Action? action = null)
    {
        var bg = target.Part("bg");
        CanvasGroup[] objs = [.. bg.Children.Skip(1).Reverse().Select(part => part.SetAlpha(0))];
        var effect = bg.Add<ZividazArezezPopupEffect>();
        var targetScale = DynamicAdaptation.GetScaleUniform(bg, fixWidth: false);
        bg.Scale = Vector2.Zero;
        bg.ScaleTo(1.1f, .4f, Ease.OutQuad).OnDone(() => bg.ScaleTo(targetScale, .1f).OnDone(() =>
        {
            effect.StartRoutine(SequencePop(objs));
            PlayCactusAnimation(bg);
            action?.Invoke();
        }));
    }

    private static void PlayCactusAnimation(GameObject bg)
    {
        var behind = new GameObject("cacti_behind", bg);
        behind.SetAsFirstSibling();
        SpineAnimation.CreateSpineItem("lajiao_xiaceng", behind, loop: false);
        SpineAnimation.CreateSpineItem("lajiao_shangceng", new GameObject("cacti", bg.Find("background")), loop: false);
    }

    private static IEnumerator SequencePop(CanvasGroup[] objs)
    {
        foreach (var group in objs)
        {
            var part = group.GameObject;
            var scale = part.Scale;
            part.Scale = Vector2.Zero;
            group.FadeTo(1, PopSeconds);
            part.ScaleTo(scale, PopSeconds, Ease.OutBack);
            part.SetAsLastSibling();
            yield return Wait.RealSeconds(SpreadSeconds / objs.Length);
        }
    }
}
