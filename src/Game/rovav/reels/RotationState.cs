namespace VELKRovav;

/// <summary>What a reel is doing.</summary>
public enum RotationState
{
    IDLE = 0,
    STARTED = 1,
    CONSTANT_SPEED = 2,
    X2_CONSTANT_SPEED = 3,
    STOPPING = 4,

    /// <summary>Bouncing back up after the overshoot.</summary>
    BACK = 5,
    STOPED = 6,

    /// <summary>The machine is being left.</summary>
    EXIT = 7,
}

public enum StopMode
{
    NormalStop = 0,
    FastStop = 1,
}
