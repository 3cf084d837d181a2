using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKMod;

namespace BestQuilloModel;

/// <summary>The piggy bank: every spin adds to it, and it is bought out for a price.</summary>
public sealed class PigBank : IGoods
{
    public const int Min_Coins_Value_Multiplier = 1;
    public const int Max_Coins_Value_Multiplier = 10;

    private const string ValueKey = "pig_coins_value";
    private const float ShareOfBet = .01f;

    private static readonly PigBank _instance = new();

    private PigBank()
    {
    }

    /// <summary>The pot's worth in dollars.</summary>
    public float Value { get; private set; }

    /// <summary>What the pot pays now: a new level or VIP tier makes the same dollars worth more coins.</summary>
    public long Coins => Money.Round(Value * Rate);

    public string? Sku_id { get; private set; }

    public int Reset_time { get; private set; }

    public int ItemId { get; private set; }

    public int Vip_points { get; private set; }

    public int Speedy { get; private set; }

    public float Sale_price { get; private set; }

    public int Dollar { get; private set; }

    public JsonNode? data { get; private set; }

    private static long Rate => InflationController.Instance.GetOneDollarCoins();

    public static PigBank GetInstance() => _instance;

    public void UpdatePigBank(JsonNode? pig_config)
    {
        data = pig_config;
        Dollar = JsonUtil.GetInt(pig_config, "dollar");
        Sale_price = Dollar - .01f;
        Sku_id = JsonUtil.GetString(pig_config, "sku_id");
        ItemId = JsonUtil.GetInt(pig_config, "item_id");
        Vip_points = JsonUtil.GetInt(pig_config, "vip_points");
        Speedy = JsonUtil.GetInt(pig_config, "speedy");
        // The game may have been ended before it heard that the pot was bought, so a server that tells its worth is right.
        float worth = JsonUtil.GetFloat(pig_config, "value", Settings.GetFloat(ValueKey, Dollar));
        Value = float.IsFinite(worth) ? worth : Dollar;
        Reset_time = 0;
    }

    /// <summary>Adds a hundredth of a spin's total bet.</summary>
    public void AddCoins(long totalbets)
    {
        // Without a rate the worth in dollars is unknown, without a price the pot's size.
        if (Rate > 0 && Dollar > 0)
        {
            Value = Math.Min(Value + totalbets * ShareOfBet / Rate, Dollar * Max_Coins_Value_Multiplier);
            Settings.SetFloat(ValueKey, Value);
        }
    }

    /// <summary>Starts a new pot after the old one was bought.</summary>
    public void ResetCoins()
    {
        Value = Dollar * Min_Coins_Value_Multiplier;
        Settings.SetFloat(ValueKey, Value);
    }

    public string? GetSkuId() => Sku_id;

    public int GetItemId() => ItemId;

    public string GetGoodsMsg() => data?.ToJsonString() ?? "";

    // The game doesn't use what follows; the names are given.

    public const long INIT_COINS = 3_000_000;

    public float GetValue() => Value;

    public long MaxValue() => Dollar * Max_Coins_Value_Multiplier;

    public long MaxCoins() => Rate * MaxValue();

    public int GetMorePercentage() => (int)(Coins * 100 / INIT_COINS);
}
