namespace VELKRovav.zaradevavivere;

public enum ZaraDeVavivereMiniState
{
    /// <summary>No mini game is on.</summary>
    Frozen = -1,

    /// <summary>The last reply has started them, and the player hasn't entered them yet.</summary>
    Hit = 0,
    MiniGame1 = 1,
    MiniGame2 = 2,
    MiniGame3 = 3,
    MiniGame4 = 4,
    MiniGame5 = 5,
    MiniGameSettlement = 6,
}
