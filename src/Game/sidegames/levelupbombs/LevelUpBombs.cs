using System.Collections;
using Rovav.Engine;

namespace VELKRovav.levelupbombs;

/// <summary>The panel of the promotion that rewards level-ups. The open machine waits for it.</summary>
public class LevelUpBombs : Component
{
    protected override void OnCreate()
    {
        OpenMachine.SetPopupState(true);
        if (GameObject.Find("close_btn")?.Get<Button>() is not { } button)
        {
            GameObject.Destroy();
            return;
        }
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            StartRoutine(Close());
        };
    }

    protected override void OnDestroy() => OpenMachine.SetPopupState(false);

    private IEnumerator Close()
    {
        var scale = GameObject.Scale;
        GameObject.ScaleTo(scale * 1.1f, .2f);
        yield return Wait.Seconds(.2f);
        GameObject.ScaleTo(scale, .3f);
        yield return Wait.Seconds(.3f);
        GameObject.Destroy();
    }
}
