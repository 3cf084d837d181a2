using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Rovav.Server.Machines;

/// <summary>What one player has going on one machine. Store it as text; an empty or missing text is a fresh state.</summary>
public sealed record MachineState
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public static readonly MachineState Empty = new();

    /// <summary>Free games being played, waiting for a choice, or finished and not yet collected.</summary>
    public IReadOnlyList<FreeGame> FreeGames { get; init; } = [];

    /// <summary>The last hold-and-spin series, until the next spin.</summary>
    public OpenSeries? Series { get; init; }

    /// <summary>What has been won and not been paid yet.</summary>
    [JsonIgnore]
    public long Owed => FreeGames.Sum(game => game.Wins) + (Series is { FreeGame: 0 } open ? open.Coins : 0);

    public static MachineState Parse(string? json) =>
        string.IsNullOrEmpty(json) ? Empty : JsonSerializer.Deserialize<MachineState>(json, Options) ?? Empty;

    public string ToJson() => JsonSerializer.Serialize(this, Options);

    public FreeGame? FindFreeGame(int id) => FreeGames.FirstOrDefault(game => game.Id == id);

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

/// <param name="Choices">1 while the player has still to pick how many spins he gets.</param>
/// <param name="Wins">Won so far, series included; paid when the game is collected.</param>
/// <param name="Extra">What the machine itself keeps with the game, as the client reads it back.</param>
public sealed record FreeGame(int Id, long Bet, int Count, int Left, int Choices, long Wins, JsonObject? Extra = null)
{
    [JsonIgnore]
    public bool IsFinished => Left == 0 && Choices == 0;
}

/// <param name="Coins">Still to be paid.</param>
/// <param name="FreeGame">The free game whose wins already hold this series' coins; 0 outside free spins.</param>
public sealed record OpenSeries(int Id, long Coins, int FreeGame = 0);
