using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Draws one of each kind, out of sight: the GPU makes a program for each when it is first used, which takes longer than
/// a frame. So that happens while the first screen has little to do, and not in the middle of a win.
/// </summary>
internal sealed class WarmUp : IDisposable
{
    private const int Size = 128;

    private readonly SKSurface? _surface;
    private readonly Queue<Graphic> _samples;
    private readonly Sprite _picture = new("sample", DrawPicture()) { Border = new Vector4(8) };

    public WarmUp(GRContext gpu)
    {
        _surface = SKSurface.Create(gpu, budgeted: true, new SKImageInfo(Size, Size), 0, GRSurfaceOrigin.BottomLeft);
        _samples = new Queue<Graphic>(
        [
            new Image { Sprite = _picture },
            new Image { Sprite = _picture, Color = Color.Gray },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Grey) },
            new Image { Sprite = _picture, Kind = ImageKind.Sliced },
            new Image { Sprite = _picture, Kind = ImageKind.Tiled },
            new Image { Sprite = _picture, Kind = ImageKind.Filled, FillDirection = FillDirection.Radial, FillAmount = .4f },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.CircleHole) { ["_Radius"] = .5f } },
            new Image(),
            new Line { Points = [default, new Vector2(30, 40), new Vector2(60, 0)] },
            new Text { Value = "12", OutlineWidth = 2, ShadowDistance = 2 },
            new Text { Value = "12", GradientTop = Color.White, GradientBottom = Color.Gray },
            new Particles { Data = Sparks() },
        ]);
    }

    /// <returns>Whether there was something left to do.</returns>
    public bool Step()
    {
        if (_surface is null || !_samples.TryDequeue(out var sample))
        {
            return false;
        }
        Draw(_surface.Canvas, sample);
        _surface.Flush(submit: true);
        return true;
    }

    public void Dispose() => _surface?.Dispose();

    /// <summary>Turned pictures have soft edges, which takes other programs.</summary>
    private static void Draw(SKCanvas canvas, Graphic graphic)
    {
        GameObject.CreateDetached().AttachSilently(graphic);
        graphic.OnUpdate();
        for (int degrees = 0; degrees <= 10; degrees += 10)
        {
            canvas.Save();
            canvas.RotateDegrees(degrees);
            MaterialEffects.Draw(canvas, graphic, new SKSize(Size, Size), 1);
            canvas.Restore();
        }
    }

    private static ParticleData Sparks() => new("sample") { Bursts = [new Vector2(0, 3)] };

    private static SKImage DrawPicture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size / 2, Size / 2));
        surface.Canvas.Clear(SKColors.Gold.WithAlpha(128));
        return surface.Snapshot();
    }
}
