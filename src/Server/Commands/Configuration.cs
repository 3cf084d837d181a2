using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>All that the client asks for at its start: "Data/configuration.json" and the player's own data.</summary>
public static class Configuration
{
    /// <summary>The machine that the new player's guide points at.</summary>
    public const string GuideMachine = "RorevUdodid";

    private static readonly Dictionary<string, int> UnlockLevels = DataFile.Read<JsonObject>("Data/lobby.json")
        .SelectMany(list => list.Value!.AsArray()).DistinctBy(NameOf)
        .ToDictionary(NameOf, entry => (int?)entry!["unlock_level"] ?? 0);

    /// <summary>The level from which the lobby lets a player into the machine.</summary>
    public static int UnlockLevelOf(string machine) => UnlockLevels.GetValueOrDefault(machine);

    /// <summary>The machine that a player's new levels have opened; null for none.</summary>
    public static string? FindOpened(MachineCatalogue machines, int levelBefore, int level) => UnlockLevels
        .Where(entry => entry.Value > levelBefore && entry.Value <= level && machines.Contains(entry.Key))
        .OrderBy(entry => entry.Value).LastOrDefault().Key;

    public static Reply All(Call call)
    {
        var data = (JsonObject)DataFile.Configuration.DeepClone();
        data["shop_item_list"] = ShopCommands.Shelves(call);
        data["get_profile"] = ProfileCommands.Profile(call);
        data["get_promotion_list"] = Offers.Describe(call);
        data["rovav_theme_list"] = Lobby(call);
        AddUsualBet(call, data);
        data["register_sku_ids"] = new JsonArray([.. ShopCommands.Products.DistinctBy(product => product.Sku)
            .Select(product => (JsonNode)product.Sku)]);
        call.Options.SideGames.Configure(call, data);
        return Reply.Success(data);
    }

    /// <summary>What of it changes while he plays, so that each profile brings it anew.</summary>
    public static JsonObject Renewed(Call call)
    {
        var data = new JsonObject
        {
            ["game_config"] = DataFile.Section("game_config").DeepClone(),
            ["vip_config"] = DataFile.Section("vip_config").DeepClone(),
        };
        AddUsualBet(call, data);
        foreach (var gift in call.Options.SideGames.Gifts)
        {
            gift.Configure(call, data);
        }

        return data;
    }

    private static void AddUsualBet(Call call, JsonObject data) => data["game_config"]!["bet_config"]!["last_bet"] =
        call.Player.LastBet > 0 ? call.Player.LastBet : call.Player.UsualBet;

    /// <summary>
    /// The machines of "Data/lobby.json", those that can be played first. The others are announced: without a machine
    /// to play the client shows them as coming.
    /// </summary>
    private static JsonObject Lobby(Call call)
    {
        var machines = call.Options.Machines;
        var lists = DataFile.Read<JsonObject>("Data/lobby.json");
        string[] named = [.. lists.SelectMany(list => list.Value!.AsArray()).Select(NameOf)];
        var others = machines.Names.Except(named).Select(name => new JsonObject { ["theme_name"] = name });
        return new JsonObject
        {
            ["normal_theme_list"] = Describe([.. lists["normal_theme_list"]!.AsArray(), .. others]),
            ["big_theme_list"] = Describe(lists["big_theme_list"]!.AsArray()),
        };

        JsonArray Describe(IEnumerable<JsonNode?> entries) => new([.. entries
            .OrderBy(entry => !machines.Contains(NameOf(entry)))
            .Select(entry => new JsonObject
            {
                ["theme_name"] = NameOf(entry),
                ["tag"] = (string?)entry!["tag"] ?? "",
                ["icon"] = "small",
                ["playing"] = machines.Contains(NameOf(entry)) ? NameOf(entry) : "",
                ["coming"] = 1,
                ["unlock_level"] = HasPlayed(NameOf(entry)) ? 0 : UnlockLevelOf(NameOf(entry)),
                ["gametype"] = "default",
            })]);

        // A machine that was open to him once may still owe him a free game.
        bool HasPlayed(string name) =>
            UnlockLevelOf(name) > call.Player.Level && call.Accounts.MachineState(call.Player.Id, name) is not null;
    }

    private static string NameOf(JsonNode? entry) => (string)entry!["theme_name"]!;
}
