using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

public static class TestMachines
{
    public static readonly string[] Names = ["VederErud", "VuvadidOrud", "ZozaviDeva", "RezaVidor", "DuviZarov"];

    public static TheoryData<string> All => [.. Names];

    /// <summary>One of the server's machines, or one of the two small ones that only tests know.</summary>
    public static Machine Find(string name)
    {
        var catalogue = new MachineCatalogue();
        return catalogue.Find(name)
            ?? catalogue.Add(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Machines", name + ".json")));
    }

    /// <summary>The spins of a reply: the whole series, or the one result.</summary>
    public static IReadOnlyList<JsonNode> Results(this MachineReply reply) =>
        reply.Data["spin_list"] is JsonArray list ? [.. list.Select(result => result!)] : [reply.Data];

    public static long Coins(this JsonNode node, string member = "total_wins") => (long?)node[member] ?? 0;

    public static int Count(this JsonNode node, string member) => (int?)node[member] ?? 0;

    public static int[][] Grid(this JsonNode result) =>
        [.. result["item_list"]!.AsArray().Select(column => column!.AsArray().Select(id => (int)id!).ToArray())];
}
