namespace VELKCollection.TopMachine;

public enum MachineState
{
    WITHOUT_TIMES = 0,
    WAITFORSPIN = 1,

    /// <summary>The reels turn and the reply hasn't come.</summary>
    SPINING = 2,
    CANSTOP = 3,
    STOPING = 4,
    STOPED = 5,

    /// <summary>The win is being celebrated.</summary>
    STATEMENT = 6,

    /// <summary>All spins have been asked for at once, and the reply hasn't come.</summary>
    ONE_OFF_SPIN = 7,
}
