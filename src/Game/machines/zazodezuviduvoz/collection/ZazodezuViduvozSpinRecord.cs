using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// The coin collection: a hundredth of what the bonus symbols of paid spins have shown, and how many spins showed any.
/// </summary>
public class ZazodezuViduvozSpinRecord(string playingName, long leastBet) : SpinRecord(playingName, leastBet)
{
    /// <summary>Where a reply may tell the server's own count.</summary>
    public const string Member = "coin_collection";

    /// <summary>The number of spins after which the collection is claimed.</summary>
    private const int FullTimes = 200;

    private const int Divisor = 100;

    private string collect_wins_key = "COLLECT_WINS_KEY";
    private string collect_bonus_times_key = "COLLECT_BONUS_TIMES_KEY";

    public long collect_wins { get; private set; }

    public int collect_bonus_times { get; private set; }

    public bool IsFull => collect_bonus_times >= FullTimes;

    /// <summary>From 0 to 1.</summary>
    public float Progress => Math.Min(collect_bonus_times / (float)FullTimes, 1);

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        collect_wins_key = $"{playingName}_{collect_wins_key}";
        collect_bonus_times_key = $"{playingName}_{collect_bonus_times_key}";
    }

    /// <summary>A damaged record is an empty one.</summary>
    public override void ReadRecord()
    {
        base.ReadRecord();
        int times = Settings.GetInt(collect_bonus_times_key);
        bool isSound = long.TryParse(Settings.GetString(collect_wins_key, "0"), CultureInfo.InvariantCulture,
            out long wins)
            && wins >= 0 && times >= 0;
        (collect_wins, collect_bonus_times) = isSound ? (wins, times) : (0, 0);
    }

    /// <summary>Counts a paid spin. It is stored later.</summary>
    public void Take(ZazodezuViduvozSpinResult result)
    {
        if (result.GetBonusCoinsSum() is >= Divisor and var sum)
        {
            CollectBonusInfo(sum / Divisor);
        }
        TakeOver(result.Collection);
    }

    public void CollectBonusInfo(long bonus_win)
    {
        collect_wins += bonus_win;
        collect_bonus_times++;
    }

    /// <summary>
    /// The server pays by its own count, from which this one drifts after a crash or with another account.
    /// </summary>
    /// <param name="counted">None leaves the record as it is.</param>
    public void TakeOver(JsonNode? counted)
    {
        if (counted is JsonObject)
        {
            (collect_wins, collect_bonus_times) = (JsonUtil.GetLong(counted, "coins"),
                JsonUtil.GetInt(counted, "times"));
        }
    }

    public override void ClearAllData()
    {
        (collect_wins, collect_bonus_times) = (0, 0);
        base.ClearAllData();
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        Settings.SetInt(collect_bonus_times_key, collect_bonus_times);
        Settings.SetLong(collect_wins_key, collect_wins);
    }
}
