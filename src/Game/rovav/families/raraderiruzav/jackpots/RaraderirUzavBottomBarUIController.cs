using System.Collections;

namespace VELKRovav;

/// <summary>A bet that opens or closes a jackpot sends a fire across the bar.</summary>
public class RaraderirUzavBottomBarUIController : LockingBottomBar
{
    public override void PlayRingFireMove(JackpotShowState state) =>
        jackpotUIController?.GameObject.GetOrAdd<RaraderirUzavJackpotMoveController>().SetJackpotFireMove(state);

    // The game doesn't use what follows; the names are given.

    private const float FlashSeconds = 2;

    /// <summary>A flash on the bar, for a machine whose jackpots change in another way.</summary>
    public static IEnumerator PlayJackpotChange()
    {
        var flash = ParticleManager.AddParticle(
            RaraderirUzavThemeUtility.Current!.ChangeJackpotEffectPath, jackpotUIController!.GameObject);
        yield return Wait.Seconds(FlashSeconds);
        flash.OrNull()?.GameObject.DestroyNow();
    }
}
