using System.Collections;

namespace VELKRovav.zedazazovar;

/// <summary>Tells what a whole series has won, performers' games and jackpots included.</summary>
public sealed class ZedaZazovarRespinCollect : RevuePanel
{
    private const float CountSeconds = 4.5f;

    protected override IReadOnlyList<(string Part, string Animation, float Seconds, string Failure)> Lights =>
        ZedaZazovarRespinStart.TitledLights("btn_collect");

    /// <summary>All has been told. The panel stays until the stage behind it has changed.</summary>
    public bool IsOver { get; private set; }

    public static ZedaZazovarRespinCollect? CreateRespinCollect() =>
        Create<ZedaZazovarRespinCollect>("respin_collect")?.Get<ZedaZazovarRespinCollect>();

    protected override void OnCreate()
    {
        base.OnCreate();
        long total = SpinTotalWinLabel.Instance?.TotalWins ?? 0;
        popupEffect.SetCoins((ulong)total, "label_win", CountSeconds, haveDollar: true);
        ThemeSession.Instance.UpdateTotalWins(total);
        OnPress("btn_collect", () => StartRoutine(End()));
        Open("respin_collect_pop");
    }

    private IEnumerator End()
    {
        popupEffect.CollectOnClick();
        yield return Wait.Seconds(CloseSeconds);
        IsOver = true;
    }
}
