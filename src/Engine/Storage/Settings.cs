using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>
/// Stored settings: int, float or string by name. Absent differs from empty. The file is written whole, beside the old
/// one, and then takes its place.
/// </summary>
public static class Settings
{
    private static readonly Lock Gate = new();
    private static readonly Lock Writing = new();
    private static Dictionary<string, JsonNode> _values = [];
    private static string? _file;
    private static bool _isChanged;

    /// <summary>Reads the file and keeps to it. Without a file the settings live in memory.</summary>
    public static void Open(string? file)
    {
        lock (Gate)
        {
            _file = file;
            _values = [];
            _isChanged = false;
            if (file is null || !File.Exists(file))
            {
                return;
            }
            try
            {
                var json = JsonNode.Parse(File.ReadAllText(file))!.AsObject();
                _values = json.Where(pair => pair.Value is not null)
                    .ToDictionary(pair => pair.Key, pair => pair.Value!.DeepClone());
            }
            catch (Exception error) when (error is JsonException or IOException or InvalidOperationException)
            {
                Log.Error(error);
            }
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

    public static void SetInt(string name, int value) => Set(name, value);

    public static void SetFloat(string name, float value) => Set(name, value);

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

    public static void Delete(string name)
    {
        lock (Gate)
        {
            _isChanged |= _values.Remove(name);
        }
    }

    /// <summary>
    /// Writes changes to the disk, from any thread: the program's loop has it done every second, since a disk may take
    /// longer than a frame, and does it itself at its end.
    /// </summary>
    public static void Save()
    {
        // Held while writing, so that an older state never follows a newer one.
        lock (Writing)
        {
            string text;
            string? file;
            lock (Gate)
            {
                file = _file;
                if (file is null || !_isChanged)
                {
                    return;
                }
                _isChanged = false;
                text = new JsonObject(
                    _values.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value.DeepClone())))
                    .ToJsonString();
            }
            try
            {
                AtomicFile.Write(file, text);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                _isChanged = true;
                Log.Error(error);
            }
        }
    }

    private static T Get<T>(string name, T standard)
    {
        lock (Gate)
        {
            return _values.TryGetValue(name, out var value) && value.AsValue().TryGetValue(out T? typed)
                ? typed!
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
                _isChanged = true;
            }
        }
    }
}
