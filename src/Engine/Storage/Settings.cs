using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>
/// Stored settings: int, float or string by name. Absent differs from empty. The file is written whole, beside the old
/// one, and then takes its place. The old one stays as a copy, which is read when the file is damaged or gone. Several
/// windows may share the file: each writes only what it has changed, and takes over the rest.
/// </summary>
public static class Settings
{
    private static readonly Lock Gate = new();
    private static readonly Lock Writing = new();

    /// <summary>The settings that this window has set or deleted since it wrote the file.</summary>
    private static readonly HashSet<string> Changed = [];

    private static Dictionary<string, JsonNode> _values = [];
    private static string? _file;

    /// <summary>The time of the file as this window knows it; any other means that another one has written it.</summary>
    private static DateTime _knownTime;

    /// <summary>Told once, not every second until the disk has room again.</summary>
    private static bool _isFailing;

    /// <summary>
    /// Reads the file and keeps to it. A damaged one is set aside. Without a file the settings live in memory.
    /// </summary>
    /// <exception cref="IOException">The file is there, but can't be read now.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public static void Open(string? file)
    {
        lock (Gate)
        {
            _file = file;
            _values = [];
            Changed.Clear();
            if (file is null)
            {
                return;
            }
            _knownTime = File.GetLastWriteTimeUtc(file);
            if (Read(file) is { } values)
            {
                _values = values;
                return;
            }
            if (File.Exists(file))
            {
                Log.Warning($"The settings were damaged and are kept as {AtomicFile.SetAside(file)}.");
            }
            _values = Read(CopyOf(file)) ?? [];
            Changed.UnionWith(_values.Keys);
        }
    }

    public static bool Has(string name)
    {
        lock (Gate)
        {
            return _values.ContainsKey(name);
        }
    }

    public static int GetInt(string name, int standard = 0) => Get(name, standard);

    public static float GetFloat(string name, float standard = 0) => Get(name, standard);

    public static string? GetString(string name, string? standard = null) => Get<string?>(name, standard);

    /// <summary>A long number is stored as text. One that can't be read counts as 0, like an absent one.</summary>
    public static long GetLong(string name) =>
        long.TryParse(GetString(name), CultureInfo.InvariantCulture, out long number) ? number : 0;

    public static void SetInt(string name, int value) => Set(name, value);

    public static void SetFloat(string name, float value) => Set(name, value);

    public static void SetLong(string name, long value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Null removes the setting.</summary>
    public static void SetString(string name, string? value)
    {
        if (value is null)
        {
            Delete(name);
        }
        else
        {
            Set(name, value);
        }
    }

    /// <summary>
    /// A text that is made once for all windows: when several open at the same moment, the others take the first one's.
    /// </summary>
    public static string GetOrMake(string name, Func<string> make)
    {
        if (GetString(name) is { Length: > 0 } known)
        {
            return known;
        }
        string? file = _file;
        string[] files = file is null ? [] : [file, CopyOf(file)];
        using var turn = TakeTurn(file);
        var made = files.Select(Read).Select(stored => stored?.GetValueOrDefault(name) as JsonValue);
        SetString(name, made.Select(value => value?.TryGetValue(out string? text) == true ? text : null)
            .FirstOrDefault(text => !string.IsNullOrEmpty(text)) ?? make());
        Write();
        return GetString(name)!;
    }

    public static void Delete(string name)
    {
        lock (Gate)
        {
            if (_values.Remove(name))
            {
                Changed.Add(name);
            }
        }
    }

    /// <summary>
    /// Writes changes to the disk, from any thread: the program's loop has it done every second, since a disk may take
    /// longer than a frame, and does it itself at its end.
    /// </summary>
    public static void Save()
    {
        if (Changed.Count > 0)
        {
            using var turn = TakeTurn(_file);
            Write();
        }
    }

    private static void Write()
    {
        // Held while writing, so that an older state never follows a newer one.
        lock (Writing)
        {
            string? file = _file;
            if (file is null || Changed.Count == 0)
            {
                return;
            }
            string[] written = [];
            try
            {
                TakeOver(file);
                (string text, written) = Describe();
                AtomicFile.Write(file, text, CopyOf(file));
                _knownTime = File.GetLastWriteTimeUtc(file);
                _isFailing = false;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                lock (Gate)
                {
                    Changed.UnionWith(written);
                }
                if (!_isFailing)
                {
                    Log.Error(error);
                }
                _isFailing = true;
            }
        }
    }

    /// <summary>Takes over what another window has written, except for what this one has changed itself.</summary>
    private static void TakeOver(string file)
    {
        if (File.GetLastWriteTimeUtc(file) == _knownTime || Read(file) is not { } stored)
        {
            return;
        }
        lock (Gate)
        {
            foreach (string name in Changed)
            {
                stored.Remove(name);
                if (_values.TryGetValue(name, out var value))
                {
                    stored.Add(name, value);
                }
            }
            _values = stored;
        }
    }

    /// <summary>The file's text, with the changes in it. What changes from now on is for the next one.</summary>
    private static (string Text, string[] Changes) Describe()
    {
        lock (Gate)
        {
            string[] changes = [.. Changed];
            Changed.Clear();
            var values = new JsonObject(
                _values.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value.DeepClone())));
            return (values.ToJsonString(), changes);
        }
    }

    /// <summary>Other windows of the game may write the same file.</summary>
    private static FileLock? TakeTurn(string? file) => file is null ? null : FileLock.Take(file + ".lock");

    private static string CopyOf(string file) => file + ".old";

    /// <summary>Null for a file that is missing, damaged or empty.</summary>
    private static Dictionary<string, JsonNode>? Read(string file)
    {
        try
        {
            return File.Exists(file) && JsonNode.Parse(File.ReadAllText(file)) is JsonObject { Count: > 0 } json
                ? json.Where(pair => pair.Value is not null)
                    .ToDictionary(pair => pair.Key, pair => pair.Value!.DeepClone())
                : null;
        }
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            // Equal names cause the second.
            return null;
        }
    }

    private static T Get<T>(string name, T standard)
    {
        lock (Gate)
        {
            return _values.TryGetValue(name, out var node) && node is JsonValue value && value.TryGetValue(out T? typed)
                ? typed
                : standard;
        }
    }

    private static void Set(string name, JsonNode value)
    {
        lock (Gate)
        {
            if (!_values.TryGetValue(name, out var old) || !JsonNode.DeepEquals(old, value))
            {
                _values[name] = value;
                Changed.Add(name);
            }
        }
    }
}
