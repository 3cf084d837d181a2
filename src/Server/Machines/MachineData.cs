using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rovav.Server.Machines;

/// <summary>A machine as its data file describes it.</summary>
public sealed record MachineData
{
    private static readonly JsonSerializerOptions Options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new JsonStringEnumConverter() },
    };

    public required string Name { get; init; }

    /// <summary>False keeps an unfinished machine out of the lobby.</summary>
    public bool Released { get; init; } = true;

    /// <summary>Which class plays the machine; see <see cref="MachineCatalogue"/>.</summary>
    public string Kind { get; init; } = "lines";

    public Framework Framework { get; init; } = Framework.V2;

    public int Rows { get; init; } = 3;

    /// <summary>The part of the bet that line pays are given in: 50 means a fiftieth.</summary>
    public int LineBets { get; init; } = 50;

    /// <summary>For each line the row on every reel, 0 at the top. The fifty common lines when absent.</summary>
    public int[][]? Lines { get; init; }

    public int Scatter { get; init; }

    public int Wild { get; init; } = 1;

    /// <summary>Symbol → pay in line bets for 1, 2, 3… of it from the left.</summary>
    public required Dictionary<int, int[]> Pays { get; init; }

    /// <summary>Number of scatters → pay in total bets.</summary>
    public Dictionary<int, int> ScatterPays { get; init; } = [];

    /// <summary>Number of scatters → free spins.</summary>
    public Dictionary<int, int> FreeSpins { get; init; } = [];

    /// <summary>The numbers of free spins to pick from; when there are any, scatters win a choice.</summary>
    public int[] FreeSpinChoices { get; init; } = [];

    /// <summary>What is on each reel: "7:8/3" means eight symbols 7 in stacks of three.</summary>
    public required string[] Reels { get; init; }

    /// <summary>The reels of free spins; the same ones when absent.</summary>
    public string[]? FreeReels { get; init; }

    /// <summary>The symbol that doors show (kind "doors").</summary>
    public int? Door { get; init; }

    /// <summary>What scatters can win (kind "awards"); <see cref="FreeSpins"/> then says what they add in free spins.</summary>
    public FreeSpinAward[] Awards { get; init; } = [];

    public SeriesData? Series { get; init; }

    public JackpotData Jackpots { get; init; } = new();

    public static MachineData Parse(string json) =>
        JsonSerializer.Deserialize<MachineData>(json, Options)
        ?? throw new JsonException("The machine's data is empty.");
}

/// <summary>The generation of the client's framework that a machine is built on; the two settle coins differently.</summary>
public enum Framework
{
    V1,
    V2,
}
