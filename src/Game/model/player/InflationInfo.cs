/*
 * Holds one shared set of rates for turning dollars and levels into coins, with defaults that
 * apply until server data comes. UpdateInfo overwrites that instance in place, so
 * InflationController, which asks GetInstance on each call, works with the new rates from then on.
 */
using System.Text.Json.Nodes;
using VELKFunction.Shop;

namespace BestQuillo.numbers;

/// <summary>What scales every price and reward; the server sends it with the profile and with rewards.</summary>
public sealed class InflationInfo
{
    private static readonly InflationInfo _instance = new();

    private InflationInfo()
    {
    }

    public int Normal_level_inflation { get; set; } = 1;

    public float Vip_level_inflation { get; set; } = 1;

    public int Base_one_dollar_coins { get; set; } = 375_000;

    public long Shop_one_dollar_coins { get; set; } = 375_000;

    public static InflationInfo GetInstance() => _instance;

    public static void UpdateInfo(JsonNode? data)
    {
        if (data is null)
        {
            return;
        }
        try
        {
            _instance.Normal_level_inflation = JsonUtil.GetInt(data, "normal_level_inflation");
            _instance.Vip_level_inflation = JsonUtil.GetFloat(data, "vip_level_inflation");
            _instance.Base_one_dollar_coins = JsonUtil.GetInt(data, "base_one_dollar_coins");
            _instance.Shop_one_dollar_coins = JsonUtil.GetLong(data, "shop_one_dollar_coins");
            // Comes last, once all four rates are in. A read that throws skips it, and the rates
            // assigned before the throw stay changed.
            LivePrices.Renew();
        }
        catch (Exception error)
        {
            LumexDebug.LogError(data.ToJsonString());
            LumexDebug.LogException(error);
        }
    }
}
