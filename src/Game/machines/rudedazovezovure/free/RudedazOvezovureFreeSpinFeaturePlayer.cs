/*
 * Decides whether a result starts the free game, and delays the closing popup for a fanfare. Both
 * readiness checks rest on IsHitFreeSpin, which is static and needs nothing but a result.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.rudedazovezovure;

/// <summary>
/// The free game begins only with scatters on three reels, and a fanfare comes before its last popup.
/// </summary>
public class RudedazOvezovureFreeSpinFeaturePlayer : FreespinFeaturePlayer
{
    private const int LeastScatters = 3;
    private const float FanfareSeconds = 3.5f;

    /// <summary>
    /// The base is asked first, and spinResult is read only if it agrees.
    /// </summary>
    public override bool IsReadyHit() => base.IsReadyHit() && IsHitFreeSpin(spinResult!);

    public override bool IsReadyEnter() => IsReadyHit();

    /// <summary>
    /// Counts columns and not symbols: two scatters in column 0 and one in column 2 make 2, which
    /// is too few.
    /// </summary>
    public static bool IsHitFreeSpin(SpinResult result) =>
        Enumerable.Range(0, result.ItemList.Count)
            .Count(column => result.IsHaveItemInColumn(column, Constants.ITEM_SCATTER_ID))
        >= LeastScatters;

    protected override IEnumerator ShowPanel(string panel, Type type)
    {
        if (panel == FreeSpinPanel.End)
        {
            RovavMusicPlayer.Instance?.Stop();
            RovavSoundPlayer.Instance?.Play("freeclose", PlayBarUIControllerV2.Instance?.GameObject);
            // The wait keeps the popup back for 3.5 seconds after the sound starts; other panels
            // open at once.
            yield return Wait.Seconds(FanfareSeconds);
        }
        yield return base.ShowPanel(panel, type);
    }
}
