using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>
/// Plays a machine as a client would, free games, choices and collects included, to see what it gives back:
/// <c>simulate VederErud --spins 10000000 [--bet 200000] [--seed 1]</c>.
/// </summary>
public static class Simulation
{
    private const int BatchSpins = 50_000;

    /// <summary>High enough for every jackpot.</summary>
    private const long DefaultBet = 200_000;

    private const string Usage = "usage: simulate MACHINE [--spins N] [--bet COINS] [--seed N]";

    /// <param name="args">The machine's name or data file, and the options, without the word "simulate".</param>
    public static int Run(string[] args)
    {
        var catalogue = new MachineCatalogue();
        var name = args.FirstOrDefault("");
        var machine = File.Exists(name) ? catalogue.Add(File.ReadAllText(name)) : catalogue.Find(name);
        var options = new Dictionary<string, long> { ["--spins"] = 1_000_000, ["--bet"] = DefaultBet, ["--seed"] = 1 };
        if (machine is null || !Read(args[1..], options))
        {
            Console.Error.WriteLine(Usage);
            Console.Error.WriteLine("machines: " + string.Join(", ", catalogue.All.Select(each => each.Name)));
            return 1;
        }

        var tally = Play(machine, options["--spins"], options["--bet"], (int)options["--seed"]);
        foreach (var (feature, rate) in tally.Rates())
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{feature}: {rate:0.######}"));
        }

        return 0;
    }

    /// <param name="meter">Where the jackpots stand when they are won, from 0 (just reset) to 1 (full).</param>
    public static Tally Play(Machine machine, long spins, long bet = DefaultBet, int seed = 1, double meter = 0.5)
    {
        var batches = (int)((spins + BatchSpins - 1) / BatchSpins);
        var total = new Tally();
        Parallel.For(
            0,
            batches,
            () => new Tally(),
            (batch, _, tally) =>
            {
                // A seed for each batch, so that the result doesn't depend on how the cores share the work.
                var player = new SimulatedPlayer(machine, bet, meter, new Random(HashCode(seed, batch)));
                var count = Math.Min(BatchSpins, spins - ((long)batch * BatchSpins));
                for (var spin = 0; spin < count; spin++)
                {
                    player.PlayRound(tally);
                }

                return tally;
            },
            tally =>
            {
                lock (total)
                {
                    total.Add(tally);
                }
            });
        return total;
    }

    private static bool Read(string[] args, Dictionary<string, long> options)
    {
        foreach (var pair in args.Chunk(2))
        {
            if (pair.Length < 2 || !options.ContainsKey(pair[0])
                || !long.TryParse(pair[1], CultureInfo.InvariantCulture, out var value) || value <= 0)
            {
                return false;
            }

            options[pair[0]] = value;
        }

        return true;
    }

    private static int HashCode(int seed, int batch) => unchecked((seed * 1_000_003) + (batch * 7919));

    /// <summary>What a number of paid spins came to.</summary>
    public sealed class Tally
    {
        private readonly SortedDictionary<string, double> features = [];

        public long Spins { get; set; }

        public long Hits { get; set; }

        public double Staked { get; set; }

        public double Won { get; set; }

        public double Return => Won / Staked;

        public double HitRate => (double)Hits / Spins;

        /// <summary>How often a feature comes, or what it returns, per paid spin.</summary>
        public double Rate(string feature) => features.GetValueOrDefault(feature) / Spins;

        public void Count(string feature, double amount = 1) =>
            features[feature] = features.GetValueOrDefault(feature) + amount;

        public void Add(Tally other)
        {
            Spins += other.Spins;
            Hits += other.Hits;
            Staked += other.Staked;
            Won += other.Won;
            foreach (var (name, count) in other.features)
            {
                Count(name, count);
            }
        }

        public IEnumerable<(string Name, double Rate)> Rates() =>
            [("return", Return), ("hits", HitRate), .. features.Select(feature => (feature.Key, Rate(feature.Key)))];
    }
}
