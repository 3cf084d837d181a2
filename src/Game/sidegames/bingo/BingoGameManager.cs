using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKNet;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>
/// Holds the player's bingo and carries each draw from its request to its end. Replies change the state and the
/// player's coins whether or not the board is still there to show them.
/// </summary>
public sealed partial class BingoGameManager : PlaySystem<BingoGameManager>
{
    /// <summary>With so many balls the player is reminded of them even if he has asked not to be.</summary>
    private const int ManyBalls = 20;

    /// <summary>The server has told of the balls since the reply to the spin whose reels still turn.</summary>
    private bool _isSpinOutdated;

    /// <summary>A request about the state or the card is on its way. There is only one at a time.</summary>
    private bool _isAsking;

    private SpinResult? _lastSpin;

    /// <summary>None until the server has answered.</summary>
    public BingoGameData? bingoData { get; private set; }

    public BingoSpinResult? bingoSpinResult { get; private set; }

    public bool isAuto { get; set; }

    /// <summary>A level has just been won, so the level panel opens the next one's lock.</summary>
    public bool isbingo { get; set; }

    /// <summary>The card that was finished last was its level's last one.</summary>
    public bool isFinshLevel { get; private set; }

    /// <summary>No draw is being shown.</summary>
    public bool IsFinshAnimation { get; set; } = true;

    /// <summary>The next card has been asked for and hasn't come yet.</summary>
    public bool IsDealing { get; private set; }

    public override void InitData() => FetchState();

    public override IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult)
    {
        _isSpinOutdated = false;
        return null;
    }

    public override IReadOnlyList<IEnumerator>? OnSpinStoped(SpinResult? spinResult)
    {
        if (spinResult?.BingoInfo is not { } info || bingoData is null || _isSpinOutdated || spinResult == _lastSpin)
        {
            return null;
        }
        _lastSpin = spinResult;
        bingoData.CollectBall(JsonUtil.GetInt(info, "ball_left"), JsonUtil.GetFloat(info, "charging"));
        if (PlaySystemThemeSiderBar.Current?.GetBingoEntrance() is not { } entrance)
        {
            return null;
        }
        entrance.CollectBall();
        bool isWanted = bingoData.ball_left >= ManyBalls || entrance._isOpenPopup;
        return JsonUtil.GetInt(info, "new_balls") >= 1 && isWanted ? [entrance.OpenPopup()] : null;
    }

    /// <summary>Gives the player the balls and the booster of a confirmed purchase.</summary>
    public void ApplyPurchase(string? type, JsonNode? data)
    {
        bingoData?.SetBallLeft(JsonUtil.GetInt(data, "ball_left"));
        var (goods, power) = (BingoGoods.GetInstance(), BingoPowerData.GetInstance());
        if (type == goods.X2BallGoods?.SaleType)
        {
            power.UpdateX2BallsTime(JsonUtil.GetLong(data, "x2_balls_left_seconds"));
        }
        else if (type == goods.powerBallGoods?.SaleType)
        {
            power.UpdatePowerBalls(JsonUtil.GetInt(data, "power_balls"));
        }
        else
        {
            power.UpdatePowerChestsTime(JsonUtil.GetLong(data, "power_chests_left_seconds"));
        }
    }

    /// <summary>Lets the board show the card that has come.</summary>
    public void FinshAnimation() => bingoUiManager?.OnNextBoardEvent();

    private void FetchState()
    {
        _isAsking = true;
        MessageSender.Instance.BingoInfomation(TakeState);
    }

    private void TakeState(ReceiveMessage reply)
    {
        _isAsking = false;
        if (reply.IsSucceed() && new BingoGameData(reply.Data) is { HasCard: true } state)
        {
            (bingoData, bingoSpinResult, IsDealing, _isSpinOutdated) = (state, null, false, true);
            BingoPowerData.GetInstance().UpdateBingoPowerData(reply.Data);
            BingoGoods.GetInstance().UpdateData(reply.Data);
            BingoGameRankData.GetInstance().UpdateTop3RankInfo(reply.Data);
            LobbyBottomBarController.Instance?.RefreshBingoTips();
        }
        bingoUiManager?.Restart();
    }

    /// <summary>
    /// Gives the callback for a request about the card. A refusal means that the state here is out of date, as after a
    /// season's end, and ends the draw.
    /// </summary>
    private MessageCallback Accepting(Action<JsonNode?> apply)
    {
        _isAsking = true;
        return reply =>
        {
            _isAsking = false;
            if (reply.IsSucceed())
            {
                apply(reply.Data);
            }
            else
            {
                FetchState();
            }
        };
    }

    private bool IsAnythingDue() => bingoData!.FindDueChest() is not null || bingoData.GetBingoPositions().Count > 0;

    private void ReduceBallLeft()
    {
        if (IsAnythingDue())
        {
            FinishDraw();
            return;
        }
        var state = bingoData!;
        MessageSender.Instance.BingoReadBall(state.bingo_id, state.GetCardsStatus(), Accepting(data =>
        {
            (bingoSpinResult, _isSpinOutdated) = (new BingoSpinResult(data, state), true);
            BingoGameRankData.GetInstance().UpdateStars(data);
            bingoUiManager?.ShowDraw(bingoSpinResult);
        }));
    }

    /// <summary>After each mark and each chest: a chest on a marked cell opens first, then the lines count.</summary>
    private void FinishDraw()
    {
        if (bingoData!.FindDueChest() is { } cell)
        {
            BingoOpenChest(bingoData, cell);
        }
        else
        {
            CheckHitLine(bingoData);
        }
    }

    private void BingoOpenChest(BingoGameData state, BingoCell cell)
    {
        var chest = cell.chest!;
        MessageSender.Instance.OpenBingoBox(
            state.bingo_id, chest.coins, chest.bingo_balls, chest.extra_coins, Accepting(data =>
            {
                chest.UpdateData(data);
                state.OpenChest(chest);
                cell.ClearChest();
                Prize.Give(chest.coins, bingoUiManager);
                bingoUiManager?.OnOpenChestEvent(chest);
            }));
    }

    private void CheckHitLine(BingoGameData state)
    {
        var positions = state.GetBingoPositions();
        if (positions.Count == 0)
        {
            bingoUiManager!.OnPlayBallFinished();
            return;
        }
        IsDealing = true;
        bingoUiManager!.OnBingoHitEvent(positions);
        var deal = Accepting(data => TakeNextCard(state, data));
        if (state.IsFinshLevel())
        {
            MessageSender.Instance.FinishBingoLevel(state.bingo_id, state.GetTotalCoins(), deal);
        }
        else
        {
            MessageSender.Instance.FinishBingoBoard(state.bingo_id, deal);
        }
    }

    private void TakeNextCard(BingoGameData before, JsonNode? data)
    {
        isFinshLevel = before.IsFinshLevel();
        var next = new BingoGameData(data, isFinshLevel, before);
        Prize.Give(next.bingo_wins_coins, bingoUiManager);
        if (!next.HasCard)
        {
            FetchState();
            return;
        }
        (bingoData, bingoSpinResult, IsDealing) = (next, null, false);
        BingoGameRankData.GetInstance().UpdateStars(isFinshLevel ? data!["next_bingo"] : data);
    }
}
