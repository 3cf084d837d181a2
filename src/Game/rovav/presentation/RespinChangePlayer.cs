namespace VELKRovav;

/// <summary>The screen turns to the respins.</summary>
public class RespinChangePlayer : BaseFeaturePlayer;
