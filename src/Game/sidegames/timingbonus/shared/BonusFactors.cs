using System.Globalization;
using BestQuillo.numbers;
using VELKFunction.Lobby.VIP;
using VELKModel;

namespace VELKPS.timingbonus;

/// <summary>What raises the ladder's prizes, and how its screens write factors and amounts.</summary>
public static class BonusFactors
{
    public const int VipLevels = 7;

    /// <summary>The player's VIP level. A new player has 0, for which the rows of VIP levels have no item.</summary>
    public static int VipLevel => Math.Clamp(UserData.vipData.vip_level, 0, VipLevels);

    /// <summary>The period may have ended in the lobby, where no bar watches it.</summary>
    public static float Multiplier
    {
        get
        {
            MultiplierData.GetInstance().ResetIfEnded();
            return Math.Clamp(UserData.user.Multiplier, 1, 50);
        }
    }

    /// <summary>The step that a multiplier has reached: 1, 2, 3, 4, 5 or 10.</summary>
    public static int GetTier(float multiplier) => multiplier >= 10 ? 10 : Math.Clamp((int)multiplier, 1, 5);

    /// <param name="index">The VIP level less one.</param>
    public static float GetVipMultiplier(int index) =>
        1 + VipConfig.GetInstance().timing_bonus_list.ElementAtOrDefault(index);

    /// <summary>What so many dollars are worth at the level that the player has now.</summary>
    public static long ToCoins(float dollars) =>
        (long)(dollars * InflationController.Instance.GetLevelInflationCoins());

    /// <summary>Such as X5 or X1.2.</summary>
    public static string Times(float factor) => "X" + factor.ToString("G7", CultureInfo.InvariantCulture);

    public static string Amount(long coins) => coins.ToString("N0", CultureInfo.InvariantCulture);
}
