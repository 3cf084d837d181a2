namespace Rovav.Engine;

/// <summary>What draws the window, in its driver's own words.</summary>
/// <param name="Version">Of the drawing interface.</param>
public sealed record GraphicsDevice(string Name, string Vendor, string Version);
