using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>
/// Free coins by the clock, with the wheel and the slot that they lead to. Every collection pays in its reply.
/// </summary>
public sealed class TimingBonusGame : SideGame
{
    public override string Name => "timingbonus";

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("collect_fravo_bonus", WhenOpen(OnLadder(CollectCoins))),
        // The wheel may be another game's reward, which is owed even while this one is switched off.
        ("collect_fravo_wheel", new(OnLadder(BonusWheel.Spin), Changes: true)),
        ("collect_fravo_rovav", WhenOpen(OnLadder(BonusSlot.Spin))),
        (BonusWheel.Product.Confirmation, new(BonusWheel.Confirm, Changes: true)),
        (BonusSlot.Product.Confirmation, new(BonusSlot.Confirm, Changes: true)),
    ];

    public override IEnumerable<Shop.Product> Goods => [BonusWheel.Product, BonusSlot.Product];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings => LadderSettings.All;

    public override void Configure(Call call, JsonObject configuration) =>
        configuration["fravo_multiplier"] = Ladder.Of(call).Multiplier.Describe(call);

    public override void Describe(Call call, JsonObject profile)
    {
        var (personalInfo, ladder) = (profile["personal_info"]!, Ladder.Of(call));
        personalInfo["fravo_bonus_info"] = ladder.Describe(call.Now);
        personalInfo["multiplier"] = ladder.Multiplier.Value(call);
    }

    public override void Hear(Call call, HeardSpin spin)
    {
        var multiplier = Ladder.Of(call).Multiplier;
        if (spin.Charge > 0)
        {
            multiplier.Raise(call, spin.Charge);
        }

        spin.FirstResult["fravo_multiplier"] = multiplier.Describe(call);
    }

    /// <summary>How long a rung takes after each collection.</summary>
    private static int SecondsFor(string rung) => (int)DataFile.Section("fravo_bonus_config")[$"{rung}_seconds"]!;

    private static Func<Call, Reply> OnLadder(Func<Call, Ladder, Reply> answer) => call =>
        call.Data.Int("fravo_id") == Ladder.Id ? answer(call, Ladder.Of(call)) : Ladder.Of(call).NotReady(call);

    private static Reply CollectCoins(Call call, Ladder ladder)
    {
        var rung = call.Data.Text("fravo_name");
        if (rung is not ("silver" or "gold"))
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no such bonus.");
        }

        if (call.Now < (rung == "gold" ? ladder.GoldReady : ladder.SilverReady))
        {
            return ladder.NotReady(call);
        }

        var config = DataFile.Section("fravo_bonus_config");
        var seconds = SecondsFor(rung);

        // The client's timers count whole seconds, and mustn't run out before the server's.
        var ready = DateTimeOffset.FromUnixTimeSeconds(call.Now.ToUnixTimeSeconds() + seconds);
        if (rung == "gold")
        {
            ladder.GoldReady = ready;
            ladder.GoldCount++;
        }
        else
        {
            ladder.SilverReady = ready;
        }

        var coins = Factors.Coins(call, config[$"{rung}_max_dollar"]);
        return Reply.Success(Factors.Of(call).Pay(call, coins, new JsonObject { ["left_seconds"] = seconds }));
    }
}
