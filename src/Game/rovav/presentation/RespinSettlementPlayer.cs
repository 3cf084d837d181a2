namespace VELKRovav;

/// <summary>Adds up a respin series.</summary>
public class RespinSettlementPlayer : BaseFeaturePlayer;
