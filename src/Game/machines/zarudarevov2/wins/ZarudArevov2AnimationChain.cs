using System.Collections;
using Rovav.Engine;

namespace VELKRovav.zarudarevov2;

/// <summary>A series is settled and celebrated in one step, and free spins are announced at leisure.</summary>
public class ZarudArevov2AnimationChain : AnimationChain
{
    /// <summary>Seconds after the scatters have played.</summary>
    private const float FreeSpinPause = 2.5f;

    protected override IEnumerable<(Func<SpinResult, IEnumerator> Step, Action<SpinResult>? Finished)> GetSteps(
        SpinResult spinResult)
    {
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_VipJackpotWin, null);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (Ani_SpecialHitLineItems, null);
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return (Ani_RovavWinAnimation, AC_OnRovavWinFinished);
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished + AC_OnRespinBigWinFinished);
    }

    public override IEnumerator Ani_HitLineAnimation(SpinResult spinResult)
    {
        var player = (IAnimationPlayer)GameObject.Add(Classes.GetLineAnimationPlayer());
        LinePlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        player.Stop();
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
