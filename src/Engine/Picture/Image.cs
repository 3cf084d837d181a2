using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A picture, or a plain rectangle of its colour when it has none.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Shown in place of <see cref="Sprite"/> while set; buttons' states use it.</summary>
    public Sprite? OverrideSprite { get; set; }

    [Transient]
    public Sprite? ShownSprite => OverrideSprite ?? Sprite;

    public ImageKind Kind { get; set; }

    public FillDirection FillDirection { get; set; }

    /// <summary>For <see cref="ImageKind.Filled"/>: fill from the right, the top, or counter-clockwise.</summary>
    public bool FillReversed { get; set; }

    public float FillAmount { get; set; } = 1;

    public bool KeepAspect { get; set; }

    public void SetNativeSize()
    {
        if (ShownSprite is { } sprite)
        {
            GameObject.Size = sprite.Size;
        }
    }

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
    }
}
