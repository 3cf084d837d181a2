/*
 * Fades a backdrop in while two parts grow from nothing, holds them, then reverses both and
 * destroys its own object. OnCreate sets the hidden start state before the routine begins.
 * DailyTaskPopupHelper learns of the end by waiting until the component is gone.
 */
using System.Collections;
using System.Numerics;

namespace VELKPS.dailytasks;

/// <summary>The large tick that flashes up when a task is done.</summary>
public sealed class CompletedTaskPanel : Component
{
    /// <summary>The scale over a portrait machine, also of the panel that follows.</summary>
    internal const float PortraitScale = .58f;

    internal const float FadeSeconds = .33f;
    internal const float Darkness = .8f;

    private const float ShownSeconds = 1.5f;
    private const float DegreesPerSecond = 60;

    private Image selfImg = null!;
    private GameObject guang = null!;
    private GameObject duihao = null!;

    protected override void OnCreate()
    {
        TaskScreens.Fit(GameObject, PortraitScale);
        (selfImg, guang, duihao) = (Get<Image>()!, GameObject.Part("guang"), GameObject.Part("duihao"));
        selfImg.Color = selfImg.Color with { A = 0 };
        guang.Scale = duihao.Scale = Vector2.Zero;
        TaskScreens.PlaySound("tick", GameObject);
        StartRoutine(DoScale());
    }

    protected override void OnUpdate() => guang.Rotation += DegreesPerSecond * Time.Delta;

    private IEnumerator DoScale()
    {
        GoTo(1);
        // The wait begins together with the fade-in, so the full view lasts about 1.5 - 0.33 =
        // 1.17 seconds.
        yield return Wait.Seconds(ShownSeconds);
        GoTo(0);
        // The delay equals the fade's length, which lets the closing tweens finish first.
        GameObject.Destroy(FadeSeconds);
    }

    private void GoTo(float share)
    {
        selfImg.FadeTo(share * Darkness, FadeSeconds);
        guang.ScaleTo(share, FadeSeconds, Ease.OutQuad);
        duihao.ScaleTo(share, FadeSeconds, Ease.OutQuad);
    }
}
