namespace Rovav.Content.Packages.Machines;

/// <summary>Where something stands and how large it is: its middle from the middle of the reels, y up.</summary>
public readonly record struct Spot(float X, float Y, float Width, float Height);
