using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>A machine whose free spins show doors; all doors of a spin open to the same symbol, and then lines pay.</summary>
public sealed class VuvadidOrudMachine(MachineData data) : Machine(data)
{
    private readonly int door = data.Door ?? throw new ArgumentException($"{data.Name} names no door symbol.");

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        if (!grid.Any(column => column.Contains(door)))
        {
            return base.Evaluate(grid, round);
        }

        var item = OrdinarySymbols[round.Random.Next(OrdinarySymbols.Length)];
        int[][] opened = [.. grid.Select(column => column.Select(symbol => symbol == door ? item : symbol).ToArray())];
        return base.Evaluate(opened, round) with { Grid = grid, Extra = new JsonObject { ["door_item"] = item } };
    }
}
