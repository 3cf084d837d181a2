/*
 * Plays the popup_open sound once the base popup has opened.
 */
namespace VELKRovav.vozaviru;

public class VozaViruExtraFree : ExtraFreeSpinManagerV2
{
    public override void Open()
    {
        base.Open();
        RovavSoundPlayer.Instance?.Play("popup_open", GameObject);
    }
}
