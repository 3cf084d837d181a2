namespace VELKRovav;

/// <summary>The base of a machine's own step; the family has none.</summary>
public class ThunderStormSpecialFeaturePlayer : SpecialFeaturePlayer;
