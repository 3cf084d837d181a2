using System.Text.Json.Nodes;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>All that the client asks for at its start: "Data/configuration.json" and the player's own data.</summary>
public static class Configuration
{
    /// <summary>The machine that the new player's guide points at.</summary>
    public const string GuideMachine = "RorevUdodid";

    private static readonly JsonObject Sections = DataFile.Read("configuration.json");

    public static JsonObject Section(string name) => Sections[name]!.AsObject();

    public static Reply All(Call call)
    {
        var data = (JsonObject)Sections.DeepClone();
        data["get_profile"] = ProfileCommands.Profile(call.Player, call.Now);
        data["rovav_theme_list"] = Lobby(call.Options.Machines);
        data["register_sku_ids"] = new JsonArray([.. Shop.Products.Select(product => (JsonNode)product.Sku)]);
        return Reply.Success(data);
    }

    private static JsonObject Lobby(MachineCatalogue machines) => new()
    {
        ["normal_theme_list"] = new JsonArray([.. machines.All.Select(machine => new JsonObject
        {
            ["theme_name"] = machine.Name,
            ["tag"] = "",
            ["icon"] = "small",
            ["playing"] = machine.Name,
            ["coming"] = 1,
            ["unlock_level"] = 0,
            ["gametype"] = "default",
        })]),
        ["big_theme_list"] = new JsonArray(),
    };
}
