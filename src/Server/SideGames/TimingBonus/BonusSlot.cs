using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>
/// The three-reel slot at the top of the ladder, free and paid. Every spin wins one line of its pay table.
/// </summary>
public static class BonusSlot
{
    private const int Cherries = 10;

    /// <summary>
    /// In the order of "win_config" and of the pay table's picture. Each reel shows one symbol of its list.
    /// </summary>
    private static readonly Line[] Lines =
    [
        Three(1, 1), Three(2, 2), Three(2, 3), new(3, [[2], [3], [2, 3]]), Three(4, 4), Three(5, 5), Three(6, 6),
        Three(7, 7), Three(8, 8), new(10, [[6], [7, 8], [6, 7, 8]]), Three(12, 9), Three(12, Cherries),
        new(14, [[Cherries], [Cherries], [2, 4, 5, 6, 9]]), new(14, [[Cherries], [3, 5, 7, 9], [2, 4, 6, 8]]),
    ];

    private static readonly int[] Lots =
        [.. Lines.SelectMany((line, number) => Enumerable.Repeat(number, line.Weight))];

    public static int LineCount => Lines.Length;

    public static Shop.Product Product { get; } = PaidSpin.Product(
        "fravo_rovav", (string)Config["sale_item"]!["sku_id"]!, (int)Config["sale_item"]!["item_id"]!,
        "collect_fravo_paid_rovav");

    private static JsonObject Config => DataFile.Section("fravo_rovav_config");

    public static Reply Spin(Call call, Ladder ladder)
    {
        if (ladder.WheelCount < Ladder.WheelsForSlot)
        {
            return ladder.NotReady(call);
        }

        ladder.WheelCount -= Ladder.WheelsForSlot;
        return Reply.Success(Play(call, Factors.Of(call), 1, ladder.WithCounts([])));
    }

    /// <summary>
    /// The VIP level that counts is the one on the player's screen, before the purchase adds its points. The multiplier
    /// raises only gifts: this spin costs the same at each, and its pay table shows the prizes without it.
    /// </summary>
    public static Reply Confirm(Call call)
    {
        var factors = Factors.Of(call) with { Multiplier = 1 };
        return ShopCommands.Credit(call, (_, data) => Play(call, factors, (int)Config["paid_multiplier"]!, data));
    }

    private static JsonObject Play(Call call, Factors factors, int multi, JsonObject data)
    {
        var ladder = Ladder.Of(call);
        var line = ladder.WishedLine ?? Lots[call.Random.Next(Lots.Length)];
        ladder.WishedLine = null;
        int[] symbols = [.. Lines[line].Reels.Select(choices => choices[call.Random.Next(choices.Length)])];
        call.Random.Shuffle(symbols);
        data["line_no"] = line;
        data["item_list"] = new JsonArray([.. symbols.Select(symbol => (JsonNode)symbol)]);
        return factors.Pay(call, Factors.Coins(call, Config["win_config"]![line]) * multi, data);
    }

    private static Line Three(int weight, int symbol) => new(weight, [[symbol], [symbol], [symbol]]);

    private sealed record Line(int Weight, int[][] Reels);
}
