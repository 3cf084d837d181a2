using System.Text.Json.Serialization;

namespace Rovav.Server.Accounts;

/// <summary>
/// The world waits for its player. His own time has the hours of the computer's clock, but a date of its own: however
/// long he was away, and whatever the clock shows, it is at most tomorrow. And it never runs back.
/// </summary>
public sealed record OwnTime
{
    /// <summary>After so many days away, all that goes by the calendar is due. More needn't be counted.</summary>
    private const int DaysPerWeek = 7;

    /// <summary>What a right clock may be put back by between two starts.</summary>
    private static readonly TimeSpan Correction = TimeSpan.FromMinutes(1);

    /// <summary>
    /// When summer time ends or a fast clock is put right, he is ahead of it for so long. When it goes back by more, his
    /// hours are the clock's at once.
    /// </summary>
    private static readonly TimeSpan LongestLead = TimeSpan.FromHours(2);

    /// <summary>His date and hour when he was last here. They know no zones: a flight only sets the clock.</summary>
    public DateTimeOffset Now { get; init; }

    /// <summary>What the computer's clock showed then.</summary>
    public DateTimeOffset Clock { get; init; }

    /// <summary>What lasts minutes ends by this time. It runs evenly, whatever is done to the clock.</summary>
    public DateTimeOffset BoosterTime { get; init; }

    /// <summary>Days that have passed without him and without his own time.</summary>
    public int DaysMissed { get; init; }

    /// <summary>The date by which he gets what comes once a day. It changes at the clock's midnight.</summary>
    [JsonIgnore]
    public DateOnly Today => DateOnly.FromDateTime(Now.DateTime);

    /// <summary>The date by which a week has seven days even for who plays rarely.</summary>
    [JsonIgnore]
    public DateOnly CalendarDay => Today.AddDays(DaysMissed);

    /// <summary>Whole seconds, as the client counts them down.</summary>
    public static long SecondsUntil(DateTimeOffset time, DateTimeOffset now) =>
        Math.Max(0, (long)Math.Ceiling((time - now).TotalSeconds));

    /// <param name="played">
    /// How long he has played since then, by the server's stopwatch; null when he has just come, and only the clock can
    /// tell how long he was away.
    /// </param>
    public OwnTime Follow(DateTimeOffset clock, TimeSpan? played)
    {
        var wall = new DateTimeOffset(clock.DateTime, TimeSpan.Zero);
        if (Now == default)
        {
            return new() { Now = wall, Clock = clock, BoosterTime = wall };
        }

        // The clock as he reads it, since his date may be ahead or behind by whole days.
        var shown = wall.AddDays(Math.Floor((Now.DateTime - Clock.DateTime) / TimeSpan.FromDays(1)));
        var midnights = (shown.Date - Now.Date).Days;
        if (played is null && clock < Clock - Correction)
        {
            // Who comes back earlier than he left has a wrong clock, and it may be any day.
            midnights = 1;
        }
        else if (clock.DateTime < Clock.DateTime - LongestLead || (played is not null && shown > wall && wall >= Now))
        {
            // It was put back, or one that was behind is put right while he plays. His date stays.
            (shown, midnights) = (shown.AddDays(-midnights), 0);
        }

        // What lasts minutes runs out in a night, but not in a leap.
        var passed = played ?? (midnights > 1 ? TimeSpan.Zero : clock - Clock);
        passed = new(Math.Clamp(passed.Ticks, 0, TimeSpan.TicksPerDay));

        // While the clock is behind, the stopwatch counts.
        var measured = played is null ? Now : Now + passed;
        return new()
        {
            Now = midnights > 0 ? new(Now.Date.AddDays(1) + clock.TimeOfDay, TimeSpan.Zero)
                : shown > measured ? shown
                : measured,
            Clock = clock,
            BoosterTime = BoosterTime + passed,
            DaysMissed = DaysMissed + Math.Clamp(midnights - 1, 0, DaysPerWeek),
        };
    }
}
