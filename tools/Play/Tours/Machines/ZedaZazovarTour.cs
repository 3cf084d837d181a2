/*
 * Tells the outcomes apart by the controller of the series, the jackpot panel, the spin result,
 * and the type of the one current feature, which names the performer.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.zedazazovar;

namespace Rovav.Play;

/// <summary>
/// A series runs on a controller of its own, and opens the performers' games and the jackpots' panel.
/// </summary>
public sealed class ZedaZazovarTour : MachineTour
{
    /// <summary>
    /// The panel is the same for every jackpot, so "grand" also needs nine entries in allFeature,
    /// while the lower tiers accept the panel alone. "single" needs at least two columns in the
    /// result.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "respin" => ZedaZazovarRespinController.Instance is not null,
        "jackpot" or "mini" or "minor" or "major" => Scenes.FindComponent<ZedaZazovarJackpotCollect>() is not null,
        "grand" => Scenes.FindComponent<ZedaZazovarJackpotCollect>() is not null
            && ZedaZazovarRespinController.Instance?.allFeature.Count == 9,
        "angel" => ZedaZazovarFeatureBase.Instance is ZedaZazovarFeatureAngel,
        "hostess" => ZedaZazovarFeatureBase.Instance is ZedaZazovarFeatureCC,
        "teacher" => ZedaZazovarFeatureBase.Instance is ZedaZazovarFeatureTeacher,
        "multiplier" => ZedaZazovarFeatureBase.Instance is ZedaZazovarFeatureConjuror,
        "single" => ThemeSession.Instance.SpinResult is ZedaZazovarSpinResult { singleColumns.Count: > 1 },
        "bigwild" => Scenes.Find("BigWild") is not null,
        _ => base.IsShowing,
    };
}
