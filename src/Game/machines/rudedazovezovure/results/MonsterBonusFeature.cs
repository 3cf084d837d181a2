namespace VELKRovav.rudedazovezovure;

/// <summary>The jar that a potion fills.</summary>
public enum BonusFeatureType
{
    RandomWilds = 0,
    ExpandingReels = 1,
    MultiplierWilds = 2,
}

/// <summary>A potion that has landed; rows count from the bottom.</summary>
public sealed record MonsterBonusFeature(int col, int row, BonusFeatureType type);
