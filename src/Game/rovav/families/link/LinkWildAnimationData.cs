namespace VELKRovav;

/// <summary>Wilds on winning lines that stand on top of each other and are shown as one.</summary>
/// <param name="Count">2 or 3.</param>
/// <param name="PosId">The row of the upper one.</param>
public record LinkWildAnimationData(int Column, int Count, int PosId);
