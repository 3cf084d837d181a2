using System.Globalization;
using System.Numerics;
using Common;

/// <summary>The last frame's rate, large and red at the top; the testers' panel switches it.</summary>
public sealed class ShowFPS : FrameRateLabel
{
    protected override float m_UpdateShowDeltaTime => .01f;

    protected override void Style(GameObject place, Text label)
    {
        place.AnchorMin = place.AnchorMax = new Vector2(.5f, 1);
        place.Size = new Vector2(100, 100);
        label.Color = new Color(1, 0, 0);
        label.FontSize = 30;
    }

    protected override string Format(float fps) => "FPS: " + fps.ToString(CultureInfo.InvariantCulture);
}
