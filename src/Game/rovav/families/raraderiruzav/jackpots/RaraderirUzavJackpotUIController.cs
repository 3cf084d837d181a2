namespace VELKRovav;

/// <summary>The four jackpots, with sparks that run along them.</summary>
public class RaraderirUzavJackpotUIController : LockingJackpotBar
{
    protected override void OnStart()
    {
        if (GameObject.FindChild("bg") is { } ground)
        {
            SpineAnimation.CreateSpineItem("jp_frame_line", ground, loop: true);
        }
    }

    /// <summary>The bet's buttons announce it.</summary>
    protected override void OnLockChanged(JackpotTier tier, bool isLocked)
    {
    }
}
