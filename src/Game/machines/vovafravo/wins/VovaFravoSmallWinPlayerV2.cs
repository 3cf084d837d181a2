using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>A small win that counts faster than most, and leaves the letter game's prize out.</summary>
public class VovaFravoSmallWinPlayerV2 : SmallWinAnimationPlayerV2
{
    protected override string SmallestSound => "smallwin_0_1_v2";

    public override long GetWinCoins() => spinResult!.WinsWithoutBonus;

    public override float GetAnimationTime() => winRation switch
    {
        < 1 => 1,
        < 5 => 1.7f,
        _ => 2,
    };

    /// <summary>The sound goes on until the celebration is stopped.</summary>
    public override IEnumerator WaitForStopSound()
    {
        yield break;
    }

    protected override void OnDestroy()
    {
        BringMusicBack();
        base.OnDestroy();
    }
}
