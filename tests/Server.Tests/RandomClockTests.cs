/*
 * Checks that the time a player gets from the server can be relied on while his computer's clock
 * cannot. The test keeps its own model beside the computer: the right time, the error and zone of
 * its clock, and the boost seconds that should be left. Each step lives through one random event
 * with LiveAsync, which moves model and computer together, and then LookAsync asks the server and
 * compares. Both cases forbid his time to run back or to skip a date; with a right clock each new
 * date must also match the one shown.
 */
using System.Globalization;

namespace Rovav.Server.Tests;

/// <summary>
/// Weeks of a player's life, drawn by lot: he plays, sleeps, closes the game, flies, and his clock is put right. With
/// SEED=7 the life is that one.
/// </summary>
public sealed class RandomClockTests : IAsyncLifetime
{
    private const int Steps = 100;

    /// <summary>
    /// Only plain digits are taken; with SEED unset or signed, a seed below a million is drawn, and
    /// Check prints it so that a failed life can be repeated.
    /// </summary>
    private readonly int _seed = int.TryParse(
        Environment.GetEnvironmentVariable("SEED"), NumberStyles.None, CultureInfo.InvariantCulture, out var seed)
            ? seed
            : Random.Shared.Next(1_000_000);

    private readonly Random _random;
    private readonly Computer _computer = new();
    private readonly List<string> _life = [];

    /// <summary>The right time.</summary>
    private DateTimeOffset _now = new(2027, 1, 4, 19, 0, 0, TimeSpan.Zero);

    private TimeSpan _error;
    private TimeSpan _zone;
    private double _boost;

    /// <summary>What the computer's clock shows.</summary>
    private DateTimeOffset Clock => (_now + _error).ToOffset(_zone);

    public RandomClockTests() => _random = new(_seed);

    public Task InitializeAsync() => ReturnAsync();

    public Task DisposeAsync() => _computer.DisposeAsync().AsTask();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task His_time_can_be_relied_on(bool hasWrongClock)
    {
        var (latest, date, leaps, days) = (await LookAsync(), _computer.Clock.Date, 0, 0);
        var begin = _now.Date;
        for (var step = 0; step < Steps; step++)
        {
            if (hasWrongClock && _random.Next(8) == 0)
            {
                leaps++;
                // Whole hours, since integers are divided: -799 / 29 gives -27. One time in three
                // the error is taken away. Pass hands the change to the computer, which is why the
                // line below says "will be".
                _error = _random.Next(3) == 0 ? default : TimeSpan.FromHours(_random.Next(-800, 800) / _random.Next(1, 30));
                _zone = TimeSpan.FromHours(_random.Next(-10, 13));
                Tell($"the clock will be {_error} ahead in {_zone}");
            }

            await LiveAsync();
            var own = await LookAsync();
            Check(own >= latest, $"his time runs back from {latest} to {own}");
            var isNew = own.Date > latest.Date;
            Check(own.Date <= latest.Date.AddDays(1), $"{latest} is followed by {own}");
            days += isNew ? 1 : 0;
            if (!hasWrongClock)
            {
                // He may be ahead of a corrected clock, which then shows a date for the second time.
                var dates = new[] { _computer.Clock.Date, _computer.Clock.AddMinutes(1).Date };
                Check(isNew ? dates[1] > date : dates[0] <= date, $"{latest} is followed by {own}");
                // At 23:59:30 on the 5th he may already be at the 6th: dates holds both, and the
                // 6th is kept. A minute is enough, as corrections leave this clock at most 50
                // seconds behind.
                date = isNew ? dates.First(shown => shown > date) : date;
            }

            latest = own;
        }

        // Each leap of the clock may bring him one date more than the right time does, and one is
        // granted besides.
        Check(days <= (_now.Date - begin).Days + leaps + 1, $"{days} days have passed for him");
    }

    private async Task LiveAsync()
    {
        switch (_random.Next(10))
        {
            case < 5:
                var minutes = _random.Next(1, 50);
                Tell($"plays for {minutes} minutes");
                Pass(TimeSpan.FromMinutes(minutes), isAwake: true);
                break;
            case 5:
                Pass(TimeSpan.FromHours(_random.Next(1, 60)), isAwake: false);
                Tell("has slept with the game open");
                break;
            case 6 or 7:
                // A clock less than a minute behind goes forward, any other goes back, so a right
                // one swings between 0 and -50 seconds.
                _error += TimeSpan.FromSeconds(_error.TotalMinutes is > -1 and < 0 ? 50 : -50);
                Pass(TimeSpan.FromSeconds(5), isAwake: true);
                Tell("has a corrected clock");
                break;
            default:
                Pass(TimeSpan.FromHours(_random.Next(1, 30) * (_random.Next(5) == 0 ? 20 : 1)), isAwake: false);
                _computer.Uptime = TimeSpan.FromMinutes(_random.Next(100_000));
                await ReturnAsync();
                break;
        }
    }

    /// <summary>
    /// Sleep moves only the clock: uptime and boost count waking time alone.
    /// </summary>
    private void Pass(TimeSpan time, bool isAwake)
    {
        _now += time;
        _computer.Clock = Clock;
        _computer.Uptime += isAwake ? time : TimeSpan.Zero;
        _boost -= isAwake ? time.TotalSeconds : 0;
    }

    private async Task ReturnAsync()
    {
        await _computer.StartAsync(Clock);
        _computer.Give("boost 30");
        _boost = 30 * 60;
        Tell("has started the game");
    }

    /// <returns>His own time.</returns>
    private async Task<DateTime> LookAsync()
    {
        var person = (await _computer.Client.GetAsync("get_profile"))["personal_info"]!;
        var own = DateTime.Parse((string)person["server_time"]!, CultureInfo.InvariantCulture);
        var tasks = (await _computer.Client.GetAsync("mission_info"))["spin_dash"]!;
        Tell($"it is {own}");
        // At 22:30 of his own time, 5,400 seconds must be left.
        Check(Math.Abs((int)tasks["normal_mission_left_seconds"]! - (own.Date.AddDays(1) - own).TotalSeconds) < 2,
            "his errands end at another time than his day");
        Check(Math.Abs((int)person["xp_boost_left_seconds"]! - Math.Max(0, _boost)) < 2, $"of {_boost} s are {person["xp_boost_left_seconds"]} left");
        return own;
    }

    private void Tell(string line) => _life.Add($"{_computer.Clock:yyyy-MM-dd HH:mm:ss} {line}");

    private void Check(bool isRight, string problem) =>
        Assert.True(isRight, $"SEED={_seed}: {problem}\n{string.Join('\n', _life.TakeLast(12))}");
}
