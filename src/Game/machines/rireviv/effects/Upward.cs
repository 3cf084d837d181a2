using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Moves its object towards its own top.</summary>
public class Upward : Component
{
    /// <summary>In units a second.</summary>
    public float speed { get; set; }

    protected override void OnUpdate()
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(GameObject.Rotation));
        GameObject.Position += new Vector2(-sine, cosine) * speed * Time.Delta;
    }
}
