using SkiaSharp;

namespace Rovav.Engine;

public class Text : Graphic
{
    public string Value { get; set; } = "";

    /// <summary>Null for the house font.</summary>
    public FontAsset? Font { get; set; }

    /// <summary>In canvas units.</summary>
    public float FontSize { get; set; } = 28;

    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <summary>Shrinks the text, down to <see cref="MinSize"/>, until it fits the rectangle.</summary>
    public bool BestFit { get; set; }

    public float MinSize { get; set; } = 10;

    /// <summary>Breaks lines at the rectangle's width; else a line goes on beyond it.</summary>
    public bool Wrap { get; set; }

    public float LineSpacing { get; set; } = 1;

    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>With both colours set the letters run from one to the other; they multiply with the text's colour.</summary>
    public Color? GradientTop { get; set; }

    public Color? GradientBottom { get; set; }

    /// <summary>How far the shadow falls, in canvas units; 0 for none.</summary>
    public float ShadowDistance { get; set; }

    public Color ShadowColor { get; set; } = new(0, 0, 0, .5f);

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
    }
}
