using System.Text.Json.Nodes;

namespace VELKPS.bingogame;

/// <summary>One draw. Making it applies the reply to the state, all but the second ball.</summary>
public sealed class BingoSpinResult
{
    private const int NoBall = -1;

    private readonly BingoGameData bingoData;
    private readonly int ball_hit;
    private int ball_2th;

    public BingoSpinResult(JsonNode? data, BingoGameData bingoData)
    {
        this.bingoData = bingoData;
        bingoData.SetBallLeft(JsonUtil.GetInt(data, "ball_left"));
        bingoData.spin_count = JsonUtil.GetInt(data, "spin_count");
        ball_hit = JsonUtil.GetInt(data, "ball_hit", NoBall);
        ball_2th = JsonUtil.GetInt(data, "ball_2th", NoBall);
        power_bingoChest = bingoData.PlaceChest(JsonUtil.GetJsonData(data, "power_chest"));
        BingoPowerData.GetInstance().UpdatePowerBalls(JsonUtil.GetInt(data, "power_balls"));
        bingoCell = bingoData.Mark(JsonUtil.GetInt(data, "ball"));
        if (IsHavePowerBall())
        {
            bingoCell.HitPowerBall();
        }
    }

    public BingoCell bingoCell { get; }

    /// <summary>The chest that the booster has put on the card with this draw.</summary>
    public BingoChest? power_bingoChest { get; }

    public bool IsHavePowerBall() => ball_hit != NoBall;

    public bool IsHaveX2Ball() => ball_2th != NoBall;

    /// <summary>Marks the second number, which doesn't count for a bingo before it is shown.</summary>
    public BingoCell Get2thBingoCell() => bingoData.Mark(ball_2th);

    public void ClearX2Ball() => ball_2th = NoBall;
}
