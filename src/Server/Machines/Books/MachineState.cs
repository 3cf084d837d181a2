using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rovav.Server.Machines;

/// <summary>
/// What one player has going on one machine. Store it as text; an empty or missing text is a fresh state.
/// </summary>
public sealed record MachineState
{
    public static readonly MachineState Empty = new();

    /// <summary>Free games being played, waiting for a choice, or finished and not yet collected.</summary>
    public IReadOnlyList<FreeGame> FreeGames { get; init; } = [];

    /// <summary>The last hold-and-spin series, until the next spin.</summary>
    public OpenSeries? Series { get; init; }

    /// <summary>Bet → for each jackpot the paid spins since it was won; see <see cref="JackpotTable"/>.</summary>
    public ImmutableDictionary<long, int[]> JackpotSpins { get; init; } = [];

    /// <summary>Jackpot → when it was won last, in Unix seconds. It starts again at every bet.</summary>
    public ImmutableDictionary<string, long> JackpotTimes { get; init; } = [];

    /// <summary>
    /// When the request came that is being answered, in Unix seconds. 0 where there is no clock, as in a simulation.
    /// </summary>
    [JsonIgnore]
    public long Now { get; init; }

    /// <summary>What each action was answered last, until the next paid spin.</summary>
    public ImmutableDictionary<string, JsonObject> Answers { get; init; } = [];

    /// <summary>What the machine keeps for itself; read it with <see cref="Get"/>.</summary>
    public object? Own { get; init; }

    /// <summary>What has been won and not been paid yet.</summary>
    [JsonIgnore]
    public long Owed => FreeGames.Sum(game => game.Wins) + (Series is { FreeGame: 0 } open ? open.Coins : 0);

    /// <exception cref="JsonException">It can't be read.</exception>
    public static MachineState Parse(string? json) => string.IsNullOrEmpty(json)
        ? Empty
        : JsonSerializer.Deserialize<MachineState>(json, OwnState.Options) ?? Empty;

    /// <summary>What is left of a text in which something can't be read: what all machines have alike, or nothing.</summary>
    public static MachineState Salvage(string? json)
    {
        try
        {
            var state = Parse(json);
            return state with { Own = null, FreeGames = [.. state.FreeGames.Select(game => game with { Own = null })] };
        }
        catch (JsonException)
        {
            return Empty;
        }
    }

    public string ToJson() => JsonSerializer.Serialize(this, OwnState.Options);

    /// <summary>The machine's own state, or a fresh one.</summary>
    public T Get<T>()
        where T : class, new() => OwnState.Read<T>(Own);

    public FreeGame? FindFreeGame(long? id) => FreeGames.FirstOrDefault(game => game.Id == id);

    /// <summary>This state with the free game added, or put in the place of the one with the same id.</summary>
    public MachineState With(FreeGame game) => this with
    {
        FreeGames = FindFreeGame(game.Id) is null
            ? [.. FreeGames, game]
            : [.. FreeGames.Select(old => old.Id == game.Id ? game : old)],
    };

    public MachineState Without(FreeGame game) =>
        this with { FreeGames = [.. FreeGames.Where(each => each.Id != game.Id)] };
}
