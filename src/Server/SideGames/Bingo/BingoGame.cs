using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>
/// Bets earn balls, balls mark a card, and the last card of a level pays. Of what a request tells, only the card's id
/// counts: marks, chests and prizes are the server's own.
/// </summary>
public sealed class BingoGame : SideGame
{
    /// <summary>The meter stops while the player holds so many.</summary>
    private const int FullStock = 20;

    /// <summary>The bets that earn one ball. At this price bingo gives back about a hundredth of them.</summary>
    private const double DollarsPerBall = 0.5;

    /// <summary>A full meter brings so many at least.</summary>
    private const int BallsPerMeter = 3;

    /// <summary>
    /// The client covers the machine when balls come. So however high the bet, the meter takes so many spins, and then
    /// brings all that they have earned.
    /// </summary>
    private const int SpinsPerMeter = 20;

    public override string Name => "bingo";

    public override int UnlockLevel => 5;

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("bingo_information", new(Inform, Changes: true)),
        ("bingo_read_ball", OnCard(ReadBall)),
        ("bingo_open_inbox", OnCard(OpenChest)),
        ("bingo_next_board", OnCard(NextCard)),
        ("bingo_next_level", OnCard(NextLevel)),
        ("bingo_legends_info", WhenOpen(Legends)),
        (Booster.Confirmation, new(Confirm, Changes: true)),
    ];

    public override IEnumerable<Shop.Product> Goods => Booster.All.Select(booster => booster.Product);

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings => BingoSettings.All;

    /// <summary>
    /// The client asks for these after the computer has slept. It keeps its card, whose prizes must stay as it shows them.
    /// </summary>
    public override void Describe(Call call, JsonObject profile) => profile["bingo_boosters"] =
        BingoReplies.AddTimes([], call.Player.StateOf<BingoState>(), call.BoosterTime);

    /// <summary>The profile that follows then counts a prize in the inbox.</summary>
    public override void SignIn(Call call) => Season.Renew(call, call.Player.StateOf<BingoState>());

    public override void Deliver(Call call) =>
        call.Player.StateOf<BingoState>().Ranking.Renew(call, Levels.OneDollar(call.Player));

    public override void Hear(Call call, HeardSpin spin)
    {
        var state = call.Player.StateOf<BingoState>();
        if (state.Id > 0 && (call.Now >= state.SeasonEnds || call.Now >= state.Ranking.Ends))
        {
            // Who only spins hears of a season's end, too, and of his place in the ranking.
            Season.Renew(call, state);
        }

        if (spin.Charge == 0 || state.Balls >= FullStock)
        {
            return;
        }

        var balls = Math.Min(1, spin.Charge / (DollarsPerBall * Levels.OneDollar(call.Player)));
        state.Charge += Math.Min(1.0 / SpinsPerMeter, balls / BallsPerMeter);
        state.EarnedBalls += balls;
        var earned = 0;
        if (state.Charge >= 1)
        {
            earned = Math.Max(BallsPerMeter, (int)state.EarnedBalls);
            state.Charge--;
            state.EarnedBalls = Math.Max(0, state.EarnedBalls - earned);
        }

        state.Balls += earned;
        spin.FirstResult["bingo_info"] = new JsonObject
        {
            ["charging"] = state.Charge,
            ["ball_left"] = state.Balls,
            ["new_balls"] = earned,
        };
    }

    private static Reply Refuse(string message) => Reply.Refusal(ReplyCode.Logical, message);

    private static Reply ReadBall(Call call, BingoState state)
    {
        if (state.Balls < 1 || state.Card.HasBingo() || state.Card.DueChests().Any())
        {
            return Refuse("No ball can be drawn now.");
        }

        var data = new Draw(state, call.BoosterTime, call.Random).Play();
        BingoReplies.AddRanking(data, state, call.Now);
        return Reply.Success(data);
    }

    private static Reply OpenChest(Call call, BingoState state)
    {
        if (Season.OpenChest(state) is not { } chest)
        {
            return Refuse("No chest is due.");
        }

        call.Player.Coins += chest.Of(Chest.Coins);
        return Reply.Success(new JsonObject
        {
            ["coins"] = chest.Of(Chest.Coins),
            ["bingo_balls"] = chest.Of(Chest.Balls),
            ["extra_coins"] = chest.Of(Chest.Extra),
        });
    }

    private static bool IsFinished(Card card) => card.HasBingo() && !card.DueChests().Any();

    private static Reply NextCard(Call call, BingoState state)
    {
        if (!IsFinished(state.Card) || state.IsLastCard())
        {
            return Refuse("The next card isn't due.");
        }

        state.Ranking.Stars += Ranking.StarsOfCard;
        state.Deal(state.Level, state.CardNumber + 1, call.Random);
        return Reply.Success(BingoReplies.NewCard(state, call.Now));
    }

    private static Reply NextLevel(Call call, BingoState state)
    {
        if (!IsFinished(state.Card) || !state.IsLastCard())
        {
            return Refuse("The next level isn't due.");
        }

        var prize = state.Prize();
        call.Player.Coins += prize;
        state.Ranking.Stars += Ranking.StarsOfCard;
        state.Deal(state.Level + 1, 1, call.Random);
        return Reply.Success(
            new JsonObject { ["bingo_wins"] = prize, ["next_bingo"] = BingoReplies.NewCard(state, call.Now) });
    }

    private static Reply Legends(Call call)
    {
        var ranking = call.Player.StateOf<BingoState>().Ranking;
        ranking.Renew(call, Levels.OneDollar(call.Player));
        return Reply.Success(ranking.Describe(call));
    }

    private static Reply Confirm(Call call) => ShopCommands.Credit(call, (order, data) =>
    {
        var state = call.Player.StateOf<BingoState>();
        var booster = Booster.All.Single(booster => booster.Type == order.Type);
        booster.Deliver(state, call.BoosterTime);
        data["bingo_balls"] = booster.Balls;
        BingoReplies.AddStock(data, state, call.BoosterTime);
    });

    /// <summary>Below its level the player gets a card that isn't kept, and no season begins for him.</summary>
    private Reply Inform(Call call)
    {
        var state = IsOpen(call) ? call.Player.StateOf<BingoState>() : new BingoState { Balls = 0 };
        // A locked game takes nothing from the chance that a seed repeats.
        Season.Renew(IsOpen(call) ? call : call with { Random = new Random(0) }, state);
        var data = BingoReplies.Information(state, call.Now);
        BingoReplies.AddStock(data, state, call.BoosterTime);
        return Reply.Success(data);
    }

    /// <summary>After a refusal the client asks for the state again.</summary>
    private Command OnCard(Func<Call, BingoState, Reply> answer) => WhenOpen(call =>
    {
        var state = call.Player.StateOf<BingoState>();
        if (call.Now >= state.SeasonEnds || call.Data.Int("bingo_id") != state.Id)
        {
            return Refuse("This card is out of date.");
        }

        state.Ranking.Renew(call, state.Dollar);
        return answer(call, state);
    });
}
