/*
 * Lays out the pages of the pay table: first the symbols with their prizes, cut from ReelSet by
 * position, then pages that explain one rule each beside a picture. Explain makes the latter from
 * any symbol. The ranges and indexes rely on the order of ReelSet, so a symbol added or moved
 * there must be followed up here.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.DuvidazOdor.DuvidazOdorLook;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

internal sealed partial class DuvidazOdor
{
    private void BuildPayTable()
    {
        var envelope = new MachineSymbol((canvas, _, cell) => Layers.Turned(canvas, cell.Center(), -6, () =>
        {
            // The envelope's middle lies at 105, 134 in its own space, and .74 of that is about
            // 78, 99, so this shift centres it in the cell. Change the scale and the shift
            // together.
            canvas.Translate(cell.MidX - 78, cell.MidY - 98);
            canvas.Scale(.74f);
            DrawEnvelope(canvas, Glaze.Vermilion);
        }));
        var strip = new MachineSymbol((canvas, _, cell) => Lion.Golden.Face.Draw(canvas, cell));
        // Positions 3 to 6 are the four portraits, 7 and on the dishes, and 0 to 2 the drum, the
        // wild and the fish.
        PayTable(Cells,
            Page("THE PARADE", ReelSet[3..7]),
            Page("STREET FOOD", ReelSet[7..]),
            Page("SPECIAL SYMBOLS", ReelSet[..3]) with { Note = "" },
            Explain("243 WAYS", ReelSet[3], MachineFacts.WaysRule),
            Explain("FREE SPINS", ReelSet[0], $"Drums anywhere: {Facts.FreeSpins} More lions come, and the tangerines "
                + "stay away. Drums and fish win there, too."),
            Explain("TWIN FISH", ReelSet[2], "Six or more fish stay and win one respin each. New fish stay too, but "
                + "add no respins. In the end every fish pays its coins or its jackpot."),
            Explain("RED ENVELOPES", envelope, "When the respins run out, you may get to pick an envelope. It adds up "
                + $"to {MostExtraRespins} more."),
            Explain("FULL NETS", strip, "Fifteen fish start the strip of prizes. It may multiply all fish by 2 or 3, "
                + "and it may add MAXI, MAJOR or GRAND, which is paid once."),
            Explain("JACKPOTS", WithJackpot(ReelSet[2], "maxi"), "Fish can carry MINI, MINOR, MAXI or MAJOR, and pay "
                + "it with the respins. GRAND is only on the strip. Every bet can win all five."));
    }

    /// <summary>
    /// The symbol is copied with its prizes emptied and its text replaced, so the entry in ReelSet
    /// keeps its own.
    /// </summary>
    private PayTablePage Explain(string title, MachineSymbol symbol, string text) =>
        Page(title, symbol with { Pays = [], Text = text });
}
