using System.Collections;
using VELKPS;

namespace VELKRovav;

/// <summary>A task on the welcome panel. Each comes a little later than the one above it.</summary>
public sealed class ThemeTask_Welcome_cell : Component
{
    private const float delayTime = .3f;

    private Routine? _coming;

    private Animator Animator => GameObject.Part<Animator>("3_1_ani");

    public void Init(int index, Quest quest)
    {
        GameObject.SetAmount("index", index + 1);
        GameObject.SetText("task_content", quest.Desc);
        _coming = StartRoutine(Come(delayTime * index));
    }

    public void Hide()
    {
        StopRoutine(_coming);
        Animator.SetInteger("popup", 2);
    }

    private IEnumerator Come(float delay)
    {
        yield return Wait.RealSeconds(delay);
        Animator.SetInteger("popup", 1);
    }
}
