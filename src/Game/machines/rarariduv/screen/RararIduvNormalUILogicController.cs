using System.Collections;

namespace VELKRovav.rarariduv;

public class RararIduvNormalUILogicController : SceneThemeNormalUILogicController
{
    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Helper.SetLogoState(true);
    }

    /// <summary>Respins follow each other without a pause.</summary>
    public override void SwitchReSpin(SpinResult? spinResult)
    {
        PlayBar?.SwitchReSpin(spinResult);
        CallLater(StartNextRespin, 0);
    }

    public override void BackgroundMusicPauseController(SpinResult? spinResult)
    {
        if (spinResult is not null && !Session.IsInRespin() && Helper.spinRecord.IsFull())
        {
            StartRoutine(SetBackgroundMusicPause(0));
        }
        else
        {
            base.BackgroundMusicPauseController(spinResult);
        }
    }

    public override void ShowFreeTriggerPanel(SpinResult result)
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        StartRoutine(DelayShowFreeTriggerPanel(result));
    }

    /// <summary>The free game has reels of its own, so these stay as they stand.</summary>
    public override void SwitchFreeScene()
    {
        AnimationChain.GetInstance()?.StopAll();
        Destroy();
    }

    private void StartNextRespin() => SpinWhenReady(Session.HasReSpinLeft);

    /// <summary>The scene changes behind the cover, and the free game then waits for the panel.</summary>
    private IEnumerator DelayShowFreeTriggerPanel(SpinResult result)
    {
        yield return Helper.FreeTransition();
        PlayBar?.ShowFreeTriggerPanel(result);
        SwitchFreeScene();
    }
}
