/*
 * Tests the stored map record of a machine, the rows of its letter game and the motion of its
 * strips. The record's current point follows from the number of coins in its map; Advance adds to
 * the map, SaveDataOnExit stores the record, and TakeOver replaces it with the server's. The
 * strips are stepped by hand in simulated time.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav.vovafravo;

namespace Rovav.Game.Tests.Machines;

public sealed class VovaFravoTests : GameTest
{
    /// <summary>
    /// The point is the number of coins plus one, so three coins give 4. One bad entry drops the
    /// whole map, and so does a map of 25, which a finished round never leaves behind.
    /// </summary>
    [Theory]
    [InlineData("[5,\"6\",7]", 4)]
    [InlineData("", 1)]
    [InlineData("[5,", 1)]
    [InlineData("{}", 1)]
    [InlineData("[5,null,1.5]", 1)]
    [InlineData("[1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1]", 1)]
    public void A_stored_map_is_read_or_dropped(string stored, int point)
    {
        Settings.SetString("VovaFravoMapCoins", stored);

        Assert.Equal(point, NewRecord().GetCurrentPoint());
    }

    [Fact]
    public void The_record_outlives_a_visit_and_starts_again_after_the_last_point()
    {
        // Each turn is a visit of its own. The new record must find the next point and a count of
        // 0, although 305 was set before Advance.
        for (int point = 1; point <= 25; point++)
        {
            var record = NewRecord();
            Assert.Equal((point, point, 0), (record.GetCurrentPoint(), record.position, record.current_count));
            (record.current_count, record.average_bet) = (305, 40_000);
            record.Advance(100);
            record.SaveDataOnExit();
        }

        var again = NewRecord();
        // The position runs on to 26 while the point starts again at 1 with an empty map.
        Assert.Equal((1, 26, 0), (again.GetCurrentPoint(), again.position, again.average_bet));
        Assert.Equal("", Settings.GetString("VovaFravoMapCoins"));
    }

    [Fact]
    public void The_servers_progress_replaces_that_of_the_device()
    {
        var record = NewRecord();
        record.Advance(100);
        record.current_count = 7;

        // Without a reply the device's own progress stays as it is.
        record.TakeOver(null);
        Assert.Equal((2, 7), (record.GetCurrentPoint(), record.current_count));

        record.TakeOver(
            JsonNode.Parse(
                """{"collected_scatters":12,"position":29,"avg_bets":30000,"spin_count":4,"map_coins":[1,2,3]}"""));
        Assert.Equal((4, 29, 12, 30_000),
            (record.GetCurrentPoint(), record.position, record.current_count, record.GetAvarageBet()));
    }

    [Fact]
    public void Broken_rows_of_the_letter_game_keep_their_columns()
    {
        int[][] rows = VovaFravoThemeController.GetItemIDs(
            JsonNode.Parse("""[["G","R","A","N","D"],[],[5,"x","3"],null]""")!.AsArray());

        // Letters become 18 to 22. An empty row is filled with 14, but a missing cell, an
        // unreadable one or a missing row with 23, which makes five full rows.
        Assert.Equal([[18, 19, 20, 21, 22], [14, 14, 14, 14, 14], [17, 23, 16, 23, 23], [23, 23, 23, 23, 23],
            [23, 23, 23, 23, 23]], rows);
    }

    [Theory]
    [InlineData(10, 2, 5)]
    [InlineData(7, 1)]
    [InlineData(10)]
    [InlineData(0, 3)]
    public void Strips_stop_on_their_number_with_the_smallest_first(params int[] numbers)
    {
        // The strips share this dictionary, through which the order of their stops can be settled.
        var leaders = new Dictionary<int, StripMotion>();
        var running = numbers.ToDictionary(number => number, number => new StripMotion(number, leaders));
        var stopped = new List<int>();
        for (float time = 0; running.Count > 0; time += StripMotion.StepSeconds)
        {
            Assert.True(time < 25, "A strip never stops.");
            // The copy lets the loop remove stopped strips while it walks through them.
            foreach (var (number, strip) in running.ToArray())
            {
                strip.Step();
                if (strip.isStop)
                {
                    // No strip may stop before about six seconds, and it must then rest exactly at
                    // 0.
                    Assert.True(time > 5.9f && strip.Y == 0);
                    running.Remove(number);
                    stopped.Add(number);
                }
            }
        }

        // A diamond without a number runs at full speed until it may stop, so it has no place in the order.
        Assert.Equal(numbers.Where(number => number > 0).Order(), stopped.Where(number => number > 0));
    }

    private static VovaFravoSpinRecord NewRecord() => new("VovaFravo", 20_000, 300);
}
