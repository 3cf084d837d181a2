namespace Rovav.Server.Machines;

/// <summary>When the coins of a series are paid. In a free game they join its wins, unless said otherwise.</summary>
public enum SeriesPayment
{
    /// <summary>
    /// By its own collect. One that the last free spin started is collected too, when the player comes back.
    /// </summary>
    Collect,

    /// <summary>
    /// Paid by its own collect, but one that belongs to a free game is only ever paid with that game.
    /// </summary>
    CollectOrWithGame,

    /// <summary>Paid by its own collect, which also pays what the triggering spin has won.</summary>
    CollectWithTrigger,

    /// <summary>Paid with the triggering spin. Nothing is collected, and nothing is resumed.</summary>
    WithTrigger,

    /// <summary>
    /// With the triggering spin, for clients that add up results: the last one carries the coins and the jackpots, and
    /// jackpots are paid at once even in a free game.
    /// </summary>
    InLastResult,
}
