namespace VELKRovav;

/// <summary>What a sweep across the jackpot bar tells.</summary>
public enum JackpotShowState
{
    LockState = 0,
    UnLockState = 1,
    BiggerState = 2,
    SmallerState = 3,
}
