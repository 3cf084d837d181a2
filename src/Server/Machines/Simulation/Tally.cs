namespace Rovav.Server.Machines;

/// <summary>What a number of paid spins came to, with all that followed from them.</summary>
public sealed class Tally
{
    private readonly Dictionary<string, double> features = [];
    private long hits;
    private double staked;
    private double won;
    private double squares;

    public long Spins { get; private set; }

    public double Return => won / staked;

    /// <summary>
    /// The standard error of <see cref="Return"/>: the true one is seldom further off than twice this.
    /// </summary>
    public double Error => Math.Sqrt(Math.Max(0, squares - (won * won / Spins))) / staked;

    public double HitRate => (double)hits / Spins;

    /// <summary>How often a feature comes, or what it returns, per paid spin.</summary>
    public double Rate(string feature) => features.GetValueOrDefault(feature) / Spins;

    public void CountRound(long bet, long coins)
    {
        Spins++;
        hits += coins > 0 ? 1 : 0;
        staked += bet;
        won += coins;
        squares += (double)coins * coins;
    }

    /// <summary>Adds what the machine still owes when the play ends.</summary>
    public void CountOwed(long coins) => won += coins;

    public void Count(string feature, double amount = 1) =>
        features[feature] = features.GetValueOrDefault(feature) + amount;

    public void Add(Tally other)
    {
        Spins += other.Spins;
        hits += other.hits;
        staked += other.staked;
        won += other.won;
        squares += other.squares;
        foreach (var (name, count) in other.features)
        {
            Count(name, count);
        }
    }

    public IEnumerable<(string Name, double Rate)> Rates() =>
    [
        ("return", Return), ("error", Error), ("hits", HitRate),
        .. features.Keys.Order().Select(name => (name, Rate(name))),
    ];
}
