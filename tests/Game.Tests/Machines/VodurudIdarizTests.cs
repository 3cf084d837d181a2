/*
 * Covers the record that keeps a lamp count beside a count of free game triggers, and the bonus
 * reels with their shots. Enter brings the two counts together and stores them, which is why the
 * result is read through a new record. The reel tests need no record: one parses a reply, the
 * other asks a reel for its column.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav.vodurudidariz;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Turnip Fair reads its bonus reels, and keeps its two counts of free games in step.</summary>
public class VodurudIdarizTests : GameTest
{
    private const string Machine = "VodurudIdariz";

    /// <summary>
    /// The trigger count rises to the next number that leaves the lamps as remainder of 16: 5
    /// triggers with 2 lamps become 18, and 19 with 4 become 20. Outside a game 16 lamps or more
    /// become 0, while a running game may keep 16.
    /// </summary>
    [Theory]
    [InlineData(5, 5, null, 2, 18, 2)]
    [InlineData(2, 2, null, 0, 16, 16)]
    [InlineData(16, 16, null, 0, 16)]
    [InlineData(99, 5, null, 0, 16)]
    [InlineData(4, 19, null, 4, 20)]
    [InlineData(-3, -8, null, 0, 0)]
    [InlineData(3, 3, 4, 4, 4)]
    [InlineData(16, 32, 16, 16, 32)]
    public void Entering_mends_the_counts_and_follows_the_server_and_a_running_game(
        int lamps, int triggers, int? gameLamp, int mendedLamps, int mendedTriggers, int? told = null)
    {
        new VodurudIdarizSpinRecord(Machine) { feature_Hit_Count = lamps }.SaveDataOnExit();
        // Written after the save, so that this count stands whatever the save has stored.
        Settings.SetInt(Machine + "_", triggers);
        string game = gameLamp is null ? "" : $$"""{"extra_data": {"lamp": {{gameLamp}} } }""";

        new VodurudIdarizSpinRecord(Machine)
            .Enter(JsonNode.Parse($$"""{"free_spin_info": [{{game}}]{{(told is null ? "" : $",\"lamp\": {told}")}}}"""),
                isInFreeGame: gameLamp is not null);

        // Nothing is saved after Enter, so these values show that Enter stores them by itself.
        var stored = new VodurudIdarizSpinRecord(Machine);
        Assert.Equal((mendedLamps, mendedTriggers), (stored.GetFeatureCollectedCount(), stored.GetFreeTriggersCount()));
    }

    [Fact]
    public void Rewards_may_be_digits_and_a_reel_without_stops_leads_on()
    {
        TestMachine.Open(Machine, tallSymbol: -1, symbols: 20);

        var result = new VodurudIdarizSpinResult(JsonNode.Parse("""
            {"item_list": [[3, 4, 5]], "bonus_count": 3, "wheel_shots": [[["TB", "5000000000"], ["mini", 7]], []]}
            """)!);

        // The first reward is beyond the range of an int and comes as text, the second as a plain
        // number.
        Assert.Equal([new("TB", 5_000_000_000), new("mini", 7)], result.GetShots(0));
        Assert.Equal([WheelShotsData.Nothing], result.GetShots(1));
        Assert.Equal(WheelShotsData.Nothing, result.WheelShot);
    }

    /// <summary>
    /// The shot is the fourth of seven items. A TB with a reward shows 19, and one without shows
    /// the reel's own 13, 14 or 15. On reel 2 mini stops at 17, and on reel 3 minor stops at 18.
    /// </summary>
    [Theory]
    [InlineData(0, "TB", 5, new[] { 13, 19, 13, 19, 13, 19, 13 })]
    [InlineData(1, "TB", 0, new[] { 19, 14, 19, 14, 19, 14, 19 })]
    [InlineData(2, "TB", 0, new[] { 17, 15, 19, 15, 19, 15, 19 })]
    [InlineData(2, "mini", 5, new[] { 15, 19, 15, 17, 15, 19, 15 })]
    [InlineData(3, "minor", 5, new[] { 16, 19, 16, 18, 16, 19, 16 })]
    public void A_bonus_reel_stops_with_its_shot_in_the_middle(int reel, string type, long reward, int[] column) =>
        Assert.Equal(column, BonusReel.All[reel].GetItems(new(type, reward)));
}
