/*
 * Lays out the pages of the pay table from the reel set, the pictures of the coins and the numbers
 * in Facts.Data. Build reads triggers, respins and spins from that data while it puts the texts
 * together, and the last two pages draw tables whose rows come from DescribeJackpots and
 * DescribeLevels. The bets of the lanterns are held here in LanternBets, so a change of the levels
 * in the data does not move them.
 */
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.ZorerAvarAdaru.ZorerAvarAdaruLook;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>The pay table. Its numbers come from the server's data.</summary>
internal sealed class ZorerAvarAdaruPayTable() : ZorerAvarAdaruPackage()
{
    /// <summary>The bets from which one more lantern is lit.</summary>
    private static readonly int[] LanternBets = [8_000, 27_000, 76_000, 170_000, 264_000];

    /// <summary>
    /// Both readers need the levels in rising order of "from": GrandBet takes the first level with
    /// a "fullBoard", and DescribeCoins the last one that a bet reaches.
    /// </summary>
    private System.Text.Json.Nodes.JsonArray Levels => Facts.Data["levels"]!.AsArray();

    /// <summary>From this bet on a full board wins the grand jackpot.</summary>
    private int GrandBet => (int)Levels.First(level => level!["fullBoard"] is not null)!["from"]!;

    /// <summary>
    /// The slices depend on the order of ReelSet: 0 and 1 are the specials, 2 to 5 fill the first
    /// page and the rest the second. Symbol 2 comes back on the third page with its pays emptied,
    /// just to carry the rule of the ways.
    /// </summary>
    protected override void Build() => PayTable(
        Cells,
        Page("LANTERN SYMBOLS", ReelSet[2..6]),
        Page("PICNIC", ReelSet[6..]),
        Page(
            "SPECIALS AND WAYS",
            ReelSet[0],
            ReelSet[1] with { Text =
                $"{Facts.Data["series"]!["trigger"]} or more red coins win a choice: respins or free spins." },
            ReelSet[2] with { Pays = [], Text = MachineFacts.WaysRule }),
        Page(
            "RESPINS",
            ReelSet[1] with { Text =
                $"All coins stay, and the other cells spin {Facts.Data["series"]!["respins"]} times. "
                    + "A +1 brings one more." },
            Coin(Coins.Gold) with { Text = "A gold coin is worth all the red coins together." },
            Coin(Coins.Green) with { Text = "A green coin is worth all coins that lie there before it." },
            Plain(Dolls.StillOf(3)) with
            {
                Text = $"15 coins also win the minor jackpot, or the grand from a bet of {GrandBet:N0} on.",
            }),
        Page(
            "FREE SPINS",
            Coin(Coins.Red) with { Text =
                $"Your red coins are added up and paid. Then you play {Facts.Data["freeGame"]!["spins"]} free spins." },
            Coin(Coins.Gold) with { Text = "In them each gold coin pays that sum once more." },
            Coin(Coins.Gold) with
            {
                Text = $"{Facts.Data["freeGame"]!["trigger"]} or more gold coins at once add "
                    + $"{Facts.Data["freeGame"]!["moreSpins"]} spins.",
            }),
        Page(
            "THE BOWL",
            Plain(TreasureBowl.Brimming.Zoomed(1.15f)) with { Text =
                "Each wild of a paid spin flies into the bowl. However full it looks, any of them may burst it." },
            Plain(Coins.Leaves) with { Text =
                "Turn coins until three paper cranes are alike. They show the jackpot that the burst has won." }),
        new PayTablePage("JACKPOTS", (canvas, area) => DrawTable(canvas, area, DescribeJackpots(),
            "The bowl pays them from these bets on. "
                + $"The grand is worth {Facts.Coins("grandBase")} coins more. It and the major grow.")),
        new PayTablePage("LANTERNS", (canvas, area) => DrawTable(canvas, area, DescribeLevels(),
            "Your bet lights the lanterns of the top symbols. The more are lit, the more units a coin can be "
                + "worth.")));

    /// <summary>
    /// The tiers are turned round, so the last one in the data stands at the top. A tier without
    /// "openFrom" shows 8,000.
    /// </summary>
    private string[][] DescribeJackpots() =>
    [
        ["JACKPOT", "WORTH", "FROM BET"],
        .. Facts.Data["jackpots"]!.AsArray().Reverse().Select(tier => (string[])
        [
            ((string)tier!["name"]!).ToUpperInvariant(),
            $"{tier["min"]} x BET",
            FormattableString.Invariant($"{(long?)tier["openFrom"] ?? 8000:N0}"),
        ]),
    ];

    /// <summary>
    /// The index of a bet is its count of lit lanterns: 8,000 gives 0, 27,000 gives 1 and 264,000
    /// gives 4.
    /// </summary>
    private string[][] DescribeLevels() =>
    [
        ["BET", "LIT", "COINS"],
        .. LanternBets.Select(
            (bet, lit) => (string[])[FormattableString.Invariant($"{bet:N0}"), $"{lit}", DescribeCoins(bet)]),
    ];

    private string DescribeCoins(int bet)
    {
        // A bet below the "from" of the lowest level would find nothing here, and Last would
        // throw.
        string[] values = [.. Levels.Last(level => (int)level!["from"]! <= bet)!["values"]!.AsObject()
            .Select(value => value.Key)];
        // Up to three values are listed in full. More are cut to the first and the last, so the
        // keys 1, 2, 3, 5 become "1 - 5", which makes sense only while the data keeps them sorted.
        return values.Length <= 3 ? string.Join(", ", values) : $"{values[0]} - {values[^1]}";
    }
}
