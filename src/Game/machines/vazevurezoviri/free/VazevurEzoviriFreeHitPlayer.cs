namespace VELKRovav.vazevurezoviri;

/// <summary>The bonus symbols that have won free spins play, and the next lamp of the collect bar is lit.</summary>
public class VazevurEzoviriFreeHitPlayer : FreeSpinHitPlayerV2
{
    public override void PlayAnimation()
    {
        (ThemeControllerV2.Instance?.uiController as VazevurEzoviriNormalUiController)?.LightNewLamp();
        Hush();
        foreach (var bonus in GetAnimationImagesAnyPostions())
        {
            PlayBarUIControllerV2.Instance?.SetItemImageOrder(bonus);
            bonus.Animate("bonus_win", hidesPicture: true);
        }
        VazevurEzoviriHelper.Instance!.Play(GetSoundName());
    }
}
