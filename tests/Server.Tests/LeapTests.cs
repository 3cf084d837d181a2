using System.Globalization;
using Rovav.Server.Accounts;

namespace Rovav.Server.Tests;

/// <summary>What the accounts keep from before a leap of the clock, whatever follows it.</summary>
public sealed class LeapTests
{
    private static readonly DateTimeOffset Origin = new(2026, 1, 1, 18, 0, 0, TimeSpan.Zero);

    /// <param name="history">The days that the clock shows at each start. At the last one it is right again.</param>
    /// <param name="expected">The start whose state comes back then; null when nothing may.</param>
    [Theory]
    // A year or a month ahead for a week, with a start each day.
    [InlineData("0 365 366.1 367.2 368.3 369.4 370.5 371.6 372.7 8", "0")]
    [InlineData("0 31 32.1 33.2 34.3 35.4 36.5 37.6 38.7 8", "0")]
    // After pauses that were longer.
    [InlineData("0 400 402 404 770 771.1 772.2 773.3 774.4 775.5 776.6 412", "404")]
    [InlineData("0 30 32 70 72 110 112 150 152 190 192 230 232 244 245.1 246.2 247.3 248.4 249.5 250.6 239", "232")]
    // In two steps.
    [InlineData("0 20 385 386.1 387.2 388.3 389.4 390.5 391.6 7.5", "0")]
    // For the second time.
    [InlineData("0 365 366.1 367.2 368.3 369.4 370.5 371.6 7 9 11 13 44 45.1 46.2 47.3 48.4 49.5 50.6 20", "13")]
    // It was right, and is behind now.
    [InlineData("0 30 31.1 32.2 33.3 34.4 35.5 36.6 37.7 38.8 39.9 41 42.1 43.2 44.3 45.4 46.5 47.6 48.7 10", null)]
    [InlineData("0 1.1 2.2 3.3 4.4 5.5 6.6 7.7 8.8 9.9 11 12.1 13.2 14.3 3", null)]
    public void TheStateFromBeforeTheLongestLeapStays(string history, string? expected)
    {
        using var accounts = new AccountStore(null);
        var (player, other) = (accounts.Create(new Player()), accounts.Create(new Player()));
        Detour? detour = null;
        foreach (var (index, day) in history.Split(' ').Index())
        {
            OwnTime.Follow(other, Origin.AddDays(500 * index), accounts, out _);
            OwnTime.Follow(player, DayOf(day), accounts, out detour);
            player.Email = day;
        }

        Assert.Equal(expected, detour?.Before.Email);

        static DateTimeOffset DayOf(string day) => Origin.AddDays(double.Parse(day, CultureInfo.InvariantCulture));
    }
}
