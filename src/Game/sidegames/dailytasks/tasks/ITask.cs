using VELKRovav;

namespace VELKPS.dailytasks;

public interface ITask
{
    // The game doesn't use what follows; the names are given.

    /// <summary>Counts one moment of a spin. Each kind of task is told of one moment only.</summary>
    void Add(SpinResult spinResult);

    /// <summary>From 0 to 1.</summary>
    float GetFinishedPercentage();
}
