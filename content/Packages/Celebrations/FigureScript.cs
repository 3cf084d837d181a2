using System.Text;
using Rovav.Engine;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>A figure of a single clip while its parts and their movements are being written.</summary>
/// <param name="seconds">How long the clip is; movements get their times in seconds.</param>
internal sealed class FigureScript(float seconds)
{
    private readonly StringBuilder _parts = new();
    private readonly StringBuilder _moves = new();

    public Dictionary<string, Sprite> Pictures { get; } = [];

    public string Text => FormattableString.Invariant($"{_parts}anim open {seconds}\n{_moves}");

    /// <summary>The later ones are on top.</summary>
    /// <param name="place">Measured from the figure's middle, y down.</param>
    public void Add(string part, Sprite picture, SKPoint place)
    {
        Pictures[part] = picture;
        _parts.AppendLine(FormattableString.Invariant($"part {part} {part} @{place.X:0.#},{place.Y:0.#}"));
    }

    /// <param name="picture">Of another part, or one that all figures know; it adds light.</param>
    public void AddLight(string part, string picture, SKPoint place) =>
        _parts.AppendLine(FormattableString.Invariant($"part {part} {picture} add @{place.X:0.#},{place.Y:0.#}"));

    /// <summary>Its letters need pictures by their signs.</summary>
    public void Add(MovingWord word, string name, SKPoint center, float arch, float start) =>
        word.Write(_parts, _moves, name, center, arch, seconds, start);

    /// <param name="track">"move", "scale", "rotate" or "alpha".</param>
    public void Move(string part, string track, params ReadOnlySpan<(float Time, string Value)> keys) =>
        _moves.AppendLine($"{part}.{track} {MovingWord.Keys(seconds, keys)}");

    /// <summary>The same movement again and again until the end, after a first value that holds until then.</summary>
    public void Repeat(
        string part, string track, float start, float period, params ReadOnlySpan<(float After, string Value)> keys)
    {
        var all = new List<(float, string)> { (0, keys[0].Value) };
        for (float time = start; time + period < seconds; time += period)
        {
            foreach (var (after, value) in keys)
            {
                all.Add((time + after, value));
            }
        }
        Move(part, track, [.. all]);
    }
}
