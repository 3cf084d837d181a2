using Rovav.Engine;
using VELKRovav;
using VELKRovav.zarudarevov;

namespace Rovav.Play;

public sealed class ZarudArevovTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "bonus" => Scenes.Find(ThunderStorm.ImageName) is { Scale.X: < 1 },
        "double" => Scenes.Find("doubleframe") is not null,
        "alldouble" => ThunderStormRespinFrameManamger.Instance?.IsAllMulti == true,
        "minor" or "major" or "grand" => Scenes.Find("jackpot")?.Find(Outcome)?.Active == true,
        "pyramid" => Scenes.Find(ZarudArevovClassicRotationUnit.BadgeName) is { Scale.X: < 1 },
        "freerespin" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.IsInRespin(),
        _ => base.IsShowing,
    };

    /// <summary>
    /// A second press on a marked cell would take the mark back; with three marks only the spin is left.
    /// </summary>
    public override GameObject? Choose(IReadOnlyList<GameObject> offers) =>
        offers.FirstOrDefault(offer => offer.Get<ThunderStormFrameCell>()?.IsMultiplie != true)
        ?? BottomBarUIController.Instance?.mButton_Spin.GameObject;

    /// <summary>Bonus symbols stay on the reels until the next spin.</summary>
    public override bool Keeps(GameObject leftover) =>
        leftover.Name is ThunderStorm.ImageName or ThunderStorm.TextName or ThunderStorm.FrameName;
}
