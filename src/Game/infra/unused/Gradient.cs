using SkiaSharp;

/// <summary>Lets the colours of the graphic on the same object run from one to the next.</summary>
public sealed class Gradient : Component, IColoring
{
    private readonly SKPaint _paint = new() { BlendMode = SKBlendMode.Modulate };
    private SKRect _area;

    public enum Direction
    {
        /// <summary>From the lower edge upwards.</summary>
        vertical = 0,

        /// <summary>From left to right.</summary>
        horizontal = 1,
    }

    public Direction gradienttype { get; set; }

    /// <summary>Moves the colours on by this share of the way.</summary>
    public float offset { get; set; }

    public Color[] gradient { get; set; } = [Color.White, Color.White];

    /// <summary>Where each colour stands, from 0 to 1; evenly spread when there are none.</summary>
    public float[]? places { get; set; }

    public void Apply(SKCanvas canvas, SKRect area)
    {
        if (area != _area)
        {
            _area = area;
            _paint.Shader?.Dispose();
            _paint.Shader = CreateShader(area);
        }
        canvas.DrawRect(area, _paint);
    }

    protected override void OnEnable() => SetColoring(this);

    protected override void OnDisable() => SetColoring(null);

    protected override void OnDestroy()
    {
        _paint.Shader?.Dispose();
        _paint.Dispose();
    }

    private SKShader CreateShader(SKRect area)
    {
        bool isUpright = gradienttype == Direction.vertical;
        var way = isUpright ? new SKPoint(0, -area.Height) : new SKPoint(area.Width, 0);
        var start = new SKPoint(area.Left + way.X * offset, (isUpright ? area.Bottom : area.Top) + way.Y * offset);
        return SKShader.CreateLinearGradient(
            start, start + way, [.. gradient.Select(color => color.ToSkia())], places, SKShaderTileMode.Clamp);
    }

    private void SetColoring(IColoring? coloring)
    {
        if (Get<Graphic>() is { } graphic)
        {
            graphic.Coloring = coloring;
        }
    }
}
