using System.Globalization;
using Microsoft.Data.Sqlite;
using Rovav.Server.Accounts;
using Rovav.Server.Net;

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
    // It was put right before: once, after a week, and for the second time.
    [InlineData("0 4 369 4.1 6 8 10 12 14 16 17 18 19 20 21 22 23 24 25 26 27 28 29 27", null)]
    [InlineData("0 365 .1 8 9 10 11 12 14", null)]
    [InlineData("0 31 32.1 33.2 34.3 35.4 8 9 10 11 12 13 14 15 16 17 18 19 20 21 22 23 24 25 26 27 28 29 30 31 33", null)]
    [InlineData("0 365 .1 1 2 3 31 3.1 5.1 7.1", null)]
    // Put back too far at first, to within a pause.
    [InlineData("0 30 33 400 5 35", "33")]
    // It is ahead again, and by more.
    [InlineData("0 31 1 2 3 4 5 6 371 7", "6")]
    [InlineData("0 365 1 2 3 4 5 6 406 407.1 408.2 409.3 410.4 411.5 412.6 413.7 14", "6")]
    public void TheStateFromBeforeTheLongestLeapStays(string history, string? expected)
    {
        using var accounts = new AccountStore(null);
        Assert.Equal(expected, Start(accounts, history));
    }

    /// <summary>Accounts that were stored before it was noted which leaps had been put right.</summary>
    [Theory]
    [InlineData("0 365 366.1 367.2", "8", "0")]
    // He left at once: all replies came in the second of the leap.
    [InlineData("0 365.000005", "8", "0")]
    [InlineData("0 365 .1 1 2", "8", null)]
    public void AnOlderFileGoesOn(string history, string day, string? expected)
    {
        var folder = Directory.CreateTempSubdirectory("leaps-").FullName;
        using (var accounts = new AccountStore(folder))
        {
            Start(accounts, history);
        }

        using (var file = new SqliteConnection($"Data Source={folder}/accounts.db;Pooling=False"))
        {
            file.Open();
            using var command = file.CreateCommand();
            command.CommandText = "ALTER TABLE leaps DROP COLUMN back";
            command.ExecuteNonQuery();
        }

        using (var accounts = new AccountStore(folder))
        {
            Assert.Equal(expected, Start(accounts, day));
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Each start is killed once before anything is stored.</summary>
    /// <returns>The start whose state comes back at the last one.</returns>
    private static string? Start(AccountStore accounts, string history)
    {
        var (id, other) = ((accounts.Load(1) ?? accounts.Create(new Player())).Id, new Player { Id = 2 });
        Detour? detour = null;
        foreach (var (index, day) in history.Split(' ').Index())
        {
            var clock = Origin.AddDays(double.Parse(day, CultureInfo.InvariantCulture));
            OwnTime.Follow(other, Origin.AddDays(500 * index), accounts, out _);
            Assert.Throws<IOException>(() => accounts.Atomically<bool>(() => Follow() ? throw new IOException() : false));
            accounts.Atomically(Follow);

            bool Follow()
            {
                var player = accounts.Load(id)!;
                OwnTime.Follow(player, clock, accounts, out detour);
                player.Email = day;
                accounts.Save(player);
                accounts.Remember(id, new Request("spin", default, null, day, ""), Reply.Success(), clock);
                return true;
            }
        }

        return detour?.Before.Email;
    }
}
