namespace VELKRovav.rireviv;

/// <summary>What the prize strip rolls for.</summary>
public enum WheelState
{
    /// <summary>The prize of the mystery symbols, before a series.</summary>
    Mysterious_Bonus = 0,

    /// <summary>The multiplier of a full grid, after it.</summary>
    Settlement_Bonus = 1,
}
