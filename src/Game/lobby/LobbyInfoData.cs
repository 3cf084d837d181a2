/*
 * Keeps the lobby's quest entry in one shared instance, which UpdateData refills from JSON.
 */
using System.Text.Json.Nodes;

namespace VELKFunction.Lobby;

public sealed class LobbyInfoData
{
    private static readonly LobbyInfoData _instance = new();

    /// <summary>The machine quest's entry.</summary>
    public ItemData? quest { get; private set; }

    public static LobbyInfoData GetInstance() => _instance;

    public void UpdateData(JsonNode? json)
    {
        // Data without a "quest" leaves the earlier entry as it was.
        if (JsonUtil.GetJsonData(json, "quest") is { } entry)
        {
            quest = new ItemData(entry);
        }
    }
}
