using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Bingo;
using Rovav.Server.SideGames.Collection;
using Rovav.Server.SideGames.Quest;
using Rovav.Server.SideGames.DailyTasks;
using Rovav.Server.SideGames.LevelUpBombs;
using Xunit.Abstractions;

namespace Rovav.Server.Tests;

/// <summary>
/// What bets bring back beside the machine's own wins, on the best of days: levels pay double, and experience counts
/// double. The clock stands still, so that gifts by the hour, by the day and by the quest don't count.
/// </summary>
public class EconomyTests(ITestOutputHelper output)
{
    /// <summary>The highest return that a machine may have.</summary>
    private const double BestMachine = 0.96;

    /// <summary>From here on a player gains levels for months.</summary>
    private const int EndlessLevel = 40;

    /// <summary>With so many, other seeds change the result by less than a thousandth.</summary>
    private const int Players = 40;

    [Theory]
    [InlineData(5, 0)]
    [InlineData(10, 1)]
    [InlineData(15, 0.05)]
    [InlineData(15, 1)]
    [InlineData(40, 0)]
    [InlineData(40, 1)]
    [InlineData(100, 0.05)]
    [InlineData(400, 1)]
    public void Machines_and_side_games_together_give_back_less_than_is_bet(int level, double shareOfHighestBet)
    {
        var bet = Math.Max(10_000, (long)(shareOfHighestBet * BetTables.Highest(level)));
        var players = new Regular[Players];
        Parallel.For(0, Players, seed => players[seed] = Regular.Play(level, seed, bet));
        var bets = players.Sum(player => player.Bets);

        // What the first levels bring comes once in a player's life.
        var total = players.SelectMany(player => player.Won)
            .Where(part => part.Key != "levels" || level >= EndlessLevel)
            .GroupBy(part => part.Key, part => part.Value)
            .ToDictionary(part => part.Key, part => part.Sum() / bets);
        output.WriteLine($"level {level}, bet {bet}: {total.Values.Sum():P2}; "
            + string.Join(", ", total.Select(part => $"{part.Key} {part.Value:P2}")));
        Assert.InRange(BestMachine + total.Values.Sum(), BestMachine, 1);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(50)]
    [InlineData(1000)]
    public void No_bet_rushes_through_the_levels(int level)
    {
        var player = new Player { Level = level };
        for (var spin = 0; spin < 300; spin++)
        {
            Levels.Gain(player, BetTables.Highest(player.Level), 1);
        }

        Assert.InRange(player.Level - level, 6, 10);
    }

    /// <summary>Plays at one level and takes whatever his bets have earned.</summary>
    private sealed class Regular(AccountStore accounts, int level, int seed)
    {
        private const int MostSpins = 20_000;

        /// <summary>The spins after which he next looks after his balls and cards.</summary>
        private const int TurnSpins = 20;

        /// <summary>What he bets in all. It is enough for his first albums and for a round of the quest.</summary>
        private const int Dollars = 540;

        private static readonly ServerOptions Options = new()
        {
            CipherKey = "",
            SideGames = SideGameSet.Only("bingo", "collection", "dailytasks", "levelupbombs", "quest"),
        };

        /// <summary>After so many levels he goes back, so that his bet still fits.</summary>
        private readonly int _levels = level < EndlessLevel ? 1 : 40;

        private readonly Player _player = new() { Level = level, Created = DateTimeOffset.UnixEpoch };
        private readonly Random _random = new(seed);
        private double _questBets;

        /// <summary>What he has bet in all.</summary>
        public long Bets { get; private set; }

        /// <summary>What each source has paid him.</summary>
        public Dictionary<string, double> Won { get; } = [];

        private BingoState Bingo => _player.StateOf<BingoState>();

        private DailyTaskState DailyTasks => _player.StateOf<DailyTaskState>();

        private TestCall Calls => new(_player, Options, _random, accounts);

        public static Regular Play(int level, int seed, long bet)
        {
            using var accounts = new AccountStore(null);
            var player = new Regular(accounts, level, seed);
            player.Play(bet);
            return player;
        }

        private void Play(long bet)
        {
            Ask("bingo_information", []);
            Ask("mission_info", []);
            Bingo.Balls = 0;

            // The quest's first round comes once in two weeks.
            new Voyage(CallOf("", [])).Renew().GoTo(Stage.Count);

            // The first super tasks, which pay more, come once in three days.
            DailyTasks.SupersDone = 2;
            DailyTaskCalendar.DealSuper(CallOf("", []), DailyTasks);
            Options.SideGames.SignIn(CallOf("login", []));
            for (var spin = 0; spin < MostSpins && Bets < Dollars * Economy.Levels.PlainDollar(_player); spin++)
            {
                Bets += bet;
                _player.Spins++;
                BetTables.Note(_player, bet);
                var before = _player.Level;
                var levelUp = Count("levels", () => Economy.Levels.Gain(_player, bet, boost: 2));
                var plainReward = (long?)levelUp?["rewards"] ?? 0;
                var reply = new JsonObject { ["total_wins"] = bet };
                if (levelUp is not null)
                {
                    reply["level_up_info"] = levelUp;
                }

                var heard = new HeardSpin("VederErud", bet, before, reply);
                Count("cards", () => Options.SideGames.Hear(CallOf("rovav_spin", []), heard));
                var raise = ((long?)levelUp?["rewards"] ?? 0) - plainReward;
                (Won["cards"], Won["levels"]) = (Won["cards"] - raise, Won["levels"] + raise);
                Count("quest", () => FinishMachines(bet));
                Count("tasks", ClaimTasks);
                if (spin % TurnSpins == 0)
                {
                    Count("bingo", PlayBingo);
                    SpendCards();
                }

                if (_player.Level >= level + _levels)
                {
                    _player.Level -= _levels;
                    _player.StateOf<LevelUpBombsState>().StartLevel -= _levels;
                }
            }
        }

        private void PlayBingo()
        {
            while (Bingo.Balls > 0 || Bingo.Card.HasBingo())
            {
                var command = Bingo.Card.DueChests().Any() ? "bingo_open_inbox"
                    : !Bingo.Card.HasBingo() ? "bingo_read_ball"
                    : Bingo.IsLastCard() ? "bingo_next_level" : "bingo_next_board";
                Ask(command, new() { ["bingo_id"] = Bingo.Id });
            }
        }

        /// <summary>No machine's tasks can be done with fewer bets than its stake.</summary>
        private void FinishMachines(long bet)
        {
            if (!Options.SideGames.Games.OfType<QuestGame>().Single().IsOpen(CallOf("rovav_spin", [])))
            {
                return;
            }

            var voyage = new Voyage(CallOf("rovav_spin", [])).Renew();
            voyage.State.Difficulty = Difficulty.Easy;
            _questBets += bet;
            if (_questBets >= voyage.State.CurrentStage().Stake * voyage.State.Dollar)
            {
                _questBets = 0;
                voyage.FinishMachine();
                if (voyage.State.DueBoxDollars > 0)
                {
                    Ask("collect_fronts_bonus", new() { ["action"] = "COLLECT_QUEST_BONUS" });
                }

                // The map tells the next machine's terms at the player's present level.
                Ask("get_quest_information", []);
            }
        }

        /// <summary>Those of the day pay once a day, so only the endless ones count.</summary>
        private void ClaimTasks()
        {
            if (DailyTasks.Super!.Seen >= DailyTasks.Super.Target)
            {
                var claim = new JsonObject
                {
                    ["super_task_id"] = DailyTasks.Super.Id,
                    ["mission_id"] = DailyTasks.SeasonId,
                };
                Ask("mission_super_task_finished", claim);
            }
        }

        private void SpendCards()
        {
            const int price = 80;
            var shelf = _player.StateOf<CardShelf>();
            if (shelf.TopSpins > 0)
            {
                Count("cards", () => Ask("luck_card_top_all", []));
            }

            var offer = new JsonArray();
            var value = 0;
            foreach (var card in Album.AllCards.Where(card => shelf.CopiesOf(card) > 1 && value < price))
            {
                var copies = Math.Min(shelf.CopiesOf(card) - 1, (price - value + card.Value - 1) / card.Value);
                offer.Add(new JsonArray(card.AlbumId, card.Id, copies));
                value += copies * card.Value;
            }

            if (value >= price)
            {
                Count("cards", () => Ask("luck_card_exchange", new() { ["stars"] = price, ["cards"] = offer }));
            }
        }

        private void Ask(string command, JsonObject data) => Calls.Ask(command, data);

        private Call CallOf(string command, JsonObject data) => Calls.Of(command, data);

        private void Count(string source, Action step) => Count(source, () =>
        {
            step();
            return 0;
        });

        private T Count<T>(string source, Func<T> step)
        {
            var before = _player.Coins;
            var result = step();
            Won[source] = Won.GetValueOrDefault(source) + _player.Coins - before;
            return result;
        }
    }
}
