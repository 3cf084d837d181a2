namespace VELKRovav;

/// <summary>Closes a respin series.</summary>
public class RespinEndPlayerV2 : BaseFeaturePlayer;
