namespace VELKFunction.Lobby.DailyBonus;

public enum BONUS_STATUS
{
    /// <summary>Waits for the player or the server.</summary>
    SPIN_IDEL = 1,

    /// <summary>Winds back a little.</summary>
    SPIN_START = 2,
    SPIN_ROTATE = 3,
    SPIN_DECELERATE1 = 4,

    /// <summary>Creeps to the wedge.</summary>
    SPIN_DECELERATE2 = 5,

    /// <summary>Eases back onto it.</summary>
    SPIN_STOP = 6,
    SPIN_STOPED = 7,

    /// <summary>The end is being shown.</summary>
    SPIN_OVER = 8,
    SPIN_ERROR = 9,
}
