namespace VELKRovav;

/// <summary>What the spin and stop buttons offer.</summary>
public enum SpinBtnState
{
    SPIN_ENABLE = 0,
    SPIN_DISABLE = 1,
    STOP_ENABLE = 2,
    STOP_DISABLE = 3,
}
