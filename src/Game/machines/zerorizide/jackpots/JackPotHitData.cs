namespace VELKRovav.zerorizide;

/// <summary>A jackpot that a spin has won, with the place of its bubble.</summary>
/// <param name="strtype">The jackpot's name in lower case.</param>
public sealed record JackPotHitData(string strtype, int posx, int posy, int size);
