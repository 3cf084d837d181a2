using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;

namespace Rovav.Play;

/// <summary>Flame &amp; Frost is toured on both wheels, and each of its jackpots has to open its panel.</summary>
public sealed class RevoRarEveTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "wheel" => IsThere("fire_wheel") && IsThere("jackpot_win"),
        "bonus" => IsThere("ice_wheel") && IsThere("jackpot_win")
            && Scenes.Find("bonus_wheel")!.Part("bottom_wheel_win").Active,
        "jackpot" or "fire" or "ice" or "both" => IsThere("jackpot_win"),
        _ => base.IsShowing,
    };

    public override GameObject? Choose(IReadOnlyList<GameObject> offers) =>
        Prefer(offers, Outcome == "bonus" ? "ice_btn" : "fire_btn");

    /// <summary>A jackpot is a ladder and its number of symbols, such as "ice_5"; three are its lowest rung.</summary>
    public override JsonNode? FindOffer(JsonObject offered, string tier) =>
        tier.Split('_') is [var ladder, var count]
            ? offered["jackpot_" + ladder]![int.Parse(count, CultureInfo.InvariantCulture) - 3]
            : null;

    private static bool IsThere(string name) => Scenes.Find(name) is not null;
}
