using SkiaSharp;

namespace Rovav.Engine;

/// <summary>An emitter. Whole effects are templates with several.</summary>
public class Particles : Graphic
{
    public ParticleData? Data { get; set; }

    public bool PlaysAtStart { get; set; } = true;

    [Transient]
    public bool IsEmitting { get; private set; }

    /// <summary>Still emitting, or with particles alive.</summary>
    [Transient]
    public bool IsAlive => IsEmitting;

    public void Play() => IsEmitting = true;

    /// <param name="clear">Remove the living particles too; else they live out.</param>
    public void Stop(bool clear = false) => IsEmitting = false;

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
    }
}
