using System.Collections;
using VELKAssets;
using VELKRovav;

namespace VELKPS;

/// <summary>
/// A side game. It hears of every spin at several moments, possibly twice or without a result, and may answer with
/// routines. They are played later, one after another, while the machine waits, so each must end by itself.
/// </summary>
public interface IPlaySystem
{
    /// <summary>Starts loading what it needs from the beginning.</summary>
    void InitRes();

    /// <summary>Asks the server for its state.</summary>
    void InitData();

    /// <summary>The reply is there and the reels still turn.</summary>
    IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult);

    IReadOnlyList<IEnumerator>? OnSpinStoped(SpinResult? spinResult);

    IReadOnlyList<IEnumerator>? OnLevelUpFinished(SpinResult? spinResult);

    IReadOnlyList<IEnumerator>? OnRovavWinFinished(SpinResult? spinResult);

    IReadOnlyList<IEnumerator>? OnFreeHitFinished(SpinResult? spinResult);

    /// <summary>Everything has been shown. A machine that resumes tells this too, without a spin.</summary>
    IReadOnlyList<IEnumerator>? OnSpinFinished();

    /// <summary>A win has been celebrated.</summary>
    IReadOnlyList<IEnumerator>? OnUpdateQuestPercent();

    // The game doesn't use what follows; the names are given.

    void DownLoadRes();

    DownLoaderItem? GetDownLoaderItem();

    /// <summary>From 0 to 1.</summary>
    float GetDownLoadProcess();
}
