using System.Numerics;

namespace VELKPopup;

/// <summary>The pop-in and fade-out of panels that aren't a <see cref="BasePop"/>.</summary>
public class PopUp : Component
{
    private Graphic[] graphics = [];

    public void InitPop(bool isAdaptation)
    {
        var scale = isAdaptation ? DynamicAdaptation.GetScaleUniform(GameObject, true) : GameObject.Scale;
        graphics = [.. GameObject.GetInChildren<Graphic>(includeHidden: true)];
        GameObject.Scale = Vector2.Zero;
        GameObject.ScaleTo(scale * 1.1f, .25f);
        GameObject.ScaleTo(scale, .1f).SetDelay(.25f);
    }

    /// <summary>Fades the panel out and removes its holder.</summary>
    public void DestroyPop() => Tween.Value(this, 1, 0, .2f, Fade, Ease.OutExpo)
        .OnDone(() => GameObject.Parent?.Destroy());

    private void Fade(float alpha)
    {
        foreach (var graphic in graphics)
        {
            graphic.Color = graphic.Color with { A = alpha };
        }
    }
}
