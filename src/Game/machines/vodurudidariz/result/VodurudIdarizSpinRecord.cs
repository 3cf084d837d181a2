using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>Counts the lamps that free games light. The key of the lifelong count ends with its underscore.</summary>
public class VodurudIdarizSpinRecord(string playingName) : TriggerSpinRecord(playingName, 0, "", Lamps)
{
    public const int Lamps = 16;

    /// <summary>The game of the lamp that was lit last, if that is a super game.</summary>
    public SuperGame? SuperGame => SuperGame.At(feature_Hit_Count);

    /// <summary>Counts a paid spin. The lamp that its free game has lit is the one that the reply tells.</summary>
    public void Count(SpinResult result, JsonNode reply)
    {
        Count(result);
        if (JsonUtil.Contains(reply, "lamp"))
        {
            Follow(JsonUtil.GetInt(reply, "lamp"));
        }
    }

    /// <summary>
    /// Brings the stored counts into step with the server's and with each other, and with a free game that is still
    /// running.
    /// </summary>
    /// <param name="entry">The reply to entering the machine.</param>
    public void Enter(JsonNode? entry, bool isInFreeGame)
    {
        // The reply that won a game may have been lost, or have gone to another device.
        feature_Hit_Count = JsonUtil.GetInt(entry, "lamp", feature_Hit_Count);
        if (JsonUtil.GetJsonData(entry, "free_spin_info") is JsonArray and [var game, ..]
            && JsonUtil.GetJsonData(game, "extra_data") is JsonObject extra)
        {
            feature_Hit_Count = JsonUtil.GetInt(extra, "lamp", feature_Hit_Count);
        }

        // A full count without a free game is left from a super game whose last result never came.
        if (feature_Hit_Count >= Lamps && !isInFreeGame)
        {
            ClearAllData();
        }
        Follow(feature_Hit_Count);
    }

    private void Follow(int lamp)
    {
        feature_Hit_Count = Math.Clamp(lamp, 0, Lamps);

        // The server reads the next lamp from the lifelong count, while the reels are held by the other one.
        free_triggers = Math.Max(0, free_triggers);
        free_triggers += (feature_Hit_Count - free_triggers % Lamps + Lamps) % Lamps;
        SaveDataOnExit();
    }
}
