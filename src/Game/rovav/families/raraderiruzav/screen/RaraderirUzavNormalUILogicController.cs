namespace VELKRovav;

/// <summary>The base game, which keeps the counter and the frames in step with its spins.</summary>
public class RaraderirUzavNormalUILogicController : NormalUILogicController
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

    protected override void OnEnable()
    {
        base.OnEnable();
        Screen.DrawAllFixedElectrc();
    }
}
