namespace VELKRovav.rorevudodid;

public class RorevUdodidBigWinPlayerV2 : BigWinAnimationPlayerV2
{
    /// <summary>The music comes back before free spins too.</summary>
    public override void ResumeMusicVolumn()
    {
        base.ResumeMusicVolumn();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    protected override long GetUncountedCoins() => RorevUdodidSpinResult.WithoutJackpot(spinResult!);
}
