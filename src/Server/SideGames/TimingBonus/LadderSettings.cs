/*
 * Gives scripts a table of named setters for the calling player's Ladder, each of which reads its
 * text as a number within a range. Values for the clocks, counts and multiplier hold at once,
 * while "wedge", "paidoffer" and "line" leave a wish that a later spin uses up and clears.
 */
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>What a script may set.</summary>
public static class LadderSettings
{
    /// <summary>
    /// Limits both seconds and counts. The multiplier has its own limit of 50.
    /// </summary>
    private const int Most = 1_000_000;

    /// <summary>
    /// For "silver" and "gold" the number is seconds from now, so 0 makes the collection ready at
    /// once.
    /// </summary>
    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        ("silver", (call, value) =>
            Ladder.Of(call).SilverReady = call.Now.AddSeconds(SettingText.Number(value, 0, Most))),
        ("gold", (call, value) => Ladder.Of(call).GoldReady = call.Now.AddSeconds(SettingText.Number(value, 0, Most))),
        ("multiplier", (call, value) =>
            Ladder.Of(call).Multiplier.Set(call, SettingText.Number<decimal>(value, 1, Multiplier.Most))),
        ("goldcount", (call, value) => Ladder.Of(call).GoldCount = SettingText.Number(value, 0, Most)),
        ("wheelcount", (call, value) => Ladder.Of(call).WheelCount = SettingText.Number(value, 0, Most)),
        ("rewardwheel", (call, value) => BonusWheel.Grant(call, "reward_wheel", SettingText.Number(value, 1, 100), [])),
        ("wedge", (call, value) => Ladder.Of(call).WishedWedge = SettingText.Number(value, 0, BonusWheel.Wedges - 1)),
        ("paidoffer", (call, value) => Ladder.Of(call).WishesOffer = SettingText.Number(value, 0, 1) == 1),
        ("line", (call, value) => Ladder.Of(call).WishedLine = SettingText.Number(value, 0, BonusSlot.LineCount - 1)),
    ];
}
