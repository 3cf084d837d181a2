using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Pictures on the GPU. Each is sent once: when it is first drawn, or before that, a few in each frame. They are let go
/// on the main thread, the only one that may touch the GPU, when nobody holds their sprite any more.
/// </summary>
internal static class Textures
{
    private const double LongestMilliseconds = 3;

    private static readonly ConcurrentQueue<Sprite> Waiting = new();
    private static readonly List<Texture> Sent = [];
    private static int _next;

    private readonly record struct Texture(WeakReference<Sprite> Owner, SKImage Image);

    /// <summary>Puts a picture in the queue once its pixels are decoded. Any thread.</summary>
    public static void Expect(Sprite sprite) => Waiting.Enqueue(sprite);

    public static SKImage Send(Sprite owner, SKImage image, GRContext gpu)
    {
        if (image.ToTextureImage(gpu, mipmapped: false, budgeted: false) is not { } texture)
        {
            return image;
        }
        Sent.Add(new Texture(new WeakReference<Sprite>(owner), texture));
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
        LetGoOfOne();
    }

    public static void Clear()
    {
        Waiting.Clear();
        foreach (var texture in Sent)
        {
            texture.Image.Dispose();
        }
        Sent.Clear();
    }

    private static void LetGoOfOne()
    {
        if (Sent.Count == 0)
        {
            return;
        }
        _next = (_next + 1) % Sent.Count;
        if (!Sent[_next].Owner.TryGetTarget(out _))
        {
            Sent[_next].Image.Dispose();
            Sent[_next] = Sent[^1];
            Sent.RemoveAt(Sent.Count - 1);
        }
    }
}
