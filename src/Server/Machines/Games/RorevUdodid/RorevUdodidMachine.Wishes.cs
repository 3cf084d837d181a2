/*
 * Adds this machine's wishes to those of its base class, each a named condition that an outcome
 * must meet. The wishes for points of the map share Reaching, which starts the player one pig
 * short of a full bar on the way to the point asked for; point 3, for example, is prepared as
 * point 2.
 */
namespace Rovav.Server.Machines.Games.RorevUdodid;

public sealed partial class RorevUdodidMachine
{
    private const Boosters AllBoosters =
        Boosters.FiveSpins | Boosters.TwentyPigs | Boosters.Column | Boosters.Row | Boosters.HundredPigs;

    /// <summary>
    /// The wish freeandsuper swaps the condition that Reaching sets, because HasOnlyPigs turns down
    /// every outcome with free spins.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("collect", HasOnlyPigs) { LeastBet = Journey.UnlockBet(int.MaxValue) },
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        Reaching("wheel", 1),
        Wish.Answer("booster", WheelAction, answer => (int)answer["hit_index"]! == 0) with { After = "wheel" },
        Reaching("superfree", 3, Boosters.TwentyPigs),
        Reaching("superwide", 7, Boosters.Column),
        Reaching("supertall", 12, Boosters.Row),
        Reaching("superall", 18, AllBoosters),
        Reaching("freeandsuper", 3) with { IsMet = (outcome, _) => outcome.WinsFreeSpins },
    ];

    /// <summary>
    /// Asks for two pigs or more, though one is enough to fill the bar that Reaching prepares.
    /// </summary>
    private static bool HasOnlyPigs(Outcome outcome, Round round) =>
        outcome is { Scatters: > 1, Coins: 0, WinsFreeSpins: false };

    /// <summary>A spin that fills the bar and so reaches a point of the map.</summary>
    private Wish Reaching(string name, int point, Boosters won = Boosters.None) => new(name, HasOnlyPigs)
    {
        LeastBet = Journey.UnlockBet(int.MaxValue),
        Prepare = (state, bet) => state with
        {
            Own = new Journey { Point = point - 1, Pigs = data.PigsPerBar - 1, Won = won, Section = new(0, 1, bet) },
        },
        Settings = new Dictionary<string, object>
        {
            [Name + "_COLLECT_FERATURE_COUNT_KEY"] = point - 1,
            [Name + "_BONUS_COUNT_KEY"] = data.PigsPerBar - 1,
        },
    };
}
