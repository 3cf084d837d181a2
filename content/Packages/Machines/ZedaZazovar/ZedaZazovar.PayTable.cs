/*
 * Writes the pages of the pay table. Numbers in the sentences come from the game's data, so that
 * text and rules stay in step when the data changes. BuildPayTable first prepares values,
 * multipliers, a tall wild and the performers' texts, and then hands the pages over in reading
 * order. Symbols are changed by "with", which makes copies and leaves those on the reels as they
 * are.
 */
using static Rovav.Content.Packages.Machines.ZedaZazovar.ZedaZazovarLook;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

internal sealed partial class ZedaZazovar
{
    private void BuildPayTable()
    {
        var data = Facts.Data;
        // The keys are tenths of a total bet: "25" becomes 2.5. Their smallest and largest value
        // appear on the page CURTAIN UP.
        float[] values = [.. data["series"]!["values"]!.AsObject().Select(entry => int.Parse(entry.Key, null) / 10f)];
        // Needs at least one entry, since the last is split off below: keys 2, 3 and 5 would read
        // "x2, x3 or x5".
        string[] multipliers = [.. data["multipliers"]!.AsObject().Select(entry => "x" + entry.Key)];
        var tall = new MachineSymbol((canvas, theme, _) =>
        {
            var size = new SKSize(Cells.CellWidth, 2 * Cells.CellHeight);
            // The shift comes before the scale, so it counts as 48 full units. At half size a wild
            // two cells high fits into one.
            canvas.Translate(48, 0);
            canvas.Scale(.5f);
            FeatureArt.DrawTallWild(canvas, theme, Wild, size);
        });
        // Paired with Performers by position, so both must keep the order angel, hostess, teacher,
        // conjuror. A text without a partner would be dropped silently.
        string[] texts =
        [
            "She spins until she wins. The middle reel stays while she keeps winning, up to "
                + $"{data["angelSpins"]} spins.",
            $"{data["hostessSpins"]} spins on reels full of tall wilds. At least one of them wins.",
            $"{data["teacherSpins"]} spins. When the reels stand, up to "
                + $"{data["teacherWilds"]!.AsObject().Max(entry => int.Parse(entry.Key, null))} wilds grow on them. At "
                + "least one spin wins.",
            $"{data["conjurorSpins"]} spins, of which at least one wins. All wins are multiplied by "
                + $"{string.Join(", ", multipliers[..^1])} or {multipliers[^1]}.",
        ];
        // An empty Pays leaves the example of half stops without a price list. Eight lines come
        // from two symbols on each of three reels, 2 x 2 x 2. The series' values are written with
        // a decimal point in every culture.
        PayTable(
            Window,
            Page("SYMBOLS", [.. Ordinary.Select(entry => entry.Symbol)]),
            RowsPage(
                "HALF STOPS",
                [
                    Ordinary[1].Symbol with
                    {
                        Pays = [],
                        Text = "A reel may stop between two symbols and show both. Every symbol that stands whole in "
                            + "the window counts, so three half stops play up to eight lines at once.",
                    },
                ],
                [tall with { Text = "The wild stands for all symbols that pay. A tall one may fill a whole reel." }]),
            RowsPage(
                "CURTAIN UP",
                [
                    Spotlight with
                    {
                        Text = "Three lights stay for three respins. Each new light stays too and brings the three "
                            + "back. " + FormattableString.Invariant(
                                $"In the end each pays {values.Min()} to {values.Max()} total bets."),
                    },
                ],
                [
                    JackpotLights[0].Symbol with
                    {
                        Text = "Lights may carry jackpots. Nine lights win the GRAND too, from a bet of "
                            + $"{Facts.OpensAt("grand")}. In total bets: {Facts.Jackpots}.",
                    },
                ]),
            Page("THE PERFORMERS",
                [.. Performers.Zip(texts, (performer, text) => performer.Symbol with { Text = text })]),
            LinesPage($"{Facts.Lines.Length} LINES", Window));
    }
}
