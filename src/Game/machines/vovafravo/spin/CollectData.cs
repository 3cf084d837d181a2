using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

/// <summary>The collect bar after one spin. The record may be further on by the time that this is shown.</summary>
/// <param name="collect_info">The prize of the map point, when this spin has filled the bar.</param>
public sealed record CollectData(int current_count = 0, JsonNode? collect_info = null)
{
    /// <summary>The server pays the point, so it alone says when the bar is full.</summary>
    public bool isFull => collect_info is not null;
}
