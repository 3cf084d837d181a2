using System.Collections;
using System.Numerics;

namespace VELKFunction.Lobby;

/// <summary>A panel that pops up, and shrinks away before it is destroyed.</summary>
public abstract class LobbyPanel : Component
{
    /// <summary>The part that moves.</summary>
    protected abstract GameObject Body { get; }

    /// <summary>What is destroyed in the end.</summary>
    protected virtual GameObject Whole => GameObject;

    protected void PopIn()
    {
        var scale = Body.Scale;
        Body.Scale = Vector2.Zero;
        Body.ScaleTo(scale * 1.1f, .3f, Ease.OutQuad);
        Body.ScaleTo(scale, .2f, Ease.OutQuad).SetDelay(.3f);
    }

    protected IEnumerator PopOut()
    {
        Body.ScaleTo(Body.Scale * 1.1f, .2f, Ease.OutQuad);
        yield return Wait.Seconds(.2f);
        Body.ScaleTo(0, .3f, Ease.OutQuad);
        yield return Wait.Seconds(.3f);
        Whole.Destroy();
    }
}
