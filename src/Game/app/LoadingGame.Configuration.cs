/*
 * Takes the server's reply with the start-up configuration and spreads it over the game's data
 * objects. AllConfigResponse sorts out failed replies, then TakeConfiguration walks the Sections
 * table in order, and the Take methods unpack the sections that hold several parts. isDataReady is
 * set only when the walk reaches the end. Nothing is rolled back: sections taken before a failure
 * keep their new data, and a repeated request walks the table from the start.
 */
using System.Text.Json.Nodes;
using BestQuilloModel;
using Velk.addressable;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIP;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKFunction.Shop.MultipleWheel;
using VELKModel;
using VELKNet;
using VELKPopup.RateUs;
using VELKPS.fravoslots;
using VELKPS.fravowheel;
using VELKPurchase;
using VELKRovav;

namespace VELKMod.Loading;

public sealed partial class LoadingGame
{
    /// <summary>
    /// The parts of the start-up configuration, in order, each with who takes it. With a name for errors a part may
    /// fail without the rest; any other failure has the whole configuration asked for again.
    /// </summary>
    private static readonly (string Name, Action<JsonNode> Take, string? OwnError)[] Sections =
    [
        ("get_profile", data => WhenPresent(data, "get_profile", TakeProfile), null),
        ("rovav_theme_list", data => WhenPresent(data, "rovav_theme_list", TakeMachines), null),
        ("shop_item_list", data => WhenPresent(data, "shop_item_list", TakeShop), "ParseShopMessage Error "),
        ("get_promotion_list",
            data => WhenPresent(data, "get_promotion_list", PromotionData.GetInstance().UpdatePromotionData),
            "ParsePromotionMessage Error "),
        ("game_config", data => WhenPresent(data, "game_config", TakeGameConfig), "ParseGameConfigMessage Error "),
        ("quest_config", data => WhenPresent(data, "quest_config", ZevurOvodaData.Instance.InitConfig),
            "ParseZevurOvodaMessage Error "),
        ("register_sku_ids",
            data => Purchase.Instance.InitializedProduct(JsonUtil.GetStringArray(data["register_sku_ids"]!)), null),
        ("vip_config", data => WhenPresent(data, "vip_config", VipConfig.GetInstance().UpdateVipData), null),
        ("daily_wheel_config",
            data => WhenPresent(data, "daily_wheel_config", _ => UserData.wheelData.UpdateDailyBonusConfig(data)),
            "ParseDailyWheel Error "),
        ("checkin_config", data => WhenPresent(
            data, "checkin_config", DailyLoginBonusData.GetInstance().UpdateDailyLoginBonusData), null),
        ("ParseTimingBonusConfig", TimingBonusData.GetInstance().UpdateTimingBonusConfig, null),
        ("ParseFravoWheelData", FravoWheelData.GetInstance().UpdateData, null),
        ("fravo_multiplier",
            data => WhenPresent(data, "fravo_multiplier", MultiplierData.GetInstance().UpdateData), null),
        ("fravo_rovav_config",
            data => FravoRovavConfigData.GetInstance().UpdateData(JsonUtil.GetJsonData(data, "fravo_rovav_config")),
            null),
        ("lobby_info", data => LobbyInfoData.GetInstance().UpdateData(JsonUtil.GetJsonData(data, "lobby_info")), null),
        ("unlock_levels",
            data => UnlockLevelsInfo.GetInstance().InitData(JsonUtil.GetJsonData(data, "unlock_levels")), null),
        ("download_assets", data => WhenPresent(data, "download_assets",
            labels => AddressableLoader.Instance!.SetDownLoadArray(JsonUtil.GetStringArray(labels))),
            "ParseDownload_Assets Error "),
    ];

    private void AllConfigResponse(ReceiveMessage message)
    {
        // Reported for any reply, failed ones too; step 2 needs a configuration that was taken.
        GameManager.SetCurStep(1);
        if (!message.IsSucceed())
        {
            if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
            {
                // Sets the timer RetrySeconds short of AskAgainSeconds, so after a timeout the
                // next request comes sooner than after a full wait.
                timer = AskAgainSeconds - RetrySeconds;
                return;
            }
            // Other errors are reported and logged, while timer and isDataReady stay as they are.
            MessageSender.Instance.Fronts_Error("init", "all_config.code");
            LumexDebug.LogErrorFormat("Receive Error: {0}, Cmd: {1}, Msg:{2}", message.Code, message.Cmd, message.Msg);
            return;
        }
        if (TakeConfiguration(message))
        {
            GameManager.SetCurStep(2);
            isDataReady = true;
        }
    }

    /// <summary>
    /// Returns false at the first failure of a section without its own error text. For example, an
    /// exception in shop_item_list is logged and get_promotion_list is next, while one in
    /// vip_config ends the walk and leaves daily_wheel_config and all after it untouched.
    /// </summary>
    private static bool TakeConfiguration(ReceiveMessage message)
    {
        foreach (var (name, take, ownError) in Sections)
        {
            try
            {
                take(message.Data!);
            }
            catch (Exception error) when (ownError is not null)
            {
                // The table's name also serves to find the section for the log, so a row with an
                // error text needs the real member name.
                LumexDebug.LogError(ownError + JsonUtil.GetJsonData(message.Data, name)?.ToJsonString());
                LumexDebug.LogException(error);
            }
            catch (Exception error)
            {
                MessageSender.Instance.Fronts_Error("init", "all_config.parse", error);
                LumexDebug.LogErrorFormat("Parse AllConfig Error : {0}    Msg : {1}", name, message.__msg);
                LumexDebug.LogException(error);
                // Keeps isDataReady from being set, since later code could not do without this
                // section.
                return false;
            }
        }
        return true;
    }

    /// <summary>
    /// A missing section is no error: take isn't called and earlier data stays. Rows that call
    /// GetJsonData themselves, such as lobby_info, run their update in any case.
    /// </summary>
    private static void WhenPresent(JsonNode data, string name, Action<JsonNode> take)
    {
        if (JsonUtil.GetJsonData(data, name) is { } section)
        {
            take(section);
        }
    }

    private static void TakeProfile(JsonNode data)
    {
        // Another player's. The profile may tell a new one.
        VIPLevelUpPlayer.Forget();
        UserData.UpdateData(data);
        // Reads isTester, so it must follow UpdateData. The result replaces the log setting that
        // GameManager.Init made before the player was known.
        bool isLogging = UserData.user.isTester || PlatformHelper.GetPlatformHelper().Platform() != 0;
        LumexDebug.SetLogEnable(isLogging);
        LumexDebug.SetLogWarningEnable(isLogging);
    }

    /// <summary>
    /// Each list is replaced as a whole and on its own; a reply with only vip_theme_list leaves the
    /// normal and big lists as they were.
    /// </summary>
    private static void TakeMachines(JsonNode data)
    {
        var machines = ThemeManager.GetInstance();
        WhenPresent(data, "normal_theme_list", list => machines.normalList = MessageBuilder.BuildThemeIconList(list));
        WhenPresent(data, "vip_theme_list", list => machines.vipList = MessageBuilder.BuildVipThemeIconList(list));
        WhenPresent(data, "big_theme_list", list => machines.bigList = MessageBuilder.BuildBigThemeList(list));
    }

    private static void TakeShop(JsonNode data)
    {
        WhenPresent(data, "shop_items", list => ShopData.GoodsList = MessageBuilder.BuildShopItemList(list));
        WhenPresent(data, "month_vip", MessageBuilder.BuildMonthVip);
        WhenPresent(data, "bonus_wheel", list => bonus_wheel = MessageBuilder.BuildBonusWheelItemList(list));
        // The section only decides whether to go on; SetMultipleWheelData is given the whole shop
        // data. The row daily_wheel_config in the table works the same way.
        WhenPresent(data, "shop_wheel_multipler", _ =>
        {
            LumexDebug.Log("初始化wheel_multipler信息");
            MultipleWheelData.GetInstance().SetMultipleWheelData(data);
        });
        WhenPresent(data, "luck_stamp", ShopExtraData.ParseLuckStamp);
        WhenPresent(data, "shop_bonus", ShopExtraData.ParseShopBonus);
    }

    /// <summary>
    /// The steps run in order under one error text. If bet_config throws, the game configuration
    /// and the exception handling are already new, the rate-us limits and the pig bank keep their
    /// old state, and start-up still goes on.
    /// </summary>
    private static void TakeGameConfig(JsonNode data)
    {
        UserData.gameConf = new GameConf(data);
        StackTraceConfine.BuildStackTraceConfine(JsonUtil.GetJsonData(data, "exception_handle"));
        TotalBetConfig.BuildTotalBetConfig(JsonUtil.GetJsonData(data, "bet_config"));
        var evaluation = JsonUtil.GetJsonData(data, "evaluation");
        LumexDebug.LogFormat("Get Rate Us Config: {0}", evaluation?.ToJsonString());
        // A win_ratio of 30 and 100 spins apply where the evaluation part doesn't name them.
        RateUsPop.SetConfigData(JsonUtil.GetFloat(evaluation, "win_ratio", 30),
            JsonUtil.GetInt(evaluation, "spin_times", 100));
        PigBank.GetInstance().UpdatePigBank(JsonUtil.GetJsonData(data, "pig_config"));
    }
}
