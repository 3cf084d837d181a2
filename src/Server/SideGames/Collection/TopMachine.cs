/*
 * Spin and SpinAll both run Play, which draws from a weighted list of prizes, pays their coins in
 * one sum and hands out the cards, VIP points and boost hours that some of them carry. The
 * player's CardShelf holds what is shared between calls: TopSpins counts the spins left, and
 * WishedTopWin is a script's choice for the next draw. The prize is drawn first, and the reels of
 * a single spin are then made up to match it.
 */
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.Collection;

/// <summary>The collection's small machine. Every spin wins, since the client has no way to show a loss.</summary>
public static class TopMachine
{
    private const int Symbols = 7;

    /// <summary>
    /// The help pages in the content tell each prize as a multiple of this one. The client celebrates from half a
    /// dollar on.
    /// </summary>
    private const float SmallestDollars = .02f;

    /// <summary>
    /// The first number is the weight, out of 2445 together; the second multiplies SmallestDollars,
    /// so 25 pays half a dollar and 200 pays four. Draw takes the first row that has the wished
    /// value, so each TopWish needs a row.
    /// </summary>
    private static readonly Prize[] Prizes =
    [
        new(1, 200) { Symbol = 0 },
        new(4, 100) { Symbol = 1, Wish = TopWish.Large },
        new(14, 25) { Symbol = 2, HasCards = true, Wish = TopWish.Cards },
        new(8, 25) { Symbol = 3, VipPoints = 10, Wish = TopWish.Vip },
        new(8, 25) { Symbol = 4, BoostHours = 1, Wish = TopWish.Boost },
        new(10, 30) { Symbol = 5, Wish = TopWish.Medium },
        new(100, 5) { Symbol = 6 },
        new(900, 2) { IsPair = true, Wish = TopWish.Small },
        new(1400, 1),
    ];

    /// <summary>
    /// Repeats a prize as often as its weight, so an even pick gives the pair 900 times in 2445. It
    /// must stay below Prizes, because static fields are initialized in the order of the text.
    /// </summary>
    private static readonly Prize[] Lots = [.. Prizes.SelectMany(prize => Enumerable.Repeat(prize, prize.Weight))];

    public static Reply Spin(Call call) => Play(call, isAll: false);

    /// <summary>The count that the request tells is ignored.</summary>
    public static Reply SpinAll(Call call) => Play(call, isAll: true);

    private static Reply Play(Call call, bool isAll)
    {
        var shelf = call.Player.StateOf<CardShelf>();
        if (shelf.TopSpins < 1)
        {
            return Reply.Refusal(ReplyCode.Logical, "No spin is left.");
        }

        // Filled at once, while TopSpins still holds the old count. The check above leaves at
        // least one spin, so won[0] exists below.
        Prize[] won = [.. Enumerable.Range(0, isAll ? shelf.TopSpins : 1).Select(_ => Draw(shelf, call.Random))];
        shelf.TopSpins -= won.Length;
        var dollars = SmallestDollars * won.Sum(prize => prize.Times);
        var coins = CardGrants.Coins(call, dollars);
        call.Player.Coins += coins;
        var data = new JsonObject { ["top_machines"] = shelf.TopSpins, ["coins"] = coins, ["dollars"] = dollars };
        JsonObject?[] packs =
            [.. won.Where(prize => prize.HasCards).Select(_ => CardGrants.Grant(call, CardPack.Gold, "top machine"))];
        if (isAll)
        {
            data["gold_card_list"] = new JsonArray(packs);
        }
        else
        {
            data["spin"] = new JsonArray([.. MiddleRow(won[0], call.Random).Select(symbol => (JsonNode)symbol)]);
            data["gold_card_info"] = packs.FirstOrDefault();
        }

        GiveExtras(call, won.Sum(prize => prize.VipPoints), won.Sum(prize => prize.BoostHours), data);
        return Reply.Success(data);
    }

    /// <summary>
    /// Clears the wish as it reads it, so in SpinAll it decides the first draw and chance the
    /// others.
    /// </summary>
    private static Prize Draw(CardShelf shelf, Random random)
    {
        var wish = shelf.WishedTopWin;
        shelf.WishedTopWin = null;
        return wish is null ? Lots[random.Next(Lots.Length)] : Prizes.First(prize => prize.Wish == wish);
    }

    /// <summary>
    /// If the shuffled symbols begin 4, 2, 6, a pair becomes 4, 2, 4 and a plain win 4, 2, 6, so
    /// neither can look like three of a kind.
    /// </summary>
    private static int[] MiddleRow(Prize prize, Random random)
    {
        int[] any = [.. Enumerable.Range(0, Symbols)];
        random.Shuffle(any);
        int[] row = prize.Symbol is { } symbol ? [symbol, symbol, symbol] : [any[0], any[1], any[prize.IsPair ? 0 : 2]];
        random.Shuffle(row);
        return row;
    }

    private static void GiveExtras(Call call, int points, int hours, JsonObject data)
    {
        var player = call.Player;
        if (points > 0)
        {
            Vip.Gain(player, points);
            data["vip_level"] = player.VipLevel;
            data["vip_points"] = player.VipPoints;
            data["added_vip_points"] = points;
        }

        if (hours > 0)
        {
            data["xp_boosts"] = hours;
            data["xp_boost_left_seconds"] = Levels.Boost(player, hours);
        }

        data["inflation_info"] = Levels.InflationInfo(player);
    }

    /// <param name="Times">How many times the smallest prize it pays.</param>
    private sealed record Prize(int Weight, int Times)
    {
        /// <summary>The symbol that all three reels show; none for mixed rows.</summary>
        public int? Symbol { get; init; }

        public bool IsPair { get; init; }

        public bool HasCards { get; init; }

        public int VipPoints { get; init; }

        public int BoostHours { get; init; }

        public TopWish? Wish { get; init; }
    }
}
