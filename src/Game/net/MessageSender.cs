using System.Text.Json.Nodes;
using BestQuilloModel;
using VELKCommon;
using VELKModel;

namespace VELKNet;

/// <summary>Every request that the client can make: one method per command of the server.</summary>
public sealed partial class MessageSender
{
    /// <summary>Tells <see cref="UserEvent"/> that no duration was measured.</summary>
    public const float NoTime = -100;

    public static MessageSender Instance { get; } = new();

    private static int QuestID => ThemeManager.GetInstance().questID;

    // Start-up, lobby and daily rewards

    /// <summary>The data of "login"; the network manager sends it.</summary>
    public JsonObject GetRegisterData() => new()
    {
        ["packagename"] = JsonUtil.Strip(GameManager.PackName),
        ["app_version"] = JsonUtil.Strip(GameManager.Version),
        ["install_url"] = JsonUtil.Strip(GameManager.InstallReferrer),
        ["keychain_id"] = JsonUtil.Strip(GameManager.KeyChainID),
        ["deviceid"] = JsonUtil.Strip(GameManager.DeviceID),
        ["kivo_deviceid"] = JsonUtil.Strip(GameManager.Kivo_DeviceID),
        ["fb_id"] = JsonUtil.Strip(GameManager.DeviceFbId),
        ["softwareversion"] = JsonUtil.Strip(GameManager.DeviceSystem),
        ["phonetype"] = JsonUtil.Strip(GameManager.DeviceModel),
        ["language"] = JsonUtil.Strip(GameManager.DeviceLanguage),
        ["country"] = JsonUtil.Strip(GameManager.DeviceCountry),
        ["comefrom"] = JsonUtil.Strip(GameManager.Comefrom),
        ["abc"] = 1,
        ["bcd"] = 1,
        ["login_type"] = JsonUtil.Strip(GameManager.LoginType),
        ["guest_user_id"] = JsonUtil.Strip(GameManager.GuestUserId),
        ["apple_id"] = JsonUtil.Strip(GameManager.AppleId),
        ["guest_id"] = JsonUtil.Strip(GameManager.GuestId),
        ["time_zone"] = TimeUtils.GetCurrentTimeZone(),
        ["local_ip"] = JsonUtil.Strip(GameManager.GetIP(GameManager.ADDRESSFAM.IPv4)),
    };

    public void All_Config(MessageCallback? callback) => Push("all_config", callback);

    public void Profile(MessageCallback? callback) => Push("get_profile", callback);

    public void Promotion(MessageCallback? callback) => Push("get_promotion_list", callback);

    public void InBox(MessageCallback? callback) => Push("inbox_list_2021", callback);

    public void InBoxCollectCoins(int inboxId, MessageCallback? callback) =>
        Push("collect_inbox_2021", callback, ("inbox_id", inboxId));

    public void InBoxCollectAllCoins(JsonNode inboxIds, MessageCallback? callback) =>
        Push("collect_all_2021", callback, ("inbox_ids", inboxIds));

    public void DailyBonus(MessageCallback? callback) => Push("daily_wheel_spin", callback);

    public void PaidDailyBonus(MessageCallback? callback) => Push("paid_wheel_spin", callback, ("spin_times", 1));

    public void CollectCheckinBonus(JsonNode data, MessageCallback? callback) =>
        MessageManager.Push("collect_checkin_bonus", data, callback);

    public void Collect_Month_VIP(int itemid, MessageCallback? callback) =>
        Push("collect_month_vip", callback, ("item_id", itemid));

    public void Advertise(MessageCallback? callback) =>
        Push("click_advertisement", callback, ("show_type", "rewards_bonus"));

    /// <summary>The video was watched to its end. Only a server that waits for this is told.</summary>
    public void AdvertiseWatched(MessageCallback? callback) => Push("collect_advertisement", callback);

    public void CollectFravoBonus(int fravo_id, string fravo_name, MessageCallback? callback) =>
        Push("collect_fravo_bonus", callback, ("fravo_id", fravo_id), ("fravo_name", fravo_name));

    public void CollectFravoWheel(
        int fravo_id, int wheel_multi, string wheel_name, long jackpot_value, MessageCallback? callback) =>
        Push("collect_fravo_wheel", callback, ("fravo_id", fravo_id), ("wheel_multi", wheel_multi),
            ("wheel_name", wheel_name), ("jackpot_value", jackpot_value));

    public void CollectFravoPaidWheel(string orderid, long jackpot_value, MessageCallback? callback) =>
        Push("collect_fravo_paid_wheel", callback, ("orderid", orderid), ("jackpot_value", jackpot_value));

    public void CollectFravoRovav(int fravo_id, MessageCallback? callback) =>
        Push("collect_fravo_rovav", callback, ("fravo_id", fravo_id));

    public void CollectFravoPaidRovav(string orderid, MessageCallback? callback) =>
        Push("collect_fravo_paid_rovav", callback, ("orderid", orderid));

    // Shop and purchases

    public void ShopList(MessageCallback? callback) => Push("shop_item_list", callback);

    public void CollectShopBonus(MessageCallback? callback) => Push("collect_shop_bonus", callback);

    /// <param name="goods_msg">The goods' own JSON text.</param>
    public void Purchase(
        string goods_msg,
        string? purchaseType,
        string productID,
        string transactionID,
        string orderID,
        string packageName,
        string purchaseToken,
        MessageCallback? callback) =>
        Push("google_play_verify", callback, ("sale_params", goods_msg), ("purchase_type", purchaseType),
            ("productID", productID), ("transactionID", transactionID), ("orderID", orderID),
            ("packageName", packageName),
            ("purchaseToken", purchaseToken), ("pig_coins", PigBank.GetInstance().Coins), ("scene", PurchaseScene));

    public void PurchaseConfirm(string orderid, MessageCallback? callback) =>
        Push("confirm_purchase", callback, ("orderid", orderid));

    public void BingoConfirmPurchase(string orderid, MessageCallback? callback) =>
        Push("bingo_confirm_purchase", callback, ("orderid", orderid));

    public void PurchaseConfirm_Mission(string orderid, MessageCallback? callback) =>
        Push("mission_confirm_purchase", callback, ("orderid", orderid));

    public void PurchaseQuestPassConfirm(string orderid, MessageCallback? callback) =>
        Push("confirm_quest_pass_purchase", callback, ("orderid", orderid));

    public void PurchaseQuestBoostsConfirm(string orderid, MessageCallback? callback) =>
        Push("confirm_quest_boosts_purchase", callback, ("orderid", orderid));

    public void SendLog_transaction(IReadOnlyDictionary<string, string> info, MessageCallback? callback) =>
        MessageManager.Push("log_transaction", ToJson(info), callback);

    // Bingo and machine quests

    public void BingoInfomation(MessageCallback? callback) => Push("bingo_information", callback);

    public void FinishBingoBoard(int bingo_id, MessageCallback? callback) =>
        Push("bingo_next_board", callback, ("bingo_id", bingo_id));

    public void FinishBingoLevel(int bingo_id, long coins, MessageCallback? callback) =>
        Push("bingo_next_level", callback, ("bingo_id", bingo_id), ("coins", coins));

    public void OpenBingoBox(int bingo_id, long coins, int bingo_balls, int extra_coins, MessageCallback? callback) =>
        Push("bingo_open_inbox", callback, ("bingo_id", bingo_id), ("coins", coins), ("bingo_balls", bingo_balls),
            ("extra_coins", extra_coins));

    public void BingoReadBall(int bingo_id, JsonNode cards_status, MessageCallback? callback) =>
        Push("bingo_read_ball", callback, ("bingo_id", bingo_id), ("cards_status", cards_status));

    public void BingoLegendsInfo(MessageCallback? callback) => Push("bingo_legends_info", callback);

    public void GetQuestInformation(MessageCallback? callback) => Push("get_quest_information", callback);

    public void SelectQuestDifficulty(int quest_id, int difficulty, MessageCallback? callback) =>
        Push("select_quest_difficulty", callback, ("quest_id", quest_id), ("difficulty", difficulty));

    /// <summary>The server answers both legends with one command.</summary>
    public void QuestLegendsInfo(MessageCallback? callback) => BingoLegendsInfo(callback);

    public void FrontCoinCollect(JsonNode data, MessageCallback? callback) =>
        MessageManager.Push("collect_fronts_bonus", data, callback);

    // Card collection

    public void LuckyCard(MessageCallback? callback) => Push("lucky_card_info", callback);

    public void TopMachine(MessageCallback? callback) => Push("luck_card_top_spin", callback);

    public void Machine_ALL(int left_count, MessageCallback? callback) =>
        Push("luck_card_top_all", callback, ("left_spins", left_count));

    public void CardExchange(int stars, JsonNode cards, MessageCallback? callback) =>
        Push("luck_card_exchange", callback, ("stars", stars), ("cards", cards));

    public void WildCard(int cid, int card_id, MessageCallback? callback) =>
        Push("exchage_wild_card", callback, ("cid", cid), ("card_id", card_id));

    // Daily tasks, season pass and level-up bombs

    public void DailyTaskData(MessageCallback? callback) => Push("mission_info", callback);

    public void DailyTashFinsh_Normal(int mission_id, int normal_task_id, MessageCallback? callback) =>
        Push("mission_normal_task_finished", callback, ("mission_id", mission_id), ("normal_task_id", normal_task_id));

    public void DailyTashFinsh_Super(int mission_id, int super_task_id, MessageCallback? callback) =>
        Push("mission_super_task_finished", callback, ("mission_id", mission_id), ("super_task_id", super_task_id));

    public void CollectSpinPass(int mission_id, int stars, int is_free, MessageCallback? messageCallback) =>
        Push("mission_collect_rewards", messageCallback, ("mission_id", mission_id), ("stars", stars),
            ("is_free", is_free));

    public void MissionCollect(int mission_id, string bonus_type, MessageCallback? callback) =>
        Push("mission_collect_dash_bonus", callback, ("mission_id", mission_id), ("bonus_type", bonus_type));

    public void CollectLevelUpBombs(long bombs_id, int task_no, MessageCallback? callback) =>
        Push("collect_level_up_bombs", callback, ("bombs_id", bombs_id), ("task_no", task_no));

    public void Email_Bind(string email, MessageCallback? callback) => Push("email_bind", callback, ("email", email));

    public void FCM(string token, MessageCallback? callback) =>
        Push("bind_fcm", callback, ("deviceflag", token), ("devicechannel", "android"));

    public void RedeemCode(string code, MessageCallback? callback) => Push("redeem_code", callback, ("code", code));

    public void CollectQuestionnaire(string version, MessageCallback? callback) =>
        Push("collect_questionnaire_bonus", callback, ("version", version));

    // Reports

    public void NewUserSteps(int state) => Push("new_user_steps", null, ("current_step", state));

    /// <param name="time">Seconds, or <see cref="NoTime"/>.</param>
    public void UserEvent(string event_str, float time = NoTime)
    {
        var data = new JsonObject { ["event"] = event_str };
        if (time != NoTime)
        {
            data["taking_times"] = (double)time;
        }
        MessageManager.Push("user_event", data);
    }

    public void Fronts_Error(string scene, string error, Exception? e = null) =>
        Push("user_event", null, ("scene", scene), ("error", error), ("except", e?.ToString() ?? ""));

    public void SendCoinsError(JsonNode data) => MessageManager.Push("coins_error", data);

    private static void Push(string cmd, MessageCallback? callback, params (string Name, JsonNode? Value)[] members)
    {
        JsonObject? data = members.Length == 0 ? null : [];
        foreach (var (name, value) in members)
        {
            // A node can have one parent only, and the caller may keep his.
            data![name] = value?.Parent is null ? value : value.DeepClone();
        }
        MessageManager.Push(cmd, data, callback);
    }

    private static JsonObject ToJson(IReadOnlyDictionary<string, string> texts)
    {
        var json = new JsonObject();
        foreach (var (name, value) in texts)
        {
            json[name] = value;
        }
        return json;
    }

    // The game doesn't use what follows; the names are given.

    public static MessageSender getInstance() => Instance;

    public void EnterLobby(MessageCallback? callback) => Push("enter_lobby", callback);

    // Timing bonus, bonus wheel and bonus slot

    public void TimingBonus(MessageCallback? callback) => Push("collect_timing_bonus", callback);

    public void TimingBonusGame(MessageCallback? callback) => Push("enter_timing_bonus_game", callback);

    public void IosPurchase(string goods_msg, string purchaseType, string purchaseData, MessageCallback? callback) =>
        Push("apple_store_verify", callback, ("sale_params", goods_msg), ("purchase_type", purchaseType),
            ("purchase", purchaseData), ("pig_coins", PigBank.GetInstance().Coins), ("scene", PurchaseScene));

    public void CollectDailyTask(long coins, long timestamp, string md5, string date, MessageCallback? callback) =>
        Push("collect_daily_task", callback, ("coins", coins), ("timestamp", timestamp), ("md5", md5), ("date", date));

    public void CollectWeeklyTask(long coins, long timestamp, string md5, string weekno, string tasktype, long avg_bet,
        MessageCallback? callback) =>
        Push("collect_weekly_task", callback, ("coins", coins), ("timestamp", timestamp), ("md5", md5),
            ("weekno", weekno), ("tasktype", tasktype), ("avg_bet", avg_bet));

    // Account, device and popups

    public void FaceBook(string? fbId, string? fbName, MessageCallback? callback) =>
        Push("facebook_bind", callback, ("facebook_id", fbId), ("facebook_name", fbName));

    public void Send_user_Comefrom(JsonNode install_data, MessageCallback? callback) =>
        MessageManager.Push("set_user_comefrom", install_data, callback);

    public void SendExtraData(string cmd, JsonNode? data, MessageCallback? callback) =>
        MessageManager.Push(cmd, data, callback);
}
