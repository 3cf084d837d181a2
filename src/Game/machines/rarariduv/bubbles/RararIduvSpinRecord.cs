using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.rarariduv;

/// <summary>Which bubbles have burst since the last pick game, and how many pick games there have been.</summary>
public class RararIduvSpinRecord(string playingName, long leastBet) : SpinRecord(playingName, leastBet)
{
    /// <summary>Where a reply may tell the cells whose bubbles have burst.</summary>
    public const string Member = "burst_bubbles";

    public const int ALL_COUNT = 20;
    public const int Columns = 5;

    private readonly List<int> break_bubble_pos = [];
    private string RararIduvBubblePosKey = "RararIduvBubblePosKey";
    private string Collect_Times_Key = "Collect_Times_Key";

    public long collect_times { get; private set; }

    /// <summary>
    /// Cells count along the rows, from the upper left one; they are listed in the order of their bursting.
    /// </summary>
    public IReadOnlyList<int> GetBreakBubblePositions() => break_bubble_pos;

    public bool IsFull() => break_bubble_pos.Count == ALL_COUNT;

    public void AddCollectTimes() => collect_times++;

    /// <summary>Takes a paid spin in.</summary>
    public void Count(RararIduvSpinResult result)
    {
        RecordSpinInfo();
        foreach (var cell in result.GetBubbleCells())
        {
            AddBreakBubblePosition(cell.Column + cell.Row * Columns);
        }
        TakeOver(result.BurstBubbles);
    }

    /// <summary>
    /// The server deals the pick game by its own board, from which this one drifts after a crash or with another account.
    /// </summary>
    /// <param name="cells">None leaves the record as it is.</param>
    public void TakeOver(JsonNode? cells)
    {
        if (cells is JsonArray burst)
        {
            int[] known = [.. burst.Select(cell => cell!.GetValue<int>())];
            break_bubble_pos.RemoveAll(cell => !known.Contains(cell));
            Array.ForEach(known, AddBreakBubblePosition);
        }
    }

    public void AddBreakBubblePosition(int position)
    {
        if (position is >= 0 and < ALL_COUNT && !break_bubble_pos.Contains(position))
        {
            break_bubble_pos.Add(position);
        }
    }

    public override void InitKeyInfo(string playingName)
    {
        base.InitKeyInfo(playingName);
        RararIduvBubblePosKey = $"{playingName}_{RararIduvBubblePosKey}";
        Collect_Times_Key = $"{playingName}_{Collect_Times_Key}";
    }

    /// <summary>What can't be read is dropped.</summary>
    public override void ReadRecord()
    {
        base.ReadRecord();
        break_bubble_pos.Clear();
        foreach (string entry in (Settings.GetString(RararIduvBubblePosKey) ?? "").Trim('[', ']').Split(','))
        {
            AddBreakBubblePosition(int.TryParse(entry, CultureInfo.InvariantCulture, out int cell) ? cell : -1);
        }
        collect_times = Settings.GetLong(Collect_Times_Key);
    }

    public override void ClearAllData()
    {
        break_bubble_pos.Clear();
        base.ClearAllData();
    }

    public override void SaveDataOnExit()
    {
        base.SaveDataOnExit();
        Settings.SetString(
            RararIduvBubblePosKey, break_bubble_pos.Count == 0 ? "" : $"[{string.Join(',', break_bubble_pos)}]");
        Settings.SetLong(Collect_Times_Key, collect_times);
    }
}
