namespace VELKRovav;

/// <summary>Announces a free game.</summary>
public class TriggerFreeSpinManager : FreeSpinPanelManager;
