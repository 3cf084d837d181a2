using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Draws one of each kind, out of sight: the GPU makes a program for each when it is first used, which takes longer
/// than a frame. So that happens while the first screen has little to do, and not in the middle of a win.
/// </summary>
internal sealed class WarmUp : IDisposable
{
    private const int Size = 128;

    private readonly SKSurface? _surface;
    private readonly Graphic[] _samples;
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
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Grey) },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Additive) },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.Additive), Color = Color.Gray },
            new Image { Sprite = _picture, Kind = ImageKind.Sliced },
            new Image { Sprite = _picture, Kind = ImageKind.Tiled },
            new Image
            {
                Sprite = _picture,
                Kind = ImageKind.Filled,
                FillDirection = FillDirection.Radial,
                FillAmount = .4f,
            },
            new Image { Sprite = _picture, Material = new Material(MaterialEffect.CircleHole) { ["_Radius"] = .5f } },
            new Image(),
            new Line { Points = [default, new Vector2(30, 40), new Vector2(60, 0)] },
            new Text { Value = "12", OutlineWidth = 2, ShadowDistance = 2 },
            new Text { Value = "12", GradientTop = Color.White, GradientBottom = Color.Gray },
            new Particles { Data = new ParticleData("sample") { Bursts = [new Vector2(0, 3)] } },
        ];
        foreach (var sample in _samples)
        {
            GameObject.CreateDetached().AttachSilently(sample);
            sample.OnUpdate();
        }
    }

    /// <summary>Draws the next one. Turned or half transparent graphics take other programs than plain ones.</summary>
    /// <returns>Whether there was something left to do.</returns>
    public bool Step()
    {
        const int ways = 4;
        if (_surface is null || _step == _samples.Length * ways)
        {
            return false;
        }
        var canvas = _surface.Canvas;
        canvas.Save();
        canvas.Translate(3, 3);
        canvas.RotateDegrees((_step & 1) * 10);
        MaterialEffects.Draw(canvas, _samples[_step / ways], new SKSize(Size, Size), (_step & 2) == 0 ? 1 : .5f);
        canvas.Restore();
        // Left together, similar ones would be drawn by one program.
        _surface.Flush(submit: true);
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
