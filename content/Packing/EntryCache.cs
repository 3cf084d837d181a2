using System.Security.Cryptography;
using System.Text;

namespace Rovav.Content.Packing;

/// <summary>
/// Finished pictures and sounds, named by a hash of all that made them. It lies in the user's folder, so that several
/// checkouts share it.
/// </summary>
internal sealed class EntryCache(string folder)
{
    private static readonly TimeSpan Lifetime = TimeSpan.FromDays(14);

    public static EntryCache ForUser() => new(Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
        "rovav-content"));

    public byte[] Get(string source, Func<byte[]> make)
    {
        string name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(source)));
        string path = Path.Combine(folder, name[..2], name);
        if (File.Exists(path))
        {
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return File.ReadAllBytes(path);
        }
        byte[] bytes = make();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);

        // Two builds at once may make the same entry; each writes its own file and the last move wins.
        string partial = $"{path}.{Guid.NewGuid():N}";
        File.WriteAllBytes(partial, bytes);
        File.Move(partial, path, overwrite: true);
        return bytes;
    }

    public void RemoveOld()
    {
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories))
        {
            if (DateTime.UtcNow - file.LastWriteTimeUtc > Lifetime)
            {
                file.Delete();
            }
        }
    }
}
