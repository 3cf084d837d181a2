namespace VELKRovav.rorevudodid;

/// <summary>The map at one moment.</summary>
/// <param name="cases">For each booster 1 when it is won, -1 when it is missed and 0 while it lies ahead.</param>
public sealed record MapData(int current_point, IReadOnlyList<int> cases);
