/*
 * Lays out the pages of the pay table: symbols with their pays, the free spins, the bowl and the
 * jackpots. The symbols come from VadavIdezaLook, and the figures of the two tables from the
 * machine's data by way of DescribeOffers and DescribeJackpots. Those two run when their page is
 * drawn, not when Build lists the pages.
 */
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.VadavIdeza.VadavIdezaLook;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>The pay table. Its numbers come from the server's data.</summary>
internal sealed class VadavIdezaPayTable() : VadavIdezaPackage()
{
    /// <summary>
    /// The with expressions change copies, so the texts and the emptied pays on these pages do not
    /// reach the symbols in ReelSet.
    /// </summary>
    protected override void Build() => PayTable(
        Cells,
        Ways(Page("TOP SYMBOLS", ReelSet[2..6])),
        Ways(Page("SYMBOLS", ReelSet[6..])),
        Ways(Page(
            "SPECIALS AND WAYS",
            ReelSet[1].Beside(
                GoldWild) with { Text = "Wilds land on reels 2 to 5 and stand for every symbol, the gong too." },
            ReelSet[0] with { Text = "A win of gongs also brings free spins." },
            GoldScatter with { Text = "Pays like a silver gong. On reel 1 it gives the free spins more rows." },
            ReelSet[2] with { Pays = [], Text = MachineFacts.WaysRule })),
        new PayTablePage("FREE SPINS", (canvas, area) => DrawTable(canvas, area, DescribeOffers(),
            "Choose many spins or many rows, or let chance choose. A win of gongs in a free spin adds more spins.")),
        Page(
            "THE BOWL",
            Plain(Bowl.Brimming.Zoomed(1.15f)) with { Text =
                "Each wild throws a coin into the bowl. However full it looks, any wild may burst it." },
            Plain(Dolls.StillOf(3)
                .Zoomed(1.1f)) with { Text =
                    "Turn coins until three dolls are alike. They show the jackpot that the burst has won." },
            GoldWild with { Text = "With a gold wild on the reels, the bowl pays the gold jackpots." }),
        new PayTablePage("JACKPOTS", (canvas, area) => DrawTable(canvas, area, DescribeJackpots(),
            "Every bet can win every jackpot. Each starts at this multiple of the bet, and grows a little.")));

    private static PayTablePage Ways(PayTablePage page) =>
        page with { Note = "For each way from the left, in hundredths of the total bet." };

    /// <summary>
    /// Reversed like the cards of the choice, so both show the offers in the same order. A missing
    /// number leaves its cell blank, but an offer without a known board fails.
    /// </summary>
    private string[][] DescribeOffers()
    {
        string Rows(System.Text.Json.Nodes.JsonNode? board) => $"{Facts.Data["boards"]![(string)board!]!["rows"]}";
        return
        [
            ["SPINS", "ROWS", "IN GOLD", "MORE"],
            .. Facts.Data["offers"]!.AsArray().Reverse()
                .Select(offer =>
                    (string[])[$"{offer!["spins"]}", Rows(offer["board"]), Rows(offer["goldBoard"]),
                        $"+{offer["moreSpins"]}"]),
        ];
    }

    /// <summary>
    /// The lowest multiple, min, both sorts the rows, greatest first, and is shown. It is read as
    /// an int, so it must be a whole number. A name such as goldmajor becomes GOLD MAJOR.
    /// </summary>
    private string[][] DescribeJackpots() =>
    [
        .. Facts.Data["jackpots"]!.AsArray().OrderByDescending(tier => (int)tier!["min"]!)
            .Select(tier =>
                (string[])[((string)tier!["name"]!).Replace("gold", "gold ").ToUpperInvariant(),
                    $"{tier["min"]} x BET"]),
    ];
}
