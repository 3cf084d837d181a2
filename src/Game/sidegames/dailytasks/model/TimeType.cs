/*
 * Selects which of SpinDashMission's three end times a countdown or check uses.
 */
namespace VELKPS.dailytasks;

public enum TimeType
{
    SeasonTime,
    NormalTime,
    SuperTime,
}
