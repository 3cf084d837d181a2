using System.Numerics;

namespace VELKPS;

/// <summary>The half second in which a side game's popup grows over a darkening backdrop, or goes again.</summary>
/// <param name="root">Its own image is the backdrop.</param>
public sealed class DimmedPanel(GameObject root, GameObject body)
{
    public const float Seconds = .5f;

    private const float Darkness = .8f;

    private readonly Image _backdrop = root.Get<Image>()!;

    /// <summary>The size at which the body fits the screen.</summary>
    public Vector2 Scale { get; init; } = Vector2.One;

    public Tween Show()
    {
        body.Scale = Vector2.Zero;
        _backdrop.Color = _backdrop.Color with { A = 0 };
        _backdrop.FadeTo(Darkness, Seconds);
        return body.ScaleTo(Scale, Seconds, Ease.OutQuad);
    }

    public Tween Hide()
    {
        _backdrop.FadeTo(0, Seconds, Ease.OutQuad);
        return body.ScaleTo(0, Seconds, Ease.OutQuad);
    }
}
