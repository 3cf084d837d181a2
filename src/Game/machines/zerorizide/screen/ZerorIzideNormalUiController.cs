namespace VELKRovav.zerorizide;

/// <summary>The base game, with the bubbles of the chosen bet.</summary>
public class ZerorIzideNormalUiController : NormalUIController
{
    protected override void OnStart()
    {
        base.OnStart();
        ZerorIzideBubbleManager.Instance!.InitBubblePanel();
        ZerorIzideHelper.Instance!.isfinshchangescene = true;
    }
}
