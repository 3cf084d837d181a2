/*
 * Stops running animations and clears the bubbles' data before the bet changes, and tells the
 * bubble manager only afterwards.
 */
namespace VELKRovav.zerorizide;

/// <summary>Changes the bubbles with the bet.</summary>
public class ZerorIzideBottomBarUIController : BottomBarUIControllerV2
{
    public override void ChangeTotalBet(int index)
    {
        AnimationChain.GetInstance()?.StopAll();
        ZerorIzideBubbleManager.Instance?.ClearBubbleData();
        base.ChangeTotalBet(index);
        ZerorIzideBubbleManager.Instance?.TotalBetChange();
    }
}
