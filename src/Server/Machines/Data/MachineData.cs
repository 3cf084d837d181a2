using System.Text.Json;
using System.Text.Json.Serialization;
using Rovav.Server.Economy;

namespace Rovav.Server.Machines;

/// <summary>A machine as its data file describes it. One with data of its own derives a record from this.</summary>
public record MachineData
{
    /// <summary>
    /// New ones for each machine: options keep what has been compiled to read a class, and each is read only once.
    /// </summary>
    private static JsonSerializerOptions Options => new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new JsonStringEnumConverter() },
    };

    public required string Name { get; init; }

    /// <summary>False keeps an unfinished machine out of the lobby and out of the tests of all machines.</summary>
    public bool Released { get; init; } = true;

    /// <summary>The name of the class that plays it; <see cref="Machine"/> itself when absent.</summary>
    public string? Class { get; init; }

    /// <summary>
    /// Sent as <c>api_version</c> with every result. Older clients credit jackpots once more without it.
    /// </summary>
    public int? ApiVersion { get; init; }

    /// <summary>Members that every entry returns as they stand here.</summary>
    public JsonObject Entry { get; init; } = [];

    /// <summary>The table of "Data/bets.json" that the client offers here.</summary>
    public string BetTable { get; init; } = "standard";

    /// <summary>The machine's own bets by level, in place of the common tables.</summary>
    public BetRow[]? Bets { get; init; }

    /// <summary>The part of the bet that pays are given in: 50 means a fiftieth.</summary>
    public int LineBets { get; init; } = 50;

    /// <summary>Symbol → pay in line bets for 1, 2, 3… of it in a row.</summary>
    public required Dictionary<int, int[]> Pays { get; init; }

    /// <summary>They stand for every symbol that pays. A line of wilds alone pays as the first of them.</summary>
    public int[] Wilds { get; init; } = [1];

    public int[] Scatters { get; init; } = [0];

    /// <summary>Whether a reel may show several scatters at once.</summary>
    public bool StacksScatters { get; init; }

    /// <summary>
    /// Number of scatters → pay in total bets. A number that isn't listed counts as the next lower one.
    /// </summary>
    public Dictionary<int, int> ScatterPays { get; init; } = [];

    /// <summary>Number of scatters → free spins, read like <see cref="ScatterPays"/>.</summary>
    public Dictionary<int, int> FreeSpins { get; init; } = [];

    /// <summary>
    /// The numbers of free spins to pick from with <c>rovav_feature_game</c>; scatters then win a choice.
    /// </summary>
    public int[] FreeSpinChoices { get; init; } = [];

    /// <summary>What is on each reel; see <see cref="ReelSet"/>.</summary>
    public required string[] Reels { get; init; }

    public int Rows { get; init; } = 3;

    /// <summary>The rows of each reel, where they differ.</summary>
    public int[]? Heights { get; init; }

    public Paying Paying { get; init; }

    /// <summary>For each line the row on every reel, 0 at the top. The fifty common lines when absent.</summary>
    public int[][]? Lines { get; init; }

    /// <summary>Only so many of the lines pay, from the first on.</summary>
    public int? LineCount { get; init; }

    /// <summary>The reels of free spins, when nothing else differs there; short for a board named "free".</summary>
    public string[]? FreeReels { get; init; }

    /// <summary>The boards of other games, by name. Free games play on "free" unless they name another.</summary>
    public Dictionary<string, BoardData> Boards { get; init; } = [];

    public SeriesData? Series { get; init; }

    /// <summary>In the order in which the client reads their limits.</summary>
    public JackpotTier[] Jackpots { get; init; } = [];

    /// <summary>Common wishes that never come on this machine, such as a "superwin" of a plain spin.</summary>
    public string[] WithoutWishes { get; init; } = [];

    public Expectations Expected { get; init; } = new();

    /// <param name="type">This record, or one derived from it.</param>
    public static MachineData Parse(string json, Type type) =>
        (MachineData?)JsonSerializer.Deserialize(json, type, Options)
        ?? throw new JsonException("The machine's data is empty.");
}
