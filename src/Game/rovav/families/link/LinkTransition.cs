namespace VELKRovav;

/// <summary>An animation over the whole screen while the machine changes to another of its games.</summary>
/// <param name="Seconds">After which it is taken away.</param>
/// <param name="SecondsUntilCovered">After which nothing of the screen shows and the game can change.</param>
public sealed record LinkTransition(
    string Animation, string Sound, float Seconds = 3, float SecondsUntilCovered = 1.834f);
