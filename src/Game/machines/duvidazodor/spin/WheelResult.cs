using System.Text.Json.Nodes;

namespace VELKRovav.duvidazodor;

/// <summary>What the strip of prizes stops on after full reels.</summary>
/// <param name="jackpotType">A jackpot that is won as well; it isn't multiplied.</param>
/// <param name="multiplier">Of everything that the fish are worth.</param>
public sealed record WheelResult(JackpotType jackpotType, int multiplier)
{
    /// <summary>A jackpot without a name, or with an unknown one, is none.</summary>
    public static WheelResult? Read(JsonNode? json) => json is null ? null : new(
        Enum.TryParse(JsonUtil.GetString(json, "jackpot"), ignoreCase: true, out JackpotType type)
            && Enum.IsDefined(type)
            ? type
            : JackpotType.NONE,
        JsonUtil.GetInt(json, "multiplier", 1));
}
