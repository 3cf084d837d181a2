namespace VELKRovav.rorevudodid;

/// <summary>The coins that one pig on the reels carries.</summary>
public sealed record ScatterCoinsData(int row, int col, long coins);
