namespace VELKRovav.revorareve;

/// <summary>One landing of the big wheel.</summary>
/// <param name="value">Its segment.</param>
/// <param name="bonusValue">The segment of the small wheel that follows it; -1 for none.</param>
/// <param name="jackpotWin">The coins that it wins.</param>
public sealed record BonusWheelResult(int value, int bonusValue = -1, long jackpotWin = 0)
{
    /// <summary>The number on each segment: free spins, or the symbols of a jackpot.</summary>
    public static readonly IReadOnlyList<int> fire_wheel_infor = [4, 8, 9, 3, 10, 4, 12, 7, 15, 6, 8, 8, 5, 12, 5, 10];

    public static readonly IReadOnlyList<int> ice_wheel_infor = [4, 8, 9, 3, 10, 4, 12, 8, 15, 6, 7, 8, 5, 12, 6, 10];

    /// <summary>The multiplier on each segment of the small wheel.</summary>
    public static readonly IReadOnlyList<int> bonus_wheel_infor = [2, 4, 3, 5, 2, 4, 3, 5];

    /// <summary>A landing on each segment of the big wheel, in their order.</summary>
    public static IEnumerable<BonusWheelResult> Segments =>
        Enumerable.Range(0, fire_wheel_infor.Count).Select(segment => new BonusWheelResult(segment));

    public bool IsJackpot => value is 0 or 2 or 7 or 9 or 12;

    public bool IsBonusWheel => value is 3 or 5 or 10 or 14;

    public bool IsFree => !IsJackpot && !IsBonusWheel;

    /// <param name="jackpotType">Which wheel it is, "fire" or "ice".</param>
    public int WheelInfor(string jackpotType) =>
        (jackpotType == Elements.Fire ? fire_wheel_infor : ice_wheel_infor)[value];
}
