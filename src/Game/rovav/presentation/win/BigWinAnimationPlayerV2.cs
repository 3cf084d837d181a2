namespace VELKRovav;

/// <summary>A big, mega or super win on the older framework.</summary>
public class BigWinAnimationPlayerV2 : BigWinShow
{
    protected override GameObject? TopView => PlayBarUIController.Instance?.TopView;
}
