using System.Collections;

namespace VELKRovav;

/// <summary>A base game of the older framework that gives way to the free game under cover of a transition.</summary>
public abstract class TransitionNormalUILogicController : NormalUILogicController
{
    private bool _isSwitching;

    public override void SwitchFreeScene()
    {
        if (!_isSwitching)
        {
            _isSwitching = true;
            StartRoutine(SwitchScene());
        }
    }

    /// <summary>Ends when the screen is covered. What goes on after that must not run on this controller.</summary>
    protected abstract IEnumerator PlayTransition();

    private IEnumerator SwitchScene()
    {
        SetActionState(false);
        yield return PlayTransition();
        base.SwitchFreeScene();
    }
}
