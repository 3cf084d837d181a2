using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

public class RudovAdiraTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "tallwild" => PlayBarUIController.Instance?.view_2?.Children.Any(IsTallWild) == true,
        "grand" => Scenes.FindComponent<JackpotPopup>() is not null,
        "freerespin" or "feature" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.IsInRespin(),
        _ => base.IsShowing,
    };

    /// <summary>The frames around the bonus symbols of the last spin stay until the next one.</summary>
    public override bool Keeps(GameObject leftover) => leftover.Name == "elect";

    private static bool IsTallWild(GameObject picture) => picture.Name.StartsWith("start_", StringComparison.Ordinal);
}
