/*
 * Builds the pay table of the machine: pages of pictures with a sentence each, then a drawn ladder
 * of tower prizes and a page of lines. Build reads the spin counts, the wheel multipliers and the
 * bar size from Facts.Data and puts them into the sentences, so those follow the data, while
 * figures such as the 150 statesmen or the 25 points are fixed text. DrawLadder is handed over as
 * a callback and reads the ladder's levels itself when it is called.
 */
using System.Text.Json;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The pay table. Its numbers come from the server's data.</summary>
internal sealed class VovaFravoPayTable() : MachinePackageV1("VovaFravo", Base)
{
    protected override void Build()
    {
        // The texts take the first number of the first row as the lowest and the last of the last
        // row as the highest, so the data must be in rising order for the range to hold.
        int[][] multipliers = Facts.Data["smallWheels"].Deserialize<int[][]>()!;
        // The counts are the keys of the object, not its values: keys "8", "15" and "10" would
        // read "8 to 15". An empty object would make Min throw.
        int[] spins = [.. Facts.Data["goldSpins"]!.AsObject().Select(entry => int.Parse(entry.Key, null))];
        // The range 5..13 stops before 13, so that page shows the eight symbols 5 to 12. Setting
        // Text through "with" changes a copy and leaves the entry in ReelSet as it is.
        PayTable(
            MainLayout,
            Page("TOP SYMBOLS", ReelSet[1], ReelSet[3], ReelSet[4]),
            Page("SYMBOLS", ReelSet[5..13]),
            Page(
                "FREE SPINS",
                Plain(Money.GoldDiamond.Zoomed(.7f, -.15f).With(ReelSet[0].AsMotif(Theme), .68f, .68f, .66f)) with
                {
                    Text = "Diamonds on three or more reels in a row from the left win free spins, "
                        + "also during free spins.",
                },
                ReelSet[13] with { Text =
                    $"Each gold diamond among them gives {spins.Min()} to {spins.Max()} free spins." },
                ReelSet[0] with { Text =
                    "Each blue diamond among them adds five statesmen to the free reels, up to 150." }),
            Page(
                "THE MAP",
                ReelSet[13] with { Text =
                    $"{Facts.Data["barSize"]} gold diamonds fill the bar and reach the next of 25 points." },
                Plain(Chests.Closed) with { Text =
                    "A chest pays more the further you have come, by the bets that won its diamonds." },
                Plain(Motif.Emblem("padlock", Material.Silver)) with
                {
                    Text = "Below the bet that the bar names, nothing is collected. The reels have more wilds instead.",
                }),
            Page(
                "THE WHEELS",
                Plain(Marchers.StillOf(1).Zoomed(1.25f)) with
                {
                    Text = "Every fifth point turns the big wheel for a jackpot, or for coins by your average bet.",
                },
                Medal(Motif.Word($"{multipliers[^1][^1]}x", HouseStyle.WhiteText), Material.Violet) with
                {
                    Text = $"The small wheel multiplies those coins by {multipliers[0][0]} to {multipliers[^1][^1]}. "
                        + "On AGAIN both turn once more.",
                },
                Plain(Money.Coin) with { Text =
                    "The wheel's jackpots are those of your bet, or of your average bet if that is lower." }),
            Page(
                "THE COIN TOWER",
                ReelSet[2] with { Text = "On the first and the last reel it starts five respins." },
                LetterSet[2] with { Text = "Numbers climb the tower. The highest prize reached is won." },
                LetterSet[4] with { Text = "G, R, A, N and D in one respin win the grand jackpot at once." }),
            new PayTablePage("TOWER PRIZES", DrawLadder),
            LinesPage("LINES", MainLayout));
    }

    private void DrawLadder(SKCanvas canvas, SKRect area)
    {
        // Reversed, so that the last level in the data gets the first row.
        var rungs = Facts.Data["ladder"]!.AsArray().Reverse().ToArray();
        foreach (var (rung, row) in rungs.Zip(SKRect.Inflate(area, -50, -6).Split(1, rungs.Length)))
        {
            // Null for a level without a jackpot, which then gets the ink plate and a text such as
            // "20 x BET"; "mini" gets its tier's colour and "MINI".
            string? jackpot = (string?)rung!["jackpot"];
            var halves = row.Split(2).Select(half => SKRect.Inflate(half, -30, -21)).ToArray();
            Theme.Cabinet.DrawPlate(canvas, row.Shrink(4), jackpot is null ? Money.Ink : JackpotPlate.ColorOf(jackpot));
            Theme.PlainWords.Draw(canvas, $"LEVEL {rung["level"]}", halves[0]);
            HouseStyle.GoldNumbers.Draw(canvas, jackpot?.ToUpperInvariant() ?? $"{rung["bets"]} x BET", halves[1]);
        }
    }
}
