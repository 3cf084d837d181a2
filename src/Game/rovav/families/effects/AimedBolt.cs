using System.Numerics;

namespace VELKRovav;

/// <summary>
/// An effect that reaches from one place to another. Its template hangs straight down from its origin.
/// </summary>
public static class AimedBolt
{
    /// <summary>The size of particles that a template is drawn for.</summary>
    public const float DrawnSize = 100;

    /// <summary>Turns and scales a bolt that stands at its start already.</summary>
    /// <param name="target">In the world.</param>
    /// <param name="sizeRate">
    /// The particles' size for each unit of the distance, so the template is <see cref="DrawnSize"/> / sizeRate long.
    /// </param>
    public static void Aim(GameObject bolt, Vector2 target, float sizeRate)
    {
        var way = (bolt.Parent?.ToLocal(target) ?? target) - bolt.Position;
        bolt.Rotation = float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y));
        bolt.Scale = new Vector2(way.Length() * sizeRate / DrawnSize);
    }
}
