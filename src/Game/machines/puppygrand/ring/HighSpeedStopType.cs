namespace VELKRovav.puppygrand;

/// <summary>Where a fast spin of the ring stops its stripe.</summary>
public enum HighSpeedStopType
{
    /// <summary>The stripe stops over the first column of the board.</summary>
    Left = 0,
    Center = 1,
}
