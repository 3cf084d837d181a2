namespace VELKRovav.rudedazovezovure;

/// <summary>
/// Each decimal digit names a feature of the spin: 1 random wilds, 2 expanding reels, 3 multiplier wilds.
/// </summary>
public enum SpinType
{
    SPIN_TYPE_BASE = 0,
    SPIN_TYPE_RANDOM_WILDS = 1,
    SPIN_TYPE_EXPAND_REELS = 2,
    SPIN_TYPE_MULTIPLIER_WILDS = 3,
    SPIN_TYPE_RANDOM_WILDS_EXPAND_REELS = 12,
    SPIN_TYPE_RANDOM_WILDS_MULTIPLIER_WILDS = 13,
    SPIN_TYPE_EXPAND_REELS_MULTIPLIER_WILDS = 23,
    SPIN_TYPE_ALL = 123,
}
