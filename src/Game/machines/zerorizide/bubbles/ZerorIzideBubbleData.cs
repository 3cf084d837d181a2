using System.Text.Json;

namespace VELKRovav.zerorizide;

/// <summary>The bubbles of one bet in the base game or in free games, as they are stored on the device.</summary>
public sealed class ZerorIzideBubbleData
{
    private readonly string _key;

    /// <summary>Reads what is stored. Damaged bubbles are dropped.</summary>
    /// <param name="gametype">"normal" or "free".</param>
    public ZerorIzideBubbleData(string gametype, long totalBets)
    {
        _key = FormattableString.Invariant($"zerorizide_bubblesdata{gametype}{totalBets}");
        string stored = Settings.GetString(_key) ?? "";
        LumexDebug.Log("存储的泡泡数据：" + stored);
        try
        {
            var records = stored.Length == 0 ? null : JsonSerializer.Deserialize<int[][]>(stored);
            bubbles = [.. (records ?? []).Select(Read).OfType<ZerorIzideBubble>()];
        }
        catch (JsonException)
        {
            bubbles = [];
        }
    }

    /// <summary>In the order in which they came.</summary>
    public List<ZerorIzideBubble> bubbles { get; private set; }

    public void Replace(IEnumerable<ZerorIzideBubble> next)
    {
        bubbles = [.. next];
        Settings.SetString(_key, JsonSerializer.Serialize(
            bubbles.Select(bubble => new[] { bubble.X, bubble.Y, bubble.Size, bubble.Type, bubble.UseState })));
    }

    private static ZerorIzideBubble? Read(int[]? record) =>
        record is [>= 0 and < 5, >= -1 and < ZerorIzideThemeConfigData.AllRows, 1 or 2, >= -1 and < 4, >= 0]
            ? new ZerorIzideBubble(record[0], record[1], record[2], record[3], record[4])
            : null;
}
