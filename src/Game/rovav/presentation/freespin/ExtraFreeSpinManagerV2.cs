namespace VELKRovav;

/// <summary>More free spins during a free game, on the newer framework.</summary>
public class ExtraFreeSpinManagerV2 : ExtraFreeSpinPanel;
