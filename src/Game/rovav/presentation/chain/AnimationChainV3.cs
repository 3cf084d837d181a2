using System.Collections;

namespace VELKRovav;

/// <summary>
/// The newest machines show features in place of steps: each decides by itself whether a result concerns it. Side games
/// follow the features' own events, not the chain's.
/// </summary>
public class AnimationChainV3 : AnimationChainV2
{
    /// <summary>
    /// Features that may still be showing something. One that the machine waits for leaves the list at its end; the
    /// others stay, as their lines play on.
    /// </summary>
    protected List<FeaturePlayer> feature_plays { get; } = [];

    /// <summary>The features in their order. Machines add their own.</summary>
    public virtual List<FeaturePlayer> GetFeatures() =>
    [
        GameObject.GetOrAdd<LevelUpFeaturePlayer>(),
        GameObject.GetOrAdd<RovavWinFeaturePlayer>(),
        GameObject.GetOrAdd<RespinFeaturePlayer>(),
        GameObject.GetOrAdd<FreespinFeaturePlayer>(),
    ];

    public override IEnumerator Play(SpinResult? spinResult)
    {
        Begin();
        return PlayFeatures(spinResult);
    }

    private IEnumerator PlayFeatures(SpinResult? spinResult)
    {
        foreach (var feature in spinResult is null ? [] : GetFeatures())
        {
            if (!feature.IsNeedPlay(spinResult))
            {
                continue;
            }
            var playing = StartRoutine(feature.Play(spinResult));
            if (!feature_plays.Contains(feature))
            {
                feature_plays.Add(feature);
            }
            bool isWaitedFor = feature.IsNeedWait();
            if (isWaitedFor)
            {
                StopAll();
                OpenMachine.BottomBar?.CloseSpin();
            }
            else
            {
                CanBreak = true;
            }
            // A feature that fails ends without saying so.
            while (!feature.IsEnd() && !playing.IsDone)
            {
                yield return null;
            }
            if (isWaitedFor)
            {
                feature_plays.Remove(feature);
                CanBreak = false;
            }
        }
        RaiseFinished(spinResult);
    }

    /// <summary>Ends what still plays of the features before the first one that the machine waits for.</summary>
    public override void StopAll()
    {
        foreach (var feature in feature_plays.TakeWhile(feature => !feature.IsNeedWait()).ToArray())
        {
            feature.StopAll();
        }
    }

    // The game doesn't use what follows; the names are given.

    public override void Pause() => feature_plays.ForEach(feature => feature.Pause());

    public override void Resume() => feature_plays.ForEach(feature => feature.Resume());
}
