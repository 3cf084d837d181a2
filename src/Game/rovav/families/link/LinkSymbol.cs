namespace VELKRovav;

/// <summary>A symbol of a hold-and-spin machine.</summary>
/// <param name="Zindex">Its drawing order. Above 99 it is lifted out of its reel.</param>
/// <param name="Animation">When it wins.</param>
/// <param name="Appear">When it lands.</param>
public sealed record LinkSymbol(int Zindex, string Animation = "", string Appear = "");
