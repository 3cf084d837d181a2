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

    private static readonly JsonObject Sections = DataFile.Read<JsonObject>("Data/configuration.json");

    private static readonly Dictionary<string, int> UnlockLevels = DataFile.Read<JsonObject>("Data/lobby.json")
        .SelectMany(list => list.Value!.AsArray()).DistinctBy(NameOf)
        .ToDictionary(NameOf, entry => (int?)entry!["unlock_level"] ?? 0);

    public static JsonObject Section(string name) => Sections[name]!.AsObject();

    /// <summary>The level from which the lobby lets a player into the machine.</summary>
    public static int UnlockLevelOf(string machine) => UnlockLevels.GetValueOrDefault(machine);

    /// <summary>The machine that a player's new levels have opened; null for none.</summary>
    public static string? FindOpened(MachineCatalogue machines, int levelBefore, int level) => UnlockLevels
        .Where(entry => entry.Value > levelBefore && entry.Value <= level && machines.Contains(entry.Key))
        .OrderBy(entry => entry.Value).LastOrDefault().Key;

    public static Reply All(Call call)
    {
        var data = (JsonObject)Sections.DeepClone();
        data["shop_item_list"] = ShopCommands.Shelves(call);
        data["shop_item_list"]!["luck_stamp"] = StampCard.Describe(call.Player, call.Now);
        data["get_profile"] = ProfileCommands.Profile(call);
        data["get_promotion_list"] = ShopCommands.Offers(call);
        data["rovav_theme_list"] = Lobby(call);
        foreach (var (name, section) in Gifts(call))
        {
            data[name] = section!.DeepClone();
        }

        data["register_sku_ids"] = new JsonArray([.. Shop.Products.DistinctBy(product => product.Sku)
            .Select(product => (JsonNode)product.Sku)]);
        call.Options.SideGames.Configure(call, data);
        return Reply.Success(data);
    }

    /// <summary>
    /// The sections that tell what gifts are worth. They grow with the player, so each profile brings them anew.
    /// </summary>
    public static JsonObject Gifts(Call call)
    {
        var gifts = new JsonObject
        {
            ["checkin_config"] = RewardCommands.Calendar(call),
            ["game_config"] = Section("game_config").DeepClone(),
            ["vip_config"] = Section("vip_config").DeepClone(),
        };
        gifts["game_config"]!["ad_reward"] = RewardCommands.CoinsForVideo(call.Player);
        gifts["game_config"]!["bet_config"]!["last_bet"] =
            call.Player.LastBet > 0 ? call.Player.LastBet : call.Player.UsualBet;
        var pig = gifts["game_config"]!["pig_config"]!;
        pig["value"] = Shop.PigWorth(call.Player, (int)pig["dollar"]!);
        gifts["vip_config"]!["vip_daily_gift"] = Vip.DailyGifts(call.Player);
        WheelCommands.Describe(call.Player, gifts);
        return gifts;
    }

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
