using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>The settlement of a series is its celebration too, and free spins are announced at leisure.</summary>
public class ZarudArevov2AnimationChain : AnimationChain
{
    /// <summary>Seconds after the scatters have played.</summary>
    private const float FreeSpinPause = 2.5f;

    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        yield break;
    }

    public override IEnumerator Ani_FreeSpinNontification(SpinResult spinResult)
    {
        if (!spinResult.HasFreeSpin())
        {
            yield return null;
            yield break;
        }
        LinePlayer?.Stop();
        var player = (IAnimationPlayer)GameObject.Add(Classes.GetFreeSpinHitPlayer());
        CurrentPlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        yield return Wait.Seconds(FreeSpinPause);
        CurrentPlayer?.Stop();
    }
}
