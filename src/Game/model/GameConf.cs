using System.Text.Json.Nodes;

namespace VELKModel;

/// <summary>The game settings that come with the start-up configuration.</summary>
public sealed class GameConf
{
    public const string FACEBOOK_REWARD_KEY = "facebook_reward";
    public const string AD_SWITCH_KEY = "ad_switch";

    private readonly int skip_login_page;
    private readonly int[]? _ad_switch_array;

    public GameConf(JsonNode data)
    {
        timging_bonus_reward = JsonUtil.GetLong(data, "timging_bonus_reward");
        facebook_reward = JsonUtil.GetLong(data, FACEBOOK_REWARD_KEY);
        ad_reward = JsonUtil.GetLong(data, "ad_reward");
        skip_login_page = JsonUtil.GetInt(data, "skip_login_page");
        IsShowShopWheel = JsonUtil.GetInt(data, "shop_paid_wheel_strategy") == 1;
        _ad_switch_array = JsonUtil.GetArray(JsonUtil.GetJsonData(data, AD_SWITCH_KEY));
    }

    /// <summary>Whether the shop has its paid multiplier wheel.</summary>
    public static bool IsShowShopWheel { get; private set; }

    public long timging_bonus_reward { get; }

    public long facebook_reward { get; }

    /// <summary>Coins for watching a video.</summary>
    public long ad_reward { get; }

    public bool IsSkipLoginPage() => skip_login_page == 1;

    /// <param name="wantToWatchPopTypeNum">The number of the popup's kind; 0 is none.</param>
    public bool IsAdOpen(int wantToWatchPopTypeNum) =>
        wantToWatchPopTypeNum > 0 && _ad_switch_array?.ElementAtOrDefault(wantToWatchPopTypeNum) is not (null or 0);
}
