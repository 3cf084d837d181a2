using System.Text.Json.Serialization;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>One task as it was dealt.</summary>
/// <param name="Kind">The name of its <see cref="DailyTaskKind"/>.</param>
public sealed record DailyTask(int Id, string Kind, long Target, int Stars, double Dollars)
{
    /// <summary>What the spins since its turn came can have counted towards it.</summary>
    public long Seen { get; set; }

    [JsonIgnore]
    public bool IsDone => Seen >= Target;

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
