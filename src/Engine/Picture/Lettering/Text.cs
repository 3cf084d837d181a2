using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

public class Text : Graphic
{
    /// <summary>Leaves a square of the letters' size free.</summary>
    public const char Gap = '\uFFFC';

    private static readonly SKPaint OutlinePaint = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.StrokeAndFill,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>How high the second prize's letters are at the most, beside those of the greatest.</summary>
    private const float SecondShare = .93f;

    private TextLayout? _layout;
    private SKShader? _gradient;
    private (Color Top, Color Bottom, Vector4 Lines) _gradientOf;

    private MovingText Moving => field ??= new MovingText();

    public string Value { get; set; } = "";

    /// <summary>Null for the house font.</summary>
    public FontAsset? Font { get; set; }

    /// <summary>In canvas units.</summary>
    public float FontSize { get; set; } = 28;

    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <summary>
    /// Shrinks the text, down to <see cref="MinSize"/>, until it fits the rectangle. A single line fits with its outline.
    /// </summary>
    public bool BestFit { get; set; }

    public float MinSize { get; set; } = 10;

    /// <summary>
    /// The amount of a greater prize. This one is shorter, and would often have larger letters otherwise.
    /// </summary>
    public Text? Greater { get; set; }

    /// <summary>Breaks lines at the rectangle's width; else a line goes on beyond it.</summary>
    public bool Wrap { get; set; }

    public float LineSpacing { get; set; } = 1;

    /// <summary>At the full <see cref="FontSize"/>; it gets thinner as the text shrinks to fit.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>
    /// With both colours set the letters run from one to the other; they multiply with the text's colour.
    /// </summary>
    public Color? GradientTop { get; set; }

    public Color? GradientBottom { get; set; }

    /// <summary>How far the shadow falls, in canvas units; 0 for none.</summary>
    public float ShadowDistance { get; set; }

    public Color ShadowColor { get; set; } = new(0, 0, 0, .5f);

    /// <summary>What the lines take up in a rectangle of the object's width.</summary>
    [Transient]
    public Vector2 PreferredSize => GetLayout(GameObject.Size)?.Extent ?? Vector2.Zero;

    internal override void ForgetAssets()
    {
        Font = null;
        _layout?.Dispose();
        _layout = null;
    }

    /// <summary>What the letters are made of.</summary>
    protected virtual string ShownValue => Value;

    /// <summary>The letters' size, after fitting.</summary>
    protected float ShownSize => GetLayout(GameObject.Size)?.Size ?? FontSize;

    protected internal override SKRect? GetBounds(Vector2 size) =>
        GetLayout(size) is { } layout ? BoundsOf(layout) : SKRect.Empty;

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        if (GetLayout(new Vector2(size.Width, size.Height)) is not { } layout)
        {
            return;
        }
        float ownOpacity = opacity * Math.Clamp(Color.A, 0, 1);
        if (ownOpacity <= 0)
        {
            return;
        }
        if (!CanBePicture(layout) || !Moving.IsNeeded(canvas.TotalMatrix, LookOf(layout)))
        {
            DrawWords(canvas, layout, ownOpacity);
            return;
        }
        MakePicture(layout);
        Moving.Draw(canvas, ownOpacity);
    }

    /// <summary>For a panel that is about to open, which will probably grow.</summary>
    /// <param name="hasTime">Else only what is there already is kept.</param>
    /// <returns>Whether it can be drawn without delay.</returns>
    internal bool Prepare(bool hasTime)
    {
        if (GetLayout(GameObject.Size) is not { } layout || !CanBePicture(layout))
        {
            // A counter will soon need all digits.
            Font?.HurryDigits();
            return true;
        }
        Moving.Expect(LookOf(layout));
        if (hasTime)
        {
            MakePicture(layout);
        }
        return hasTime || Moving.HasPicture;
    }

    /// <summary>Middles of the <see cref="Gap"/>s, as places for children.</summary>
    protected Vector2[] FindGaps()
    {
        var size = GameObject.Size;
        var corner = new Vector2(-size.X, size.Y) / 2;
        return GetLayout(size) is { } layout ? [.. layout.Gaps.Select(gap => corner + gap * new Vector2(1, -1))] : [];
    }

    private bool CanBePicture(TextLayout layout) =>
        Renderer.Target is not null && layout.IsTypeface && Material is null;

    private TextLook LookOf(TextLayout layout) => new(
        layout, Color with { A = 1 }, GradientTop, GradientBottom, OutlineColor, ShadowColor, ShadowDistance);

    private void MakePicture(TextLayout layout)
    {
        if (Moving.Begin(BoundsOf(layout)) is { } surface)
        {
            DrawWords(surface.Canvas, layout, 1);
            Moving.End(surface);
        }
    }

    private void DrawWords(SKCanvas canvas, TextLayout layout, float opacity)
    {
        // The edge shows through fading letters, so it fades faster than they do. A layer for each label would be
        // exact, but a panel that fades in with forty labels would take several times as long to draw.
        float edgeOpacity = opacity * opacity;
        if (layout.IsTypeface && ShadowDistance > 0)
        {
            canvas.Translate(ShadowDistance * .5f, ShadowDistance);
            DrawEdge(canvas, layout, ShadowColor, edgeOpacity * opacity);
            canvas.Translate(-ShadowDistance * .5f, -ShadowDistance);
        }

        if (layout.IsTypeface && layout.Outline > 0)
        {
            DrawEdge(canvas, layout, OutlineColor, edgeOpacity);
        }

        DrawLetters(canvas, layout, opacity);
    }

    private SKRect BoundsOf(TextLayout layout) =>
        SKRect.Inflate(layout.Bounds, layout.Outline + ShadowDistance, layout.Outline + ShadowDistance);

    private void DrawEdge(SKCanvas canvas, TextLayout layout, Color color, float opacity)
    {
        OutlinePaint.Color = color.ToSkia(opacity);
        OutlinePaint.StrokeWidth = layout.Outline * 2;
        layout.Draw(canvas, OutlinePaint);
    }

    private void DrawLetters(SKCanvas canvas, TextLayout layout, float opacity)
    {
        var color = Color with { A = 1 };
        if (GradientTop is not { } top || GradientBottom is not { } bottom)
        {
            layout.Draw(canvas, Paints.ForShape(color, Material, opacity));
            return;
        }
        // A counter gets a new layout with each number, but its lines stay where they are.
        var lines = new Vector4(layout.Top, layout.LineStep, layout.CapitalTop, layout.CapitalBottom);
        var wanted = (top * color, bottom * color, lines);
        if (_gradient is null || wanted != _gradientOf)
        {
            _gradient?.Dispose();
            _gradient = CreateGradient(wanted.Item1, wanted.Item2, layout);
            _gradientOf = wanted;
        }
        var paint = Paints.ForShape(Color.White, Material, opacity);
        paint.Shader = _gradient;
        layout.Draw(canvas, paint);
        paint.Shader = null;
    }

    /// <summary>Runs down the capitals of each line.</summary>
    private static SKShader CreateGradient(Color top, Color bottom, TextLayout layout)
    {
        float step = layout.LineStep;
        return SKShader.CreateLinearGradient(
            new SKPoint(0, layout.Top),
            new SKPoint(0, layout.Top + step),
            [top.ToSkia(), top.ToSkia(), bottom.ToSkia(), bottom.ToSkia()],
            [0, Math.Min(layout.CapitalTop / step, 1), Math.Min(layout.CapitalBottom / step, 1), 1],
            SKShaderTileMode.Repeat);
    }

    private TextLayout? GetLayout(Vector2 area)
    {
        string text = ShownValue;
        if (string.IsNullOrEmpty(text))
        {
            return null;
        }
        var settings = new TextSettings(
            text, Font, FontSize, Alignment, BestFit, MinSize, Wrap, LineSpacing, OutlineWidth, area);
        if (Greater?.GetLayout(Greater.GameObject.Size) is { } greater)
        {
            float share = Greater.Greater is null ? SecondShare : 1;
            settings = settings.Below(greater, share * Greater.GameObject.Scale.Y / GameObject.Scale.Y);
        }
        if (_layout is null || _layout.Settings != settings)
        {
            var font = Font ?? Assets.Get<FontAsset>(FontAsset.HouseKey);
            if (font is null)
            {
                return null;
            }
            _layout?.Dispose();
            _layout = new TextLayout(settings, font);
        }
        return _layout;
    }
}
