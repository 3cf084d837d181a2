namespace Rovav.Engine;

/// <summary>What a <see cref="Routine"/> can wait for. Every wait lasts at least to the next frame.</summary>
public abstract class Wait
{
    internal abstract bool IsOver { get; }

    internal virtual void Begin()
    {
    }

    /// <summary>Seconds of game time, which follows the time scale.</summary>
    public static Wait Seconds(float seconds) => new TimeWait(seconds, isReal: false);

    public static Wait RealSeconds(float seconds) => new TimeWait(seconds, isReal: true);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    public static Wait While(Func<bool> condition) => new ConditionWait(() => !condition());

    private sealed class TimeWait(float seconds, bool isReal) : Wait
    {
        private double _end;

        private double Now => isReal ? Time.RealNow : Time.Now;

        // Sums of frame times fall short by rounding; a wait of ten frames shall not last eleven.
        internal override bool IsOver => Now >= _end - 1e-6;

        internal override void Begin() => _end = Now + seconds;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver => condition();
    }
}
