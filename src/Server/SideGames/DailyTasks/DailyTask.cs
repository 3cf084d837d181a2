using System.Text.Json.Serialization;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>One task as it was dealt.</summary>
/// <param name="Kind">The name of its <see cref="DailyTaskKind"/>.</param>
public sealed record DailyTask(int Id, string Kind, long Target, int Stars, double Dollars)
{
    /// <summary>What the spins since its turn came can have counted towards it.</summary>
    public long Seen { get; set; }

    /// <summary>What the client has counted of them for certain if it has shown them all.</summary>
    public long Sure { get; set; }

    /// <summary>A claim is due.</summary>
    [JsonIgnore]
    public bool IsDone => Seen >= Target;

    /// <summary>The client has claimed it, unless its last spins were never shown to the end.</summary>
    [JsonIgnore]
    public bool IsSurelyDone => Sure >= Target;

    /// <summary>A spin in its turn.</summary>
    public void Hear(DailyTaskSpin spin)
    {
        Count(spin);
        Sure += DailyTaskKind.Of(Kind).Count(spin.Least());
    }

    /// <summary>What the client may count of an earlier spin.</summary>
    public void Count(DailyTaskSpin? spin) => Seen += spin is null ? 0 : DailyTaskKind.Of(Kind).Count(spin);

    public JsonNode Describe() => new JsonObject
    {
        ["id"] = Id,
        ["name"] = Kind,
        ["text"] = DailyTaskKind.Of(Kind).Describe(Target),
        ["value"] = Target,
        ["stars"] = Stars,
        ["dollars"] = Dollars,
    };
}
