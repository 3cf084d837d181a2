using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>The wheel of sixteen segments, free and paid. Segment 0 is the jackpot.</summary>
public static class BonusWheel
{
    public const int Wedges = 16;

    private const double JackpotChance = .02;

    public static Shop.Product Product { get; } =
        PaidSpin.Product("fravo_wheel", "bonuswheel_4.99", 102, "collect_fravo_paid_wheel");

    private static JsonObject Config => DataFile.Section("fravo_wheel_config");

    /// <summary>
    /// Gives a wheel as another game's reward, and adds to that game's reply what the client opens it with.
    /// </summary>
    public static void Grant(Call call, string name, int multi, JsonObject data)
    {
        var wheel = new OwedWheel(name, multi);
        Ladder.Of(call).RewardWheels.Add(wheel);
        data["fravo_id"] = Ladder.Id;
        data["wheel_multi"] = multi;
        data["wheel_info"] = wheel.Describe();
    }

    /// <summary>
    /// The request only chooses among the wheels that the player is owed. The ladder's own offers the paid one.
    /// </summary>
    public static Reply Spin(Call call, Ladder ladder)
    {
        var wheel = new OwedWheel(call.Data.Text("wheel_name") ?? "", call.Data.Int("wheel_multi"));
        var isReward = ladder.RewardWheels.Remove(wheel);
        if (!isReward && (wheel != OwedWheel.OfLadder || ladder.GoldCount < Ladder.GoldsForWheel))
        {
            return ladder.NotReady(call);
        }

        ladder.GoldCount -= isReward ? 0 : Ladder.GoldsForWheel;
        ladder.WheelCount++;
        var factors = Factors.Of(call);
        var data = Turn(call, factors, wheel.Multi, surplus: wheel.Multi, ladder.WithCounts([]));
        if ((ladder.WishesOffer ?? !isReward) && WheelOffer.For(factors, wheel.Multi) is { } offer)
        {
            ladder.Offer = offer;
            var item = new JsonObject { ["sku_id"] = Product.Sku, ["item_id"] = Product.ItemId };
            data["paid_wheel_config"] = new JsonObject { ["sale_item"] = offer.AddTo(item) };
        }

        ladder.WishesOffer = null;
        return Reply.Success(data);
    }

    /// <summary>
    /// An order without an offer has been paid for all the same, and gets the terms of a plain wheel.
    /// </summary>
    public static Reply Confirm(Call call)
    {
        var ladder = Ladder.Of(call);
        var offer = ladder.Offer ?? new WheelOffer(Factors.Of(call) with { Multiplier = 1 }, 1);
        return ShopCommands.Credit(call, (_, data) =>
        {
            ladder.Offer = null;
            ladder.WheelCount++;
            var surplus = offer.Factors.Apply(offer.Multi * offer.Multi);
            Turn(call, offer.Factors, offer.Multi * offer.Boost, surplus, offer.AddTo(data));
        });
    }

    /// <param name="surplus">
    /// The client's ticker is multiplied so many times more than the other prizes. The jackpot is as many times rarer.
    /// </param>
    private static JsonObject Turn(Call call, Factors factors, int multi, decimal surplus, JsonObject data)
    {
        var ladder = Ladder.Of(call);
        var wedge = ladder.WishedWedge
            ?? (call.Random.NextDouble() < JackpotChance / (double)surplus ? 0 : call.Random.Next(1, Wedges));
        ladder.WishedWedge = null;
        data["wheel_pos"] = wedge;
        if (wedge != 0)
        {
            return factors.Pay(call, Factors.Coins(call, Config["wheel_items"]![wedge]) * multi, data);
        }

        // The ticker runs on the client, with all factors in it. The request counts only within the range that it can
        // show, which is kept narrow so that claiming its top is worth little.
        var least = (long)factors.Apply(Factors.Coins(call, Config["jackpot_min"]) * multi);
        var most = (long)(factors.Apply(Factors.Coins(call, Config["jackpot_max"]) * multi) * surplus);
        return new Factors(1, 0).Pay(call, Math.Clamp(call.Data.Long("jackpot_value"), least, most), data);
    }
}
