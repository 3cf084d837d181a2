namespace VELKRovav.vorozavada;

/// <summary>Which game the reels play. Ordinary free spins and respins count as <see cref="Normal"/>.</summary>
public enum VoroZavadaState
{
    Normal = 0,
    MiniGame = 1,
    SuperFreeGame = 2,
}
