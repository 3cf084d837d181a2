namespace Rovav.Server.Machines;

/// <param name="Landed">The bonus symbols that are new in this step.</param>
public sealed record SeriesStep(int[][] Grid, IReadOnlyList<BonusSymbol> Landed)
{
    /// <summary>Adds, changes or removes members of the step's element once the common ones are written.</summary>
    public Action<JsonObject>? Write { get; init; }
}
