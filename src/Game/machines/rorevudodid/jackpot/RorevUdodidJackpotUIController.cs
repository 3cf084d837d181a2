namespace VELKRovav.rorevudodid;

/// <summary>A bar that writes its amounts in every fifth frame.</summary>
public class RorevUdodidJackpotUIController : JackpotMeterBar
{
    protected override bool IsRefreshDue(int steps) => steps >= 5;
}
