/*
 * Separates a bonus still counting down from one ready to collect.
 */
namespace VELKModel;

public enum TimeBonusStatus
{
    Timing,
    Collect,
}
