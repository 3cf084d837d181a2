using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>Writes the state as the members that the client reads.</summary>
public static class BingoReplies
{
    /// <summary>
    /// The client keeps the prizes for as long as its board is open, and shows them in groups of five.
    /// </summary>
    private const int LevelsAhead = 15;

    public static JsonObject Information(BingoState state, DateTimeOffset now)
    {
        var data = NewCard(state, now);
        data["left_seconds"] = OwnTime.SecondsUntil(state.SeasonEnds, now);
        data["spin_count"] = state.Card.Draws;
        data["read_balls"] = Numbers(state.Card.Drawn);
        data["power_marks"] = Numbers(state.Card.PowerMarks);
        data["level_rewards"] = new JsonArray([.. Enumerable.Range(1, state.Level + LevelsAhead)
            .Select(level => new JsonObject { ["coins"] = state.PrizeOf(level) })]);
        data["bingo_payments"] = new JsonArray([.. Booster.All.Select(booster => booster.Describe())]);
        return data;
    }

    public static JsonObject NewCard(BingoState state, DateTimeOffset now)
    {
        var data = new JsonObject
        {
            ["bingo_id"] = state.Id,
            ["bingo_level"] = state.Level,
            ["card_no"] = state.CardNumber,
            ["coins"] = state.PrizeOf(state.Level),
            ["extra_coins"] = state.Extra,
            ["charging"] = state.Charge,
            ["cards"] = new JsonArray([.. state.Card.Numbers.Chunk(Card.Side).Select(Numbers)]),
            ["chests"] = new JsonArray([.. state.Card.Chests.Select(chest => chest.ToJson())]),
        };
        AddRanking(data, state, now);
        return data;
    }

    /// <summary>The player's stars, and the best three, of whom he may be one.</summary>
    public static void AddRanking(JsonObject data, BingoState state, DateTimeOffset now)
    {
        data["stars"] = state.Ranking.Stars;
        data["legends_top3"] = new JsonArray(state.Ranking.Rows(now)[..3]);
    }

    /// <summary>The balls and boosters that the player holds.</summary>
    public static void AddStock(JsonObject data, BingoState state, DateTimeOffset now)
    {
        data["ball_left"] = state.Balls;
        data["power_balls"] = state.PowerBalls;
        AddTimes(data, state, now);
    }

    /// <summary>How long the boosters still last.</summary>
    public static JsonObject AddTimes(JsonObject data, BingoState state, DateTimeOffset now)
    {
        data["power_chests_left_seconds"] = OwnTime.SecondsUntil(state.PowerChestsEnd, now);
        data["x2_balls_left_seconds"] = OwnTime.SecondsUntil(state.SecondBallsEnd, now);
        return data;
    }

    private static JsonArray Numbers(IEnumerable<int> numbers) => new([.. numbers.Select(number => (JsonNode)number)]);
}
