namespace VELKRovav.zazodezuviduvoz;

/// <summary>The copy of a bonus symbol that stays above the turning reels, with what it is worth.</summary>
public sealed record HeldBonus(ItemImage Copy, BonusFeature Feature);
