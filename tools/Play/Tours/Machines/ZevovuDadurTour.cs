using Rovav.Engine;
using VELKRovav;
using VELKRovav.zevovudadur;

namespace Rovav.Play;

public sealed class ZevovuDadurTour : MachineTour
{
    private static readonly int[] WheelBets = [5, 10, 15, 20, 25, 30];

    public override bool IsShowing => Outcome switch
    {
        "collect" => Scenes.Find("maxituan_bonus_feixing") is not null,
        "increase" => Scenes.Find("increase_bonus_hint") is not null,
        "bingo" or "jackpot" => Scenes.Find("bingo_collect_panel") is not null,
        // A balloon on the reels may have a label of the same name.
        "wheel" => Scenes.FindComponents<Text>().Any(prize => prize.GameObject.Name == "bonus_coins_text_12"
            && WheelBets.Any(bets => prize.Value == TextFormat.FormatCoins(bets * ThemeSession.Instance.TotalBets))),
        "major" or "grand" => Scenes.Find("jackpot_collect_" + Outcome) is not null,
        "superfree" => ZevovuDadurFreeUILogicController.IsSuperGame,
        _ => base.IsShowing,
    };

    /// <summary>The panel names the jackpot alone, and the total has the balloons of the same spin, too.</summary>
    public override bool CollectsAnotherSum => Outcome is "jackpot" or "major" or "grand";

    /// <summary>The frames around the gap of a line stay from spin to spin, but not until the next visit.</summary>
    public override bool Keeps(GameObject leftover) => leftover.Name == "hint_frame_parent";
}
