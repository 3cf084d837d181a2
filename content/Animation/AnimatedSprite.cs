using SkiaSharp;

namespace Rovav.Content.Animation;

/// <summary>Parts and their clips, as read by <see cref="AnimationParser"/>.</summary>
public sealed record AnimatedSprite(IReadOnlyList<SpritePart> Parts, IReadOnlyDictionary<string, Clip> Clips)
{
    /// <summary>Draws the sprite as it looks at one moment. Times may come in any order.</summary>
    /// <param name="seconds">Time since the start of the clip.</param>
    /// <param name="findPicture">Gives the picture for a sprite name; it stays the caller's.</param>
    /// <param name="center">Where the middle of the sprite goes.</param>
    public void Draw(
        SKCanvas canvas,
        string clipName,
        float seconds,
        Func<string, SKImage> findPicture,
        SKPoint center,
        float scale = 1)
    {
        var clip = Clips[clipName];
        float time = clip.ShareAt(seconds);
        canvas.Save();
        canvas.Translate(center);
        canvas.Scale(scale);
        foreach (var part in Parts)
        {
            var tracks = clip.Tracks.Where(track => track.Part == part.Name).ToDictionary(track => track.Property);
            if (tracks.Count > 0 || !part.AddsLight)
            {
                DrawPart(canvas, part, Pose.At(tracks, time), findPicture(part.Sprite));
            }
        }
        canvas.Restore();
    }

    private static void DrawPart(SKCanvas canvas, SpritePart part, Pose pose, SKImage picture)
    {
        using var tint = SKColorFilter.CreateBlendMode(pose.Tint, SKBlendMode.Modulate);
        using var paint = new SKPaint
        {
            Color = SKColors.White.WithAlpha((byte)(Math.Clamp(pose.Alpha, 0, 1) * 255)),
            BlendMode = part.AddsLight ? SKBlendMode.Plus : SKBlendMode.SrcOver,
            ColorFilter = pose.Tint == SKColors.White ? null : tint,
        };
        canvas.Save();
        canvas.Translate(part.Place + pose.Move);
        canvas.RotateDegrees(pose.Rotation);
        canvas.Scale(pose.Scale.Width, pose.Scale.Height);
        canvas.DrawImage(picture, -picture.Width / 2f, -picture.Height / 2f, Kit.Picture.Smooth, paint);
        canvas.Restore();
    }
}
