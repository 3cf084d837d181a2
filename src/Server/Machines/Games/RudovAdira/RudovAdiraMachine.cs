namespace Rovav.Server.Machines.Games.RudovAdira;

/// <summary>Plays by the common rules; only its wishes are its own.</summary>
public sealed class RudovAdiraMachine(MachineData data) : Machine(data)
{
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        TallWild.For(Data),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
