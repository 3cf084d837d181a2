namespace VELKRovav;

/// <summary>The symbols that start a respin series play.</summary>
public class RespinHitPlayer : RespinHitStep
{
    protected override BottomBarController? Bar => BottomBarUIController.Instance;
}
