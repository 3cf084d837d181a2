/*
 * Holds the one shared state of the month card and offers it as goods to the purchase code.
 * BuildMothVip overwrites the state from the server's JSON and then raises Changed, on which the
 * shop's card view redraws. Collect only marks today's coins as taken and raises nothing.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKMod;

namespace VELKFunction.MothCard;

/// <summary>The card that pays coins every day of a month.</summary>
public sealed class MonthVip : IGoods
{
    public const string PurchaseType = "monthly_vip";

    private static readonly MonthVip _instance = new();

    private JsonNode? data;

    /// <summary>The server has told the card's state.</summary>
    public event Action? Changed;

    public string? Sku_id { get; private set; }

    public int Item_id { get; private set; }

    public int DailyDollar { get; private set; }

    /// <summary>
    /// One cent below the whole dollars: a DailyDollar of 5 gives "4.99", with a point in every
    /// locale.
    /// </summary>
    public string Price => (DailyDollar - .01f).ToString(CultureInfo.InvariantCulture);

    public int Left_Days { get; set; }

    public int Daily_vip_points { get; private set; }

    /// <summary>Today's coins were taken.</summary>
    public bool Vip_collect { get; set; }

    /// <summary>
    /// Worked out at each read, so the amount follows the present inflation rate.
    /// </summary>
    public long Daily_coins => DailyDollar * InflationController.Instance.GetOneDollarCoins();

    /// <summary>There is something to take.</summary>
    public bool IsEffective => !Vip_collect && Left_Days != 0;

    public static MonthVip GetInstance() => _instance;

    public void BuildMothVip(JsonNode jsonData)
    {
        data = jsonData;
        Sku_id = JsonUtil.GetString(jsonData, "sku_id");
        Item_id = JsonUtil.GetInt(jsonData, "item_id");
        DailyDollar = JsonUtil.GetInt(jsonData, "daily_dollar");
        Left_Days = JsonUtil.GetInt(jsonData, "left_days");
        Daily_vip_points = JsonUtil.GetInt(jsonData, "daily_vip_points");
        Vip_collect = JsonUtil.GetInt(jsonData, "vip_collect") != 0;
        // Raised last, so that listeners read only new values.
        Changed?.Invoke();
    }

    public void Collect() => Vip_collect = true;

    public string? GetSkuId() => Sku_id;

    public int GetItemId() => Item_id;

    /// <summary>
    /// Empty until BuildMothVip has run once.
    /// </summary>
    public string GetGoodsMsg() => data?.ToJsonString() ?? "";
}
