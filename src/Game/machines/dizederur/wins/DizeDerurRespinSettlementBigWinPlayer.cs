using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>Celebrates what a series has won, as a small or as a big win. A press on the spin button ends it.</summary>
public class DizeDerurRespinSettlementBigWinPlayer : Component
{
    private static DizeDerurRespinSettlementBigWinPlayer? _instance;

    private BaseWinPlayer? baseWinPlayer;

    public static DizeDerurRespinSettlementBigWinPlayer? Instance => _instance.OrNull();

    /// <summary>The part of the win that the total shows already.</summary>
    public long jackpot_coins { get; set; }

    public virtual SpinResult GetSpinResult(long totalwin) => new(totalwin) { api_version = 1 };

    public virtual BaseWinPlayer GetBaseWinPlayer(SpinResult spinResult) =>
        spinResult.WinRatio is > 0 and < AnimationChain.BigWinRatio
            ? GameObject.Add<DizeDerurRespinSmallWinPlayer>()
            : GameObject.Add<DizeDerurRespinBigWinPlayer>();

    public IEnumerator Play(long totalwin)
    {
        var spinResult = GetSpinResult(totalwin);
        var player = baseWinPlayer = GetBaseWinPlayer(spinResult);
        player.SetSpinResult(spinResult);
        yield return player.Play();
        player.OrNull()?.Stop();
        Destroy();
    }

    public virtual void Stop()
    {
        if (baseWinPlayer.OrNull() is { } player)
        {
            player.Stop();
            BottomBarUIController.Instance?.CloseSpin();
        }
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;
}
