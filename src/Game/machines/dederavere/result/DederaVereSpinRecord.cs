using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>The way to the super game, which every tenth trigger wins.</summary>
public class DederaVereSpinRecord(string playingName)
    : TriggerSpinRecord(playingName, 0, "FreeSpin次数", FreeTimesToSuper)
{
    public const int FreeTimesToSuper = 10;

    /// <summary>The server's own count, from 0 to 10; none if the reply doesn't tell it.</summary>
    public static int? ReadCount(JsonNode? reply) =>
        JsonUtil.Contains(reply, "collected_triggers") ? JsonUtil.GetInt(reply, "collected_triggers") : null;

    /// <summary>A full count without a free game is left from a super game whose last result never came.</summary>
    public void Enter(int? serverCount, bool isInFreeGame)
    {
        if (IsSuperFree() && !isInFreeGame)
        {
            ClearAllData();
        }
        TakeOver(serverCount);
    }

    /// <summary>It is the server that pays, so its count decides which game is super.</summary>
    public void TakeOver(int? serverCount)
    {
        if (serverCount is { } count)
        {
            feature_Hit_Count = Math.Clamp(count, 0, Cycle);

            // Requests claim the super game by the last digit of the lifelong count.
            free_triggers += (feature_Hit_Count - free_triggers % Cycle + Cycle) % Cycle;
            SaveDataOnExit();
        }
    }
}
