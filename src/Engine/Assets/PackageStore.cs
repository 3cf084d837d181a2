using System.Buffers;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;

namespace Rovav.Engine;

/// <summary>Fetches packages from an address and keeps them in a folder. What is damaged is fetched again.</summary>
/// <param name="address">Where index.json lies, ending in "/"; file:/// works too.</param>
/// <param name="served">
/// The folder that a server on this computer hands out. What lies there is opened there, and never changed.
/// </param>
public sealed class PackageStore(string address, string folder, string? served = null)
{
    private const string IndexFile = "index.json";
    private const int PieceBytes = 64 * 1024;

    private readonly Dictionary<string, AssetDownload> _downloads = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The paths of files that are as they should be.</summary>
    private readonly ConcurrentDictionary<string, bool> _checked = [];
    private Dictionary<string, PackageInfo> _packages = new(StringComparer.OrdinalIgnoreCase);
    private Dictionary<string, string> _labels = [];

    /// <summary>Reads the list of packages, or the one kept from last time when no answer comes.</summary>
    public AssetRequest Initialize()
    {
        var request = new AssetRequest();
        var web = WebRequest.Get(address + IndexFile, timeout: 10);
        web.OnDone(() => request.Finish(TakeList(web)));
        return request;
    }

    /// <summary>The label of the package that holds a key.</summary>
    public string? FindLabel(string key) => _labels.GetValueOrDefault(key);

    /// <summary>Bytes still to be fetched; 0 for labels that don't exist.</summary>
    public long MissingBytes(string label) =>
        _packages.TryGetValue(label, out var package) && PathOf(package) is null ? package.Size : 0;

    /// <summary>Joins a download of the same label that is under way.</summary>
    public AssetDownload Download(string label)
    {
        if (_downloads.TryGetValue(label, out var running))
        {
            return running;
        }
        var download = new AssetDownload();
        if (!_packages.TryGetValue(label, out var package))
        {
            download.Finish($"there is no package {label}");
            return download;
        }
        _downloads[label] = download;
        var web = WebRequest.Get(address + package.File);
        download.Follow(web, package.Size);
        web.OnDone(() =>
        {
            if (web.Error is not null)
            {
                End(web.Error);
                return;
            }
            Background.Run(() => Keep(package, web.Bytes), (error, exception) =>
            {
                download.LacksRoom = exception is IOException or UnauthorizedAccessException;
                error ??= exception?.Message;
                if (error is null)
                {
                    _checked[KeptPath(package)] = true;
                }
                End(error);
            });
        });
        return download;

        void End(string? error)
        {
            _downloads.Remove(label);
            download.Finish(error);
        }
    }

    /// <summary>The package's file, checked; null when it must be downloaded first. Any thread.</summary>
    public string? Find(string label)
    {
        if (!_packages.TryGetValue(label, out var package) || PathOf(package) is not { } path)
        {
            return null;
        }
        if (!_checked.ContainsKey(path))
        {
            if (!Matches(package, path))
            {
                Log.Warning($"package {label} is damaged and will be fetched again");
                if (path == KeptPath(package))
                {
                    File.Delete(path);
                }
                return null;
            }
            _checked[path] = true;
        }
        return path;
    }

    private string? TakeList(WebRequest web)
    {
        string kept = Path.Combine(folder, IndexFile);
        try
        {
            if (web.Error is null)
            {
                SetPackages(PackageInfo.Read(web.Bytes));
                AtomicFile.Write(kept, web.Bytes, waitForDisk: false);
                RemoveOldFiles();
                return null;
            }
            if (File.Exists(kept))
            {
                SetPackages(PackageInfo.Read(File.ReadAllBytes(kept)));
                return null;
            }
            return web.Error;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
            return _packages.Count > 0 ? null : error.Message;
        }
    }

    private void SetPackages(PackageInfo[] packages)
    {
        _packages = packages
            .Where(package => AtomicFile.Inside(folder, package.File) is not null)
            .ToDictionary(package => package.Label, StringComparer.OrdinalIgnoreCase);
        _labels = [];
        foreach (var package in packages)
        {
            foreach (string key in package.Keys)
            {
                _labels.TryAdd(key, package.Label);
            }
        }
    }

    private string? Keep(PackageInfo package, byte[] bytes)
    {
        if (!Matches(package, bytes))
        {
            return $"package {package.Label} arrived damaged";
        }
        AtomicFile.Write(KeptPath(package), bytes, waitForDisk: false);
        return null;
    }

    /// <summary>Packages that the list no longer names, or that lie on this computer anyway.</summary>
    private void RemoveOldFiles()
    {
        var current = _packages.Values
            .Where(package => PathOf(package) == KeptPath(package))
            .Select(package => package.File)
            .ToHashSet();
        foreach (string file in Directory.GetFiles(folder, "*" + PackageFile.Extension))
        {
            if (!current.Contains(Path.GetFileName(file)))
            {
                File.Delete(file);
            }
        }
    }

    /// <summary>Null when it isn't on this computer, or only a part of it.</summary>
    private string? PathOf(PackageInfo package) => new[] { served, folder }
        .OfType<string>()
        .Select(place => Path.Combine(place, package.File))
        .FirstOrDefault(path => new FileInfo(path) is { Exists: true } file && file.Length == package.Size);

    private string KeptPath(PackageInfo package) => Path.Combine(folder, package.File);

    private static bool Matches(PackageInfo package, string path)
    {
        // A stream is hashed in pieces of 4 KB, and asking for ten thousands of those takes longer than hashing them.
        byte[] piece = ArrayPool<byte>.Shared.Rent(PieceBytes);
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        using var file = File.OpenHandle(path);
        for (long done = 0; RandomAccess.Read(file, piece, done) is > 0 and var count; done += count)
        {
            hash.AppendData(piece, 0, count);
        }
        ArrayPool<byte>.Shared.Return(piece);
        return Convert.ToHexStringLower(hash.GetHashAndReset()) == package.Sha256;
    }

    private static bool Matches(PackageInfo package, byte[] bytes) =>
        Convert.ToHexStringLower(SHA256.HashData(bytes)) == package.Sha256;
}
