namespace VELKRovav.redevidurozud;

/// <summary>The scatters that win free spins play on dark reels, with the bubbles out of their way.</summary>
public class RedevidUrozudFreeHitPlayer : LinkFreeSpinHitPlayer
{
    private GameObject? dark_obj;

    public override void PlayAnimation()
    {
        dark_obj = RedevidUrozudHelper.Instance!.CreateDarkPanel();
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeOut();
        base.PlayAnimation();
    }

    public override void Stop()
    {
        RedevidUrozudBubbleFeatureController.Instance?.BubbleFadeIn();
        RedevidUrozudHelper.ClearDarkPanel(dark_obj);
        base.Stop();
    }
}
