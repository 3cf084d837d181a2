/*
 * Draws the benchmark's pictures once, as Skia images, and finds its typeface, so that
 * DrawingBenchmark can hand the same art to both scenes. The constants fix how much EngineScene
 * puts on the screen. The scenes' sprites use these images, so dispose of the art only after the
 * last frame.
 */
using Rovav.Desktop;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Benchmarks;

/// <summary>The pictures and the typeface that both ways of drawing share.</summary>
internal sealed class BenchmarkArt : IDisposable
{
    public const int SymbolSize = 140;
    public const int Symbols = 25;
    public const int Figures = 10;
    public const int FigureParts = 3;
    public const int Emitters = 6;
    /// <summary>
    /// Six emitters with 100 each make the scene's 600 particles.
    /// </summary>
    public const int ParticlesOfEach = 100;
    public const int Texts = 14;

    public SKImage Background { get; } =
        Draw(1280, 720, canvas => Fill(canvas, 1280, 720, SKColors.MidnightBlue, SKColors.Purple));

    public SKImage Symbol { get; } = Draw(SymbolSize, SymbolSize, canvas =>
    {
        // The clip must come before the fill, which paints everything that the clip leaves open.
        // It keeps a transparent margin of 10 around the rounded square.
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(10, 10, 120, 120), 40), SKClipOperation.Intersect,
            antialias: true);
        Fill(canvas, SymbolSize, SymbolSize, SKColors.Gold, SKColors.OrangeRed);
    });

    public SKImage Spark { get; } = Draw(32, 32, canvas =>
    {
        using var paint = new SKPaint();
        // The white fades to nothing at radius 16, the picture's edge, and Clamp keeps the corners
        // beyond it transparent.
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(16, 16), 16, [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    });

    public SKTypeface Typeface { get; } = FindTypeface();

    /// <summary>
    /// Frame 0 gives 123456789 and frame 1 gives 123464708, grouped as the current culture does.
    /// The number keeps nine digits through all 500 frames, so the text's length hardly varies.
    /// </summary>
    public static string Counter(int frame) => (123_456_789L + frame * 7919L).ToString("N0", null);

    public void Dispose()
    {
        Background.Dispose();
        Symbol.Dispose();
        Spark.Dispose();
    }

    private static SKTypeface FindTypeface()
    {
        // The typeface comes from the built content package, without which the benchmark stops
        // here.
        string file = BuiltInPackage.Find()
            ?? throw new InvalidOperationException("The content isn't built.");
        Assets.Add(PackageFile.Read(Assets.BuiltInLabel, File.ReadAllBytes(file)));
        return Assets.Get<FontAsset>(FontAsset.HouseKey)!.Typeface!;
    }

    private static void Fill(SKCanvas canvas, int width, int height, SKColor top, SKColor bottom)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(width, height), [top, bottom], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    private static SKImage Draw(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        draw(surface.Canvas);
        // The snapshot stays valid after its surface is disposed of.
        return surface.Snapshot();
    }
}
