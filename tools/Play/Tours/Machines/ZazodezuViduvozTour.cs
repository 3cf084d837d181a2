using Rovav.Engine;
using VELKRovav;
using VELKRovav.zazodezuviduvoz;

namespace Rovav.Play;

public sealed class ZazodezuViduvozTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "jackpot" => Scenes.Find("progressive_awarde") is not null,
        "mini" or "minor" or "major" or "grand" =>
            Scenes.Find("progressive_awarde")?.Get<Image>()?.ShownSprite?.Name.EndsWith(Outcome,
                StringComparison.Ordinal) == true,
        "collect" => Scenes.Find("collectwin") is not null,
        "fullscreen" => ZazodezuViduvozPlayBarUIController.Instance?.BonusList.Count == 15,
        "freerespin" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.IsInRespin(),
        _ => base.IsShowing,
    };

    /// <summary>The coffer's coins are none of the spin's wins.</summary>
    public override bool CollectsAnotherSum => Outcome == "collect";

    /// <summary>The layer of the held symbols waits, empty, for the next series.</summary>
    public override bool Keeps(GameObject leftover) => leftover is { Name: "BonusView", Children.Count: 0 };
}
