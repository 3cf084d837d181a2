/*
 * Holds the player levels that open the quest, missions, bingo and the collection, and compares
 * them with the user's level. InitData has to fill them first, as they are 0 until then;
 * afterwards the IsUnlock methods answer for the present level, and TellOpened announces what a
 * rise in level has opened.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKFunction.Lobby;

/// <summary>The player levels from which the side games can be played.</summary>
public sealed class UnlockLevelsInfo
{
    private static readonly UnlockLevelsInfo _instance = new();

    /// <summary>-1 while the machine quest isn't released.</summary>
    public int quest_unlock_level { get; private set; }

    public int mission_unlock_level { get; private set; }

    public int bingo_unlock_level { get; private set; }

    public int collection_unlock_level { get; private set; }

    public static UnlockLevelsInfo GetInstance() => _instance;

    public void InitData(JsonNode? json)
    {
        // A null or empty object leaves the levels of an earlier call in place.
        if (json is JsonObject { Count: > 0 })
        {
            quest_unlock_level = JsonUtil.GetInt(json, "quest");
            mission_unlock_level = JsonUtil.GetInt(json, "mission");
            bingo_unlock_level = JsonUtil.GetInt(json, "bingo");
            collection_unlock_level = JsonUtil.GetInt(json, "collection");
        }
    }

    /// <summary>The levels since this one have opened some; the player is told where they are.</summary>
    public void TellOpened(int level)
    {
        foreach (var (name, unlockLevel) in ((string, int)[])
            [
                ("ALBUM", collection_unlock_level), ("BINGO", bingo_unlock_level),
                ("STAR ERRANDS", mission_unlock_level), ("QUEST", quest_unlock_level),
            ])
        {
            // Above the old level and up to the present one: on a rise from 4 to 6, unlock levels
            // 5 and 6 are told, but 4 isn't, as it was open before. A quest level of -1 isn't
            // above an old level of 0 or more, so an unreleased quest stays unmentioned.
            if (unlockLevel > level && unlockLevel <= UserData.user.Level)
            {
                NewsTeller.Tell($"NEW: {name}", "Find it at the bottom of the lobby");
            }
        }
    }

    public bool IsUnlockQuest() => UserData.user.Level >= quest_unlock_level;

    public bool IsUnlockMission() => UserData.user.Level >= mission_unlock_level;

    public bool IsUnlockBingo() => UserData.user.Level >= bingo_unlock_level;

    public bool IsUnlockCollection() => UserData.user.Level >= collection_unlock_level;
}
