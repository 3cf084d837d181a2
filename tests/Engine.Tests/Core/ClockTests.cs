/*
 * Checks how game time, real time and the date move with frames and with the computer's clock.
 * Loop.Frame takes seconds and moves all three on, SetWallClock sets the date outright, and
 * FollowWallClock lets it catch up with a clock that may have been put forward or back.
 */
namespace Rovav.Engine.Tests.Core;

public sealed class ClockTests : EngineTest
{
    [Fact]
    public void Game_time_has_a_scale_real_time_and_dates_have_none()
    {
        var start = Time.UtcNow;
        Time.Scale = 2;
        Loop.Frame(30);
        // 30 real seconds at a scale of 2 are 60 in the game. The 3600 that follow at a scale of 0
        // reach only real time and the date.
        Assert.Equal((60, 30), (Time.Now, Time.RealNow));
        Time.Scale = 0;
        Loop.Frame(3600);
        Assert.Equal((60, 3630), (Time.Now, Time.RealNow));
        Assert.Equal(TimeSpan.FromSeconds(3630), Time.UtcNow - start);
    }

    [Fact]
    public void Dates_are_utc_and_go_on_from_the_wall_clock()
    {
        Loop.Frame(5);
        Time.SetWallClock(new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        Assert.Equal(1893456000, Time.UnixSeconds);
        Loop.Frame(1.5);
        Assert.Equal(1893456001.5, Time.UnixSeconds);
        Assert.Equal(DateTimeKind.Utc, Time.UtcNow.Kind);
    }

    /// <param name="hours">What the computer's clock shows after each further hour, from the start on.</param>
    /// <param name="expected">What the game then counts.</param>
    [Theory]
    [InlineData(new double[] { 1, 2, 50, 51 }, new double[] { 1, 2, 50, 51 })]
    [InlineData(new double[] { 1, -478, -477, 7 }, new double[] { 1, 2, 3, 7 })]
    [InlineData(new double[] { 1, -478, -469, -468 }, new double[] { 1, 2, 11, 12 })]
    public void The_game_catches_up_with_the_clock_but_never_turns_back(double[] hours, double[] expected)
    {
        var start = Time.UtcNow;
        Time.SetWallClock(start);
        // In the third row the game stands at 2 hours when the clock falls to -478. From there to
        // -469 the clock goes on by 9, so the game counts 2 + 9 = 11, although the clock is still
        // far behind it.
        Assert.Equal(expected, hours.Select(hour =>
        {
            Loop.Frame(3600);
            Time.FollowWallClock(start.AddHours(hour));
            return (Time.UtcNow - start).TotalHours;
        }));
    }

    [Fact]
    public void The_clock_tells_how_far_it_has_leapt()
    {
        var start = Time.UtcNow;
        // The first 59 seconds add nothing, and neither does the way back to -9000, so 60 + 60 +
        // 2000 = 2120 remain.
        foreach (double seconds in (double[])[59, 119, 179, -9000, -7000])
        {
            Time.FollowWallClock(start.AddSeconds(seconds));
        }
        // Twice by a minute, and by 2000 seconds after it was put back.
        Assert.Equal(2120, Time.Leapt);
    }
}
