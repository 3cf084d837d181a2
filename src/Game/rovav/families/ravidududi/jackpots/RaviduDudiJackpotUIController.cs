/*
 * Adapts the shared jackpot bar to this family: labels are scaled as they are found, and a lock
 * object is switched on or off next to each one.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>The five meters. Below GRAND the digits are a little narrower.</summary>
public class RaviduDudiJackpotUIController : SteppedJackpotBar
{
    private static readonly Vector2 LesserScale = new(.7f, .75f);

    public static RaviduDudiJackpotUIController? Instance => instance as RaviduDudiJackpotUIController;

    /// <summary>These jackpots were won in a series.</summary>
    public void ResetJackpot(List<JackpotWin> wins) => wins.ForEach(win => ResetJackpot(win.jackpotType));

    protected override Text? FindLabel(JackpotTier tier)
    {
        var label = base.FindLabel(tier);
        // GRAND keeps the label as the base found it, and a missing label is passed on as null.
        if (label is not null && tier.Type != JackpotType.GRAND)
        {
            label.Wrap = false;
            LabelScale.SetForAmount(label, LesserScale);
        }
        return label;
    }

    /// <summary>
    /// The lock is a sibling of the label, so it is looked up through the parent; without one
    /// nothing happens.
    /// </summary>
    protected override void ShowLock(JackpotTier tier, Text label, bool isLocked) =>
        label.GameObject.Parent?.FindChild("lock")?.Active = isLocked;
}
