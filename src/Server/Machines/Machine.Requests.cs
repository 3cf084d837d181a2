namespace Rovav.Server.Machines;

// The way of a request to the rules and into the books is the same for every machine.
public partial class Machine
{
    /// <summary>How often a last free spin is drawn for a win, should a machine's rules never let it have one.</summary>
    private const int MostLastSpins = 1_000;

    private readonly Lazy<WishList> _wishes;

    /// <summary>The outcomes that a play script may ask for.</summary>
    public IReadOnlyList<Wish> Wishes => _wishes.Value.All;

    /// <summary>Answers <c>rovav_spin</c>.</summary>
    public MachineReply Spin(MachineState state, SpinRequest request, Random random) =>
        Play(state, request, random) switch
        {
            null when request.IsFreeSpin => MachineReply.Refuse(state, "There is no such free game."),
            null => MachineReply.Refuse(state, "A free game is still to be played."),
            { Wish: { Failure: { } failure } report } => MachineReply.Refuse(state, failure) with { Wish = report },
            var spin => Answer(spin),
        };

    /// <summary>The reply to a spin that has been played.</summary>
    public MachineReply Answer(PlayedSpin spin) =>
        new(WithSettled(Write(spin), spin.Settled), spin.State, spin.Charge, spin.Credit)
        {
            Bet = spin.Round.Bet,
            Wish = spin.Wish,
        };

    /// <summary>Plays a spin without writing the reply; null when nothing entitles the player to it.</summary>
    public PlayedSpin? Play(MachineState state, SpinRequest request, Random random)
    {
        if (Begin(state, request, random) is not { } round)
        {
            return null;
        }

        if (round.IsPaidFor)
        {
            round = round with { State = Jackpots.Grow(round.State with { Answers = [] }, round.Bet) };
        }

        return request.Outcome is { } name ? PlayWished(name, round)
            : request.TestData is { } conditions ? Meet(TestConditions.AsWish(conditions, Data), round) ?? Deal(round)
            : Deal(round);
    }

    /// <summary>Answers <c>rovav_theme_api</c> and <c>collect_theme_bonus</c>.</summary>
    public MachineReply Act(MachineState state, ActionRequest action, Random random)
    {
        var reply = PlayAction(state, action, random);
        if (reply is null)
        {
            return state.Answers.TryGetValue(action.Name, out var answer)
                ? new(answer.DeepClone().AsObject(), state)
                : MachineReply.Refuse(state, "No such action is due.");
        }

        if (reply.Code != 0)
        {
            return reply;
        }

        if (action.Outcome is { } name && _wishes.Value.Find(name) is { } wish && wish.Action == action.Name)
        {
            for (var draws = 1; !wish.IsAnswered(reply.Data); draws++)
            {
                if (draws == WishList.MaxDraws)
                {
                    var failure = $"{Name} never answers {action.Name} with {name}.";
                    return MachineReply.Refuse(state, failure) with { Wish = new(name, WishState.Failed, failure) };
                }

                reply = PlayAction(state, action, random)!;
            }

            reply = reply with { Wish = new(name, WishState.Met) };
        }

        var answers = reply.State.Answers.SetItem(action.Name, reply.Data.DeepClone().AsObject());
        return reply with { State = reply.State with { Answers = answers } };
    }

    /// <summary>Answers <c>collect_spin_coins</c> for a free game ("freespin") or a series ("respin").</summary>
    public MachineReply Collect(MachineState state, string spinType, int id)
    {
        var paid = spinType == "respin" ? Books.CollectSeries(state, id) : Books.CollectFreeGames(state, id);
        return paid is var (next, coins)
            ? new(new JsonObject { ["coins"] = coins }, next, Credit: coins)
            : MachineReply.Refuse(state, "There is nothing to collect.");
    }

    /// <summary>
    /// Answers <c>rovav_leave</c>: what the player has won and won't be shown again is his at once, not only when he comes
    /// back.
    /// </summary>
    /// <param name="series">
    /// The one that his client will show him then, 0 for none; null when it doesn't tell. He has never seen another one,
    /// since its reply was late.
    /// </param>
    public MachineReply Leave(MachineState state, int? series)
    {
        var (next, coins) = Settle(state);
        if (series is not null && next.Series is { } open && open.Id != series
            && Books.CollectSeries(next, open.Id) is var (paid, unseen))
        {
            (next, coins) = (paid, coins + unseen);
        }

        return new(WithSettled([], coins), next, Credit: coins);
    }

    /// <summary>Answers <c>rovav_feature_game</c>: the player picks how many free spins he gets.</summary>
    public MachineReply Choose(MachineState state, int freeSpinId, int pick)
    {
        if (Data.FreeSpinChoices.Length == 0 || state.FindFreeGame(freeSpinId) is not { } game)
        {
            return MachineReply.Refuse(state, "There is no such choice.");
        }

        // A second pick is answered with what the first one gave.
        if (game.Choices > 0)
        {
            game = game.Chosen(Data.FreeSpinChoices.Contains(pick) ? pick : Data.FreeSpinChoices[0]);
        }

        return new(new JsonObject { ["free_spin_count"] = game.Count }, state.With(game));
    }

    private static JsonObject WithSettled(JsonObject reply, long coins)
    {
        if (coins > 0)
        {
            reply["settled_coins"] = coins;
        }

        return reply;
    }

    private PlayedSpin PlayWished(string name, Round round)
    {
        if (_wishes.Value.Find(name) is not { } wish)
        {
            return Fail($"{Name} has no outcome {name}, only {string.Join(", ", Wishes.Select(each => each.Name))}.");
        }

        if (round.SelectedBet < wish.LeastBet)
        {
            return Fail($"The outcome {name} needs a bet of {wish.LeastBet} on {Name}, not {round.SelectedBet}.");
        }

        if (_wishes.Value.DueFor(wish, round.Game is not null) is not { } due)
        {
            return Deal(round);
        }

        return Meet(due, round) is { } spin
            ? spin with { Wish = due.Name == name ? Met(spin) : null }
            : Fail($"The outcome {due.Name} doesn't come on {Name} in {WishList.MaxDraws} spins.");

        WishReport Met(PlayedSpin spin) => new(name, WishState.Met)
        {
            Jackpots = [.. spin.Outcome.AllJackpots],
            SeriesId = spin.SeriesId,
        };

        PlayedSpin Fail(string failure) => Deal(round) with { Wish = new(name, WishState.Failed, failure) };
    }

    private PlayedSpin? Meet(Wish wish, Round round)
    {
        var state = wish.Prepare?.Invoke(round.State, round.SelectedBet) ?? round.State;
        round = round with { Wish = wish, State = state, Game = state.FindFreeGame(round.Game?.Id) };
        return WishList.Draw(round, Draw) is { } outcome ? Record(outcome, round) : null;
    }

    private PlayedSpin Deal(Round round)
    {
        var spin = Record(Draw(round), round);
        for (var draws = 1; EndsWithNothing(spin) && draws < MostLastSpins; draws++)
        {
            spin = Record(Draw(round), round);
        }

        return spin;
    }

    /// <summary>Nobody who has waited for a free game goes home with nothing: its last spin wins if no other did.</summary>
    private static bool EndsWithNothing(PlayedSpin spin) =>
        spin.Credit == 0 && spin.State.FindFreeGame(spin.Round.Game?.Id) is { IsFinished: true, Wins: 0 };

    private PlayedSpin Record(Outcome outcome, Round round)
    {
        var spin = Books.Record(outcome, round, Data.Series?.Payment ?? SeriesPayment.Collect);
        foreach (var win in outcome.AllJackpots)
        {
            spin = spin with { State = Jackpots.Reset(spin.State, win.Tier, round.SelectedBet) };
        }

        return spin;
    }
}
