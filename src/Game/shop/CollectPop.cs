using System.Collections;
using System.Numerics;
using VELKFunction.FlyCoins;

namespace VELKPopup.Purchase;

/// <summary>
/// Coins that the player has got: the part "group" jumps in, and its button "collect" lets them fly and closes the
/// popup. Whoever opens it gives it their <see cref="Prize"/>.
/// </summary>
public abstract class CollectPop : BasePop
{
    /// <summary>Above the bars of a machine and the side games' screens, below other popups.</summary>
    public const int Order = 3600;

    public bool isFinished { get; private set; }

    protected GameObject group { get; private set; } = null!;

    public override void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        SetLayer(canvasOrder);
        if (popPlay)
        {
            var scale = group.Scale;
            group.Scale = Vector2.Zero;
            group.ScaleTo(scale * 1.1f, .3f, Ease.OutQuad);
            group.ScaleTo(scale, .2f).SetDelay(.3f);
        }
    }

    public override void Close(Action<BasePop>? action = null) => RemoveLayer(now: true);

    protected override void OnCreate()
    {
        group = TransformHelper.FindTransformWithName(GameObject, "group")!;
        group.Scale = DynamicAdaptation.IsVertical()
            ? new Vector2(DynamicAdaptation.RootRect.Size.X / DynamicAdaptation.BASE_1280)
            : DynamicAdaptation.GetScaleUniform(group, false);
        OnClick("collect", button =>
        {
            button.IsInteractable = false;
            StartRoutine(Collect(button.GameObject));
        });
    }

    private IEnumerator Collect(GameObject button)
    {
        Prize.Fly(this, button);
        yield return Wait.Seconds(1);
        group.ScaleTo(group.Scale * 1.1f, .2f);
        yield return Wait.Seconds(.2f);
        group.ScaleTo(0, .3f);
        yield return Wait.Seconds(.3f);
        isFinished = true;
        Close();
    }
}
