namespace Rovav.Server.Machines;

/// <summary>What a number of paid spins came to, with all that followed from them.</summary>
public sealed class Tally
{
    private readonly Dictionary<string, double> _features = [];
    private long _hits;
    private double _staked;
    private double _won;
    private double _squares;

    public long Spins { get; private set; }

    public double Return => _won / _staked;

    /// <summary>
    /// The standard error of <see cref="Return"/>: the true one is seldom further off than twice this.
    /// </summary>
    public double Error => Math.Sqrt(Math.Max(0, _squares - (_won * _won / Spins))) / _staked;

    public double HitRate => (double)_hits / Spins;

    /// <summary>How often a feature comes, or what it returns, per paid spin.</summary>
    public double Rate(string feature) => _features.GetValueOrDefault(feature) / Spins;

    public void CountRound(long bet, long coins)
    {
        Spins++;
        _hits += coins > 0 ? 1 : 0;
        _staked += bet;
        _won += coins;
        _squares += (double)coins * coins;
    }

    /// <summary>Adds what the machine still owes when the play ends.</summary>
    public void CountOwed(long coins) => _won += coins;

    public void Count(string feature, double amount = 1) =>
        _features[feature] = _features.GetValueOrDefault(feature) + amount;

    public void Add(Tally other)
    {
        Spins += other.Spins;
        _hits += other._hits;
        _staked += other._staked;
        _won += other._won;
        _squares += other._squares;
        foreach (var (name, count) in other._features)
        {
            Count(name, count);
        }
    }

    public IEnumerable<(string Name, double Rate)> Rates() =>
    [
        ("return", Return), ("error", Error), ("hits", HitRate),
        .. _features.Keys.Order().Select(name => (name, Rate(name))),
    ];
}
