using System.Collections;

namespace VELKRovav.vuvadidorud;

/// <summary>Turns to the respins and announces them.</summary>
public class VuvadidOrudRespinChangePlayer : LinkRespinChangePlayer
{
    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return SwitchToRespins();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        yield return ShowStartPopup();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }
}
