using System.Text.Json.Nodes;
using BestQuillo.numbers;
using BestQuilloModel;
using VELKFunction.Lobby.VIP;
using VELKMod;
using VELKNet;
using VELKRovav;
using VELKRovav.levelupbombs;

namespace VELKModel;

/// <summary>Everything known about the player. The server owns it; this is the client's copy.</summary>
public static class UserData
{
    public static MirrelUser user { get; set; } = new();

    public static FaceBookData faceBook { get; set; } = new("", "");

    public static MirrelWheelData wheelData { get; set; } = new();

    public static MirrelTimeBonusData timeBonusData { get; set; } = new();

    public static MirrelVip vipData { get; set; } = new();

    public static LevelUpBombsData bombsData { get; set; } = new();

    /// <summary>Null until the start-up configuration came.</summary>
    public static GameConf? gameConf { get; set; }

    /// <summary>Takes the data of a profile reply.</summary>
    public static void UpdateData(JsonNode? data)
    {
        user.UpdateData(data);
        wheelData.UpdateData(data);
        timeBonusData.UpdateData(data);
        bombsData.UpdateData(data);
        TimingBonusData.GetInstance().UpdateTimingBonusInfo(data);
        UpdateGifts(data);
    }

    /// <summary>
    /// Takes only what a new level or VIP tier changes of a profile. A machine may not have shown all its coins yet.
    /// </summary>
    public static void UpdatePrices(JsonNode? data)
    {
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(JsonUtil.GetJsonData(data, "personal_info"), "inflation_info"));
        user.UpdateNextLevelUpCoins(data);
        UpdateGifts(data);
    }

    private static void UpdateGifts(JsonNode? data)
    {
        vipData.UpdateData(data);
        RenewGifts(JsonUtil.GetJsonData(data, "renewed_config"));
        if (JsonUtil.Contains(data, "shop_bonus"))
        {
            try
            {
                ShopExtraData.ParseShopBonus(data!["shop_bonus"]);
            }
            catch (Exception error)
            {
                LumexDebug.LogError(data!.ToJsonString());
                LumexDebug.LogException(error);
            }
        }
    }

    /// <summary>
    /// Gifts grow with the player, so what the start-up configuration said of them doesn't hold for long. A server may send
    /// those sections again; the calendar asks for its own, since it must not change while it is open.
    /// </summary>
    private static void RenewGifts(JsonNode? sections)
    {
        if (sections is not null)
        {
            gameConf = new GameConf(sections["game_config"]!);
            if (JsonUtil.GetJsonData(sections["game_config"], "bet_config") is { } bets)
            {
                TotalBetConfig.BuildTotalBetConfig(bets);
            }
            // A spin whose answer this reply has overtaken is in the server's sum, and will be added when that comes.
            if (!MessageManager.HasOvertaken && JsonUtil.GetJsonData(sections["game_config"], "pig_config") is { } pig)
            {
                PigBank.GetInstance().UpdatePigBank(pig);
            }
            VipConfig.GetInstance().UpdateVipData(sections["vip_config"]!);
            wheelData.UpdateDailyBonusConfig(sections);
        }
    }
}
