namespace Rovav.Engine;

/// <summary>Shows pictures one after another on the object's image.</summary>
public sealed class FrameSequence : Component
{
    private IReadOnlyList<Sprite> _frames = [];
    private float _time;
    private Image? _image;

    /// <summary>Raised when the last picture of a sequence that doesn't loop has had its time.</summary>
    public event Action? Completed;

    /// <summary>Setting others begins with the first.</summary>
    public IReadOnlyList<Sprite> Frames
    {
        get => _frames;
        set
        {
            _frames = value;
            Restart();
        }
    }

    public float FramesPerSecond { get; set; } = 15;

    public bool Loops { get; set; } = true;

    [Transient]
    public bool IsComplete { get; private set; }

    public void Restart() => (_time, IsComplete) = (0, false);

    protected internal override void OnUpdate()
    {
        if (_frames.Count == 0 || IsComplete)
        {
            return;
        }
        int frame = (int)_time;
        if (frame >= _frames.Count)
        {
            if (!Loops)
            {
                IsComplete = true;
                Guard.Tell(Completed, this);
                return;
            }
            _time %= _frames.Count;
            frame = (int)_time;
        }
        if ((_image ??= Get<Image>()) is { } image)
        {
            image.Sprite = _frames[frame];
        }
        _time += Time.Delta * FramesPerSecond;
    }
}
