namespace VELKRovav;

/// <summary>The screen turns to the respins, on the newer framework.</summary>
public class RespinChangePlayerV2 : RespinChangePlayer;
