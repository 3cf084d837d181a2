using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>A spin, with all that its bonus reels and its wheel will stop on.</summary>
public class VodurudIdarizSpinResult : SpinResult
{
    public const int BonusesToTrigger = 3;

    public const int BonusReels = 4;

    public VodurudIdarizSpinResult(JsonNode data)
        : base(data)
    {
        bonus_count = JsonUtil.GetInt(data, "bonus_count");
        wheel_tb_wins = JsonUtil.GetLong(data, "wheel_tb_wins");
        jackpot_wins = JsonUtil.GetLong(data, "jackpot_wins");
        wheelShotsData_list = [.. (data["wheel_shots"] as JsonArray ?? [])
            .Select(shots => (shots as JsonArray ?? []).Select(WheelShotsData.Read).ToList())];
    }

    public VodurudIdarizSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public int bonus_count { get; }

    /// <summary>A list for each bonus reel, and then one for the wheel.</summary>
    public List<List<WheelShotsData>> wheelShotsData_list { get; } = [];

    public long wheel_tb_wins { get; }

    public long jackpot_wins { get; }

    public bool HasReelFeature => bonus_count >= BonusesToTrigger;

    public WheelShotsData WheelShot => GetShots(BonusReels)[0];

    public override IEnumerable<JackpotWin> GetOwnJackpots() => wheelShotsData_list.SelectMany(shots => shots)
        .Where(shot => shot.Jackpot is not null)
        .Select(shot => new JackpotWin(shot.Jackpot!.Value, shot.reward));

    public long GetReelFeatureWins() => wheel_tb_wins + jackpot_wins;

    /// <summary>
    /// A reel that the reply has no stops for turns once and wins nothing, so that the feature goes on.
    /// </summary>
    public List<WheelShotsData> GetShots(int reel) =>
        wheelShotsData_list.ElementAtOrDefault(reel) is { Count: > 0 } shots ? shots : [WheelShotsData.Nothing];
}
