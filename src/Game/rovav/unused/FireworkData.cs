/*
 * A BurstData without further members, for the lists of FireworksAnimation.
 */
namespace VELKRovav;

public sealed record FireworkData(float x, float y, string name, float delay, float scale)
    : BurstData(x, y, name, delay, scale);
