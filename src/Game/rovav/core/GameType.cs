namespace VELKRovav;

/// <summary>The game that a machine of the newer framework shows.</summary>
public enum GameType
{
    Normal = 0,
    Free = 1,
    Respin = 2,
}
