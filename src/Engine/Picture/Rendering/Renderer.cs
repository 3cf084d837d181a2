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

    /// <summary>In which a shade would grow black. Most stop at three quarters of that.</summary>
    private const float ShadeSeconds = .4f;

    /// <summary>In which a popup that is gone fades, and one screen blends into another.</summary>
    private const float FadeSeconds = .25f;

    /// <summary>Of one that is worth fading.</summary>
    private const float LeastDarkness = .1f;

    private static readonly Backdrop Behind = new();
    private static readonly Dissolve Fading = new();
    private static DrawList _scene = new();

    /// <summary>As it was seen last.</summary>
    private static DrawList _formerScene = new();
    private static Canvas? _formerCover;
    private static (int Scene, int Width, int Height) _formerPlace;
    private static int _formerFrame;
    private static double _formerSecond;

    /// <summary>What the screen took of the window when it was drawn last.</summary>
    private static SKRectI _area;
    private static WarmUp? _warmUp;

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
            Fading.Dispose();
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

    /// <summary>
    /// Set while a curtain hides the whole scene. What changes behind it doesn't blend, since that would show on it.
    /// </summary>
    public static bool HasCurtain { get; set; }

    /// <summary>Whether other threads are just making pictures ready.</summary>
    public static bool IsFetching => Textures.AreInWork;

    /// <summary>The context of the canvas being drawn on; null for plain memory.</summary>
    internal static GRContext? Target { get; private set; }

    /// <summary>
    /// Nothing fades into another one: a scene that is gone has taken its pictures along, and in a window that has turned
    /// all lies elsewhere.
    /// </summary>
    internal static (int Scene, int Width, int Height) Place => (Scenes.Number, Screen.Width, Screen.Height);

    /// <summary>
    /// Draws all that is visible on a canvas of <see cref="Screen.Width"/> by <see cref="Screen.Height"/> pixels.
    /// </summary>
    public static void Draw(SKCanvas canvas)
    {
        Target = canvas.Context is null ? null : Gpu;
        if (Target is not null)
        {
            _area = canvas.DeviceClipBounds;
        }
        GatherScene();

        // Pictures in memory are taken one by one, so each shows all as it is.
        _scene.Draw(canvas, Fading, Target is null ? null : Behind);
        Target = null;
    }

    /// <summary>
    /// Lets the scene, as it is now, blend softly into the one that the next frames show. Call it just before the change.
    /// </summary>
    public static void Dissolve(float seconds = .4f)
    {
        if (IsWatched)
        {
            Target = Gpu;
            GatherScene();
            Fading.Begin(seconds, isScene: true, next: null, static canvas => _scene.Draw(canvas, Fading));
            Target = null;
        }
    }

    /// <summary>Where nobody has seen the last frame, there is nothing to blend.</summary>
    private static bool IsWatched => Time.FrameCount - _formerFrame is 0 or 1;

    /// <summary>What the last frame showed can fade, and doesn't do so already.</summary>
    private static bool MayFade => IsWatched && _formerPlace == Place && !Fading.IsFreshScene;

    private static void GatherScene()
    {
        (_scene, _formerScene) = (_formerScene, _scene);
        float scale = Screen.PixelsPerUnit;
        var middle = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(Screen.Width / 2f, Screen.Height / 2f);
        Layout.ArrangeAll();
        _scene.Clear(SKRect.Create(Screen.Width, Screen.Height));
        for (int index = 0; index < Scenes.RootCount; index++)
        {
            if (Scenes.GetRoot(index) is { Active: true } root)
            {
                _scene.Add(root, middle, Screen.CanvasSize);
            }
        }
        BlendScreens();
        SoftenShades();
        (_formerFrame, _formerSecond, _formerPlace) = (Time.FrameCount, Time.RealNow, Place);
    }

    /// <summary>A screen that hides all others blends in when it opens, and out when it is gone.</summary>
    private static void BlendScreens()
    {
        var cover = _scene.FindCover();
        if (!HasCurtain && MayFade && !(_formerScene.Holds(cover) && _scene.Holds(_formerCover)))
        {
            Fading.Begin(FadeSeconds, isScene: true, next: null, static canvas => _formerScene.Draw(canvas, Fading));
        }
        _formerCover = cover;
    }

    /// <summary>Lets no shade grow darker or lighter at once, also when its popup has just come or gone.</summary>
    private static void SoftenShades()
    {
        Graphic? next = null;
        foreach (var shade in _formerScene.Shades)
        {
            if (!_scene.Shades.Contains(shade))
            {
                LetGo(shade, ref next);
            }
        }
        // A picture in memory may be taken in a frame that the window shows as well.
        float seconds = IsWatched ? (float)(Time.RealNow - _formerSecond) : ShadeSeconds;
        _scene.SoftenShades(seconds / ShadeSeconds);
    }

    /// <summary>A shade that is gone fades together with what lay over it. If another popup follows, that stays as dark.</summary>
    /// <param name="next">What lies over all that went in this frame. The first to go takes it out of the former scene.</param>
    private static void LetGo(Shade shade, ref Graphic? next)
    {
        // One that has shrunk away with its popup has left the screen light.
        if (shade is { IsWide: true, Darkness: > LeastDarkness })
        {
            if (_scene.Shades.Find(static other => other is { Darkness: 0, WantedDarkness: > 0 }) is { } heir)
            {
                (heir.Darkness, shade.Darkness) = (shade.Darkness, 0);
            }
            if (MayFade)
            {
                next = _formerScene.KeepGone(shade) ?? next;
                Fading.Begin(FadeSeconds, isScene: false, next, static canvas => _formerScene.Draw(canvas, Fading));
            }
        }
        shade.Darkness = 0;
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
        if (_warmUp?.Step() == false && !Behind.Prepare(_area))
        {
            Fading.Prepare(Gpu);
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
        list.SoftenShades(1);
        list.Draw(surface.Canvas);
        return surface.Snapshot();
    }
}
