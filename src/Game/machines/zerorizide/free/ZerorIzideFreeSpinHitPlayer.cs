namespace VELKRovav.zerorizide;

/// <summary>The scatters come forward from under the bubbles, and stay there until the reels take them back.</summary>
public class ZerorIzideFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        var playBar = ZerorIzidePlayBarUIController.Instance!;
        ZerorIzideBubbleManager.Instance!.SHowOldSymbol();
        Hush();
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            playBar.SetItemImageOrder(scatter);
            scatter.Image.GameObject.SetParent(playBar.scatterParent, keepWorldPlace: true);
            scatter.Image.GameObject.GetInChildren<Figure>().FirstOrDefault()
                .PlayThenLoop("scatter_win", "scatter_loop");
        }
        RovavSoundPlayer.Instance?.Play("free_spin_hit", playBar.GameObject);
    }
}
