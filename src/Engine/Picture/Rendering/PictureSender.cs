using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Sends pictures to the GPU on a thread of its own, since a large one takes longer than a frame. The window's owner
/// gives it an OpenGL context that shares its textures with the window's.
/// </summary>
public abstract class PictureSender : IDisposable
{
    protected const uint Texture2D = 0x0DE1;
    protected const uint Rgba8 = 0x8058;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>
    /// Held by the thread that draws or copies pixels. A driver that draws with the processors looks through what the
    /// other context is just drawing before it copies, and may crash while that grows.
    /// </summary>
    protected internal static readonly Lock Driver = new();

    private readonly UrgentQueue<(Sprite Sprite, Action Done)> _waiting = new();
    private Thread? _thread;

    /// <summary>The thread's folder on Linux, which is there for as long as the thread.</summary>
    private string? _folder;

    /// <summary>False where the thread can't use its context. The game's thread then sends the pictures.</summary>
    internal bool IsWorking { get; private set; } = true;

    /// <summary>Ends the thread. The window's owner does so before it lets go of either context.</summary>
    public virtual void Dispose()
    {
        _waiting.Close();
        _thread?.Join();

        // For .NET the thread has ended, but the driver still clears up in it. It would be unloaded with the last window.
        while (Directory.Exists(_folder))
        {
            Thread.Sleep(1);
        }
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Frees what the driver holds only to compile programs; the next one makes it load that again. The game's thread
    /// calls it, since the window's context has compiled them.
    /// </summary>
    protected internal abstract void ReleaseCompiler();

    /// <param name="done">Called on the sender's thread, also when the picture couldn't be sent.</param>
    internal void Post(Sprite sprite, bool isUrgent, Action done) => _waiting.Add((sprite, done), isUrgent);

    /// <summary>Only for the sender's thread.</summary>
    /// <param name="hasMipmaps">With smaller copies, for a picture that is shown much smaller than it is.</param>
    internal GRBackendTexture? Send(SKImage image, bool hasMipmaps)
    {
        using var pixels = image.PeekPixels();
        if (pixels is not { ColorType: SKColorType.Rgba8888 })
        {
            return null;
        }
        var levels = new List<SKBitmap>();
        try
        {
            var last = pixels;
            while (hasMipmaps && Math.Max(last.Width, last.Height) > 1)
            {
                var smaller = new SKBitmap(
                    pixels.Info.WithSize(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2)));
                levels.Add(smaller);
                var next = smaller.PeekPixels();
                last.ScalePixels(next, Smooth);
                last = next;
            }
            uint name = MakeTexture([pixels, .. levels.Select(level => level.PeekPixels())]);
            return name == 0
                ? null
                : new GRBackendTexture(
                    pixels.Width, pixels.Height, hasMipmaps, new GRGlTextureInfo(Texture2D, name, Rgba8));
        }
        finally
        {
            levels.ForEach(level => level.Dispose());
        }
    }

    protected void Start() => _thread = PatientThread.Start("picture sender", Run);

    /// <summary>Makes the context the thread's own.</summary>
    /// <returns>Whether that was possible.</returns>
    protected abstract bool Enter();

    protected abstract void Leave();

    /// <summary>Makes a texture of pixels with premultiplied opacity, and waits until the GPU has it.</summary>
    /// <param name="levels">The picture, then copies of it that are half as large each time, if there are any.</param>
    /// <returns>Its OpenGL name; 0 when there is none.</returns>
    protected abstract uint MakeTexture(IReadOnlyList<SKPixmap> levels);

    private void Run()
    {
        if (OperatingSystem.IsLinux() && new DirectoryInfo("/proc/thread-self").LinkTarget is { } folder)
        {
            _folder = "/proc/" + folder;
        }
        IsWorking = Enter();
        while (_waiting.Take(out var next))
        {
            if (IsWorking)
            {
                Guard.Run(() => next.Sprite.SendAhead(this));
            }
            next.Done();
        }
        if (IsWorking)
        {
            Leave();
        }
    }
}
