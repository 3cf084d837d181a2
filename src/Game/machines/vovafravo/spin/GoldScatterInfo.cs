namespace VELKRovav.vovafravo;

/// <summary>A gold diamond that wins free spins, and how many.</summary>
public sealed record GoldScatterInfo(int col, int row, int free_count);
