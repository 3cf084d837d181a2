/*
 * Holds the player's free-spin series in one list, whose order decides which is played next.
 * GetCurFreeSpin works out the current series afresh from the counts at each call, so no index is
 * stored, and the current id, extra data, wins and countdown all go through it. TriggerFreeSpin
 * turns a pending choice into spins, which UseOneFreeSpin then counts down.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The player's free-spin series in a machine, in the order they were won.</summary>
public sealed class FreeSpinInfo
{
    public FreeSpinInfo()
    {
    }

    /// <summary>
    /// A null from the parser becomes an empty list, so the other methods need no null check.
    /// </summary>
    public FreeSpinInfo(JsonNode? data) => FreeSpinList = JsonUtil.ParseList(
        JsonUtil.GetJsonData(data, "free_spin_info"), (_, entry) => FreeSpin.BuildFreeSpin(entry!)) ?? [];

    public List<FreeSpin> FreeSpinList { get; } = [];

    public void AddFreeSpin(FreeSpin spin) => FreeSpinList.Add(spin);

    public void AddFreeSpin(
        int freeSpinId,
        int freeSpinCount,
        int freeSpinLeft,
        int chooseFreeSpin,
        long totalBet,
        JsonNode? extraData,
        int totalwin) => AddFreeSpin(
            new FreeSpin(freeSpinId, freeSpinCount, freeSpinLeft, chooseFreeSpin, totalBet, extraData, totalwin));

    public int GetTotalCount() => FreeSpinList.Sum(spin => spin.FreeSpinCount);

    public int GetTotalLeft() => FreeSpinList.Sum(spin => spin.FreeSpinLeft);

    /// <summary>
    /// Sums the choices still to be made, not spins.
    /// </summary>
    public int GetTotalRetrigger() => FreeSpinList.Sum(spin => spin.ChooseFreeSpin);

    /// <summary>The first with something left to play; while a free game ends, the last one.</summary>
    public FreeSpin? GetCurFreeSpin() =>
        FreeSpinList.Find(spin => spin.FreeSpinLeft >= 1 || spin.ChooseFreeSpin >= 1)
        ?? (ThemeSession.Instance.IsFreeSpin() ? FreeSpinList.LastOrDefault() : null);

    public int GetCurFreeSpinId() => GetCurFreeSpin()?.Id ?? 0;

    public JsonNode? GetCurFreeSpinExtraData() => GetCurFreeSpin()?.FreeSpinExtraData;

    public long GetRecoverTotalWins() => GetCurFreeSpin()?.totalwins ?? 0;

    public void UseOneFreeSpin()
    {
        // A series that only waits for its choice, or a finished one returned during a free game,
        // has 0 left and stays there. With two series at 1 and 5 and no choices open, the first
        // call leaves 0 and 5, the next 0 and 4.
        if (GetCurFreeSpin() is { FreeSpinLeft: > 0 } current)
        {
            current.FreeSpinLeft--;
        }
    }

    /// <summary>The player has chosen: the series runs with this many spins.</summary>
    public FreeSpin TriggerFreeSpin(int freeSpinId, int freeSpinCount)
    {
        var spin = GetFreeSpin(freeSpinId)
            ?? throw new ArgumentException($"There is no free-spin series {freeSpinId}.", nameof(freeSpinId));
        spin.FreeSpinCount = spin.FreeSpinLeft = freeSpinCount;
        // Otherwise the series would stay current after its last spin, and RemoveChooseFreeSpin
        // would keep it.
        spin.ChooseFreeSpin = 0;
        return spin;
    }

    public FreeSpin? GetFreeSpin(int id) => FreeSpinList.Find(spin => spin.Id == id);

    /// <summary>Keeps only the series whose choice is still to be made.</summary>
    public void RemoveChooseFreeSpin() => FreeSpinList.RemoveAll(spin => spin.ChooseFreeSpin == 0);

    public void ClearFreeSpin() => FreeSpinList.Clear();

    public override string ToString() => string.Concat(FreeSpinList.Select(spin => spin + "\n"));

    // The game doesn't use what follows; the names are given.

    public void SetCurFreeSpinCount(int count)
    {
        if (GetCurFreeSpin() is { } current)
        {
            // Only the total changes; the spins left stay as they are.
            current.FreeSpinCount = count;
        }
    }

    public void ReplaceFreeSpin(int origin_free_spin_id, FreeSpin new_free_spin)
    {
        // The new series takes the old one's place, which keeps the playing order; an unknown id
        // changes nothing.
        int index = FreeSpinList.FindIndex(spin => spin.Id == origin_free_spin_id);
        if (index >= 0)
        {
            FreeSpinList[index] = new_free_spin;
        }
    }

    public void ReplaceFreeSpin(FreeSpin new_free_spin) => ReplaceFreeSpin(GetCurFreeSpinId(), new_free_spin);

    public void RemoveFreeSpin(int freeSpinId) => FreeSpinList.RemoveAll(spin => spin.Id == freeSpinId);

    public void RemoveCurFreeSpin()
    {
        if (GetCurFreeSpin() is { } current)
        {
            FreeSpinList.Remove(current);
        }
    }
}
