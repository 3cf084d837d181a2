namespace VELKRovav;

/// <summary>What a free game has won, on the newer framework.</summary>
public class FreeStatementV2 : FreeSpinPanelManager;
