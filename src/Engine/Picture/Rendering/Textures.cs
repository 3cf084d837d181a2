using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Pictures on the GPU. Those of an open package are fetched ahead, as long as there is room, and those that something
/// waits for before all others; what is drawn before it has come is sent at once. They are let go on the main thread:
/// when nobody holds their sprite any more, or when there are too many and they haven't been needed for a while.
/// </summary>
internal static class Textures
{
    private const double LongestMilliseconds = 3;
    private const double LongestUrgentMilliseconds = 5;
    private const long MostBytes = 50_000_000;
    private const long MostBytesAtStart = 60_000_000;
    private const int FramesKept = 60;

    /// <summary>Behind the logo the lobby's pictures come first, and what follows mustn't drive them out.</summary>
    private const int FramesOfStart = 180;
    private const int CheckedInFrame = 64;

    /// <summary>
    /// To send a larger picture takes longer than a frame. Without a sender it waits until it is needed.
    /// </summary>
    private const int MostPixelsAhead = 1_300_000;

    /// <summary>Decoded pictures take many times the room of packed ones, so only so many are made ahead.</summary>
    private const int MostDecoded = 32;

    /// <summary>Who hasn't had room by then has to wait until it is drawn.</summary>
    private const int FramesExpected = 600;

    private static readonly Queue<Expected> Waiting = new();
    private static readonly ConcurrentQueue<Sprite> Decoded = new();
    private static readonly ConcurrentQueue<Sprite> Urgent = new();
    private static readonly List<Texture> Sent = [];
    private static bool _isFetching;
    private static int _decoded;

    /// <summary>Pictures that other threads decode or send right now.</summary>
    private static int _inWork;
    private static long _comingBytes;
    private static int _next;
    private static int _spared;
    private static long _bytes;

    /// <summary>What this frame has spent on sending pictures ahead.</summary>
    public static double SpentMilliseconds { get; private set; }

    public static bool AreInWork => Volatile.Read(ref _inWork) > 0;

    private static bool IsStart => Time.FrameCount < FramesOfStart;

    private readonly record struct Texture(WeakReference<Sprite> Owner, SKImage Image)
    {
        public long Bytes => Image.Width * Image.Height * 4L;
    }

    private readonly record struct Expected(PackageFile Package, Sprite Sprite, int Frame);

    /// <summary>Puts a picture in the queue. It leaves it unfetched when its package has been released.</summary>
    public static void Expect(PackageFile package, Sprite sprite) =>
        Waiting.Enqueue(new Expected(package, sprite, Time.FrameCount));

    /// <summary>Fetches a picture before all others, since something waits for it.</summary>
    public static void Hurry(Sprite sprite)
    {
        if (!sprite.IsComing)
        {
            sprite.IsComing = true;
            Fetch(sprite, Urgent);
        }
    }

    public static SKImage Send(Sprite owner, SKImage image, GRContext gpu)
    {
        SKImage? texture;
        lock (PictureSender.Driver)
        {
            texture = image.ToTextureImage(gpu, mipmapped: false, budgeted: false);
        }
        if (texture is null)
        {
            return image;
        }
        Keep(owner, texture);
        return texture;
    }

    /// <summary>What the sender's thread has made, in the window's context.</summary>
    public static SKImage? Take(Sprite owner, GRBackendTexture sent, GRContext gpu)
    {
        var texture = SKImage.FromAdoptedTexture(
            gpu, sent, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, SKAlphaType.Premul);
        sent.Dispose();
        if (texture is not null)
        {
            Keep(owner, texture);
        }
        return texture;
    }

    /// <summary>Lets go of a picture before its sprite does.</summary>
    public static void Forget(SKImage? texture)
    {
        int index = texture is null ? -1 : Sent.FindIndex(sent => sent.Image == texture);
        if (index >= 0)
        {
            Remove(index);
        }
    }

    /// <summary>Once in each frame.</summary>
    public static void SendSome(GRContext gpu)
    {
        long start = Stopwatch.GetTimestamp();
        DecodeSome();
        double longest = Urgent.IsEmpty ? LongestMilliseconds : LongestUrgentMilliseconds;
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < longest && TakeNext(out bool isUrgent) is { } sprite)
        {
            if (isUrgent || sprite.PixelsToSend < MostPixelsAhead)
            {
                sprite.Receive(gpu);
            }
        }
        if (_isFetching && _decoded == 0 && Waiting.Count == 0)
        {
            // What it took to decode and send them is free now.
            PictureMemory.TrimSoon();
        }
        _isFetching = _decoded > 0 || Waiting.Count > 0;
        SpentMilliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        for (int count = 0; count < CheckedInFrame && Sent.Count > 0; count++)
        {
            CheckNext();
        }
    }

    public static void Clear()
    {
        Waiting.Clear();
        while (TakeDecoded() is not null)
        {
        }
        foreach (var texture in Sent)
        {
            texture.Image.Dispose();
        }
        Sent.Clear();
        _bytes = 0;
    }

    private static void Keep(Sprite owner, SKImage texture)
    {
        Sent.Add(new Texture(new WeakReference<Sprite>(owner), texture));
        _bytes += Sent[^1].Bytes;
    }

    /// <summary>Decodes a picture on another thread, and has it sent if there is a sender.</summary>
    private static void Fetch(Sprite sprite, ConcurrentQueue<Sprite> done)
    {
        Interlocked.Increment(ref _inWork);
        PictureLoader.Load(sprite, isUrgent: done == Urgent, () =>
        {
            if (Renderer.Sender is { } sender)
            {
                sender.Post(sprite, done == Urgent, Finish);
            }
            else
            {
                Finish();
            }
        });

        void Finish()
        {
            done.Enqueue(sprite);
            Interlocked.Decrement(ref _inWork);
        }
    }

    private static Sprite? TakeNext(out bool isUrgent)
    {
        isUrgent = Urgent.TryDequeue(out var sprite);
        if (isUrgent)
        {
            sprite!.IsComing = false;
        }
        return sprite ?? TakeDecoded();
    }

    private static Sprite? TakeDecoded()
    {
        if (Decoded.TryDequeue(out var sprite))
        {
            _decoded--;
            _comingBytes -= BytesOf(sprite);
        }
        return sprite;
    }

    private static void DecodeSome()
    {
        while (_decoded < MostDecoded && Waiting.TryPeek(out var next))
        {
            bool isWanted = Time.FrameCount - next.Frame <= FramesExpected && next.Package.IsOpen;
            if (_bytes + _comingBytes >= (IsStart ? MostBytesAtStart : MostBytes) && isWanted)
            {
                return;
            }
            Waiting.Dequeue();
            if (isWanted)
            {
                _decoded++;
                _comingBytes += BytesOf(next.Sprite);
                Fetch(next.Sprite, Decoded);
            }
        }
    }

    /// <summary>Before it is decoded; most pictures have a pixel for each unit.</summary>
    private static long BytesOf(Sprite sprite) => (long)(sprite.Size.X * sprite.Size.Y) * 4;

    private static void CheckNext()
    {
        _next = _next + 1 < Sent.Count ? _next + 1 : 0;
        var texture = Sent[_next];
        if (texture.Owner.TryGetTarget(out var owner) && (_bytes < MostBytes || IsStart || IsSpared(owner)
            || !owner.LeaveGpu(Time.FrameCount - FramesKept)))
        {
            return;
        }
        _spared = 0;
        Remove(_next);
    }

    private static void Remove(int index)
    {
        _bytes -= Sent[index].Bytes;
        Sent[index].Image.Dispose();
        Sent[index] = Sent[^1];
        Sent.RemoveAt(Sent.Count - 1);
    }

    /// <summary>A favored picture leaves only when a whole round has found no other that could.</summary>
    private static bool IsSpared(Sprite owner) => owner.IsFavored && _spared++ < Sent.Count;
}
