namespace Rovav.Content.Kit;

/// <summary>One prize on a <see cref="Wheel"/>.</summary>
/// <param name="Label">Empty where live text lies over the wheel.</param>
public sealed record WheelSlice(string Label, Material Material);
