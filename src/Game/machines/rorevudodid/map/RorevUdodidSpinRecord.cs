using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.rorevudodid;

/// <summary>
/// The player's way along the map, kept on the device; the inherited count of features is the point reached. It is
/// stored as a whole whenever the map changes, so that a restart neither repeats a full bar nor loses its feature.
/// </summary>
public sealed class RorevUdodidSpinRecord : SpinRecord
{
    public const int Won = 1;
    public const int Missed = -1;

    private const int UsualThreshold = 200;
    private const string Super_Spin_Count_Key = "SUPER_SPIN_COUNT_KEY";
    private const string Super_Average_Bet_Key = "SUPER_AVERAGE_BET_KEY";
    private const string Bonus_Count_Key = "BONUS_COUNT_KEY";
    private const string satisfy_trigger_condition_Key = "SATISFY_TRIGGER_CONDITION_KEY";

    private readonly int[] _cases = new int[MapPoints.conditions.Count];
    private string _prefix = "";

    /// <param name="collection_threshold">The pigs that fill the bar; 0 for the usual number.</param>
    public RorevUdodidSpinRecord(string playingName, long leastBet, int collection_threshold)
        : base(playingName, leastBet) =>
        max_bonus_count = collection_threshold > 0 ? collection_threshold : UsualThreshold;

    public int max_bonus_count { get; }

    /// <summary>The pigs in the bar.</summary>
    public int bonus_count { get; private set; }

    /// <summary>The spins that count since the last super game.</summary>
    public int super_spin_count { get; private set; }

    public long super_average_bet { get; private set; }

    /// <summary>The wheel or the super game of the point reached is still to be played.</summary>
    public bool satisfy_trigger_condition { get; private set; }

    /// <summary>The present bet stands in until a spin has been counted.</summary>
    public long AverageOrPresentBet => average_bet > 0 ? average_bet : ThemeSession.Instance.TotalBets;

    public IEnumerable<string> WonConditions => MapPoints.conditions.Where((_, index) => _cases[index] == Won);

    public MapData Snapshot() => new(feature_Hit_Count, [.. _cases]);

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        _prefix = playingName + "_";
    }

    public override void ReadRecord()
    {
        base.ReadRecord();
        (spin_count, super_spin_count) =
            (Math.Max(0, spin_count), Math.Max(0, Settings.GetInt(_prefix + Super_Spin_Count_Key)));
        super_average_bet = Settings.GetLong(_prefix + Super_Average_Bet_Key);
        Take(
            feature_Hit_Count,
            Settings.GetInt(_prefix + Bonus_Count_Key),
            Settings.GetInt(_prefix + satisfy_trigger_condition_Key) == 1,
            [.. Enumerable.Range(0, _cases.Length).Select(index => Settings.GetInt(CaseKey(index)))]);
    }

    /// <summary>Takes over the server's copy of the map.</summary>
    /// <returns>Whether the point or the pigs were different.</returns>
    public bool Follow(JsonNode map)
    {
        var before = (feature_Hit_Count, bonus_count);
        Take(
            JsonUtil.GetInt(map, "point"),
            JsonUtil.GetInt(map, "pigs"),
            JsonUtil.GetInt(map, "is_waiting") == 1,
            JsonUtil.GetArray(JsonUtil.GetJsonData(map, "cases")) ?? []);
        return before != (feature_Hit_Count, bonus_count);
    }

    public override void RecordSpinInfo()
    {
        base.RecordSpinInfo();
        long bet = ThemeSession.Instance.TotalBets;
        if (bet >= leastBet)
        {
            super_average_bet = (super_average_bet * super_spin_count + bet) / (super_spin_count + 1);
            super_spin_count++;
        }
    }

    /// <summary>Adds pigs. A full bar reaches the next point, and the pigs beyond it are dropped.</summary>
    /// <returns>How full the bar is, from 0 to 1.</returns>
    public float GetCurrentProgress(int count)
    {
        bonus_count += count;
        float share = Math.Min(1, bonus_count / (float)max_bonus_count);
        if (share >= 1)
        {
            (bonus_count, satisfy_trigger_condition) = (0, true);
            FeatureHit();
            SetCase(Missed);
        }
        SaveDataOnExit();
        return share;
    }

    /// <summary>Decides the booster of the point reached, if it has one.</summary>
    public void SetCase(int value)
    {
        if (MapPoints.CaseOf(feature_Hit_Count) is { } index)
        {
            _cases[index] = value;
            SaveDataOnExit();
        }
    }

    public void SetFinishedState(bool state)
    {
        satisfy_trigger_condition = state;
        SaveDataOnExit();
    }

    /// <summary>
    /// A bank is done with: its boosters don't carry over, and after the last one the map starts again.
    /// </summary>
    public void FinishSection()
    {
        if (feature_Hit_Count >= MapPoints.Last)
        {
            ClearAllData();
            LumexDebug.Log("完成一轮,清理本地数据");
            return;
        }
        ResetSection();
        SaveDataOnExit();
    }

    public override void ClearAllData()
    {
        ResetSection();
        bonus_count = 0;
        base.ClearAllData();
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        Settings.SetInt(_prefix + Super_Spin_Count_Key, super_spin_count);
        Settings.SetLong(_prefix + Super_Average_Bet_Key, super_average_bet);
        Settings.SetInt(_prefix + Bonus_Count_Key, bonus_count);
        Settings.SetInt(_prefix + satisfy_trigger_condition_Key, satisfy_trigger_condition ? 1 : 0);
        for (int index = 0; index < _cases.Length; index++)
        {
            Settings.SetInt(CaseKey(index), _cases[index]);
        }
    }

    private void ResetSection()
    {
        Array.Clear(_cases);
        (super_spin_count, super_average_bet, satisfy_trigger_condition) = (0, 0, false);
    }

    /// <summary>A point that isn't on the map is dropped together with all that belongs to it.</summary>
    private void Take(int point, int pigs, bool isWaiting, int[] states)
    {
        bool isOnMap = point is >= 1 and <= MapPoints.Last;
        (feature_Hit_Count, bonus_count) = (isOnMap ? point : 0, Math.Max(0, pigs));
        satisfy_trigger_condition = isOnMap && isWaiting;
        for (int index = 0; index < _cases.Length; index++)
        {
            _cases[index] = isOnMap ? Math.Sign(states.ElementAtOrDefault(index)) : 0;
        }
    }

    private string CaseKey(int index) => $"{_prefix}CASE_{index + 1}_KEY";
}
