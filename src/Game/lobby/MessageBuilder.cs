using System.Text.Json.Nodes;
using VELKFunction.MothCard;
using VELKMod;
using VELKModel;

namespace VELKRovav;

/// <summary>Builds the lists of the start-up configuration.</summary>
public static class MessageBuilder
{
    public static List<Theme> BuildThemeIconList(JsonNode array) => BuildThemes(array, isVip: false);

    public static List<Theme> BuildVipThemeIconList(JsonNode array) => BuildThemes(array, isVip: true);

    public static List<Theme> BuildBigThemeList(JsonNode array)
    {
        foreach (var item in array.AsArray())
        {
            item!["icon"] = "big";
        }
        return BuildThemeIconList(array);
    }

    public static List<Goods> BuildShopItemList(JsonNode array) => JsonUtil.ParseList(array, (_, item) => new Goods(item!)) ?? [];

    public static void BuildMonthVip(JsonNode jsonData) => MonthVip.GetInstance().BuildMothVip(jsonData);

    public static List<BonusWheel> BuildBonusWheelItemList(JsonNode array) =>
        JsonUtil.ParseList(array, (_, item) => new BonusWheel(item!)) ?? [];

    private static List<Theme> BuildThemes(JsonNode array, bool isVip)
    {
        var themes = JsonUtil.ParseList(array, (_, item) => new Theme(item!, isVip)) ?? [];
        LumexDebug.Log($"{themes.Count} machines: {string.Join(", ", themes.Select(theme => theme.Name))}");
        return themes;
    }
}
