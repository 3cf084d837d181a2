/*
 * Brackets the base change-over with SetMusicVolumn and ResumeMusicVolumn, so the music is resumed
 * only after the base coroutine has run to its end.
 */
using System.Collections;

namespace VELKRovav.vuvadidorud;

/// <summary>The music waits for the player.</summary>
public class VuvadidOrudRespinChangePlayer : LinkRespinChangePlayer
{
    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        yield return base.PlayAnimationCoroutines();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }
}
