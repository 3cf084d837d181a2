/*
 * Counts frames and shows their average rate each time a measurement has lasted long enough.
 * Subclasses supply the shortest duration, the look and the wording. OnStart puts the label on a
 * root object of its own that outlives scene changes, so OnDestroy has to remove that root
 * explicitly.
 */
using System.Numerics;

namespace Common;

/// <summary>A number over everything else that tells how many frames a second there are.</summary>
public abstract class FrameRateLabel : Component
{
    private const int Order = 9500;

    private GameObject? _root;
    private Text? _label;
    private double m_LastUpdateShowTime;
    private int m_FrameUpdate;
    private int _lastFrame;

    /// <summary>Seconds that a measurement lasts at least.</summary>
    protected abstract float m_UpdateShowDeltaTime { get; }

    protected abstract void Style(GameObject place, Text label);

    protected abstract string Format(float fps);

    protected override void OnStart()
    {
        m_LastUpdateShowTime = Time.RealNow;
        _root = new GameObject(GetType().Name).Stretch();
        _root.KeepAcrossScenes();
        var canvas = _root.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        var place = new GameObject("label", _root) { Pivot = new Vector2(0, 1) };
        _label = place.Add<Text>();
        _label.Alignment = TextAlignment.TopLeft;
        _label.IsTouchable = false;
        // Comes last, so a subclass can override the defaults set above.
        Style(place, _label);
    }

    protected override void OnUpdate()
    {
        // OnUpdate can run more than once in a frame; counting each run would inflate the rate.
        if (Time.FrameCount == _lastFrame)
        {
            // Another step of a long frame.
            return;
        }
        _lastFrame = Time.FrameCount;
        m_FrameUpdate++;
        double elapsed = Time.RealNow - m_LastUpdateShowTime;
        if (elapsed >= m_UpdateShowDeltaTime && _label is not null)
        {
            // Divides by the time that really passed, not by the minimum: 7 frames in 0.112
            // seconds give 62.5.
            _label.Value = Format((float)(m_FrameUpdate / elapsed));
            m_FrameUpdate = 0;
            m_LastUpdateShowTime = Time.RealNow;
        }
    }

    protected override void OnDestroy() => _root?.Destroy();
}
