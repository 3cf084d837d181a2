namespace VELKRovav;

/// <summary>Adds up a respin series, on the newer framework.</summary>
public class RespinSettlementPlayerV2 : RespinSettlementPlayer;
