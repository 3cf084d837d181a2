/*
 * Lays out the pages of the pay table from the reel set and the machine's facts. The pages take
 * slices of ReelSet, so its order matters: two special symbols, the bomb, the crew, and the
 * letters from FirstRank on. The crates among the symbols and the tiles of DrawPrizes both go
 * through DrawBlock, which fits the art of the real bombs into the space on the page.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.DizeDerur.DizeDerurLook;

namespace Rovav.Content.Packages.Machines.DizeDerur;

// What the server pays, and how the bombs come to it.
internal sealed partial class DizeDerur
{
    private void BuildPayTable() =>
        PayTable(Layout,
            Page("THE CREW", ReelSet[3..FirstRank]),
            Page("LETTERS", ReelSet[FirstRank..]),
            Page("SPECIAL SYMBOLS", ReelSet[..2]) with { Note = "" },
            Page("BOMBS",
                Explain(ReelSet[2], "Six or more stay where they are. All other cells spin six more times, and every "
                    + "bomb that lands stays too."),
                Explain(Crate(2, 3),
                    "Bombs that fill a block of two or more rows grow together. Larger blocks hide more."),
                Explain(Crate(2, 2),
                    "In the end all bombs go off and pay what they hide. Press each crate to light its fuse.")),
            new PayTablePage("WHAT BOMBS HIDE",
                DrawPrizes) { Note = "For so many bombs that have grown together, in total bets." },
            Page("JACKPOTS", Explain(Crate(3, 5), "Crates can hide a jackpot; the two greatest are in the largest "
                + $"ones.\nIn total bets: {Facts.Jackpots}.")),
            Page("FREE SPINS", Explain(ReelSet[0], $"{Facts.FreeSpins} The whole middle reel is wild.")),
            LinesPage($"{Facts.Lines.Length} LINES", Layout));

    /// <summary>
    /// Works on a copy, so the symbol in ReelSet keeps its pays.
    /// </summary>
    private static MachineSymbol Explain(MachineSymbol symbol, string text) => symbol with { Pays = [], Text = text };

    private static MachineSymbol Crate(int rows, int columns) =>
        new((canvas, _, cell) => DrawBlock(canvas, cell, rows, columns));

    /// <summary>A bomb of any size, as large as the box allows.</summary>
    private static void DrawBlock(SKCanvas canvas, SKRect box, int rows, int columns)
    {
        var size = SizeOf(rows, columns);
        int depth = canvas.Save();
        // The origin goes to the middle of the box before the scale applies, so the block stays
        // centred; the smaller of the two ratios makes it fit both ways.
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(Math.Min(box.Width / size.Width, box.Height / size.Height));
        Explosives.Draw(canvas, Shapes.Box(0, 0, size.Width, size.Height), rows, columns, Stencil);
        canvas.RestoreToCount(depth);
    }

    /// <summary>
    /// A tile for each number of cells: a bomb of that size, the least and the most that it pays, and its jackpots.
    /// </summary>
    private void DrawPrizes(SKCanvas canvas, SKRect area)
    {
        var blocks = Facts.Data["blocks"]!.AsObject();
        // Half the count, rounded up, times two: seven blocks get eight places, and Zip leaves the
        // last one empty.
        foreach (var ((cells, prizes), place) in blocks.Zip(area.Split((blocks.Count + 1) / 2, 2)))
        {
            int count = int.Parse(cells, CultureInfo.InvariantCulture);
            // Turns a number of cells back into a block: up to 3 they form one column, 9, 12 and
            // 15 have three rows, and 4, 6, 8 and 10 have two. So 12 becomes three by four, and 6
            // becomes two by three.
            int rows = count < 4 ? count : count % 3 == 0 && count > 6 ? 3 : 2;
            int[] tenths = [.. prizes!["values"]!.AsObject()
                .Select(value => int.Parse(value.Key, CultureInfo.InvariantCulture))];
            var tile = place.Shrink(4);
            Theme.Cabinet.DrawPlate(canvas, tile, Material.Ebony);
            Theme.PlainWords.Draw(canvas, cells, Shapes.Box(tile.Left + 32, tile.Top + 46, 36, 30));
            DrawBlock(canvas, Shapes.Box(tile.MidX + 20, tile.Top + 46, tile.Width - 72, 68), rows, count / rows);
            // The keys count tenths of a bet and are cut to whole bets: 125 shows as 12. Min and
            // Max throw on an empty list, so each block needs at least one value.
            HouseStyle.GoldNumbers.Draw(canvas, $"{tenths.Min() / 10} - {tenths.Max() / 10}",
                Shapes.Box(tile.MidX, tile.Top + 99, tile.Width - 30, 26));
            string[] tiers = [.. (prizes["jackpots"] as JsonObject ?? []).Select(tier => tier.Key)];
            // A block without jackpots has no tiers, but the box is still split into one part
            // rather than none; Zip then yields no pair and nothing is drawn.
            var names = Shapes.Box(tile.MidX, tile.Top + 134, tile.Width - 20, 17).Split(Math.Max(1, tiers.Length));
            foreach (var (tier, name) in tiers.Zip(names))
            {
                Theme.LoudWords(JackpotPlate.ColorOf(tier))
                    .Draw(canvas, tier.ToUpperInvariant(), SKRect.Inflate(name, -3, 0));
            }
        }
    }
}
