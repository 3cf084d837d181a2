/*
 * Celebrates a win while its lines play beside it. PlayAni starts both but waits only for the
 * celebration and a short rest, so the feature ends while the lines may still run. As the chain
 * doesn't wait for this kind of feature, it keeps it in its list and ends the lines later through
 * StopAll.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A win as a feature. Its lines play on until the next spin or feature.</summary>
public class RovavWinFeaturePlayer : FeaturePlayer
{
    /// <summary>Seconds after the celebration.</summary>
    private const float Rest = .5f;

    protected IAnimationPlayer? linePlayer { get; private set; }

    protected BaseWinPlayer? winPlayer { get; private set; }

    public override FeatureType GetFeatureType() => FeatureType.RovavWin;

    public override bool IsNeedWait() => false;

    public override bool IsNeedPlay(SpinResult? spinResult)
    {
        // Called for the result it stores; its answer is dropped, since the end phase is always
        // ready and would make every spin due.
        base.IsNeedPlay(spinResult);
        return spinResult?.WinRatio > 0;
    }

    public override bool IsReadyEnd() => true;

    /// <param name="type">Not used: the win's size chooses the player.</param>
    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, null);
        // The base calls this again after the phases, with the phase at None; without the check
        // the win would be celebrated twice.
        if (featurePlayProcess != FeaturePlayProcess.End || spinResult is not { WinRatio: > 0 })
        {
            yield break;
        }
        // Not waited for, so the lines run beside the celebration.
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return StartRoutine(Ani_RovavWinAnimation(spinResult));
        yield return Wait.Seconds(Rest);
    }

    public virtual IEnumerator Ani_HitLineAnimation(SpinResult spinResult)
    {
        if (spinResult.HitLines.Count == 0 && spinResult.TotalWins <= 0)
        {
            yield break;
        }
        // Lines of an earlier win may still play on this object; they are stopped and a frame
        // passes before the new player is added.
        if (Get<HitLinePlayer>() is { } previous)
        {
            previous.Stop();
            yield return null;
        }
        var player = (IAnimationPlayer)GameObject.Add(RovavClasses.GetDefault()!.GetLineAnimationPlayer());
        linePlayer = player;
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
        player.Stop();
    }

    public virtual IEnumerator Ani_RovavWinAnimation(SpinResult spinResult)
    {
        AnimationChain.MarkBigWin(spinResult);
        winPlayer = GetBaseWinPlayer(spinResult);
        winPlayer.SetSpinResult(spinResult);
        yield return StartRoutine(winPlayer.Play());
        winPlayer.OrNull()?.Stop();
    }

    public virtual BaseWinPlayer GetBaseWinPlayer(SpinResult spinResult) =>
        (BaseWinPlayer)GameObjectHelper.AddComponent(
            GameObject, AnimationChain.GetWinPlayerType(spinResult), AddComponentType.Replace);

    public override void StopAll()
    {
        // The base knows only Cur_Player, which stays unset here because PlayAni passes it no
        // type, so both players are stopped by hand.
        winPlayer.OrNull()?.Stop();
        linePlayer?.Stop();
        base.StopAll();
    }

    // The game doesn't use what follows; the names are given.

    public override void Pause()
    {
        base.Pause();
        winPlayer.OrNull()?.Pause();
        linePlayer?.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        winPlayer.OrNull()?.Resume();
        linePlayer?.Resume();
    }
}
