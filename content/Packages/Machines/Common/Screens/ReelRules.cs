using System.Text.Json.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>What a configuration of the older framework says beyond the pictures and the layout of its game.</summary>
public sealed record ReelRules
{
    /// <summary>In a series the columns give way to cells that turn by themselves.</summary>
    public bool HasCells { get; init; }

    /// <summary>For a column, the symbols that never pass by on it.</summary>
    public Func<int, int[]> Excluded { get; init; } = _ => [];

    /// <summary>Symbols of which a column shows at most one.</summary>
    public int[] Singles { get; init; } = [0];

    /// <summary>
    /// The middle of the template "jackpotbar" above the middle of the reels; null where there is no bar.
    /// </summary>
    public float? JackpotsY { get; init; }

    /// <summary>Adds or changes members that only this machine has.</summary>
    public Action<JsonObject>? Change { get; init; }
}
