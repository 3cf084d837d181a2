using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>The way to the next super free game, and the two bets that such a game stores.</summary>
public class VazevurEzoviriSpinRecord(string playingName)
    : TriggerSpinRecord(playingName, 0, "vazevurezoviri", cycle: 5)
{
    private const string OldBetKey = "vazevurezoviri_oldBet";
    private const string AverageBetKey = "vazevurezoviri_avgBet";

    /// <summary>
    /// The bet of the running super game. The stored one outlasts the record's own average, which the game's last spin
    /// clears although a lantern bonus may still follow.
    /// </summary>
    public long SuperBet => ReadBet(AverageBetKey) is > 0 and var stored ? stored : AverageOrPresentBet;

    /// <summary>
    /// Counts a paid spin. The server's figures in the reply, if it has any, replace the record's own.
    /// </summary>
    public void Count(SpinResult result, JsonNode? reply)
    {
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            Count(result);
            TakeOver(reply, isInFreeGame: result.HasFreeSpin());
        }
    }

    /// <summary>
    /// It is the server that pays, so its count decides which game is super, and its average the bet.
    /// </summary>
    /// <param name="isInFreeGame">A free game is running or has just been won.</param>
    public void TakeOver(JsonNode? reply, bool isInFreeGame)
    {
        if (JsonUtil.Contains(reply, "free_triggers"))
        {
            free_triggers = JsonUtil.GetInt(reply, "free_triggers");
            feature_Hit_Count = isInFreeGame && IsSuperFreeSpin() ? Cycle : free_triggers % Cycle;
            average_bet = JsonUtil.GetLong(reply, "avg_bet", average_bet);
            SaveDataOnExit();
        }
        if (isInFreeGame && IsSuperFreeSpin())
        {
            StoreBets(ThemeSession.Instance.TotalBets, average_bet > 0 ? average_bet : SuperBet);
            LumexDebug.Log("记录的以前的bet:" + ThemeSession.Instance.TotalBets);
            LumexDebug.Log("记录的平均的bet:" + SuperBet);
        }
    }

    /// <summary>
    /// The bets that the last super game has stored, once; none if there are none or they can't be read.
    /// </summary>
    public static (long Old, long Average)? TakeStoredBets()
    {
        var (old, average) = (ReadBet(OldBetKey), ReadBet(AverageBetKey));
        if (old <= 0 || average <= 0)
        {
            return null;
        }
        StoreBets(0, 0);
        return (old, average);
    }

    private static void StoreBets(long old, long average)
    {
        Settings.SetString(OldBetKey, old.ToString(CultureInfo.InvariantCulture));
        Settings.SetString(AverageBetKey, average.ToString(CultureInfo.InvariantCulture));
    }

    private static long ReadBet(string key) =>
        long.TryParse(Settings.GetString(key), CultureInfo.InvariantCulture, out long bet) ? bet : 0;
}
