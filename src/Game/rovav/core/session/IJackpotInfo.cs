using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A machine's growing jackpots.</summary>
public interface IJackpotInfo
{
    long GetMiniValue();

    long GetMinorValue();

    long GetMajorValue();

    long GetGrandValue();

    long GetValue(JackpotType jType, long totalBet);

    void Reset(JackpotType jType, long totalBet);

    /// <summary>What the server is told with a spin.</summary>
    JsonNode? GetInfo(long totalBets);

    /// <summary>A bet has been added to those that the player may choose.</summary>
    void OnBetListChange(long bet);

    // The game doesn't use what follows; the names are given.

    void Update(JsonNode? data);

    /// <summary>The bet is high enough for this jackpot.</summary>
    bool IsOpen(JackpotType jType, long totalBet);
}
