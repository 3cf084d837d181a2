namespace Rovav.Play;

/// <summary>One of a script's commands.</summary>
/// <param name="Usage">
/// Its name and what follows it: what is in brackets may be left out, and dots take the rest of the line.
/// </param>
/// <param name="Help">Empty for what only the play tool says to itself.</param>
internal sealed record Command(string Usage, string Help, Action<Script, string[]> Run)
{
    private readonly string[] _parts = Usage.Split(' ');

    public string Name => _parts[0];

    /// <summary>False for what works without the game, or starts one of its own.</summary>
    public bool NeedsGame { get; init; } = true;

    /// <param name="count">How many words follow the name.</param>
    public bool Takes(int count) =>
        count >= _parts.Skip(1).Count(part => !part.StartsWith('['))
            && (count < _parts.Length || Usage.TrimEnd(']').EndsWith("...", StringComparison.Ordinal));
}
