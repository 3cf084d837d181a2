using System.Text.Json.Nodes;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>One ball, with what the boosters add to it.</summary>
public sealed class Draw(BingoState state, DateTimeOffset now, Random random)
{
    /// <summary>
    /// More than the card's share of the numbers, so that a card takes some twenty-five balls and not forty.
    /// </summary>
    private const double HitChance = 0.55;

    private const double PowerChestChance = 0.35;

    private readonly Card card = state.Card;
    private readonly DrawWish? wish = state.Wish;

    /// <summary>Spends a ball. The card has no complete line, so it has open cells.</summary>
    public JsonObject Play()
    {
        state.Wish = null;
        state.Balls--;
        card.Draws++;
        var number = Mark(Pick(isSure: state.PowerBalls > 0));
        var data = new JsonObject { ["ball"] = number, ["ball_left"] = state.Balls, ["spin_count"] = card.Draws };
        if (Uses(DrawWish.Power, state.PowerBalls > 0))
        {
            state.PowerBalls = Math.Max(0, state.PowerBalls - 1);
            card.PowerMarks.Add(number);
            data["ball_hit"] = number;
        }

        data["power_balls"] = state.PowerBalls;
        // The client shows nothing of a draw after its bingo.
        if (!card.HasBingo() && Uses(DrawWish.Second, now < state.SecondBallsEnd))
        {
            data["ball_2th"] = Mark(Pick(isSure: false));
        }

        if (!card.HasBingo()
            && Uses(DrawWish.PowerChest, now < state.PowerChestsEnd && random.NextDouble() < PowerChestChance)
            && Any(card.PlainPositions()) is { } position)
        {
            var chest = Chest.Fill(position, Chest.Kinds[random.Next(Chest.Kinds.Count)], state.Dollar, random);
            card.Chests.Add(chest);
            data["power_chest"] = chest.ToJson();
        }

        return data;
    }

    /// <summary>A wished draw has the booster that it names and no other.</summary>
    private bool Uses(DrawWish booster, bool isActive) => wish is null ? isActive : wish == booster;

    private int Mark(int number)
    {
        card.Drawn.Add(number);
        state.Ranking.Stars += card.Numbers.Contains(number) ? Ranking.StarsOfMark : 0;
        return number;
    }

    private int Pick(bool isSure)
    {
        var isMiss = wish is null ? !isSure && random.NextDouble() >= HitChance : wish == DrawWish.Miss;
        return isMiss && Any(card.Blanks()) is { } blank
            ? blank
            : card.Numbers[Wished() ?? Any(card.OpenPositions())!.Value];
    }

    private int? Wished() => wish switch
    {
        null => null,
        DrawWish.ChestCoins => ChestOf(Chest.Coins),
        DrawWish.ChestBalls => ChestOf(Chest.Balls),
        DrawWish.ChestExtra => ChestOf(Chest.Extra),
        DrawWish.Line => Any(card.PlainPositions().Where(CompletesLine)),
        _ => Any(card.PlainPositions().Where(position => !CompletesLine(position))),
    };

    private int? ChestOf(string kind) => Any(card.Chests
        .Where(chest => chest.Kind == kind && !card.IsMarked(chest.Position)).Select(chest => chest.Position));

    private bool CompletesLine(int position) =>
        Card.Lines.Any(line => line.All(other => other == position || card.IsMarked(other)));

    private int? Any(IEnumerable<int> choices) =>
        choices.ToArray() is { Length: > 0 } all ? all[random.Next(all.Length)] : null;
}
