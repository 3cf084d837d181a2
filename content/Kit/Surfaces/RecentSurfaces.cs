namespace Rovav.Content.Kit;

/// <summary>
/// Keeps the surfaces that were lit last. A symbol stands on the reels, in the pay table and on its machine's card, and
/// the frames of a sequence share most of their parts, so that a third of the work has just been done.
/// </summary>
internal static class RecentSurfaces
{
    /// <summary>With more, hardly any more are found again.</summary>
    private const long MostPixels = 16_000_000;

    private static readonly Lock Access = new();
    private static readonly Dictionary<SurfaceSource, Surface> Surfaces = [];
    private static readonly Queue<Surface> Oldest = [];
    private static long _pixels;

    /// <summary>Several threads may draw one surface at once; the first one makes it.</summary>
    public static void Draw(SurfaceSource source, int pixels, Func<SKImage> make, Action<SKImage> draw)
    {
        var surface = Take(source, pixels, make);
        try
        {
            draw(surface.Image.Value);
        }
        finally
        {
            lock (Access)
            {
                surface.Release();
            }
        }
    }

    private static Surface Take(SurfaceSource source, int pixels, Func<SKImage> make)
    {
        lock (Access)
        {
            if (!Surfaces.TryGetValue(source, out var surface))
            {
                Surfaces[source] = surface = new Surface(source, pixels, new Lazy<SKImage>(make));
                Oldest.Enqueue(surface);
                _pixels += pixels;
            }
            surface.Users++;
            while (_pixels > MostPixels)
            {
                var oldest = Oldest.Dequeue();
                Surfaces.Remove(oldest.Source);
                _pixels -= oldest.Pixels;
                oldest.Release();
            }
            return surface;
        }
    }

    private sealed record Surface(SurfaceSource Source, int Pixels, Lazy<SKImage> Image)
    {
        /// <summary>Those who draw it, and this collection as long as it keeps it.</summary>
        public int Users { get; set; } = 1;

        public void Release()
        {
            if (--Users == 0 && Image.IsValueCreated)
            {
                Image.Value.Dispose();
            }
        }
    }
}
