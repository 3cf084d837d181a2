/*
 * Builds the pay table's pages from the symbols in ReelSet and the numbers in Facts. BuildPayTable
 * sets the order of the pages; FreeSpinsPage, MapPage, SuperPage and JackpotsPage read their parts
 * of Facts.Data and write the numbers into sentences. Some figures stand in the text itself, such
 * as the bets that unlock the bar and the steps that are banks, so they don't follow a change of
 * the data.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The pay table. Its numbers come from the server's data.
internal sealed partial class RorevUdodid
{
    private void BuildPayTable()
    {
        string note = $"Wins in line bets; {Facts.LineBets} make the total bet. Six in a row need an extra reel.";
        // A range leaves out its end: 1..5 takes the wild, the burglar, the bars and the notes,
        // and 5..GoldenPig takes ids 5 to 8, the four ranks. The pigs and the jackpots have pages
        // of their own.
        PayTable(
            Layout,
            Page("SYMBOLS", ReelSet[1..5]) with { Note = note },
            Page("CARDS", ReelSet[5..GoldenPig]) with { Note = note },
            FreeSpinsPage(),
            MapPage() with
            {
                Note = "The bar unlocks at a bet of 20,000; from level 10 at 100,000, and from level 20 at 500,000.",
            },
            SuperPage() with
            {
                Note = "A bar filled at a lower bet sets the average to it. Once a booster is won, a raise adds less.",
            },
            JackpotsPage() with { Note = "Won at any bet when the jackpot reel stops with one between its arrows." },
            LinesPage("LINES", Layout) with
            {
                Note = "Lines pay from the left. On an extra reel each goes on in the row of its fourth.",
            },
            new("LINES ON FOUR ROWS", (canvas, area) =>
                PayTablePages.DrawLines(canvas, area, SuperLines(4, 6), 4, Material.Gold))
            {
                Note = "For super free spins with the extra row. Without the extra reel the lines end on the fifth.",
            });
    }

    private PayTablePage FreeSpinsPage()
    {
        // The object holds one entry, its name the number of pigs and its value the number of
        // spins, so {"6": 10} would read as 6 pigs and 10 spins. Single throws when there are none
        // or several.
        var (pigs, spins) = Facts.Data["freeSpins"]!.AsObject().Single();
        return Page("FREE SPINS",
            ReelSet[0] with { Text = $"Every pig carries coins. {pigs} or more pigs anywhere win {spins} free spins." },
            ReelSet[GoldenPig] with
            {
                Text = "In free spins each golden pig pays all that those pigs carried together. "
                    + $"{pigs} or more win {spins} more spins.",
            });
    }

    private PayTablePage MapPage()
    {
        // Only the smallest and the largest prize reach the text. An empty wheel would make Min
        // and Max throw.
        int[] wheel = [.. Facts.Data["wheel"]!.AsArray().Select(segment => (int)segment!["bets"]!)];
        return Illustrated("THE MAP", [Piggy.Still(Piggy.Pink), Treasure.ShutSafe, Treasure.OpenSafe, Banks[0]],
            $"{Facts.Data["pigsPerBar"]} pigs fill the bar and take you one step along the map. Each safe opens a "
            + $"wheel that pays {wheel.Min()} to {wheel.Max()} times your average bet and may win a booster. "
            + "Steps 3, 7, 12 and 18 are banks.");
    }

    private PayTablePage SuperPage()
    {
        var game = Facts.Data["super"]!;
        // The data counts in hundredths of a bet, so 250 becomes 2.5. Dividing by a decimal keeps
        // the fraction that whole numbers would lose.
        decimal[] bets = [.. game["pigValues"]!.AsArray().Select(hundredths => (int)hundredths! / 100m)];
        return Illustrated("SUPER FREE SPINS", Boosters.All,
            $"A bank gives {game["spins"]} super free spins with all the boosters won since the last bank. Each pig "
            + $"pays {bets.Min()} to {bets.Max()} times your average bet. They win neither jackpots nor more spins.");
    }

    private PayTablePage JackpotsPage()
    {
        // A tier named twice in the data throws here, and a tier without an entry throws at the
        // lookup below.
        var least = Facts.Data["jackpots"]!.AsArray().ToDictionary(tier => $"{tier!["name"]}", tier => tier!["min"]);
        // The symbol is found by position and the amount by name, so FourTiers has to keep the
        // order of the jackpots in ReelSet: index 0 takes symbol 10, the grand one.
        return Page("JACKPOTS", [.. JackpotPlate.FourTiers.Select((tier, index) =>
            ReelSet[GoldenPig + 1 + index] with { Text = $"At least {least[tier]} times the bet" })]);
    }

    /// <summary>A row of pictures above a text.</summary>
    private static PayTablePage Illustrated(string title, Motif[] pictures, string text) => new(title, (canvas, area) =>
    {
        // The pictures share a strip 160 high, and the text gets what is left of the area below
        // it.
        var row = area with { Bottom = area.Top + 160 };
        foreach (var (picture, place) in pictures.Zip(row.Split(pictures.Length)))
        {
            picture.Draw(canvas, place.Shrink(8));
        }
        Prose.Draw(canvas, text, (area with { Top = row.Bottom }).Shrink(12), 30);
    });
}
