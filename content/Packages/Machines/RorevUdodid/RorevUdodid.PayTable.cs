using Rovav.Content.House;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The pay table. Its numbers come from the server's data.
internal sealed partial class RorevUdodid
{
    private void BuildPayTable()
    {
        var data = Facts.Data;
        var (pigs, spins) = data["freeSpins"]!.AsObject().Single();
        string note = $"Wins in line bets; {Facts.LineBets} make the total bet. Six in a row need the extra reel of a super game.";
        string Bets(System.Text.Json.Nodes.JsonNode? hundredths) => $"{(int)hundredths! / 100m}";
        var wheel = data["wheel"]!.AsArray().Select(segment => (int)segment!["bets"]!).ToArray();
        var values = data["super"]!["pigValues"]!.AsArray();
        PayTable(
            Layout,
            Page("SYMBOLS", ReelSet[1..5]) with { Note = note },
            Page("CARDS", ReelSet[5..GoldenPig]) with { Note = note },
            Page("FREE SPINS",
                ReelSet[0] with { Text = $"Every pig carries coins. {pigs} or more pigs anywhere win {spins} free spins." },
                ReelSet[GoldenPig] with
                {
                    Text = $"In free spins each golden pig pays all that those pigs carried together. {pigs} or more win {spins} more spins.",
                }),
            Illustrated("THE MAP", [Piggy.Still(Piggy.Pink), Treasure.ShutSafe, Treasure.OpenSafe, Banks[0]],
                $"While the bar is unlocked, {data["pigsPerBar"]} pigs fill it and take you one step along the map. Each safe "
                + $"opens a wheel that pays {wheel.Min()} to {wheel.Max()} times your average bet and may win a booster. "
                + "Steps 3, 7, 12 and 18 are banks.") with
            {
                Note = "The bar unlocks at a bet of 20,000; from level 10 at 100,000, and from level 20 at 500,000.",
            },
            Illustrated("SUPER FREE SPINS", Boosters.All,
                $"A bank gives {data["super"]!["spins"]} super free spins with all the boosters won since the last bank. "
                + $"Each pig pays {Bets(values[0])} to {Bets(values[^1])} times your average bet.") with
            {
                Note = "Super free spins win neither jackpots nor more spins. A raised bet counts less once a booster is won.",
            },
            Page("JACKPOTS", [.. JackpotPlate.FourTiers.Select((tier, index) => ReelSet[GoldenPig + 1 + index] with
            {
                Text = $"At least {data["jackpots"]!.AsArray().Single(each => $"{each!["name"]}" == tier)!["min"]} times the bet",
            })]) with
            {
                Note = "Won at any bet when the jackpot reel stops with one between its arrows.",
            },
            LinesPage("LINES", Layout) with { Note = "Lines pay from the left. On an extra reel each goes on in the row of its fourth." },
            new("LINES ON FOUR ROWS", (canvas, area) => PayTablePages.DrawLines(canvas, area, SuperLines(4, 6), 4, Material.Gold))
            {
                Note = "For super free spins with the extra row. Without the extra reel the lines end on the fifth.",
            });
    }

    /// <summary>A row of pictures above a text.</summary>
    private static PayTablePage Illustrated(string title, Motif[] pictures, string text) => new(title, (canvas, area) =>
    {
        var row = area with { Bottom = area.Top + 160 };
        foreach (var (picture, place) in pictures.Zip(row.Split(pictures.Length)))
        {
            picture.Draw(canvas, place.Shrink(8));
        }
        Prose.Draw(canvas, text, (area with { Top = row.Bottom }).Shrink(12), 30);
    });
}
