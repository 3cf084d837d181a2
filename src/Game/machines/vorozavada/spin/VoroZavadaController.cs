using System.Collections;
using VELKModel;
using VELKNet;
using VELKPopup.SpinError;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>
/// Spins the reels of all three games. The dragon breathes fire before they stop on a great result; the mini game's
/// spins all come with the answer to its first one.
/// </summary>
public class VoroZavadaController : HoldThemeController
{
    private const float FireRatio = 10;
    private const float ServeSeconds = .2f;

    private Queue<VoroZavadaSpinResult> miniGameSpinResultList = [];

    public static new VoroZavadaController? Instance => ThemeController.Instance as VoroZavadaController;

    public static bool IsMiniGame => Instance?.GameState == VoroZavadaState.MiniGame;

    public static bool IsSuperGame => Instance?.GameState == VoroZavadaState.SuperFreeGame;

    public VoroZavadaState GameState { get; set; }

    /// <summary>The bonus symbols that have landed in a series, by column and then by row.</summary>
    public List<BonusFeature> bonusFeaturesList { get; } = [];

    /// <summary>The bet's place in the session's list; 0 when it isn't there.</summary>
    public static int CurrentBet() => Math.Max(0, Array.IndexOf(Session.TotalBetsList, Session.TotalBets));

    public void AddbonusFeature(BonusFeature bonusFeature)
    {
        if (!bonusFeaturesList.Contains(bonusFeature))
        {
            bonusFeaturesList.Add(bonusFeature);
            bonusFeaturesList.Sort((one, other) =>
                (one.position.Column, one.position.Row).CompareTo((other.position.Column, other.position.Row)));
        }
    }

    /// <param name="answered">Gets the id of the free game, or 0 when the server gave none.</param>
    public Wait SendSuperFreeGameInfo(Action<int> answered) => AskForReward(
        "super_free",
        VoroZavadaMiniGame.Instance!.GetSuperGamePoint(),
        reply => answered(Succeeded(reply) ? JsonUtil.GetInt(reply.Data, "free_spin_id") : 0));

    public override void SendSpinMessage()
    {
        if (GameState != VoroZavadaState.MiniGame || GameConfig.custom_spin_result is not null)
        {
            base.SendSpinMessage();
        }
        else if (miniGameSpinResultList.Count > 0)
        {
            CallLater(MiniGameSpinResult, ServeSeconds);
        }
        else
        {
            spin_start_time = Time.RealNow;
            AskForReward("mini_game", 0, OnSpinResponseMiniGame);
        }
    }

    public override void OnReSpinResult()
    {
        var result = Session.SpinResultList?.GetRespinResult(Session.ReSpinLeft);
        OnSpinResult(result);
        UpdateSpinResultData(result);
    }

    public override void UpdateSpinResultData(SpinResult? result)
    {
        if (GameState != VoroZavadaState.MiniGame)
        {
            base.UpdateSpinResultData(result);
        }
        else if (result is not null)
        {
            Session.UpdateData(result);
            UserData.user.AddCoins(result.TotalWins);
        }
    }

    public override void OnSpinResult(SpinResult? result)
    {
        if (result is not null && !Session.IsInRespin()
            && (Session.IsHitRespin() || result.HasFreeSpin() || result.WinRatio > FireRatio))
        {
            StartRoutine(VoroZavadaFire(result));
        }
        else
        {
            base.OnSpinResult(result);
        }
    }

    public override void ResetGridResult(SpinResult result)
    {
        base.ResetGridResult(result);
        VoroZavadaUI.Instance?.DrawAllFire();
    }

    protected override long GetPiggyCoins(SpinResult result) => result.PigAddedCoins;

    /// <summary>
    /// The server has paid a mini game with its first spin, also to a player who leaves before its last one.
    /// </summary>
    protected override void OnDestroy()
    {
        if (miniGameSpinResultList.Count > 0)
        {
            UserData.user.AddCoins(miniGameSpinResultList.Sum(result => result.TotalWins));
        }
        base.OnDestroy();
    }

    private static bool Succeeded(ReceiveMessage reply)
    {
        if (reply.Code == 0)
        {
            return true;
        }
        LumexDebug.LogErrorFormat("Receive Error, cmd:{0}, msg:{1}", reply.Cmd, reply.Msg);
        SpinErrorPop.Open(reply.Msg);
        return false;
    }

    private Wait AskForReward(string action, int point, MessageCallback answered) => this.Ask(
        reply => MessageSender.Instance.SpinMiniSuperGame(
            Session.ThemeName ?? "", action, VoroZavadaMiniGame.Instance!.GetAverageBet(), point, reply),
        answered);

    private void OnSpinResponseMiniGame(ReceiveMessage message)
    {
        if (Succeeded(message))
        {
            SpinData.Instance().UpdateSpinMessage(message.Msg);
            miniGameSpinResultList = new(MiniGameReply.BuildSpinResultList(message.Data));
        }
        MiniGameSpinResult();
    }

    /// <summary>Without a result the reels stop as after a failed spin, which ends the mini game.</summary>
    private void MiniGameSpinResult()
    {
        miniGameSpinResultList.TryDequeue(out var result);
        UpdateSpinResultData(result, true);
        OnSpinResult(result);
    }

    private IEnumerator VoroZavadaFire(SpinResult result)
    {
        var dragon = VoroZavadaPlayBarUIController.Instance?.Dragon;
        dragon?.PlayDragonFireTitle();
        yield return Wait.Seconds(.5f);
        PlaySound("dragonfire");
        yield return Wait.Seconds(2.5f);
        dragon?.PlayLoopTitle();
        base.OnSpinResult(result);
    }
}
