namespace VELKRovav;

/// <summary>The free game, which keeps the counter and the frames in step with its spins.</summary>
public class RaraderirUzavFreeUILogicController : FreeUILogicController
{
    private RaraderirUzavUI Screen => GameObject.GetOrAdd<RaraderirUzavUI>();

    public override void OnRotationStart()
    {
        Screen.OnRotationStart();
        base.OnRotationStart();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        Screen.ResetRespinCount(result);
        base.OnResultAnimationFinished(result);
    }

    public override void SwitchRespinRotation(SpinResult? result) =>
        base.SwitchRespinRotation(Screen.RememberHit(result));

    public override void SwitchNormalScene()
    {
        RaraderirUzavHelper.Instance?.CleanFreeSpinData();
        Screen.HideCounter();
        base.SwitchNormalScene();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PrepareReels();
        Screen.DrawAllFixedElectrc();
    }

    /// <summary>The free game's pictures are up, and the frames are about to be drawn.</summary>
    protected virtual void PrepareReels()
    {
    }
}
