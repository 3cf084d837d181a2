using System.Text.Json.Nodes;

/// <summary>The machine quests.</summary>
public sealed class ZevurOvodaData
{
    public static ZevurOvodaData Instance { get; } = new();

    /// <summary>The machines of the quests.</summary>
    public IReadOnlyList<string> themes { get; private set; } = [];

    public void InitConfig(JsonNode msgData) =>
        themes = JsonUtil.GetJsonData(msgData, "themes") is { } names ? JsonUtil.GetStringArray(names) : [];

    /// <summary>From the reply to entering a machine.</summary>
    public void ParseQuestData2List(JsonNode? data)
    {
    }

    /// <summary>From a spin's reply.</summary>
    public void ParseSpinQuestData2List(JsonNode? data, int type)
    {
    }
}
