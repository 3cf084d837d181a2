namespace Rovav.Engine;

/// <summary>Lets what lies on a canvas with an order of its own receive touches.</summary>
public sealed class TouchLayer : Component;
