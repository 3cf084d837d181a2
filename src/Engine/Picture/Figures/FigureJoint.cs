using System.Numerics;

namespace Rovav.Engine;

/// <summary>What a part hangs on and turns around.</summary>
/// <param name="Parent">The part that carries it, by its place among the figure's parts; -1 for none.</param>
/// <param name="Position">From the figure's middle, while all parts are at rest.</param>
public sealed record FigureJoint(int Parent, Vector2 Position);
