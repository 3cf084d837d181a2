using Rovav.Engine;
using VELKRovav;
using VELKRovav.rarariduv;

namespace Rovav.Play;

/// <summary>
/// Each of Candy Woods' outcomes has to be seen on the screen, and its candies are popped as they rise.
/// </summary>
public sealed class RararIduvTour : MachineTour
{
    private bool _hasPopped;

    public override bool IsShowing => Outcome switch
    {
        "unlock" => IsThere("rovav__rarariduvsceneassest__particle__prefabs__paopao_jiesuo"),
        "retrigger" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.SpinResult is { FreeSpinCount: 3 },
        "freebonus" => IsThere("rovav__rarariduvsceneassest__particle__prefabs__feiqiu"),
        "pick" => Scenes.FindComponent<RararIduvBubbleCollectPopup>() is not null,
        "jackpot" or "freejackpot" or "mini" or "minor" or "major" or "grand" =>
            Scenes.FindComponent<RararIduvJackpotCollect>() is not null,
        _ => base.IsShowing,
    };

    /// <summary>
    /// The popped candies, which also come by chance, are paid by themselves, and the total counts the lines of the spin.
    /// </summary>
    public override bool CollectsAnotherSum => _hasPopped;

    /// <summary>New candies keep coming, so a player who first looks at everything new would hardly pop any.</summary>
    public override GameObject? Interject()
    {
        var candy = Scenes.FindComponents<Button>().FirstOrDefault(button =>
            button is { Enabled: true, GameObject: { Name: "sugar", Position.Y: > 400 and < 900 } });
        _hasPopped |= candy is not null;
        return candy?.GameObject;
    }

    private static bool IsThere(string name) => Scenes.Find(name) is { IsVisible: true };
}
