/*
 * Tunes the shared jackpot scene for this machine, with a four-second count and its own tier
 * picture.
 */
namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozJackPotPlayingController : JackpotWinScene
{
    protected override float CountSeconds => 4;

    protected override void SetJackpotFrame(GameObject popup)
    {
        base.SetJackpotFrame(popup);
        ShowTier(popup.Find("progressive_awarde"), "/base/jackpot/awarden_");
    }
}
