using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Turns its object in real time. The picture is flat, so a turn about x or y shows as a squeeze.</summary>
public class EffectRotate : Component
{
    private Vector2 _scale;
    private Vector2 _degrees;

    // In degrees a second.
    public float SpeedX { get; set; }

    public float SpeedY { get; set; }

    public float SpeedZ { get; set; }

    protected override void OnCreate() => _scale = GameObject.Scale;

    protected override void OnUpdate()
    {
        GameObject.Rotation = (GameObject.Rotation + SpeedZ * Time.RealDelta) % 360;
        if (SpeedX != 0 || SpeedY != 0)
        {
            _degrees += new Vector2(SpeedY, SpeedX) * Time.RealDelta;
            GameObject.Scale = _scale * Vector2.Cos(Vector2.DegreesToRadians(_degrees));
        }
    }
}
