using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.vovafravo;

/// <summary>The gold diamonds in the bar and the way over the map, as the device keeps them.</summary>
public class VovaFravoSpinRecord : SpinRecord
{
    public const int TotalMapPoint = 25;

    /// <summary>Every fifth point of the map is a character with a wheel.</summary>
    public const int PointsToWheel = 5;

    private const string VovaFravoMapCoins_Key = "VovaFravoMapCoins";

    private string Current_Collect_Count_Key = "CurrentCollectCountKey";
    private string Position_Key = "PositionKey";

    public VovaFravoSpinRecord(string playingName, long leastBet, int collection_threshold)
        : base(playingName, leastBet)
    {
        TotalCount = collection_threshold > 0 ? collection_threshold : 1000;
        map_coins = ReadCoins(JsonUtil.ReadStored(VovaFravoMapCoins_Key)) ?? [];
    }

    /// <summary>The gold diamonds that fill the bar.</summary>
    public int TotalCount { get; }

    public int current_count { get; set; }

    /// <summary>The prizes of the points reached in this pass over the map.</summary>
    public List<long> map_coins { get; private set; }

    /// <summary>Counts the points from 1 and goes on when the map starts again.</summary>
    public int position { get; private set; }

    /// <summary>The point that the next full bar reaches, 1 to 25.</summary>
    public int GetCurrentPoint() => map_coins.Count + 1;

    public bool IsSpecialPoint() => GetCurrentPoint() % PointsToWheel == 0;

    /// <summary>Books the current point and empties the bar. After the last point the map starts again.</summary>
    public void Advance(long coins)
    {
        map_coins.Add(coins);
        position++;
        current_count = 0;
        if (GetCurrentPoint() > TotalMapPoint)
        {
            ClearAllData();
        }
    }

    /// <summary>
    /// Replaces the device's numbers with the server's, if it tells them. They differ after a lost reply, and when the
    /// player has used another device or account.
    /// </summary>
    public void TakeOver(JsonNode? progress)
    {
        if (progress is JsonObject && ReadCoins(progress["map_coins"]) is { } coins)
        {
            map_coins = coins;
            current_count = JsonUtil.GetInt(progress, "collected_scatters");
            position = JsonUtil.GetInt(progress, "position", 1);
            average_bet = JsonUtil.GetLong(progress, "avg_bets");
            spin_count = JsonUtil.GetInt(progress, "spin_count");
        }
    }

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        Current_Collect_Count_Key = $"{playingName}_{Current_Collect_Count_Key}";
        Position_Key = $"{playingName}_{Position_Key}";
    }

    public override void ReadRecord()
    {
        base.ReadRecord();
        current_count = Settings.GetInt(Current_Collect_Count_Key);
        position = Settings.GetInt(Position_Key, 1);
    }

    public override long GetAvarageBet() => average_bet != 0 ? average_bet : ThemeSession.Instance.TotalBets;

    public override void ClearAllData()
    {
        current_count = 0;
        map_coins.Clear();
        base.ClearAllData();
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        Settings.SetInt(Current_Collect_Count_Key, current_count);
        Settings.SetInt(Position_Key, position);
        Settings.SetString(VovaFravoMapCoins_Key, map_coins.Count == 0 ? "" : $"[{string.Join(',', map_coins)}]");
    }

    /// <summary>Null for anything but a list of whole numbers that leaves a point to reach.</summary>
    private static List<long>? ReadCoins(JsonNode? list)
    {
        if (list is not JsonArray { Count: < TotalMapPoint } entries)
        {
            return null;
        }
        var coins = new List<long>();
        foreach (var entry in entries)
        {
            if (!long.TryParse(entry?.ToString(), CultureInfo.InvariantCulture, out long prize))
            {
                return null;
            }
            coins.Add(prize);
        }
        return coins;
    }
}
