using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>Draws the scene, or one object of it, on anything that Skia draws on.</summary>
public static class Renderer
{
    /// <summary>For letters, layers and textures to use again, beside the pictures.</summary>
    private const long MostCachedBytes = 16_000_000;

    /// <summary>
    /// Skia's own copies in memory of pictures that it has unpacked. Each is sent to the GPU once, and then needless.
    /// </summary>
    private const long MostUnpackedBytes = 1_000_000;

    /// <summary>
    /// Skia keeps the memory of pictures that have left the GPU, for others of just their size, which seldom come.
    /// </summary>
    private const int LongestIdleMilliseconds = 2000;
    private const int FramesBetweenPurges = 60;

    private static readonly DrawList Scene = new();
    private static readonly Backdrop Behind = new();
    private static readonly Dissolve Former = new();
    private static WarmUp? _warmUp;
    private static int _drawnFrame;

    /// <summary>Null without a window.</summary>
    public static GraphicsDevice? Device { get; set; }

    /// <summary>
    /// Set by the window's owner, so that pictures are sent to the GPU once and not with every frame. Set null before
    /// it is disposed.
    /// </summary>
    public static GRContext? Gpu
    {
        get;
        set
        {
            Textures.Clear();
            Behind.Dispose();
            Former.Dispose();
            Scene.ForgetPanels();
            _warmUp?.Dispose();
            _warmUp = null;
            field = value;
            if (value is not null)
            {
                _warmUp = new WarmUp(value);
                value.SetResourceCacheLimit(MostCachedBytes);
                SKGraphics.SetResourceCacheTotalByteLimit(MostUnpackedBytes);
                PictureMemory.ReturnToSystem();
            }
        }
    }

    /// <summary>Null where pictures have to be sent by the game's thread. Set null before it is disposed.</summary>
    public static PictureSender? Sender { get; set; }

    /// <summary>The context of the canvas being drawn on; null for plain memory.</summary>
    internal static GRContext? Target { get; private set; }

    /// <summary>
    /// Draws all that is visible on a canvas of <see cref="Screen.Width"/> by <see cref="Screen.Height"/> pixels.
    /// </summary>
    public static void Draw(SKCanvas canvas)
    {
        Target = canvas.Context is null ? null : Gpu;
        GatherScene();

        // Pictures in memory are taken one by one, so each shows all as it is.
        Scene.Draw(canvas, Target is null ? null : Behind);
        Former.Draw(canvas);
        Target = null;
        _drawnFrame = Time.FrameCount;
    }

    internal static bool IsDissolving => !Former.IsOver;

    /// <summary>
    /// Lets the scene, as it is now, blend softly into the one that the next frames show. Call it just before the change.
    /// </summary>
    public static void Dissolve(float seconds = .4f)
    {
        // Where nobody has seen the old scene, there is nothing to blend.
        if (_drawnFrame >= Time.FrameCount - 1)
        {
            Former.Begin(seconds, RecordScene);
        }
    }

    private static void RecordScene(SKCanvas canvas)
    {
        Target = Gpu;
        GatherScene();
        Scene.Draw(canvas);
        Former.Draw(canvas);
        Target = null;
    }

    private static void GatherScene()
    {
        float scale = Screen.PixelsPerUnit;
        var middle = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(Screen.Width / 2f, Screen.Height / 2f);
        Layout.ArrangeAll();
        Scene.Clear(SKRect.Create(Screen.Width, Screen.Height));
        for (int index = 0; index < Scenes.RootCount; index++)
        {
            if (Scenes.GetRoot(index) is { Active: true } root)
            {
                Scene.Add(root, middle, Screen.CanvasSize);
            }
        }
    }

    /// <summary>
    /// Does a little of what later frames would have to wait for. The window's owner calls it in each frame.
    /// </summary>
    public static void Prepare()
    {
        if (Gpu is null)
        {
            return;
        }
        Target = Gpu;
        if (_warmUp?.Step() == false)
        {
            Behind.Prepare();
        }
        Textures.SendSome(Gpu);
        EarlyReading.ReadSome();
        if (Time.FrameCount % FramesBetweenPurges == 0)
        {
            Gpu.PurgeUnusedResources(LongestIdleMilliseconds);
        }
        Target = null;
    }

    /// <summary>Tells the GPU to draw what it hasn't been told yet.</summary>
    public static void Flush()
    {
        lock (PictureSender.Driver)
        {
            Gpu?.Flush();
        }
    }

    /// <summary>Frees what is kept only in case that it is needed again.</summary>
    internal static void FreeMemory()
    {
        Gpu?.PurgeUnlockedResources(scratchResourcesOnly: false);
        Sender?.ReleaseCompiler();
    }

    /// <summary>The scene as a picture in memory.</summary>
    public static SKImage Capture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        surface.Canvas.Clear(SKColors.Black);
        Draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>
    /// One object and all below it as a picture in memory, unturned, with all that reaches over its edges.
    /// </summary>
    /// <param name="scale">Pixels for one canvas unit.</param>
    public static SKImage Capture(GameObject target, float scale = 1)
    {
        const int mostPixels = 4096;
        Layout.ArrangeAll();
        var list = new DrawList();
        var size = target.Size;
        var toPixels = Matrix3x2.CreateScale(scale);
        list.Clear(SKRect.Create(-mostPixels, -mostPixels, 2 * mostPixels, 2 * mostPixels));
        list.AddUnplaced(target, toPixels, size);

        var area = list.Bounds;
        area.Union(SKRect.Create(
            -size.X * target.Pivot.X * scale, -size.Y * (1 - target.Pivot.Y) * scale, size.X * scale, size.Y * scale));
        var pixels = SKRectI.Ceiling(area, outwards: true);
        using var surface = SKSurface.Create(new SKImageInfo(
            Math.Clamp(pixels.Width, 1, mostPixels), Math.Clamp(pixels.Height, 1, mostPixels)));
        list.Clear(SKRect.Create(pixels.Width, pixels.Height));
        list.AddUnplaced(target, toPixels * Matrix3x2.CreateTranslation(-pixels.Left, -pixels.Top), size);
        list.Draw(surface.Canvas);
        return surface.Snapshot();
    }
}
