/*
 * Takes the uncounted coins of a small win from WithoutJackpot, which needs spinResult to be set.
 */
namespace VELKRovav.rorevudodid;

public class RorevUdodidSmallWinPlayerV2 : EndSoundSmallWinPlayer
{
    protected override long GetUncountedCoins() => RorevUdodidSpinResult.WithoutJackpot(spinResult!);
}
