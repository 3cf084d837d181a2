using System.Globalization;

namespace VELKRovav.rudedazovezovure;

/// <summary>All that tells one jar from the others.</summary>
/// <param name="Feature">The spin type that has only its feature.</param>
/// <param name="Key">Names its count in requests and in stored settings.</param>
/// <param name="Jar">Its object on each screen.</param>
/// <param name="Color">Part of the names of its animations and effects.</param>
/// <param name="FullColor">The same for the two effects of a full jar.</param>
/// <param name="Panel">Announces its feature.</param>
public sealed record JarKind(
    BonusFeatureType Type, SpinType Feature, string Key, string Jar, string Color, string FullColor, string Panel)
{
    public static readonly JarKind ExpandingReels = new(
        BonusFeatureType.ExpandingReels, SpinType.SPIN_TYPE_EXPAND_REELS, "expand_reels", "Wolf_Jar", "lan", "lan",
        "expand_reel_start");

    public static readonly JarKind RandomWilds = new(
        BonusFeatureType.RandomWilds, SpinType.SPIN_TYPE_RANDOM_WILDS, "random_wilds", "Zombie_bride_jar", "fen", "zi",
        "random_wilds_start");

    public static readonly JarKind MultiplierWilds = new(
        BonusFeatureType.MultiplierWilds, SpinType.SPIN_TYPE_MULTIPLIER_WILDS, "multiplier_wilds", "Ogre_jar", "lv",
        "lv", "multiplier_wilds_start");

    /// <summary>In the order in which they are filled and announced.</summary>
    public static readonly IReadOnlyList<JarKind> All = [ExpandingReels, RandomWilds, MultiplierWilds];

    public bool IsIn(SpinType type) =>
        Enum.IsDefined(type) && Digits(type).Contains(Digits(Feature), StringComparison.Ordinal);

    private static string Digits(SpinType type) => ((int)type).ToString(CultureInfo.InvariantCulture);
}
