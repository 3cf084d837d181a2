using System.Numerics;

namespace Rovav.Engine;

/// <summary>How a part stands at one moment.</summary>
/// <param name="Move">From the part's own place.</param>
/// <param name="Rotation">Degrees, counter-clockwise.</param>
/// <param name="Color">Multiplied with the picture.</param>
public readonly record struct FigurePose(Vector2 Move, Vector2 Scale, float Rotation, Color Color)
{
    public static FigurePose AtRest { get; } = new(Vector2.Zero, Vector2.One, 0, Color.White);
}
