namespace Rovav.Server.Machines.Games.VodurudIdariz;

/// <summary>Four bonus reels, each spun until it leads on to the next, and then one turn of the wheel.</summary>
public sealed class ReelFeature(VodurudIdarizData data, JackpotTable jackpots)
{
    private const string Onward = "on";
    private const string Coins = "TB";

    private readonly WeightedTable<string>[] _reels =
        [.. data.BonusReels.Select(reel => new WeightedTable<string>(reel))];
    private readonly WeightedTable<string> _wheel = new(data.Wheel);

    /// <summary>Wishes for jackpots get all prizes alike, or the grand would never come.</summary>
    private readonly WeightedTable<string> _luckyWheel = new(data.Wheel.ToDictionary(prize => prize.Key, _ => 1));

    public Outcome Play(Outcome outcome, Round round)
    {
        var shots = new List<List<(string Type, long Coins)>>();
        foreach (var reel in _reels)
        {
            shots.Add([]);
            while (shots[^1].Count < data.MostPrizes && Draw(reel) is not Onward and var prize)
            {
                shots[^1].Add(Win(prize));
            }
            shots[^1].Add((Coins, 0));
        }
        shots.Add([Win(Draw(round.Wish?.IsLucky == true ? _luckyWheel : _wheel))]);
        return outcome.Featuring("wheel").Writing(reply => reply["wheel_shots"] =
            Json.List(shots, list => Json.List(list, shot => new JsonArray(shot.Type, shot.Coins))));

        // A jackpot comes only once in a feature: the client shows one amount for it, and a win empties its meter.
        string Draw(WeightedTable<string> table)
        {
            var prize = table.Draw(round.Random);
            return outcome.Jackpots.Any(win => win.Tier == prize) ? Draw(table) : prize;
        }

        (string, long) Win(string prize)
        {
            if (int.TryParse(prize, out var bets))
            {
                outcome = outcome.Winning("wheel_tb_wins", bets * round.Bet);
                return (Coins, bets * round.Bet);
            }
            var jackpot = jackpots.Win(prize, round);
            outcome = outcome.Winning(jackpot);
            return (prize, jackpot.Coins);
        }
    }
}
