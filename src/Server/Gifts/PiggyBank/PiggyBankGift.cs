using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.PiggyBank;

/// <summary>
/// One hundredth of each bet goes into it, and the player buys what it holds. The client counts along in the same steps, in
/// single precision, so that it shows what is paid.
/// </summary>
public sealed class PiggyBankGift : SideGame
{
    private const float ShareOfBet = .01f;

    private static readonly Shop.Product Pig = Shop.Read("pig", DataFile.Section("game_config")["pig_config"]!) with
    {
        Coins = player => (long)Math.Round((double)(WorthOf(player) * Levels.OneDollar(player))),
        Sell = Empty,
    };

    public override IEnumerable<Shop.Product> Goods => [Pig];

    private static float Most => 10 * Pig.Dollars;

    public override void Configure(Call call, JsonObject configuration) =>
        configuration["game_config"]!["pig_config"]!["value"] = WorthOf(call.Player);

    public override void Hear(Call call, HeardSpin spin)
    {
        if (spin.Charge > 0)
        {
            var worth = WorthOf(call.Player) + spin.Charge * ShareOfBet / spin.DollarBefore;
            call.Player.StateOf<PiggyBankState>().PigDollars = Math.Min(worth, Most) - Pig.Dollars;
        }
    }

    /// <summary>
    /// What the piggy bank holds, in dollars: it starts at its price's worth and holds ten times that at most.
    /// </summary>
    private static float WorthOf(Player player) =>
        Math.Min((float)(Pig.Dollars + player.StateOf<PiggyBankState>().PigDollars), Most);

    /// <summary>What it holds belongs to the order from now on, whenever that is confirmed.</summary>
    private static Shop.Product Empty(Player player)
    {
        var coins = Shop.Coins(player, Pig);
        player.StateOf<PiggyBankState>().PigDollars = 0;
        return Pig with { Coins = _ => coins };
    }
}
