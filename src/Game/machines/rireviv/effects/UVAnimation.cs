using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Lets the pattern of a tiled image drift.</summary>
public class UVAnimation : Component
{
    private Image? _image;

    /// <summary>It follows the game's time, and so stands still while that does.</summary>
    public bool pauseTimer { get; set; }

    public Vector2 uvDefaultTiling { get; set; } = Vector2.One;

    public Vector2 uvDefaultOffset { get; set; }

    /// <summary>In tiles a second.</summary>
    public Vector2 uvOffsetSpeed { get; set; }

    public Color matDefaultColor { get; set; } = Color.White;

    protected override void OnCreate()
    {
        _image = Get<Image>();
        _image?.Color = matDefaultColor;
        Enabled = _image is not null;
    }

    protected override void OnEnable()
    {
        _image?.TileOffset = uvDefaultOffset;
        _image?.Tiling = uvDefaultTiling;
    }

    protected override void OnUpdate()
    {
        if (uvOffsetSpeed != Vector2.Zero && _image is not null)
        {
            var offset = _image.TileOffset + uvOffsetSpeed * (pauseTimer ? Time.Delta : Time.RealDelta);
            _image.TileOffset = new Vector2(Wrap(offset.X), Wrap(offset.Y));
        }
    }

    private static float Wrap(float offset) => Math.Abs(offset) > 1 ? offset - Math.Sign(offset) : offset;
}
