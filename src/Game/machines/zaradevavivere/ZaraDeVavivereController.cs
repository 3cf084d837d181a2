using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.zaradevavivere;

/// <summary>Lets the jackpots grow, and turns the mini games of a reply into a series of respins.</summary>
public class ZaraDeVavivereController : ThemeController
{
    private static ZaraDeVavivereHelper Helper => ZaraDeVavivereHelper.Instance!;

    private static ZaraDeVavivereMiniGameController MiniGames => ZaraDeVavivereMiniGameController.Instance!;

    public override void StartSpin()
    {
        ZaraDeVavivereJackpotUIController.Instance?.UpdateJackpotValue();
        base.StartSpin();
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (Session.IsInRespin())
        {
            MiniGames.OnRotationStart();
        }
    }

    public override JsonNode? GetJackpotData(long totalBets) => base.GetJackpotData(Helper.GetCurrentTotalBet());

    public override JsonNode GetExtraData() => new JsonObject
    {
        ["super"] = Helper.spinRecord.IsSuperNext,
        ["avg_bets"] = Helper.spinRecord.GetAvarageBet(),
    };

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.Count(result, reply);
    }

    /// <summary>
    /// The server pays the mini games with the spin that starts them. They are credited at once too, or a player who
    /// left in the middle would miss their coins.
    /// </summary>
    public override void UpdateSpinResultData(SpinResult? result)
    {
        base.UpdateSpinResultData(result);
        if (result is not ZaraDeVavivereSpinResult { isHitMiniGame: true } hit)
        {
            return;
        }
        if (!IsFreeOrHitFree(hit))
        {
            UserData.user.AddCoins(hit.MiniGamesWin);
        }
        MiniGames.OnHit(hit.MiniGamesWin);
        var series = new ZaraDeVavivereSpinResultList(hit.MiniSpins);
        Session.UpdateReSpinData(series);
        SpinData.Instance().UpdateSpinResultList(series);
    }

    /// <summary>A mini spin is never credited by itself.</summary>
    public override bool IsFreeOrHitFree(SpinResult? result) =>
        result is ZaraDeVavivereSpinResult { isInMiniGame: true } || base.IsFreeOrHitFree(result);
}
