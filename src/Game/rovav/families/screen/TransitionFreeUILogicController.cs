using System.Collections;

namespace VELKRovav;

/// <summary>A free game of the older framework that begins and ends under cover of a transition.</summary>
public abstract class TransitionFreeUILogicController : FreeUILogicController
{
    private bool _hasSpun;

    /// <summary>Seconds that the transition still lasts when the free game is there.</summary>
    protected abstract float StartDelay { get; }

    /// <summary>The music begins when the transition has passed, and not before.</summary>
    public override void InitFreespin() => InitFreespinLogic();

    public override void InitFreespinLogic() => StartRoutine(DelayPlayBackgroundSound());

    public override void OnRotationStart()
    {
        _hasSpun = true;
        base.OnRotationStart();
    }

    public override IEnumerator CheckChooseRetrigger()
    {
        if (Session.RetriggerCount() < 1)
        {
            SetActionState(false);
            yield return PlayTransition();
        }
        yield return base.CheckChooseRetrigger();
    }

    protected override void OnEnable()
    {
        RovavMusicPlayer.Instance?.Stop();
        base.OnEnable();
    }

    /// <summary>Ends when the screen is covered. What goes on after that must not run on this controller.</summary>
    protected abstract IEnumerator PlayTransition();

    private IEnumerator DelayPlayBackgroundSound()
    {
        yield return Wait.Seconds(StartDelay);
        // A player who didn't wait has started the spins already, and they follow one another by themselves.
        if (!_hasSpun)
        {
            base.InitFreespinLogic();
        }
        if (!Session.IsInRespin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
    }
}
