/*
 * Reads the server's JSON reply into get-only properties, once, in the constructor.
 * PurchaseVerifyScript builds it from an accepted reply, hands it to
 * Purchase.ConfirmPendingPurchase, which looks the purchase up by OrderId, and then picks the
 * crediting step by Purchase_type. The raw node is kept only so that ToString can show the whole
 * reply in the log.
 */
using System.Text.Json.Nodes;
using VELKMod;

namespace VELKPurchase;

/// <summary>A reply to a purchase's verification or confirmation.</summary>
public sealed class PaymentCallback
{
    private readonly JsonNode? _data;

    /// <summary>Takes the shop's stamp card along, when the reply brings it.</summary>
    public PaymentCallback(JsonNode? data)
    {
        _data = data;
        OrderId = JsonUtil.GetString(data, "orderid");
        Purchase_type = JsonUtil.GetString(data, "purchase_type");
        Coins = JsonUtil.GetLong(data, "coins");
        Vippoints = JsonUtil.GetLong(data, "added_vip_points");
        Level = JsonUtil.GetInt(data, "level");
        App_Version = JsonUtil.GetString(data, "app_version");
        // The default "0" keeps the text parseable: ConfirmPendingPurchase runs double.Parse on
        // it, and a null there would throw an exception that its catch doesn't cover.
        Price = JsonUtil.GetString(data, "price", "0");
        Spintimes = JsonUtil.GetLong(data, "spintimes");
        Multiple_index = JsonUtil.GetInt(data, "index", -1);
        Open_Wheel = JsonUtil.GetInt(data, "open_wheel");
        XpBoost = JsonUtil.GetFloat(data, "xp_boost");
        cards = JsonUtil.GetJsonData(data, "cards");
        BingoBalls = JsonUtil.GetInt(data, "bingo_balls");
        QuestBoostsLeftSeconds = JsonUtil.GetInt(data, "quest_boosts_left_seconds");
        // Writes to ShopExtraData and not to this object, so building a second callback from the
        // same reply hands the stamp over again.
        if (JsonUtil.GetJsonData(data, "luck_stamp") is { } stamp)
        {
            ShopExtraData.ParseLuckStamp(stamp);
        }
    }

    public string? OrderId { get; }

    public string? Purchase_type { get; }

    public long Coins { get; }

    public long Vippoints { get; }

    public int Level { get; }

    public string? App_Version { get; }

    public string Price { get; }

    public long Spintimes { get; }

    /// <summary>The segment that the shop's multiplier wheel stops on; -1 without a wheel.</summary>
    public int Multiple_index { get; }

    public int Open_Wheel { get; }

    /// <summary>Hours.</summary>
    public float XpBoost { get; }

    public JsonNode? cards { get; }

    public int BingoBalls { get; }

    public int QuestBoostsLeftSeconds { get; }

    public override string ToString() => $"paymentcallback : {_data?.ToJsonString()}";
}
