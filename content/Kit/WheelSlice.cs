namespace Rovav.Content.Kit;

/// <summary>One prize on a <see cref="Wheel"/>.</summary>
public sealed record WheelSlice(string Label, Material Material);
