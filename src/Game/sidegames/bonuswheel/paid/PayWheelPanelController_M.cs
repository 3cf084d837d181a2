namespace VELKPS.fravowheel;

/// <summary>The paid wheel that follows the free one on its stage, and offers its spin.</summary>
public sealed class PayWheelPanelController_M : PayWheelPanelController
{
    protected override float JackpotMultiplier => Goods.LastWheelMultiplier;
}
