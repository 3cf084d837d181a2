using Common;

namespace BestQuillo.numbers;

public sealed class InflationController : Singleton<InflationController>
{
    /// <summary>The coins that one dollar is worth to this player.</summary>
    public long GetOneDollarCoins()
    {
        var info = InflationInfo.GetInstance();
        return (long)(info.Vip_level_inflation * info.Base_one_dollar_coins * info.Normal_level_inflation);
    }

    /// <summary>The coins that a level is worth.</summary>
    public long GetLevelInflationCoins()
    {
        var info = InflationInfo.GetInstance();
        return (long)info.Normal_level_inflation * info.Base_one_dollar_coins;
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>The VIP level is in the rate already.</summary>
    public long GetOneDollarCoins(int vipLevel) => GetOneDollarCoins();
}
