using System.Text.Json.Nodes;
using VELKCommon;
using VELKFunction.Lobby;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>The player's bingo with one card. The next card brings a new one.</summary>
public sealed class BingoGameData
{
    private const long Day = 86_400;

    /// <summary>In the order of their drawing.</summary>
    private readonly List<int> read_balls;

    /// <summary>From the reply that tells the whole state.</summary>
    public BingoGameData(JsonNode? data)
        : this(data, firstNumber: 1)
    {
        ball_left = JsonUtil.GetInt(data, "ball_left");
        long left = JsonUtil.GetLong(data, "left_seconds");
        last_timestamp = left > 0 ? TimeUtils.GetCurrentTimeUnix() + left : 0;
        difficulty = JsonUtil.GetFloat(data, "difficulty");
        spin_count = JsonUtil.GetInt(data, "spin_count");
        level_rewards = JsonUtil.ParseArray(
            JsonUtil.GetJsonData(data, "level_rewards"),
            (_, level) => new Levelreward(JsonUtil.GetLong(level, "coins"))) ?? [];
    }

    /// <summary>From the reply that brings the card after <paramref name="before"/>.</summary>
    public BingoGameData(JsonNode? data, bool isFinshLevel, BingoGameData before)
        : this(isFinshLevel ? JsonUtil.GetJsonData(data, "next_bingo") : data, firstNumber: 0)
    {
        bingo_wins_coins = isFinshLevel ? JsonUtil.GetLong(data, "bingo_wins") : 0;
        bingo_collect = isFinshLevel ? bingo_collect : before.bingo_collect;
        ball_left = before.ball_left;
        last_timestamp = before.last_timestamp;
        difficulty = before.difficulty;
        level_rewards = before.level_rewards;
    }

    /// <param name="firstNumber">Stands in for a missing level or card number.</param>
    private BingoGameData(JsonNode? card, int firstNumber)
    {
        bingo_id = JsonUtil.GetInt(card, "bingo_id");
        coins = JsonUtil.GetLong(card, "coins");
        extra_coins = JsonUtil.GetInt(card, "extra_coins");
        bingo_level = JsonUtil.GetInt(card, "bingo_level", firstNumber);
        card_no = JsonUtil.GetInt(card, "card_no", firstNumber);
        charging = JsonUtil.GetFloat(card, "charging");
        bingo_collect = Collect.Parse(JsonUtil.GetJsonData(card, "collection"));
        read_balls = JsonUtil.GetIntList(JsonUtil.GetJsonData(card, "read_balls")) ?? [];
        BingoCells = InitBingoCells(card);
        foreach (var chest in JsonUtil.GetJsonData(card, "chests") as JsonArray ?? [])
        {
            PlaceChest(chest);
        }
    }

    /// <summary>By position.</summary>
    public IReadOnlyList<BingoCell> BingoCells { get; }

    public bool HasCard => BingoCells.Count == BingoLines.Cells;

    public int bingo_id { get; }

    public int ball_left { get; private set; }

    /// <summary>The way to the next ball, from 0 to 1.</summary>
    public float charging { get; private set; }

    /// <summary>The season's end in Unix seconds; 0 when none was told.</summary>
    public long last_timestamp { get; }

    /// <summary>The level's prize without its extra percent.</summary>
    public long coins { get; }

    public int extra_coins { get; private set; }

    /// <summary>Also the number of its cards.</summary>
    public int bingo_level { get; }

    /// <summary>Within the level, from 1.</summary>
    public int card_no { get; }

    public float difficulty { get; }

    public Collect? bingo_collect { get; }

    /// <summary>Balls spent on this card.</summary>
    public int spin_count { get; set; }

    /// <summary>What the level before has paid, in the state that its finishing brought.</summary>
    public long bingo_wins_coins { get; }

    private Levelreward[] level_rewards { get; } = [];

    /// <summary>The season's countdown.</summary>
    public static string FormatLeftSeconds(long left) =>
        left < 0 ? "" : left < Day ? Countdown.Format(left)
            : left < 2 * Day ? "1 DAY LEFT" : $"{left / Day} DAYS LEFT";

    public void SetBallLeft(int count)
    {
        ball_left = count;
        LobbyBottomBarController.Instance?.RefreshBingoTips();
    }

    public void CollectBall(int ballleft, float charging)
    {
        SetBallLeft(ballleft);
        this.charging = charging;
    }

    public BingoCell? FindBingoCell(int number) => BingoCells.FirstOrDefault(cell => cell.Number == number);

    /// <summary>The marked cell, or one beside the card when the number isn't on it.</summary>
    public BingoCell Mark(int number)
    {
        read_balls.Add(number);
        var cell = FindBingoCell(number);
        cell?.HitBall();
        return cell ?? new BingoCell(-1, number, 0);
    }

    public BingoChest? PlaceChest(JsonNode? data) =>
        HasCard && BingoChest.Parse(data) is { } chest ? BingoCells[chest.id].chest = chest : null;

    /// <summary>
    /// The first marked cell whose chest is still shut, as after a draw that wasn't shown to its end.
    /// </summary>
    public BingoCell? FindDueChest() =>
        read_balls.Select(FindBingoCell).FirstOrDefault(cell => cell?.chest is not null);

    public void OpenChest(BingoChest chest)
    {
        extra_coins += chest.extra_coins;
        SetBallLeft(ball_left + chest.bingo_balls);
    }

    public bool IsBingoLine(int[] line) => line.All(position => BingoCells[position].BoxState > 0);

    /// <summary>The positions of all complete lines.</summary>
    public HashSet<int> GetBingoPositions() => [.. BingoLines.All.Where(IsBingoLine).SelectMany(line => line)];

    /// <summary>For each cell whether it is marked and whether it holds a chest.</summary>
    public JsonArray GetCardsStatus() =>
        [.. BingoCells.Select(cell => new JsonArray(cell.BoxState, cell.chest is null ? 0 : 1))];

    /// <summary>
    /// The level's prize with its extra percent, as the request for it names it: in single precision.
    /// </summary>
    public long GetTotalCoins() => (long)((1 + extra_coins / 100f) * coins);

    public bool IsFinshLevel() => card_no >= bingo_level;

    /// <param name="index">The level less one; 0 coins for a level that the server hasn't told.</param>
    public long GetAwardCoin(int index) => level_rewards.ElementAtOrDefault(index)?.rewardcoins ?? 0;

    private BingoCell[] InitBingoCells(JsonNode? card)
    {
        var power_marks = JsonUtil.GetIntList(JsonUtil.GetJsonData(card, "power_marks")) ?? [];
        var cards = JsonUtil.GetArrays(JsonUtil.GetJsonData(card, "cards")) ?? [];
        return [.. cards.SelectMany(row => row ?? []).Select((number, position) =>
            position == BingoLines.Centre ? new BingoCell(position, -1, 1, 1)
            : power_marks.Contains(number) ? new BingoCell(position, number, 1, 1)
            : new BingoCell(position, number, read_balls.Contains(number) ? 1 : 0))];
    }
}
