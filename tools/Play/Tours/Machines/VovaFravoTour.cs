using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav;
using VELKRovav.vovafravo;

namespace Rovav.Play;

public sealed class VovaFravoTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "collect" => Scenes.Find("map_panel") is not null && Scenes.Find("wheel_collect_panel") is not null,
        "wheel" or "wheelagain" => WheelsShowThePrize(),
        "wheeljackpot" => Scenes.Find("wheel_jackpot_collect_panel") is not null,
        "lastpoint" => Scenes.Find("ditujuese_5") is not null,
        "minigame" => Scenes.Find("jackpot_coins_collect_panel") is not null,
        "jackpot" or "grand" => Scenes.Find("jackpot_collect_panel") is not null,
        "lastspingrand" => ThemeSession.Instance.IsFreeSpin() && Scenes.Find("jackpot_collect_panel") is not null,
        _ => base.IsShowing,
    };

    /// <summary>
    /// The wheels' jackpots go by the average bet when the player has raised his, and the reply tells their amounts.
    /// </summary>
    public override JsonNode? FindOffer(JsonObject offered, string tier) =>
        Outcome == "wheeljackpot" ? null : base.FindOffer(offered, tier);

    /// <summary>The player starts the first respin of the letter game himself.</summary>
    public override GameObject? Interject() =>
        VovaFravoJackpotGameController.Instance is { AwaitsSpin: true } ? Scenes.Find("Button_Spin") : null;

    /// <summary>The value under one pointer times the multiplier under the other is what the popup shows.</summary>
    private static bool WheelsShowThePrize() =>
        Scenes.Find("wheel_collect_panel") is not null
        && int.TryParse(TopLabel("small_wheel")?.TrimEnd('x'), out int multiplier)
        && TopLabel("big_wheel") == TextFormat.Format(VovaFravoHelper.Instance!.collect_total_win / multiplier);

    private static string? TopLabel(string wheel) =>
        Scenes.Find(wheel)?.Find("text_group")?.Children.MaxBy(label => label.WorldPosition.Y)?.Get<Text>()?.Value;
}
