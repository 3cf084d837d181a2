/*
 * Turns JSON nodes into machines, goods and bonus wheels, one object for each element, and hands
 * the month card's data to its shared instance. Where the parser gives null, the caller gets an
 * empty list.
 */
using System.Text.Json.Nodes;
using VELKFunction.MothCard;
using VELKMod;
using VELKModel;

namespace VELKRovav;

/// <summary>Builds the lists of the start-up configuration.</summary>
public static class MessageBuilder
{
    public static List<Theme> BuildThemeIconList(JsonNode array)
    {
        var themes = JsonUtil.ParseList(array, (_, item) => new Theme(item!, isVip: false)) ?? [];
        LumexDebug.Log($"{themes.Count} machines: {string.Join(", ", themes.Select(theme => theme.Name))}");
        return themes;
    }

    /// <summary>The VIP room is closed, whatever the server lists.</summary>
    public static List<Theme> BuildVipThemeIconList(JsonNode array) => [];

    public static List<Theme> BuildBigThemeList(JsonNode array)
    {
        // This writes into the caller's own nodes, and must come before the themes are built, as
        // they are made from the changed items.
        foreach (var item in array.AsArray())
        {
            item!["icon"] = "big";
        }
        return BuildThemeIconList(array);
    }

    public static List<Goods> BuildShopItemList(JsonNode array) =>
        JsonUtil.ParseList(array, (_, item) => new Goods(item!)) ?? [];

    public static void BuildMonthVip(JsonNode jsonData) => MonthVip.GetInstance().BuildMothVip(jsonData);

    public static List<BonusWheel> BuildBonusWheelItemList(JsonNode array) =>
        JsonUtil.ParseList(array, (_, item) => new BonusWheel(item!)) ?? [];
}
