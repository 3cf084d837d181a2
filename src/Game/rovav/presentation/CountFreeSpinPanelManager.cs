namespace VELKRovav;

/// <summary>Announces a free game with its count of spins.</summary>
public class CountFreeSpinPanelManager : TriggerFreeSpinManager;
