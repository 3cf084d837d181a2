namespace Rovav.Server.SideGames.Bingo;

/// <summary>One ball, with what the boosters add to it.</summary>
public sealed class Draw(BingoState state, DateTimeOffset now, Random random)
{
    /// <summary>
    /// More than the card's share of the numbers, so that a card takes some twenty-five balls and not forty.
    /// </summary>
    private const double HitChance = 0.55;

    private const double PowerChestChance = 0.35;

    private readonly Card _card = state.Card;
    private readonly DrawWish? _wish = state.Wish;

    /// <summary>Spends a ball. The card has no complete line, so it has open cells.</summary>
    public JsonObject Play()
    {
        state.Wish = null;
        state.Balls--;
        _card.Draws++;
        var number = Mark(Pick(isSure: state.PowerBalls > 0));
        var data = new JsonObject { ["ball"] = number, ["ball_left"] = state.Balls, ["spin_count"] = _card.Draws };
        if (Uses(DrawWish.Power, state.PowerBalls > 0))
        {
            state.PowerBalls = Math.Max(0, state.PowerBalls - 1);
            _card.PowerMarks.Add(number);
            data["ball_hit"] = number;
        }

        data["power_balls"] = state.PowerBalls;
        // The client shows nothing of a draw after its bingo.
        if (!_card.HasBingo() && Uses(DrawWish.Second, now < state.SecondBallsEnd))
        {
            data["ball_2th"] = Mark(Pick(isSure: false));
        }

        if (!_card.HasBingo()
            && Uses(DrawWish.PowerChest, now < state.PowerChestsEnd && random.NextDouble() < PowerChestChance)
            && Any(_card.PlainPositions()) is { } position)
        {
            var chest = Chest.Fill(position, Chest.Kinds[random.Next(Chest.Kinds.Count)], state.Dollar, random);
            _card.Chests.Add(chest);
            data["power_chest"] = chest.ToJson();
        }

        return data;
    }

    /// <summary>A wished draw has the booster that it names and no other.</summary>
    private bool Uses(DrawWish booster, bool isActive) => _wish is null ? isActive : _wish == booster;

    private int Mark(int number)
    {
        _card.Drawn.Add(number);
        state.Ranking.Stars += _card.Numbers.Contains(number) ? Ranking.StarsOfMark : 0;
        return number;
    }

    private int Pick(bool isSure)
    {
        var isMiss = _wish is null ? !isSure && random.NextDouble() >= HitChance : _wish == DrawWish.Miss;
        return isMiss && Any(_card.Blanks()) is { } blank
            ? blank
            : _card.Numbers[Wished() ?? Any(_card.OpenPositions())!.Value];
    }

    private int? Wished() => _wish switch
    {
        null => null,
        DrawWish.ChestCoins => ChestOf(Chest.Coins),
        DrawWish.ChestBalls => ChestOf(Chest.Balls),
        DrawWish.ChestExtra => ChestOf(Chest.Extra),
        DrawWish.Line => Any(_card.PlainPositions().Where(CompletesLine)),
        _ => Any(_card.PlainPositions().Where(position => !CompletesLine(position))),
    };

    private int? ChestOf(string kind) => Any(_card.Chests
        .Where(chest => chest.Kind == kind && !_card.IsMarked(chest.Position)).Select(chest => chest.Position));

    private bool CompletesLine(int position) =>
        Card.Lines.Any(line => line.All(other => other == position || _card.IsMarked(other)));

    private int? Any(IEnumerable<int> choices) =>
        choices.ToArray() is { Length: > 0 } all ? all[random.Next(all.Length)] : null;
}
