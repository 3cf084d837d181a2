using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.PiggyBank;

/// <summary>One hundredth of each bet goes into it, and the player buys what it holds.</summary>
public sealed class PiggyBankGift : SideGame
{
    private static readonly Shop.Product Pig = Shop.Read("pig", DataFile.Section("game_config")["pig_config"]!) with
    {
        Coins = player => (long)Math.Round(WorthOf(player) * Levels.OneDollar(player)),
        Sell = Empty,
    };

    public override IEnumerable<Shop.Product> Goods => [Pig];

    public override void Configure(Call call, JsonObject configuration) =>
        configuration["game_config"]!["pig_config"]!["value"] = WorthOf(call.Player);

    public override void Hear(Call call, HeardSpin spin) =>
        call.Player.StateOf<PiggyBankState>().PigDollars += 0.01 * spin.Charge / Levels.OneDollar(call.Player);

    /// <summary>
    /// What the piggy bank holds, in dollars: it starts at its price's worth and holds ten times that at most.
    /// </summary>
    private static double WorthOf(Player player) =>
        Math.Min(Pig.Dollars + player.StateOf<PiggyBankState>().PigDollars, 10 * Pig.Dollars);

    /// <summary>What it holds belongs to the order from now on, whenever that is confirmed.</summary>
    private static Shop.Product Empty(Player player)
    {
        var coins = Shop.Coins(player, Pig);
        player.StateOf<PiggyBankState>().PigDollars = 0;
        return Pig with { Coins = _ => coins };
    }
}
