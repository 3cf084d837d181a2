using Rovav.Engine;

namespace Rovav.Content.Packing.Cache;

/// <summary>
/// Finished pictures and sounds, named by a hash of all that made them. It lies in the user's folder, so that several
/// checkouts share it.
/// </summary>
public sealed class EntryCache(string folder)
{
    private static readonly TimeSpan Lifetime = TimeSpan.FromDays(14);
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    public static EntryCache ForUser() => new(Environment.GetEnvironmentVariable("ROVAV_CONTENT_CACHE") ?? Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.Create),
        "rovav-content"));

    public bool Has(string source) => File.Exists(PathOf(source));

    public byte[] Get(string source, Func<byte[]> make)
    {
        string path = PathOf(source);
        if (!File.Exists(path))
        {
            using var claim = Claim(path);
            if (!File.Exists(path))
            {
                // Each build writes a file of its own, since one that has lost its patience may make the same entry.
                string partial = $"{path}.{Guid.NewGuid():N}";
                File.WriteAllBytes(partial, make());
                File.Move(partial, path, overwrite: true);
            }
        }
        if (AgeOf(path) > Day)
        {
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        }
        return File.ReadAllBytes(path);
    }

    /// <summary>Removes what no build has used for a while. It looks once a day.</summary>
    public void RemoveOld()
    {
        string stamp = Path.Combine(folder, "cleaned");
        if (AgeOf(stamp) > Day)
        {
            AtomicFile.Write(stamp, []);
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            {
                if (AgeOf(file) > Lifetime)
                {
                    File.Delete(file);
                }
            }
        }
    }

    private static TimeSpan AgeOf(string file) => DateTime.UtcNow - File.GetLastWriteTimeUtc(file);

    /// <summary>Waits while another build makes the same entry, so that the work is done once.</summary>
    private static FileStream? Claim(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        for (var end = DateTime.UtcNow + Patience; DateTime.UtcNow < end && !File.Exists(path); Thread.Sleep(25))
        {
            try
            {
                return new FileStream(
                    path + ".claim", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 0,
                    FileOptions.DeleteOnClose);
            }
            catch (IOException)
            {
                // The other build still holds the file.
            }
        }
        return null;
    }

    private string PathOf(string source)
    {
        string name = SourceHash.OfText(source);
        return Path.Combine(folder, name[..2], name);
    }
}
