namespace VELKRovav;

/// <summary>Announces a free game on the newer framework.</summary>
public class TriggerFreeSpinCountV2 : CountFreeSpinPanelManager;
