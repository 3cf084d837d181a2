namespace Rovav.Engine;

/// <summary>Shows pictures one after another on the object's image.</summary>
public sealed class FrameSequence : Component
{
    public IReadOnlyList<Sprite> Frames { get; set; } = [];

    public float FramesPerSecond { get; set; } = 15;

    public bool Loops { get; set; } = true;
}
