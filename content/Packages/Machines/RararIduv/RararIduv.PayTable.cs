/*
 * Builds the pay table's pages and fills their sentences from the machine's data, so that the
 * wording follows the numbers in play. BuildPayTable first reads the figures into lists, then
 * prepares three extra drawings, and last hands the pages over in the order in which they are
 * listed. The other pictures come from ReelSet, and the giant one from DrawGiant, which also
 * paints the large sprites for the reels.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;

namespace Rovav.Content.Packages.Machines.RararIduv;

internal sealed partial class RararIduv
{
    private void BuildPayTable()
    {
        var data = Facts.Data;
        var series = data["series"]!;
        // Needs at least one count, because the text takes unlocks[^1] by itself. Counts of 5, 10
        // and 15 would read "5, 10 and 15".
        string[] unlocks = [.. data["unlockAt"]!.AsArray().Select(count => $"{count}")];
        // The keys are tenths of the bet. The text divides them as whole numbers, so 20 gives 2,
        // and 25 would give 2 as well.
        int[] tenths = [.. series["values"]!.AsObject().Select(value => int.Parse(value.Key, null))];
        int[] picks = [.. data["picks"]!.AsObject().Select(count => int.Parse(count.Key, null))];
        var giant = new MachineSymbol((canvas, _, _) =>
        {
            int depth = canvas.Save();
            // DrawGiant paints at the full size of Giant, so the canvas is scaled to the width of
            // a pay table symbol. Restoring the saved depth keeps that scale from whatever is
            // drawn next.
            canvas.Scale(SymbolArt.Size / Giant.Width);
            DrawGiant(canvas, 6);
            canvas.RestoreToCount(depth);
        });
        var bubble = new MachineSymbol((canvas, _, _) => Sweets.DrawBubble(canvas, SymbolArt.Square.Shrink(6)));
        var candy = new MachineSymbol((canvas, _, _) =>
            Sweets.DrawBonbon(canvas, SymbolArt.Middle, 46, Material.Rose, Material.Gold)).With(bubble.Draw);
        // The "20" in the Candy Pick text is typed out and has to agree with the lights constant
        // in BuildCollectBar.
        PayTable(
            isPortrait: true, "rovav__rarariduv__paytable__frame", "rovav__rarariduv__paytable__{0}", drop: 0,
            Page("FRIENDS OF THE WOOD", [ReelSet[1], .. ReelSet[3..6]]),
            Page("JELLY LETTERS", ReelSet[6..]),
            Page(
                "BONBON BONUS",
                Told(Bonus, $"6 or more bonbons start 3 respins. Each stays, and pays {tenths.Min() / 10} to "
                    + $"{tenths.Max() / 10} times the bet at the end. A new one in an open row brings back 3 respins."),
                Told(Plain(Motif.Emblem("padlock", Material.Gold)),
                    $"{string.Join(", ", unlocks[..^1])} and {unlocks[^1]} bonbons each open another row. "
                    + "A bonbon in a locked row counts and pays only once that row opens."),
                Told(WithJackpot(Bonus), "A bonbon may carry a jackpot, at any bet. " + Facts.JackpotStarts)),
            Page(
                "WILDS AND FREE SPINS",
                Told(ReelSet[1] with { Pays = [] }, "Stands for all symbols but bears and bonbons."),
                Told(ReelSet[0],
                    $"Bears on reels 2, 3 and 4 win {data["freeSpins"]!["3"]} free spins. "
                        + "Each plays two games at once."),
                Told(giant, "In both games one giant symbol covers the three middle reels.")),
            Page(
                "IN FREE SPINS",
                Told(ReelSet[0], $"Each giant bear adds {data["spinsPerGiant"]} free spins."),
                Told(Bonus, "Every bonbon pays its coins or its jackpot at once. No respins start.")),
            Page(
                "CANDY PICK",
                Told(bubble, "Winning symbols burst their bubbles, and so do bonbons that start respins. "
                    + "Burst all 20 to open the Candy Pick."),
                Told(candy, $"You get {picks.Min()} to {picks.Max()} picks. "
                    + "The more you have bet since the last Candy Pick, the more each candy holds.")),
            LinesPage("LINES", Cells));

        // The copy leaves the symbol in ReelSet as it was, with its own text and pays.
        static MachineSymbol Told(MachineSymbol symbol, string text) => symbol with { Text = text };
    }
}
