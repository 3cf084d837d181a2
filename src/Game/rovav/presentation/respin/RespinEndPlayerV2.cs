namespace VELKRovav;

/// <summary>Closes a respin series. Machines show their own end here.</summary>
public class RespinEndPlayerV2 : NullAnimationPlayer;
