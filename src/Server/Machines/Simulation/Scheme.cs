namespace Rovav.Server.Machines;

/// <summary>
/// How a client of one's own might try to beat the house. It forges nothing: it only chooses what honest players leave
/// to chance, which is the bet of each spin and the moment at which a feature is played.
/// </summary>
public sealed record Scheme(long LowBet, long HighBet, Raise Raise)
{
    /// <summary>The moment for which it waits. Without one that is every twentieth spin.</summary>
    public Moment? Moment { get; init; }

    /// <summary>Whether it puts by all that it has won until that moment: free games, choices and actions.</summary>
    public bool PutsBy { get; init; }

    /// <summary>Whether it names the other bet while it plays what it has won.</summary>
    public bool SwitchesForFeatures { get; init; }

    public override string ToString() => string.Join(
        ", ",
        new[]
        {
            $"{LowBet}/{HighBet} {Raise}",
            PutsBy ? "puts by" : "",
            SwitchesForFeatures ? "switches for features" : "",
            $"{Moment}",
        }.Where(part => part.Length > 0));
}
