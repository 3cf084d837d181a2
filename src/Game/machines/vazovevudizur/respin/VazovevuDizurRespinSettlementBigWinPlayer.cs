using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>Celebrates what a series has won, if that is more than ten bets. The total shows it already.</summary>
public class VazovevuDizurRespinSettlementBigWinPlayer : Component
{
    private BaseWinPlayer? baseWinPlayer;

    public virtual SpinResult GetSpinResult(long totalwin) => new(totalwin);

    public virtual BaseWinPlayer? GetBaseWinPlayer(SpinResult spinResult) =>
        spinResult.WinRatio > AnimationChain.BigWinRatio
            ? (BaseWinPlayer)GameObject.Add(RovavClasses.GetDefault()!.GetBigWinAnimationPlayerV2())
            : null;

    public IEnumerator Play(long totalwin)
    {
        var spinResult = GetSpinResult(totalwin);
        baseWinPlayer = GetBaseWinPlayer(spinResult);
        if (baseWinPlayer is { } player)
        {
            player.SetSpinResult(spinResult);
            yield return player.Play();
            player.OrNull()?.Stop();
        }
        Destroy();
    }
}
