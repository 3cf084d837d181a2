/*
 * Runs the shared scatter step on the reels of RotationController. The text for the play bar
 * prefers a fixed number of spins to a choice; with neither, the bar keeps its text.
 */
namespace VELKRovav;

/// <summary>The scatters that won free spins play.</summary>
public class FreeSpinHitPlayer : FreeSpinHitStep
{
    protected override ReelController? Reels => RotationController.Instance;

    /// <summary>For machines.</summary>
    public virtual void SetBottonText()
    {
        if (spinResult!.FreeSpinCount != 0)
        {
            PlayBarUIController.Instance?.SetBottomText($"YOU WON {spinResult.FreeSpinCount} FREE SPINS");
        }
        else if (spinResult.ChooseFreeSpin != 0)
        {
            PlayBarUIController.Instance?.SetBottomText("YOU WON A FREE GAME");
        }
    }
}
