using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Draws one of each kind, out of sight: the GPU makes a program for each when it is first used, which takes longer
/// than a frame. So that happens while the first screen has little to do, and not in the middle of a win. A program takes
/// more than a megabyte where the processors draw, so there is none here that the game hardly ever needs.
/// </summary>
internal sealed class WarmUp : IDisposable
{
    private const int Size = 128;

    /// <summary>Straight or turned, and opaque or half transparent: each takes a program of its own.</summary>
    private const int Ways = 4;

    private readonly SKSurface? _surface;
    private readonly Graphic[] _samples;

    /// <summary>The game shows these in one way only.</summary>
    private readonly Graphic[] _plainSamples;
    private readonly Sprite _picture = new("sample", DrawPicture(Size / 2)) { Border = new Vector4(8) };

    /// <summary>Of which only the painted part is drawn.</summary>
    private readonly Sprite _wide = new("wide sample", DrawPicture(Size * 3 / 2));
    private int _step;

    public WarmUp(GRContext gpu)
    {
        _surface = SKSurface.Create(gpu, budgeted: true, new SKImageInfo(Size, Size), 0, GRSurfaceOrigin.BottomLeft);
        _samples =
        [
            new Image { Sprite = _picture },
            new Image { Sprite = _wide },
            new Image { Sprite = _picture, Color = Color.Gray },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Additive) },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Additive), Color = Color.Gray },
            new Image { Sprite = _picture, Kind = ImageKind.Sliced },
            new Image { Sprite = _picture, Kind = ImageKind.Tiled },
            new Image(),
            new Text { Value = "12", OutlineWidth = 2, ShadowDistance = 2 },
            new Text { Value = "12", GradientTop = Color.White, GradientBottom = Color.Gray },
            new Particles { Data = new ParticleData("sample") { Bursts = [new Vector2(0, 3)] } },
        ];
        _plainSamples =
        [
            new Image
            {
                Sprite = _picture,
                Kind = ImageKind.Filled,
                FillDirection = FillDirection.Radial,
                FillAmount = .4f,
            },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.CircleHole) { ["_Radius"] = .5f } },
            new LightRays(),
        ];
        foreach (var sample in _samples.Concat(_plainSamples))
        {
            GameObject.CreateDetached().AttachSilently(sample);
            sample.OnUpdate();
        }
    }

    /// <summary>Draws the next one.</summary>
    /// <returns>Whether there was something left to do.</returns>
    public bool Step()
    {
        int plainStep = _step - _samples.Length * Ways;
        if (_surface is null || plainStep == _plainSamples.Length)
        {
            return false;
        }
        var (sample, way) = plainStep < 0 ? (_samples[_step / Ways], _step % Ways) : (_plainSamples[plainStep], 0);
        var canvas = _surface.Canvas;
        canvas.Save();
        canvas.Translate(3, 3);
        canvas.RotateDegrees((way & 1) * 10);
        MaterialEffects.Draw(canvas, sample, new SKSize(Size, Size), (way & 2) == 0 ? 1 : .5f);
        canvas.Restore();
        // Left together, similar ones would be drawn by one program.
        Renderer.Flush();
        _step++;
        return true;
    }

    public void Dispose() => _surface?.Dispose();

    private static SKImage DrawPicture(int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.ClipRect(SKRect.Create(Size / 2, Size / 2));
        surface.Canvas.Clear(SKColors.Gold.WithAlpha(128));
        return surface.Snapshot();
    }
}
