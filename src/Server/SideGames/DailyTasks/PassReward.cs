using System.Globalization;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames.Collection;
using Rovav.Server.SideGames.TimingBonus;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>A reward of the season pass.</summary>
/// <param name="Amount">Dollars, points, hours, the wheel's multiplier, or the least stars of a pack's best
/// card.</param>
public sealed record PassReward(string Type, int Amount)
{
    public const string Pack = "collection";
    public const string WildCard = "wild_card";
    public const string Wheel = "fravo_wheel";
    public const string Dollars = "dollars";
    public const string VipPoints = "vip_points";
    public const string Boost = "xp_boosts";

    /// <summary>The pack also has a top card.</summary>
    public bool IsTop { get; init; }

    /// <summary>The dollars that he gets in its place when he can't have the thing itself.</summary>
    public decimal Worth => Type switch
    {
        Dollars => Amount,
        Pack => IsTop ? 3 : 1,
        WildCard => CardGrants.WildCardDollars,
        Wheel => 2 * Amount,
        VipPoints => Amount / 100m,
        _ => Amount * Levels.BoostWorth,
    };

    private CardPack Cards => IsTop ? CardPack.Top(sure: 1, stars: Amount) : CardPack.Ordinary(sure: 1, stars: Amount);

    /// <summary>
    /// Coins stand in for cards while a player can't collect them yet, and for a wild card when he has them all.
    /// </summary>
    public PassReward For(Call call) => Type switch
    {
        Pack when !CardGrants.IsOpen(call) => new(Dollars, (int)Worth),
        WildCard when !CardGrants.NeedsWildCards(call) => new(Dollars, (int)Worth),
        _ => this,
    };

    public string Describe(Call call) => Type switch
    {
        Pack when IsTop => $"A card pack with a top card and one of {Amount} stars or more",
        Pack => $"A card pack with a card of {Amount} stars or more",
        WildCard => "A wild card, which becomes the card that you choose",
        Wheel when Amount == 1 => "A spin of the bonus wheel",
        Wheel => $"A spin of the bonus wheel with {Amount} times the prizes",
        Dollars => string.Create(CultureInfo.InvariantCulture, $"{Amount * Levels.OneDollar(call.Player):N0} coins"),
        VipPoints => $"{Amount} VIP points",
        _ => Amount == 1 ? "Double XP for an hour" : $"Double XP for {Amount} hours",
    };

    /// <returns>The reply's data.</returns>
    public JsonObject Give(Call call)
    {
        var player = call.Player;
        var data = new JsonObject { ["reward_type"] = Type };
        switch (Type)
        {
            case Pack:
                data["cards"] = CardGrants.Grant(call, Cards, "season pass");
                break;
            case WildCard:
                CardGrants.GrantWildCard(call);
                break;
            case Wheel:
                BonusWheel.Grant(call, "pass_wheel", Amount, data);
                break;
            case Dollars:
                data["coins"] = Levels.Pay(player, Amount);
                break;
            case VipPoints:
                Vip.Gain(player, Amount);
                (data["added_vip_points"], data["vip_points"], data["vip_level"]) = (Amount, player.VipPoints,
                    player.VipLevel);
                break;
            default:
                (data["xp_boost"], data["xp_boost_left_seconds"]) = (Amount, Levels.Boost(player, Amount));
                break;
        }

        data["inflation_info"] = Levels.InflationInfo(player);
        return data;
    }
}
