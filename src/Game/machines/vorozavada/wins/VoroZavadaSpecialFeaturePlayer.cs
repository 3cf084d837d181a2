/*
 * Runs in free spins outside a series, and in the mini game when the spin has won. After lighting
 * the row it stops early unless there is a door and a VoroZavadaSpinResult to open it with.
 */
using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>Opens the super game's door, or lights the middle row of a mini game that has won.</summary>
public class VoroZavadaSpecialFeaturePlayer : SpecialFeaturePlayer
{
    private const float WinSeconds = .8f;
    private const float NoWinSeconds = 2;

    public override bool IsReady() =>
        Session.IsFreeSpin() ? !Session.IsInRespin() : VoroZavadaController.IsMiniGame && spinResult!.TotalWins > 0;

    public override IEnumerator PlayAnimationCoroutines()
    {
        VoroZavadaMiniGameController.Instance?.LightMiddleRow();
        if (VoroZavadaPlayBarUIController.Instance?.LongDoor is not { } door
            || spinResult is not VoroZavadaSpinResult result)
        {
            yield break;
        }
        // The door opens in a routine of its own. A win waits only 0.8 seconds, however long the
        // opening takes; without one the whole opening and 2 more seconds pass.
        var opening = door.StartRoutine(door.PlayOpenDoor(result.super_wild_x));
        if (result.TotalWins > 0)
        {
            yield return Wait.Seconds(WinSeconds);
        }
        else
        {
            yield return opening;
            yield return Wait.Seconds(NoWinSeconds);
        }
    }
}
