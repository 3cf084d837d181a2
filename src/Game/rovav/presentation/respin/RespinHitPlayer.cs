namespace VELKRovav;

/// <summary>The symbols that start a respin series play.</summary>
public class RespinHitPlayer : RespinHitStep;
