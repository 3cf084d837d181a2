using Rovav.Content.Art;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Play;

/// <summary>
/// Pictures of a play whose length isn't known beforehand. It takes them ever more seldom, and whenever there is one
/// too many it drops the one that its neighbours make up for best.
/// </summary>
internal sealed class Sheet : IDisposable
{
    private const int Count = 20;
    private const double ShortestStep = .4;

    /// <summary>How many plain pictures one of a named moment is worth.</summary>
    private const double MomentWorth = 30;

    private const int LongSide = 640;
    private const int Gap = 6;
    private const int CaptionHeight = 30;

    private readonly List<Shot> _shots = [];
    private readonly HashSet<string> _moments = [];
    private readonly double _start = Time.RealNow;
    private double _next;

    private sealed record Shot(double Seconds, string? Moment, SKImage Picture);

    private double Seconds => Time.RealNow - _start;

    /// <summary>Takes a picture if one is due.</summary>
    public void Follow()
    {
        if (Seconds >= _next)
        {
            Add(null);
        }
    }

    /// <summary>Takes a picture of a moment, unless it has one of the same name or kind.</summary>
    public void Take(string moment, string? kind = null)
    {
        if (_moments.Add(kind ?? moment))
        {
            Add(moment);
        }
    }

    /// <summary>Saves the sheet, and its pictures at full size in a folder of the same name.</summary>
    public void Save(string file)
    {
        if (_shots.Count == 0)
        {
            return;
        }
        string folder = Directory.CreateDirectory(Path.ChangeExtension(Path.GetFullPath(file), null)).FullName;
        foreach (var (index, shot) in _shots.Index())
        {
            using var data = shot.Picture.Encode(SKEncodedImageFormat.Jpeg, 92);
            File.WriteAllBytes(Path.Combine(folder, $"{index + 1}.jpg"), data.ToArray());
        }
        Script.Save(Draw(), file);
    }

    public void Dispose() => _shots.ForEach(shot => shot.Picture.Dispose());

    private void Add(string? moment)
    {
        _next = Seconds + Math.Max(ShortestStep, Seconds / 10);
        _shots.Add(new Shot(Seconds, moment, Renderer.Capture()));
        if (_shots.Count > Count)
        {
            int spare = Enumerable.Range(1, _shots.Count - 2).MinBy(Worth);
            _shots[spare].Picture.Dispose();
            _shots.RemoveAt(spare);
        }
    }

    private double Worth(int index)
    {
        var (before, shot, after) = (_shots[index - 1], _shots[index], _shots[index + 1]);
        double apart = (shot.Seconds - before.Seconds) * (after.Seconds - shot.Seconds);
        return shot.Moment is null ? apart : MomentWorth * (apart + 1);
    }

    private SKImage Draw()
    {
        var first = _shots[0].Picture;
        int columns = first.Height > first.Width ? 7 : 4;
        var cell = Fit(first, new SKSize(LongSide, LongSide));
        var step = new SKSizeI((int)cell.Width + Gap, (int)cell.Height + CaptionHeight);
        int rows = (_shots.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * step.Width - Gap, rows * step.Height));
        using var font = new SKFont(Fonts.Lilita, 20);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var canvas = surface.Canvas;
        canvas.Clear(new SKColor(24, 24, 28));
        foreach (var (index, shot) in _shots.Index())
        {
            var corner = new SKPoint(index % columns * step.Width, index / columns * step.Height);
            canvas.Save();
            canvas.ClipRect(SKRect.Create(corner, new SKSize(cell.Width, step.Height)));
            canvas.DrawImage(
                shot.Picture,
                SKRect.Create(corner + new SKPoint(0, CaptionHeight), Fit(shot.Picture, cell)),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawText(
                $"{index + 1}   {shot.Seconds:0.0} s   {shot.Moment}", corner.X + 4, corner.Y + 23,
                SKTextAlign.Left, font, white);
            canvas.Restore();
        }
        return surface.Snapshot();
    }

    private static SKSize Fit(SKImage picture, SKSize room)
    {
        float scale = Math.Min(room.Width / picture.Width, room.Height / picture.Height);
        return new SKSize(picture.Width * scale, picture.Height * scale);
    }
}
