using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>
/// A task that adds up what each spin brings. This one counts times; <see cref="CoinsTask"/> counts coins.
/// </summary>
public abstract class CountingTask : DailyTask
{
    private long _progress;

    protected CountingTask(JsonNode data, int mission_id)
        : base(data, mission_id) => Keep(Load());

    /// <summary>The series counts the wins of a game that the machine plays within it, such as a performer's.</summary>
    protected static bool IsWithinSeries => IsInOwnGame && Session.SpinResultList is not null;

    /// <summary>The spin belongs to a free game or to one of the machine's own, or is a respin.</summary>
    protected static bool IsUnpaid => Session.IsFreeSpin() || Session.IsInRespin() || IsInOwnGame;

    /// <summary>A free game's wins don't count, and a series counts once, at its end.</summary>
    protected static bool IsWinPutOff =>
        Session.IsFreeSpin() || IsWithinSeries || (Session.IsInRespin() && !Session.IsLastRespin());

    protected static long SeriesWins => Session.SpinResultList?.SeriesWins ?? 0;

    private static bool IsInOwnGame => UILogicController.Instance?.IsInOwnGame == true;

    public override void Add(SpinResult spinResult)
    {
        if (Count(spinResult) is { } amount)
        {
            Keep(_progress + amount);
        }
    }

    public override void Correct(long progress) => Keep(Math.Min(_progress, progress));

    public override string GetProgramBar() => $"{Format(Math.Min(_progress, value))}/{Format(value)}";

    /// <summary>What the spin has won by itself, or the series that it ends, so that each win counts once.</summary>
    protected static long GetWins(SpinResult spinResult) =>
        Session.IsLastRespin() ? SeriesWins : spinResult.WinsWithoutBonus;

    /// <returns>What the spin adds; null for one that is skipped.</returns>
    protected abstract long? Count(SpinResult spinResult);

    protected virtual long Load() => Settings.GetInt(GetSaveKey());

    protected virtual void Store(long progress) => Settings.SetInt(GetSaveKey(), (int)progress);

    protected virtual string Format(long amount) => $"{amount}";

    private void Keep(long progress)
    {
        _progress = progress;
        Store(progress);
        SetPercentage(progress);
    }
}
