namespace VELKRovav.puppygrand;

/// <summary>A stripe gains so many total bets.</summary>
public readonly record struct PuppyGrandBonusData(int stripeIndex, int betMultipler);
