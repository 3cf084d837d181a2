namespace Rovav.Server.Machines.Games.VuvadidOrud;

/// <summary>Free spins show doors; all doors of a spin open to the same symbol, and then lines pay.</summary>
public sealed class VuvadidOrudMachine(VuvadidOrudData data) : Machine(data)
{
    private const string Doors = "doors";

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        if (grid.CountOf(data.Door) == 0)
        {
            return base.Evaluate(grid, round);
        }

        var item = Pays.Ordinary[round.Random.Next(Pays.Ordinary.Length)];
        var opened = grid.Map((_, _, symbol) => symbol == data.Door ? item : symbol);
        var outcome = base.Evaluate(opened, round) with { Grid = grid };
        return outcome.Featuring(Doors).Writing(reply => reply["door_item"] = item);
    }

    protected override IEnumerable<Wish> ListWishes() =>
        [.. base.ListWishes(), Wish.Feature(Doors) with { After = "freespin" }];
}
