using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>How far a player has climbed: gold collections lead to the wheel, and wheels to the slot.</summary>
public sealed class Ladder : IPlayerState
{
    public static string Key => "timingbonus";

    /// <summary>It never changes, since no reply to a collection could tell the client a new one.</summary>
    public const int Id = 1;

    public const int GoldsForWheel = 5;
    public const int WheelsForSlot = 3;

    public DateTimeOffset SilverReady { get; set; }

    public DateTimeOffset GoldReady { get; set; }

    public int GoldCount { get; set; }

    public int WheelCount { get; set; }

    /// <summary>Wheels that other games have given and that he hasn't spun yet, the oldest first.</summary>
    public List<OwedWheel> RewardWheels { get; set; } = [];

    /// <summary>The paid wheel as his last free wheel offered it.</summary>
    public WheelOffer? Offer { get; set; }

    public Multiplier Multiplier { get; set; } = new();

    /// <summary>The segment that a script wants the next wheel to stop on.</summary>
    public int? WishedWedge { get; set; }

    /// <summary>Whether a script wants the next free wheel to offer the paid one.</summary>
    public bool? WishesOffer { get; set; }

    /// <summary>The line that a script wants the next slot to pay.</summary>
    public int? WishedLine { get; set; }

    public static Ladder Of(Call call) => call.Player.StateOf<Ladder>();

    public JsonObject Describe(DateTimeOffset now) => WithCounts(new JsonObject
    {
        ["id"] = Id,
        ["silver_left_seconds"] = OwnTime.SecondsUntil(SilverReady, now),
        ["gold_left_seconds"] = OwnTime.SecondsUntil(GoldReady, now),
    });

    /// <summary>An owed wheel makes the wheel's rung ready, so that the player can reach it after a restart.</summary>
    public JsonObject WithCounts(JsonObject data)
    {
        data["gold_count"] = RewardWheels.Count > 0 ? Math.Max(GoldCount, GoldsForWheel) : GoldCount;
        data["wheel_count"] = WheelCount;
        data["left_wheels"] = new JsonArray([.. RewardWheels.Select(wheel => wheel.Describe())]);
        return data;
    }

    /// <summary>The client takes the state that comes along in place of its own.</summary>
    public Reply NotReady(Call call) =>
        Reply.Refusal(ReplyCode.TooEarly, "This bonus is not ready.", Describe(call.Now));
}
