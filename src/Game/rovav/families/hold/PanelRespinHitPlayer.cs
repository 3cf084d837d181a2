using System.Collections;

namespace VELKRovav;

/// <summary>
/// The bonus symbols that start a series play; then a panel unfolds and waits for the player to start it.
/// </summary>
public abstract class PanelRespinHitPlayer : RespinHitPlayer
{
    private const float ANIMATION_TIME = 4.5f;
    private const float PanelDelay = 3;

    private GameObject? respinStart;
    private bool IsFinished;

    /// <summary>The panel's template among the machine's prefabs, and the sound that it opens with.</summary>
    protected abstract (string Name, string Sound) Panel { get; }

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => ANIMATION_TIME;

    public override float GetMaximumPlayingTime() => ANIMATION_TIME;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            yield return base.Play();
            yield return Wait.Until(() => IsFinished);
        }
    }

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        CallLater(PlayFrameAnimation, PanelDelay);
    }

    public override void Stop()
    {
        UnfoldingPanel.Close(respinStart);
        respinStart = null;
        base.Stop();
    }

    protected virtual void PlayFrameAnimation()
    {
        respinStart = UnfoldingPanel.Open(Panel.Name, Panel.Sound, StartRespins);
    }

    /// <summary>The player has pressed "start".</summary>
    protected virtual void StartRespins()
    {
        IsFinished = true;
        Stop();
    }
}
