namespace VELKRovav;

/// <summary>What a free game has won.</summary>
public class StatementFreeSpin : FreeSpinPanelManager;
