namespace VELKRovav;

/// <summary>One frame animation of a <see cref="Burst"/>.</summary>
/// <param name="x">From the middle of the object.</param>
/// <param name="name">Of the animation.</param>
/// <param name="delay">In seconds.</param>
public record BurstData(float x, float y, string name, float delay, float scale);
