using System.Numerics;

namespace Common;

/// <summary>The rate of the last tenth of a second, small and dark in the corner.</summary>
public sealed class FPS : FrameRateLabel
{
    protected override float m_UpdateShowDeltaTime => .1f;

    protected override void Style(GameObject place, Text label)
    {
        place.AnchorMin = place.AnchorMax = Vector2.One;
        place.AnchoredPosition = new Vector2(-120, 0);
        place.Size = new Vector2(200, 200);
        label.Color = new Color(0, 0, 0, .8f);
        label.FontSize = 10;
    }

    protected override string Format(float fps) => $"FPS: {(int)fps}";
}
