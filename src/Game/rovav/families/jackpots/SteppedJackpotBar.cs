namespace VELKRovav;

/// <summary>A bar that keeps pace with the engine's fixed steps instead of the frames.</summary>
public class SteppedJackpotBar : JackpotMeterBar
{
    public override void RefreshJackpotBarByTime() => Advance(Time.FixedDelta);

    protected override void OnUpdate()
    {
    }
}
