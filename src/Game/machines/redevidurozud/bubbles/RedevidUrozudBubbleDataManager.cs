using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>The bubbles of the present game. Each result raises them by one cell.</summary>
public sealed class RedevidUrozudBubbleDataManager
{
    /// <summary>What a result raises every bubble by, in half cells.</summary>
    public const int Rise = 2;

    /// <summary>A bubble this far above its own size has left the reels.</summary>
    private const int Margin = 5;

    public static RedevidUrozudBubbleDataManager Instance { get; } = new();

    public List<BubbleData> bubbleDataList { get; private set; } = [];

    public static bool IsInvalid(BubbleData data) => data.row > data.size + Margin;

    /// <param name="data">What the game has stored. Whatever can't be read is dropped.</param>
    public void Init(JsonArray? data) =>
        bubbleDataList = [.. (data ?? []).Select(BubbleData.Read).OfType<BubbleData>()];

    public void Add(BubbleData bubbleData)
    {
        if (!bubbleDataList.Contains(bubbleData))
        {
            bubbleDataList.Add(bubbleData);
        }
    }

    public void Delete(BubbleData bubbleData) => bubbleDataList.Remove(bubbleData);

    public void ClearData() => bubbleDataList.Clear();

    public void Update()
    {
        foreach (var bubble in bubbleDataList.ToArray())
        {
            bubble.row += Rise;
            if (IsInvalid(bubble))
            {
                Delete(bubble);
            }
        }
    }

    public JsonArray ToJson(int row_offset) => [.. bubbleDataList.Select(bubble => bubble.ToJson(row_offset))];
}
