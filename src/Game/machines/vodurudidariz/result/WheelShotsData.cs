using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>One stop of a bonus reel or of the wheel.</summary>
/// <param name="type">"TB" for coins, or the name of a jackpot.</param>
/// <param name="reward">In coins. A stop of coins without any leads on to the next reel.</param>
public sealed record WheelShotsData(string type, long reward)
{
    public const string Coins = "TB";

    public static readonly WheelShotsData Nothing = new(Coins, 0);

    public JackpotType? Jackpot => type switch
    {
        "mini" => JackpotType.MINI,
        "minor" => JackpotType.MINOR,
        "major" => JackpotType.MAJOR,
        "grand" => JackpotType.GRAND,
        _ => null,
    };

    /// <summary>The reward may come as a number or as its digits.</summary>
    public static WheelShotsData Read(JsonNode? shot)
    {
        if (shot is JsonArray and [var type, var reward, ..] && long.TryParse($"{reward}", null, out long coins))
        {
            return new($"{type}", coins);
        }
        LumexDebug.LogError("This stop of the bonus reels can't be read: " + shot?.ToJsonString());
        return Nothing;
    }
}
