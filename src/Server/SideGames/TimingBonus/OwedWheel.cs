namespace Rovav.Server.SideGames.TimingBonus;

/// <param name="Multi">All its prizes are so many times the usual ones.</param>
public sealed record OwedWheel(string Name, int Multi)
{
    /// <summary>The wheel that gold collections earn.</summary>
    public static readonly OwedWheel OfLadder = new("fravo_wheel", 1);

    public JsonArray Describe() => [Name, Multi];
}
