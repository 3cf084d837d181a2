using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Something drawn in its object's rectangle.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>How it is drawn: grey, flash, additive and the like; null for plainly.</summary>
    public Material? Material { get; set; }

    /// <summary>Whether it catches touches.</summary>
    public bool IsTouchable { get; set; } = true;

    /// <summary>The opacity that fades change, apart from the colour's and the group's.</summary>
    [Transient]
    public float RenderAlpha { get; set; } = 1;

    /// <summary>Colours what has been drawn; null for none.</summary>
    [Transient]
    public IColoring? Coloring { get; set; }

    /// <summary>Leads <see cref="RenderAlpha"/> to a value; a time of 0 sets it at once.</summary>
    public void CrossFade(float alpha, float seconds, bool inRealTime = false)
    {
        _fade?.Kill();
        _fade = null;
        if (seconds <= 0)
        {
            RenderAlpha = alpha;
            return;
        }
        _fade = Tween.Value(this, RenderAlpha, alpha, seconds, value => RenderAlpha = value);
        if (inRealTime)
        {
            _fade.InRealTime();
        }
    }

    private Tween? _fade;

    /// <summary>Draws into the rectangle (0, 0, width, height), y down.</summary>
    /// <param name="opacity">The product of all opacities but the colour's own.</param>
    protected internal abstract void Draw(SKCanvas canvas, SKSize size, float opacity);

    /// <summary>What a <see cref="Mask"/> on the same object lets through.</summary>
    protected internal virtual void DrawShape(SKCanvas canvas, SKSize size) => Draw(canvas, size, 1);

    /// <summary>
    /// The part of the same space that drawing may touch; what lies off the screen isn't drawn. Null when unknown.
    /// </summary>
    protected internal virtual SKRect? GetBounds(Vector2 size) => SKRect.Create(size.X, size.Y);

    /// <summary>Adds the pictures that drawing would have to decode first.</summary>
    internal virtual void ListMissing(List<Sprite> missing)
    {
    }
}
