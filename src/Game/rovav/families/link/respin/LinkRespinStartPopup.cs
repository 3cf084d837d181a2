namespace VELKRovav;

/// <summary>Announces a respin series.</summary>
public class LinkRespinStartPopup : LinkStartPopup;
