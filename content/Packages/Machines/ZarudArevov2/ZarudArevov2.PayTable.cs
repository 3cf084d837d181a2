/*
 * Composes the pay table's pages from the reel symbols, the burning pearl and a shortened picture
 * of the slab. The numbers in the texts come from Facts, so they follow the game's data instead of
 * being written here. Symbols are changed with "with", which makes copies and leaves ReelSet and
 * Burning as they are for other uses.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZarudArevov2.ZarudArevov2Look;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

internal sealed partial class ZarudArevov2
{
    private void BuildPayTable()
    {
        var series = Facts.Data["series"]!;
        // The keys are tenths of the bet: "50" becomes 5. Min and Max below throw on an empty
        // list, so the data must hold at least one value.
        var values = series["values"]!.AsObject().Select(value => int.Parse(value.Key, null) / 10).ToList();
        var unlockAt = Facts.Data["unlockAt"]!.AsArray();

        // The two ends of one, joined, since a whole one is far too wide.
        var slab = new MachineSymbol((canvas, _, _) =>
        {
            // Both clips meet at x = 90. The left one shows the slab's first 92 units, from -2,
            // and the right one its last 92, up to 182, so the join lies in the middle.
            foreach (var (end, left) in ((SKRect, float)[])
                [(SKRect.Create(-10, 30, 100, 120), -2), (SKRect.Create(90, 30, 100, 120), 182 - Slab.Size.Width)])
            {
                using var shape = Shapes.RoundRectangle(end, 0);
                Layers.Clipped(canvas, shape,
                    () => Slab.Draw(canvas, SKRect.Create(left, 40, Slab.Size.Width, Slab.Size.Height)));
            }
        });
        // ReelSet[1] appears twice: first with its pays but no text, then with its text but no
        // pays.
        PayTable(
            Reels4,
            Page("GODS AND BEASTS", ReelSet[1] with { Text = "" }, ReelSet[3], ReelSet[4], ReelSet[5], ReelSet[6]),
            Page("PAINTED GLYPHS", ReelSet[7..]),
            Page("SPECIAL SYMBOLS", ReelSet[0], ReelSet[1] with { Pays = [] }),
            Page("EMBER RESPINS",
                Burning with
                {
                    Text = $"{series["trigger"]} or more pearls start 3 respins; "
                        + $"{Facts.Data["highTrigger"]} are enough at bets from {Facts.Coins("highBet")}. "
                        + $"Each pearl stays and pays {values.Min()} to {values.Max()} times the bet at the end.",
                },
                slab with
                {
                    Text = $"{string.Join(", ", unlockAt.SkipLast(1))} and {unlockAt[^1]} pearls in open rows each "
                        + "break a slab. A pearl behind one counts and pays only once its row opens.",
                },
                WithJackpot(Burning) with
                {
                    Text = "A pearl may carry a jackpot, at any bet. " + Facts.JackpotStarts,
                }),
            Page("FREE SPINS",
                ReelSet[0] with { Text = ReelSet[0].Text + " They win more in free spins too." },
                Burning with { Text = "In free spins each pearl pays its coins at once. No respins start." }),
            LinesPage($"{Facts.Lines.Length} LINES", Reels4));
    }
}
