/*
 * Keeps one shared stamp card and one shop bonus, each made at its first parse and updated in
 * place after that, so references taken earlier stay current.
 */
using System.Text.Json.Nodes;

namespace VELKMod;

public static class ShopExtraData
{
    public static LuckStamp? luckStamp { get; private set; }

    public static ShopBonus? shopBonus { get; private set; }

    public static void ParseLuckStamp(JsonNode? data)
    {
        luckStamp ??= new LuckStamp(data);
        luckStamp.UpdataLuckStamp(data);
    }

    public static void ParseShopBonus(JsonNode? data)
    {
        shopBonus ??= new ShopBonus(data);
        shopBonus.UpdateShopBonus(data);
    }
}
