using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Pictures on the GPU. Each is sent when it is first drawn, or before that, a few in each frame. They are let go on the
/// main thread, the only one that may touch the GPU: when nobody holds their sprite any more, or when there are too many
/// and they haven't been drawn for a while.
/// </summary>
internal static class Textures
{
    private const double LongestMilliseconds = 3;
    private const long MostBytes = 80_000_000;
    private const int FramesKept = 180;
    private const int CheckedInFrame = 16;

    private static readonly ConcurrentQueue<Sprite> Waiting = new();
    private static readonly List<Texture> Sent = [];
    private static int _next;
    private static long _bytes;

    private readonly record struct Texture(WeakReference<Sprite> Owner, SKImage Image)
    {
        public long Bytes => Image.Width * Image.Height * 4L;
    }

    /// <summary>Puts a picture in the queue once its pixels are decoded. Any thread.</summary>
    public static void Expect(Sprite sprite) => Waiting.Enqueue(sprite);

    public static SKImage Send(Sprite owner, SKImage image, GRContext gpu)
    {
        if (image.ToTextureImage(gpu, mipmapped: false, budgeted: false) is not { } texture)
        {
            return image;
        }
        Sent.Add(new Texture(new WeakReference<Sprite>(owner), texture));
        _bytes += Sent[^1].Bytes;
        return texture;
    }

    /// <summary>Once in each frame.</summary>
    public static void SendSome(GRContext gpu)
    {
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < LongestMilliseconds && Waiting.TryDequeue(out var sprite))
        {
            sprite.GetImage(gpu);
        }
        for (int count = 0; count < CheckedInFrame && Sent.Count > 0; count++)
        {
            CheckNext();
        }
    }

    public static void Clear()
    {
        Waiting.Clear();
        foreach (var texture in Sent)
        {
            texture.Image.Dispose();
        }
        Sent.Clear();
        _bytes = 0;
    }

    private static void CheckNext()
    {
        _next = _next + 1 < Sent.Count ? _next + 1 : 0;
        var texture = Sent[_next];
        bool hasOwner = texture.Owner.TryGetTarget(out var owner);
        if (hasOwner && (_bytes < MostBytes || !owner!.LeaveGpu(Time.FrameCount - FramesKept)))
        {
            return;
        }
        _bytes -= texture.Bytes;
        texture.Image.Dispose();
        Sent[_next] = Sent[^1];
        Sent.RemoveAt(Sent.Count - 1);
    }
}
