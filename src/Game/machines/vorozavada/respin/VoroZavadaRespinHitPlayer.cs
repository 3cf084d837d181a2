/*
 * Opens a respin series with its start panel, supplying the bonus symbols found on the reels, or
 * an empty list without a controller, and changing the music volume before the base animation.
 */
using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>The music is silent from here until the respins begin.</summary>
public class VoroZavadaRespinHitPlayer : PanelRespinHitPlayer
{
    protected override (string Name, string Sound) Panel => ("respin_start", "respin_start_panel");

    public override List<ItemImage> GetAllBonus() =>
        RotationController.Instance?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [];

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        base.PlayAnimation();
    }
}
