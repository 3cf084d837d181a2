using Rovav.Engine;

namespace VELKRovav;

/// <summary>Celebrates the total of a free game.</summary>
public class FreeSpinBigWinSettlement : Component;
