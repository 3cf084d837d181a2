namespace VELKRovav;

/// <summary>A free-spin panel as a step after the spin.</summary>
public class FreeSpinPanelPlayer : BaseFeaturePlayer;
