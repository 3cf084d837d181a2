using System.Buffers;
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A text broken into lines and put in its place, until it changes.</summary>
internal sealed class TextLayout : IDisposable
{
    /// <summary>The height of a line for letters one unit high.</summary>
    private const float LineHeight = 1.2f;

    /// <summary>A number that is too long gets narrower before it gets lower, or the greatest amounts would look small.</summary>
    private const float Narrowest = .68f;

    // Used by one layout after another; layouts are made on the main thread.
    private static readonly List<Line> Lines = [];
    private static readonly SKTextBlobBuilder Builder = new();
    private static ushort[] _glyphs = new ushort[64];
    private static SKPoint[] _places = new SKPoint[64];

    private readonly List<(Sprite Sprite, SKRect Place)>? _pictures;
    private readonly List<Vector2>? _gaps;
    private readonly SKTextBlob? _shapes;

    public TextLayout(in TextSettings settings, FontAsset font)
    {
        Settings = settings;
        (Size, Narrow) = Fit(settings, font);
        float narrow = Narrow;
        var area = Break(Widen(settings, narrow), font, Size);
        area.X *= narrow;
        Extent = area;
        LineStep = LineHeight * settings.LineSpacing * Size;

        int column = (int)settings.Alignment % 3;
        int row = (int)settings.Alignment / 3;
        Top = (settings.Area.Y - area.Y) * row / 2;
        // Capitals stand in the middle of their line, whatever the typeface says about its height.
        CapitalTop = (LineHeight - font.CapHeight) / 2 * Size;
        CapitalBottom = CapitalTop + font.CapHeight * Size;
        if (font.Glyphs is not null)
        {
            _pictures = [];
        }

        int count = 0;
        bool isNumber = settings.IsNumber;
        float inkWidth = 0;
        for (int index = 0; index < Lines.Count; index++)
        {
            var line = Lines[index];
            var pen = new SKPoint((settings.Area.X - line.Width * Size * narrow) * column / 2,
                Top + index * LineStep + CapitalBottom);
            inkWidth = Math.Max(inkWidth, Math.Abs(pen.X - settings.Area.X / 2) + Size);
            for (int at = line.Start; at < line.End; at++)
            {
                var letter = font.GetLetter(settings.Value[at]);
                float advance = GetAdvance(font, settings.Value[at], isNumber);
                // A narrow digit stands in the middle of its place.
                var indent = new SKPoint((advance - letter.Advance) / 2 * Size * narrow, 0);
                if (settings.Value[at] == Text.Gap)
                {
                    (_gaps ??= []).Add(new Vector2(pen.X + Size / 2, pen.Y - CapitalBottom + (CapitalTop + CapitalBottom) / 2));
                }
                else if (letter.Picture is not null)
                {
                    _pictures!.Add((letter.Picture, PlacePicture(letter.Picture, pen + indent, narrow)));
                }
                else if (_pictures is null)
                {
                    AddGlyph(count++, letter.Glyph, pen + indent);
                }
                pen.X += advance * Size * narrow;
            }
            inkWidth = Math.Max(inkWidth, Math.Abs(pen.X - settings.Area.X / 2) + Size);
        }
        if (count > 0)
        {
            Builder.AddPositionedRun(_glyphs.AsSpan(0, count), font.At(Size, narrow), _places.AsSpan(0, count));
            _shapes = Builder.Build();
        }
        float middle = settings.Area.X / 2;
        Bounds = new SKRect(middle - inkWidth, Top - Size, middle + inkWidth, Top + area.Y + Size);
        if (_shapes is not null)
        {
            Bounds = SKRect.Intersect(Bounds, _shapes.Bounds);
        }
    }

    private readonly record struct Line(int Start, int End, float Width);

    public TextSettings Settings { get; }

    /// <summary>Letters that are pictures bring their own outline and shadow.</summary>
    public bool IsTypeface => _pictures is null;

    /// <summary>The letters' size, after fitting.</summary>
    public float Size { get; }

    /// <summary>The letters' width, as a share of the usual one.</summary>
    public float Narrow { get; }

    /// <summary>The outline's width, which shrinks with the letters.</summary>
    public float Outline => GetOutline(Settings, Size);

    /// <summary>What the lines take up.</summary>
    public Vector2 Extent { get; }

    public SKRect Bounds { get; }

    /// <summary>Middles of the characters <see cref="Text.Gap"/>.</summary>
    public IReadOnlyList<Vector2> Gaps => _gaps ?? [];

    public float Top { get; }

    public float LineStep { get; }

    /// <summary>The top of capitals, measured from the top of their line.</summary>
    public float CapitalTop { get; }

    public float CapitalBottom { get; }

    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        if (_shapes is not null)
        {
            canvas.DrawText(_shapes, 0, 0, paint);
        }
        if (_pictures is not null)
        {
            foreach (var (sprite, place) in _pictures)
            {
                if (sprite.GetImage() is { } image)
                {
                    canvas.DrawImage(image, place, Image.SamplingFor(canvas, sprite, image, place), paint);
                }
            }
        }
    }

    public void Dispose() => _shapes?.Dispose();

    private SKRect PlacePicture(Sprite picture, SKPoint pen, float narrow)
    {
        float scale = Size / (picture.Size.Y - picture.Border.Y - picture.Border.W);
        return SKRect.Create(
            pen.X - picture.Border.X * scale * narrow,
            pen.Y - Size - picture.Border.Y * scale,
            picture.Size.X * scale * narrow,
            picture.Size.Y * scale);
    }

    private static float GetAdvance(FontAsset font, char character, bool isNumber) =>
        isNumber && char.IsAsciiDigit(character) ? font.DigitAdvance : font.GetLetter(character).Advance;

    private static void AddGlyph(int index, ushort glyph, SKPoint place)
    {
        if (index == _glyphs.Length)
        {
            Array.Resize(ref _glyphs, index * 2);
            Array.Resize(ref _places, index * 2);
        }
        (_glyphs[index], _places[index]) = (glyph, place);
    }

    /// <returns>The letters' size, and their width as a share of the usual one.</returns>
    private static (float Size, float Narrow) Fit(in TextSettings settings, FontAsset font)
    {
        float size = FindSize(settings, font);
        if (size == settings.FontSize || !settings.IsNumber)
        {
            return (size, settings.Narrow);
        }
        var room = Widen(settings, Narrowest);
        size = FindSize(room, font);
        float edges = 2 * GetEdge(settings, font, size);
        return (size, Math.Clamp((settings.Area.X - edges) / Break(room, font, size).X, Narrowest, settings.Narrow));
    }

    /// <summary>With the room that so much narrower letters have.</summary>
    private static TextSettings Widen(in TextSettings settings, float narrow) =>
        settings with { Area = settings.Area with { X = settings.Area.X / narrow } };

    private static float FindSize(in TextSettings settings, FontAsset font)
    {
        float small = Math.Min(settings.MinSize, settings.FontSize);
        float big = settings.FontSize;
        if (!settings.BestFit)
        {
            return big;
        }
        if (!settings.Wrap)
        {
            // The lines stay the same at every size. Counters, which are fitted all the time, need no search.
            var area = Break(settings, font, 1);
            float width = area.X + 2 * GetEdge(settings, font, 1);
            return Math.Clamp(Math.Min(settings.Area.X / width, settings.Area.Y / GetInkHeight(area, 1)), small, big);
        }
        if (Fits(settings, font, big))
        {
            return big;
        }
        while (big - small > .25f)
        {
            float middle = (small + big) / 2;
            if (Fits(settings, font, middle))
            {
                small = middle;
            }
            else
            {
                big = middle;
            }
        }
        return small;
    }

    private static float GetOutline(in TextSettings settings, float size) =>
        settings.FontSize > 0 ? settings.OutlineWidth * size / settings.FontSize : 0;

    private static float GetEdge(in TextSettings settings, FontAsset font, float size) =>
        settings.Wrap || font.Glyphs is not null ? 0 : GetOutline(settings, size);

    private static bool Fits(in TextSettings settings, FontAsset font, float size)
    {
        var area = Break(settings, font, size);
        return area.X <= settings.Area.X + .01f && GetInkHeight(area, size) <= settings.Area.Y + .01f;
    }

    /// <summary>The white around a line may stick out.</summary>
    private static float GetInkHeight(Vector2 area, float size) => area.Y - (LineHeight - 1) * size;

    /// <summary>Fills <see cref="Lines"/>.</summary>
    /// <returns>What they take up.</returns>
    private static Vector2 Break(in TextSettings settings, FontAsset font, float size)
    {
        Lines.Clear();
        string text = settings.Value;
        bool isNumber = settings.IsNumber;
        float room = settings.Wrap ? settings.Area.X / size + .001f : float.PositiveInfinity;
        float widest = 0;
        int start = 0;
        while (start <= text.Length)
        {
            float width = 0;
            int end = start;
            int wordEnd = -1;
            float widthToWordEnd = 0;
            while (end < text.Length && text[end] != '\n')
            {
                char character = text[end];
                if (character == ' ' && (end == start || text[end - 1] != ' '))
                {
                    (wordEnd, widthToWordEnd) = (end, width);
                }
                float advance = GetAdvance(font, character, isNumber);
                if (width + advance > room && character != ' ' && end > start)
                {
                    break;
                }
                width += advance;
                end++;
            }
            bool isBroken = end < text.Length && text[end] != '\n';
            if (isBroken && wordEnd > start)
            {
                (end, width) = (wordEnd, widthToWordEnd);
            }
            Lines.Add(new Line(start, end, width));
            widest = Math.Max(widest, width);
            start = end;
            if (isBroken)
            {
                while (start < text.Length && text[start] == ' ')
                {
                    start++;
                }
            }
            else
            {
                start++;
            }
        }
        float height = LineHeight * (1 + (Lines.Count - 1) * settings.LineSpacing);
        return new Vector2(widest * size, height * size);
    }
}

/// <summary>All that decides where the letters of a text stand.</summary>
internal readonly record struct TextSettings(
    string Value,
    FontAsset? Font,
    float FontSize,
    TextAlignment Alignment,
    bool BestFit,
    float MinSize,
    bool Wrap,
    float LineSpacing,
    float OutlineWidth,
    Vector2 Area)
{
    /// <summary>How wide letters are at the most, as a share of their usual width.</summary>
    public float Narrow { get; private init; } = 1;

    /// <summary>An amount or a clock, perhaps one that counts.</summary>
    public bool IsNumber => !Value.AsSpan().ContainsAnyExcept(NumberCharacters);

    private static readonly SearchValues<char> NumberCharacters = SearchValues.Create("$0123456789,.:KMBT");

    /// <summary>With letters that are no wider than the greater prize's, and at most as high as this share of them.</summary>
    public TextSettings Below(TextLayout greater, float share)
    {
        float most = greater.Size * share;
        float size = Math.Min(FontSize, most);
        return this with
        {
            FontSize = size,
            OutlineWidth = OutlineWidth * size / FontSize,
            Narrow = Math.Min(1, greater.Narrow * (most / size)),
        };
    }
}
