/*
 * Measures by random play what a machine pays back, and offers that as a console command. The
 * command's action finds the machine and hands over to TellSchemes or TellReturn; both come down
 * to Play, the former by way of Schemes. Play splits the spins among players that run in parallel
 * on the same machine, each with random numbers and a tally of his own, and adds up the tallies at
 * the end.
 */
using System.CommandLine;
using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>
/// Plays a machine as a client would, with its free games, choices, actions and collects, to see what it gives back; or
/// by each <see cref="Scheme"/> in turn.
/// </summary>
public static class Simulation
{
    /// <summary>
    /// Each keeps his meters from the first spin to the last. Their number is fixed, so that the result doesn't depend
    /// on the computer's cores.
    /// </summary>
    private const int Players = 8;

    public static Command CreateCommand()
    {
        var name = new Argument<string>("MACHINE") { Description = "Its name or its data file" };
        var spins = NumberOption("--spins", "How many paid spins", 1_000_000);
        var bet = NumberOption("--bet", "The machine's highest expected one if not given");
        var meter = NumberOption("--meter", "Where the jackpots stand when they are won, in percent", 50);
        var seed = NumberOption("--seed", "Another one gives other outcomes", 1);
        var schemes = new Option<bool>("--schemes")
        {
            Description = "Plays by each scheme that might beat the machine, at the bets that suit it",
        };
        var command = new Command("simulate", "Plays a machine as a client would, and tells what it gives back")
        {
            name, spins, bet, meter, seed, schemes,
        };
        command.SetAction(arguments =>
        {
            var catalogue = new MachineCatalogue(withUnreleased: true);
            var wanted = arguments.GetRequiredValue(name);
            // An existing file comes before a machine of that name, so a data file can be tried
            // without being in the catalogue beforehand.
            var machine = File.Exists(wanted) ? catalogue.Add(File.ReadAllText(wanted)) : catalogue.Find(wanted);
            if (machine is null)
            {
                Console.Error.WriteLine($"There is no machine {wanted}, only {string.Join(", ", catalogue.Names)}.");
                return 1;
            }

            if (arguments.GetValue(schemes))
            {
                // Bet and meter have no effect here: each scheme brings its own bets, and the
                // meter keeps Play's default. The spins are a limit per scheme, since play ends
                // earlier once the verdict is plain.
                TellSchemes(machine, arguments.GetValue(spins), (int)arguments.GetValue(seed));
            }
            else
            {
                TellReturn(machine, arguments.GetValue(spins), arguments.GetValue(bet), (int)arguments.GetValue(seed),
                    arguments.GetValue(meter) / 100.0);
            }

            return 0;
        });
        return command;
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
            // The same arguments give each player the same seed again. Schemes raises the seed by
            // one per batch, which moves this by 1,000,003, well beyond the 55,433 between the
            // first and last of eight players. Too large a product wraps round instead of
            // throwing.
            var random = new Random(unchecked((seed * 1_000_003) + (number * 7919)));
            var player = new SimulatedPlayer(machine, (habits ?? machine.Habits).Begin(), bet, meter, random);
            // Adding the number before dividing hands out the remainder: of 10 spins among 8
            // players, numbers 0 to 5 play one each, 6 and 7 two. Each writes only to his own
            // slot, so no lock is needed.
            tallies[number] = player.Play((spins + number) / players);
        });

        var total = new Tally();
        // Added in the players' order, not as they finish, because sums of doubles can depend on
        // it.
        Array.ForEach(tallies, total.Add);
        return total;
    }

    private static void TellSchemes(Machine machine, long spins, int seed)
    {
        foreach (var scheme in Schemes.For(machine))
        {
            var result = Schemes.Play(machine, scheme, spins, seed: seed);
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture, $"{result.Return:0.000} ±{result.Error:0.000} {scheme}"));
        }
    }

    private static void TellReturn(Machine machine, long spins, long bet, int seed, double meter)
    {
        // A bet of 0, which is also what a missing option gives, selects the last expected bet.
        var tally = Play(machine, spins, bet > 0 ? bet : machine.Data.Expected.Bets[^1], seed, meter);
        foreach (var (feature, rate) in tally.Rates())
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{feature}: {rate:0.######}"));
        }

        foreach (var fault in machine.Data.Expected.FindFaults(tally, slack: 0))
        {
            Console.Error.WriteLine(fault);
        }
    }

    private static Option<long> NumberOption(string name, string description, long? standard = null)
    {
        var option = new Option<long>(name) { Description = description, HelpName = "N" };
        if (standard is { } value)
        {
            option.DefaultValueFactory = _ => value;
        }

        // Checks the text as typed, so 0 passes.
        option.Validators.Add(result =>
        {
            if (result.Tokens.Any(token => token.Value.StartsWith('-')))
            {
                result.AddError($"{name} can't be negative.");
            }
        });
        return option;
    }
}
