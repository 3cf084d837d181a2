namespace VELKRovav.vazovevudizur;

/// <summary>One piece of an outline.</summary>
/// <param name="cur_pos">The cell that it belongs to.</param>
public sealed record Chain(Position cur_pos, Direction direction);
