using System.Text.Json.Nodes;

/// <summary>A task as the server has told it.</summary>
/// <param name="desc">The text to show, with the target written into it.</param>
public sealed record QuestInfo(QuestType quest_type, string desc, long target_value, float finished_value)
{
    public static QuestInfo Read(JsonNode? data)
    {
        long target = JsonUtil.GetLong(data, "target_value");
        var info = new QuestInfo(
            (QuestType)JsonUtil.GetInt(data, "quest_type"),
            (JsonUtil.GetString(data, "desc") ?? "").Replace("%s", QuestText.Short(target), StringComparison.Ordinal),
            target,
            JsonUtil.GetFloat(data, "finished_value"));
        LumexDebug.LogFormat("QuestInfo  type = {0},desc = {1},{2}/{3}", info.quest_type, info.desc,
            info.finished_value, target);
        return info;
    }
}
