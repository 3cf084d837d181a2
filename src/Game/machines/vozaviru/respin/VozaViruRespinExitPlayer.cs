/*
 * Leaves the respins through an eruption with white light, and clears the bonus list only after
 * the game has changed.
 */
using System.Collections;

namespace VELKRovav.vozaviru;

public class VozaViruRespinExitPlayer : VozaViruStep
{
    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return PlayBar.Erupt(2, LinkThemeController.Instance!.ReturnFromRespins, Color.White);
        Helper.ClearBonusList();
        yield return Wait.Seconds(1);
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }
}
