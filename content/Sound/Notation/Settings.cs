using System.Globalization;
using Rovav.Content.Art;

namespace Rovav.Content.Sound;

/// <summary>Words such as <c>tempo 120 key D minor once</c>. Of two settings with one name the later counts.</summary>
internal sealed class Settings
{
    private readonly Dictionary<string, string> _values = [];

    /// <param name="known">The names that may occur.</param>
    public Settings(IEnumerable<string> words, params string[] known)
    {
        var rest = new Queue<string>(words);
        while (rest.TryDequeue(out string? name))
        {
            int count = name switch { "once" => 0, "key" or "in" => 2, _ => 1 };
            if (!known.Contains(name))
            {
                throw Names.Unknown("setting", name, known);
            }
            _values[name] = rest.Count >= count
                ? string.Join(' ', Enumerable.Range(0, count).Select(_ => rest.Dequeue()))
                : throw new FormatException($"'{name}' lacks its value.");
        }
    }

    public string? this[string name] => _values.GetValueOrDefault(name);

    public float Number(string name, float standard) =>
        this[name] is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : standard;
}
