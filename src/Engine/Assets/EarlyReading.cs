namespace Rovav.Engine;

/// <summary>
/// Reads templates and figures before they are asked for, one in each frame: to read those of a whole feature takes
/// longer than the frame that begins it.
/// </summary>
internal static class EarlyReading
{
    private static readonly Queue<Expected> Waiting = new();

    private readonly record struct Expected(PackageFile Package, string Key, Type Type);

    public static void Expect(PackageFile package, string key, Type type) =>
        Waiting.Enqueue(new Expected(package, key, type));

    /// <summary>Called in each frame.</summary>
    public static void ReadNext()
    {
        while (Waiting.TryDequeue(out var next))
        {
            // Its screen may have been left meanwhile.
            if (Assets.GetPackage(next.Package.Label) == next.Package)
            {
                Read(next);
                return;
            }
        }
    }

    private static void Read(Expected next) => Guard.Run(() => next.Package.Get(next.Key, next.Type));
}
