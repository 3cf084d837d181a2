namespace VELKRovav.rudedazovezovure;

/// <summary>The scatters have had a figure since they landed, which now plays their win.</summary>
public class RudedazOvezovureFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        var playBar = PlayBarUIControllerV2.Instance!;
        Hush();
        foreach (var scatter in GetAnimationImagesAnyPostions())
        {
            playBar.SetItemImageOrder(scatter);
            scatter.Image.GameObject.GetInChildren<Figure>().FirstOrDefault()?.SetAnimation(0, "scatter_win", false);
        }
        RovavSoundPlayer.Instance?.Play("free_spin_hit", playBar.GameObject);
    }
}
