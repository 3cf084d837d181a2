using System.Text.Json.Serialization;

namespace Rovav.Server.Machines;

/// <param name="Bet">
/// The bet that won it. Entry reports it and the client selects it, so it is never an average.
/// </param>
/// <param name="Choices">1 while the player has still to pick how many spins he gets.</param>
/// <param name="Wins">Won so far, series included; paid when the game is collected.</param>
/// <param name="Extra">What the client reads back as <c>extra_data</c> when it enters again.</param>
public sealed record FreeGame(int Id, long Bet, int Count, int Left, int Choices, long Wins, JsonObject? Extra = null)
{
    /// <summary>The bet at which a super game pays; null for an ordinary one.</summary>
    public long? SuperBet { get; init; }

    /// <summary>The name of the board that it is played on, when that isn't "free".</summary>
    public string? Board { get; init; }

    /// <summary>What the machine keeps with the game and doesn't send; read it with <see cref="Get"/>.</summary>
    public object? Own { get; init; }

    [JsonIgnore]
    public bool IsFinished => Left == 0 && Choices == 0;

    public T Get<T>()
        where T : class, new() => OwnState.Read<T>(Own);

    /// <summary>The free game with its choice made.</summary>
    public FreeGame Chosen(int spins) => this with { Choices = 0, Count = spins, Left = spins };
}
