namespace VELKRovav;

/// <summary>More free spins during a free game.</summary>
public class ExtraFreeSpinManager : FreeSpinPanelManager;
