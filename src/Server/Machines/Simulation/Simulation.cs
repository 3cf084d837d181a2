using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>
/// Plays a machine as a client would, with its free games, choices, actions and collects, to see what it gives back:
/// <c>simulate VederErud --spins 10000000 [--bet 200000] [--meter 50] [--seed 1]</c>. With <c>--schemes 1</c> it plays
/// by each <see cref="Scheme"/> in turn.
/// </summary>
public static class Simulation
{
    /// <summary>
    /// Each keeps his meters from the first spin to the last. Their number is fixed, so that the result doesn't depend
    /// on the computer's cores.
    /// </summary>
    private const int Players = 8;

    private const string Usage = """
        usage: simulate MACHINE [--spins N] [--bet COINS] [--meter PERCENT] [--seed N]
               simulate MACHINE --schemes 1 [--spins N] [--seed N]
        """;

    /// <param name="args">The machine's name or data file, and the options, without the word "simulate".</param>
    public static int Run(string[] args)
    {
        var catalogue = new MachineCatalogue(withUnreleased: true);
        var name = args.FirstOrDefault("");
        var machine = File.Exists(name) ? catalogue.Add(File.ReadAllText(name)) : catalogue.Find(name);
        var options = new Dictionary<string, long>
        {
            ["--spins"] = 1_000_000,
            ["--bet"] = machine?.Data.Expected.Bets[^1] ?? 0,
            ["--meter"] = 50,
            ["--seed"] = 1,
            ["--schemes"] = 0,
        };
        if (machine is null || !Read(args[1..], options) || options["--spins"] == 0 || options["--bet"] == 0)
        {
            Console.Error.WriteLine(Usage);
            Console.Error.WriteLine("machines: " + string.Join(", ", catalogue.Names));
            return 1;
        }

        if (options["--schemes"] > 0)
        {
            foreach (var scheme in Schemes.For(machine))
            {
                var result = Schemes.Play(machine, scheme, options["--spins"], seed: (int)options["--seed"]);
                Console.WriteLine(string.Create(
                    CultureInfo.InvariantCulture, $"{result.Return:0.000} ±{result.Error:0.000} {scheme}"));
            }

            return 0;
        }

        var meter = options["--meter"] / 100.0;
        var tally = Play(machine, options["--spins"], options["--bet"], (int)options["--seed"], meter);
        foreach (var (feature, rate) in tally.Rates())
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{feature}: {rate:0.######}"));
        }

        foreach (var fault in machine.Data.Expected.FindFaults(tally, slack: 0))
        {
            Console.Error.WriteLine(fault);
        }

        return 0;
    }

    /// <param name="meter">Where the jackpots stand when they are won, from 0 (just reset) to 1 (full).</param>
    /// <param name="habits">Another player than the machine's honest one.</param>
    public static Tally Play(
        Machine machine,
        long spins,
        long bet,
        int seed = 1,
        double meter = 0.5,
        Habits? habits = null,
        int players = Players)
    {
        var tallies = new Tally[players];
        Parallel.For(0, players, number =>
        {
            var random = new Random(unchecked((seed * 1_000_003) + (number * 7919)));
            var player = new SimulatedPlayer(machine, (habits ?? machine.Habits).Begin(), bet, meter, random);
            tallies[number] = player.Play((spins + number) / players);
        });

        var total = new Tally();
        Array.ForEach(tallies, total.Add);
        return total;
    }

    private static bool Read(string[] args, Dictionary<string, long> options)
    {
        foreach (var pair in args.Chunk(2))
        {
            if (pair.Length < 2 || !options.ContainsKey(pair[0])
                || !long.TryParse(pair[1], CultureInfo.InvariantCulture, out var value) || value < 0)
            {
                return false;
            }

            options[pair[0]] = value;
        }

        return true;
    }
}
