namespace VELKRovav;

/// <summary>What the reels of a machine are doing together.</summary>
public enum SpinState
{
    STATUS_IDLE = 0,
    STATUS_STOPED = 0,
    STATUS_SPINING = 2,
    STATUS_HAVERESULT = 3,
    STATUS_STOPING = 5,
    STATUS_FAST_STOPING = 6,
    STATUS_EXIT = 7,
}
