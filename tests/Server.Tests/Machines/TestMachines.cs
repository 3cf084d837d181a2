using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Commands;
using Rovav.Server.Machines;
using Rovav.Server.Net;
using Rovav.Server.Tests.Machines.Doubles;

namespace Rovav.Server.Tests.Machines;

public static class TestMachines
{
    private static readonly MachineCatalogue Catalogue = new(withUnreleased: true);

    /// <summary>The released machines; or only the one that the variable MACHINE names, released or not.</summary>
    public static IEnumerable<string> Names =>
        Environment.GetEnvironmentVariable("MACHINE") is { Length: > 0 } name ? [name] : new MachineCatalogue().Names;

    /// <summary>Those, and the small ones that only tests know.</summary>
    public static TheoryData<string> All => [.. Names, "RezaVidor", "DuviZarov", JarsMachine.Jars];

    public static Machine Find(string name) => Catalogue.Find(name) ?? Make(DataOf(name));

    /// <summary>The data of a machine that only tests know.</summary>
    public static string DataOf(string name) =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Machines", name + ".json"));

    /// <summary>A machine of this data, whose class may be one of the tests.</summary>
    public static Machine Make(string json) => new MachineCatalogue().Add(json, typeof(TestMachines).Assembly);

    /// <summary>What a machine is given of a client's claims.</summary>
    public static JsonNode? Claims(string json) => MachineCommands.Read(JsonElement.Parse(json).Readable());

    /// <summary>The spins of a reply: the whole series, or the one result.</summary>
    public static IReadOnlyList<JsonNode> Results(this MachineReply reply) =>
        reply.Data["spin_list"] is JsonArray list ? [.. list.Select(result => result!)] : [reply.Data];

    public static long Coins(this JsonNode node, string member = "total_wins") => node[member].Number() ?? 0;

    public static int Count(this JsonNode node, string member) => (int)node.Coins(member);

    public static int[][] Grid(this JsonNode result) =>
        [.. result["item_list"]!.AsArray().Select(column => column!.AsArray().Select(id => (int)id!).ToArray())];
}
