/*
 * Draws one frame straight onto a Skia canvas, from back to front: background, clipped symbols,
 * figures, sparks and texts. The constructor uploads the images and prepares fonts, labels and
 * gradient once, so that Draw has little left to create. Positions come from EngineScene, with the
 * origin in the middle of a 1280 x 720 picture and y upwards, hence 640 + X and 360 - Y. Draw
 * rewrites the shared arrays and the outline's width, so one instance can't draw two frames at
 * once.
 */
using SkiaSharp;

namespace Rovav.Benchmarks;

/// <summary>The same scene in plain Skia calls, as one would write it for speed and for nothing else.</summary>
internal sealed class PlainScene
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKImage _background;
    private readonly SKImage _symbol;
    private readonly SKImage _spark;
    private readonly SKFont _small;
    private readonly SKFont _big;
    private readonly SKTextBlob[] _labels = new SKTextBlob[BenchmarkArt.Texts];
    private readonly SKPaint _picture = new() { IsAntialias = true, Color = SKColors.White };
    /// <summary>
    /// Plus adds the colours up, so sparks that overlap grow brighter.
    /// </summary>
    private readonly SKPaint _light = new() { IsAntialias = true, BlendMode = SKBlendMode.Plus };
    private readonly SKPaint _gradient = new() { IsAntialias = true };
    /// <summary>
    /// The labels and the counter share this paint, so DrawTexts must set the stroke width before
    /// each use.
    /// </summary>
    private readonly SKPaint _outline = new()
    {
        IsAntialias = true,
        Color = SKColors.Black,
        Style = SKPaintStyle.StrokeAndFill,
        StrokeJoin = SKStrokeJoin.Round,
    };

    private readonly SKPoint[] _places = new SKPoint[BenchmarkArt.ParticlesOfEach];
    private readonly SKRect[] _sources = new SKRect[BenchmarkArt.ParticlesOfEach];
    /// <summary>
    /// Matrices and colours are filled anew for each emitter; DrawAtlas takes one entry per spark
    /// from each array, so their lengths must agree with that of the sources.
    /// </summary>
    private readonly SKRotationScaleMatrix[] _matrices = new SKRotationScaleMatrix[BenchmarkArt.ParticlesOfEach];
    private readonly SKColor[] _colors = new SKColor[BenchmarkArt.ParticlesOfEach];

    public PlainScene(BenchmarkArt art, Offscreen screen)
    {
        (_background, _symbol, _spark) = (screen.Upload(art.Background), screen.Upload(art.Symbol),
            screen.Upload(art.Spark));
        _small = new SKFont(art.Typeface, 28) { Subpixel = true };
        _big = new SKFont(art.Typeface, 72) { Subpixel = true };
        for (int i = 0; i < _labels.Length; i++)
        {
            _labels[i] = SKTextBlob.Create("Label " + i, _small)!;
        }
        // Each spark shows the whole picture, so the sources never change after this.
        Array.Fill(_sources, SKRect.Create(_spark.Width, _spark.Height));
        // The gradient lies in canvas coordinates and ends at 105, the counter's baseline; moving
        // the counter means moving both points.
        _gradient.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 50), new SKPoint(0, 105), [SKColors.White, SKColors.Orange], SKShaderTileMode.Clamp);
    }

    public void Draw(SKCanvas canvas, int frame)
    {
        canvas.ResetMatrix();
        canvas.DrawImage(_background, 0, 0, Smooth, _picture);
        canvas.Save();
        // Symbols are cut off outside x 265 to 1015 and y 135 to 585. Restore must lift this
        // before the figures are drawn.
        canvas.ClipRect(SKRect.Create(265, 135, 750, 450));
        for (int i = 0; i < BenchmarkArt.Symbols; i++)
        {
            var place = EngineScene.PlaceOfSymbol(i, frame);
            canvas.DrawImage(_symbol, 640 + place.X - 70, 360 - place.Y - 70, Smooth, _picture);
        }
        canvas.Restore();
        DrawFigures(canvas, frame);
        for (int i = 0; i < BenchmarkArt.Emitters; i++)
        {
            DrawSparks(canvas, 140 + i * 200, frame);
        }
        DrawTexts(canvas, frame);
    }

    private void DrawFigures(SKCanvas canvas, int frame)
    {
        for (int i = 0; i < BenchmarkArt.Figures; i++)
        {
            var place = EngineScene.PlaceOfFigure(i);
            for (int part = 0; part < BenchmarkArt.FigureParts; part++)
            {
                canvas.Save();
                // Moving comes first, then turning and scaling, so each part turns about its own
                // place. Part 3 sits 60 pixels above part 0; the angle swings between -20 and 20
                // degrees and the scale between .5 and .7.
                canvas.Translate(640 + place.X, 360 - place.Y - part * 20);
                canvas.RotateDegrees(20 * MathF.Sin(frame * .05f));
                canvas.Scale(.6f + .1f * MathF.Sin(frame * .05f));
                canvas.DrawImage(_symbol, -70, -70, Smooth, _picture);
                canvas.Restore();
            }
        }
    }

    private void DrawSparks(SKCanvas canvas, float x, int frame)
    {
        for (int i = 0; i < _places.Length; i++)
        {
            // A spark's life is 60 frames, and each starts 17 frames out of step with the one
            // before: at frame 0 spark 4 has 68 % 60 = 8 frames behind it, a share of .13.
            float share = (frame + i * 17) % 60 / 60f;
            // Steps of 2.4 radians, close to the golden angle, spread the sparks evenly without
            // visible rows.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float way = share * (50 + i * 2.5f);
            _matrices[i] = new SKRotationScaleMatrix(1, 0, x + cos * way - 16, 360 + sin * way - 16);
            // From opaque white towards a transparent orange: halfway the colour is 255, 191, 143
            // with an alpha of 127.
            _colors[i] = new SKColor(255, (byte)(255 - 127 * share), (byte)(255 - 223 * share),
                (byte)(255 * (1 - share)));
        }
        canvas.DrawAtlas(_spark, _sources, _matrices, _colors, SKBlendMode.Modulate, Smooth, _light);
    }

    private void DrawTexts(SKCanvas canvas, int frame)
    {
        _outline.StrokeWidth = 4;
        for (int i = 0; i < _labels.Length; i++)
        {
            var place = EngineScene.PlaceOfText(i);
            // The outline goes first; the fill then covers its inner half, which leaves 2 of the 4
            // pixels showing around the letters.
            canvas.DrawText(_labels[i], 640 + place.X - 45, 370 - place.Y, _outline);
            canvas.DrawText(_labels[i], 640 + place.X - 45, 370 - place.Y, _picture);
        }
        string text = BenchmarkArt.Counter(frame);
        float left = 640 - _big.MeasureText(text) / 2;
        using var counter = SKTextBlob.Create(text, _big);
        _outline.StrokeWidth = 6;
        canvas.DrawText(counter, left, 105, _outline);
        canvas.DrawText(counter, left, 105, _gradient);
    }
}
