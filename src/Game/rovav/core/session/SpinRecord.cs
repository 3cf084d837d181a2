using VELKRovav;

namespace VELKModel;

/// <summary>
/// How a player has bet in a machine since its collect feature last paid, kept on the device. Rewards depend on it.
/// </summary>
public class SpinRecord
{
    /// <summary>Whose bets the average is made of.</summary>
    private string _playerKey = "PLAYER_KEY";

    public SpinRecord()
    {
    }

    /// <param name="playingName">The machine.</param>
    /// <param name="leastBet">Spins below it don't count.</param>
    public SpinRecord(string playingName, long leastBet)
    {
        this.leastBet = leastBet;
        InitKeyInfo(playingName);
        ReadRecord();
    }

    public int feature_Hit_Count { get; set; }

    public int spin_count { get; set; }

    public long average_bet { get; set; }

    /// <summary>The average before the latest spin.</summary>
    public long last_avg_bet { get; set; }

    public long leastBet { get; set; }

    protected string Collect_Ferature_Count_KEY { get; set; } = "COLLECT_FERATURE_COUNT_KEY";

    protected string AVERAGE_BET_KEY { get; set; } = "AVERAGE_BET_KEY";

    protected string SPIN_COUNT_KEY { get; set; } = "SPIN_COUNT_KEY";

    protected string LAST_AVERAGE_BET_KEY { get; set; } = "LAST_AVERAGE_BET_KEY";

    /// <summary>The stored bets of which each account on the device has its own.</summary>
    protected virtual IEnumerable<string> OwnBetKeys => [AVERAGE_BET_KEY, LAST_AVERAGE_BET_KEY];

    public virtual void InitKeyInfo(string playingName)
    {
        Collect_Ferature_Count_KEY = $"{playingName}_{Collect_Ferature_Count_KEY}";
        AVERAGE_BET_KEY = $"{playingName}_{AVERAGE_BET_KEY}";
        SPIN_COUNT_KEY = $"{playingName}_{SPIN_COUNT_KEY}";
        LAST_AVERAGE_BET_KEY = $"{playingName}_{LAST_AVERAGE_BET_KEY}";
        _playerKey = $"{playingName}_{_playerKey}";
    }

    public virtual void ReadRecord()
    {
        ChangePlayer();
        feature_Hit_Count = Settings.GetInt(Collect_Ferature_Count_KEY);
        average_bet = Settings.GetLong(AVERAGE_BET_KEY);
        spin_count = Settings.GetInt(SPIN_COUNT_KEY);
        last_avg_bet = Settings.GetLong(LAST_AVERAGE_BET_KEY);
    }

    /// <summary>Counts a spin of the base game. It is stored later.</summary>
    public virtual void RecordSpinInfo()
    {
        long bet = ThemeSession.Instance.TotalBets;
        if (bet < leastBet)
        {
            return;
        }
        if (average_bet <= 0 || spin_count < 0)
        {
            // What was stored couldn't be read. Its spins would count as bets of nothing.
            (average_bet, spin_count) = (0, 0);
        }
        last_avg_bet = average_bet;
        average_bet = ((spin_count * average_bet) + bet) / (spin_count + 1);
        spin_count++;
    }

    public virtual void FeatureHit()
    {
        feature_Hit_Count++;
        SaveAverage();
        Settings.SetInt(Collect_Ferature_Count_KEY, feature_Hit_Count);
    }

    public virtual int GetFeatureCollectedCount() => feature_Hit_Count;

    public virtual long GetAvarageBet() => average_bet;

    public virtual long GetLastAverageBet() => last_avg_bet;

    public virtual void ClearAllData()
    {
        last_avg_bet = average_bet = 0;
        feature_Hit_Count = spin_count = 0;
        SaveDataOnExit();
    }

    public virtual void SaveDataOnExit()
    {
        SaveAverage();
        Settings.SetInt(Collect_Ferature_Count_KEY, feature_Hit_Count);
        Settings.SetLong(LAST_AVERAGE_BET_KEY, last_avg_bet);
    }

    protected void SaveAverage()
    {
        Settings.SetLong(AVERAGE_BET_KEY, average_bet);
        Settings.SetInt(SPIN_COUNT_KEY, spin_count);
        Settings.SetLong(_playerKey, UserData.user.GetUserID());
    }

    /// <summary>
    /// Each account on the device keeps its own average, since the server pays no more than that tells. Those of the
    /// others wait under keys that end in their ids.
    /// </summary>
    private void ChangePlayer()
    {
        long player = UserData.user.GetUserID();
        long last = Settings.GetLong(_playerKey);
        if (last == 0 || last == player)
        {
            return;
        }
        foreach (string key in OwnBetKeys)
        {
            Settings.SetLong($"{key}_{last}", Settings.GetLong(key));
            Settings.SetLong(key, Settings.GetLong($"{key}_{player}"));
        }
        Settings.SetInt($"{SPIN_COUNT_KEY}_{last}", Settings.GetInt(SPIN_COUNT_KEY));
        Settings.SetInt(SPIN_COUNT_KEY, Settings.GetInt($"{SPIN_COUNT_KEY}_{player}"));
        Settings.SetLong(_playerKey, player);
    }
}
