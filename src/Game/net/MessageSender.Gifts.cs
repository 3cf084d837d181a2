/*
 * Asks the server for inbox items, wheel spins, check-in and advertisement rewards, and code
 * redemptions. A method only names the command and its fields; it doesn't wait, and the answer
 * comes later through the callback. Without a callback, the answer is for the listener that
 * MessageHandlers holds for the command. The field names are the server's, so they can't be
 * renamed here alone.
 */
using System.Text.Json.Nodes;

namespace VELKNet;

/// <summary>What the inbox and the gifts ask for.</summary>
public sealed partial class MessageSender
{
    public void InBox(MessageCallback? callback) => Push("inbox_list_2021", callback);

    /// <summary>
    /// Collects a single item by its id. InBoxCollectAllCoins sends a whole list under another
    /// command, so several items need just one request.
    /// </summary>
    public void InBoxCollectCoins(int inboxId, MessageCallback? callback) =>
        Push("collect_inbox_2021", callback, ("inbox_id", inboxId));

    public void InBoxCollectAllCoins(JsonNode inboxIds, MessageCallback? callback) =>
        Push("collect_all_2021", callback, ("inbox_ids", inboxIds));

    public void DailyBonus(MessageCallback? callback) => Push("daily_wheel_spin", callback);

    /// <summary>
    /// The count is fixed at 1, so one request asks for one paid spin, while the unpaid DailyBonus
    /// sends no count.
    /// </summary>
    public void PaidDailyBonus(MessageCallback? callback) => Push("paid_wheel_spin", callback, ("spin_times", 1));

    /// <summary>
    /// The data is the complete body and goes straight to MessageManager, so the caller must supply
    /// the field names itself.
    /// </summary>
    public void CollectCheckinBonus(JsonNode data, MessageCallback? callback) =>
        MessageManager.Push("collect_checkin_bonus", data, callback);

    public void Collect_Month_VIP(int itemid, MessageCallback? callback) =>
        Push("collect_month_vip", callback, ("item_id", itemid));

    /// <summary>
    /// The show_type is fixed, so the server sees a click from here as one for a rewards bonus.
    /// </summary>
    public void Advertise(MessageCallback? callback) =>
        Push("click_advertisement", callback, ("show_type", "rewards_bonus"));

    /// <summary>The video was watched to its end. Only a server that waits for this is told.</summary>
    public void AdvertiseWatched(MessageCallback? callback) => Push("collect_advertisement", callback);

    public void CollectFravoBonus(int fravo_id, string fravo_name, MessageCallback? callback) =>
        Push("collect_fravo_bonus", callback, ("fravo_id", fravo_id), ("fravo_name", fravo_name));

    /// <summary>
    /// Sends what the wheel showed, its multiplier, name and jackpot value, along with the id.
    /// </summary>
    public void CollectFravoWheel(
        int fravo_id, int wheel_multi, string wheel_name, long jackpot_value, MessageCallback? callback) =>
        Push("collect_fravo_wheel", callback, ("fravo_id", fravo_id), ("wheel_multi", wheel_multi),
            ("wheel_name", wheel_name), ("jackpot_value", jackpot_value));

    /// <summary>
    /// A paid wheel is named by its order, not by a fravo_id as in CollectFravoWheel. The same goes
    /// for CollectFravoPaidRovav beside CollectFravoRovav.
    /// </summary>
    public void CollectFravoPaidWheel(string orderid, long jackpot_value, MessageCallback? callback) =>
        Push("collect_fravo_paid_wheel", callback, ("orderid", orderid), ("jackpot_value", jackpot_value));

    public void CollectFravoRovav(int fravo_id, MessageCallback? callback) =>
        Push("collect_fravo_rovav", callback, ("fravo_id", fravo_id));

    public void CollectFravoPaidRovav(string orderid, MessageCallback? callback) =>
        Push("collect_fravo_paid_rovav", callback, ("orderid", orderid));

    public void RedeemCode(string code, MessageCallback? callback) => Push("redeem_code", callback, ("code", code));

    public void CollectQuestionnaire(string version, MessageCallback? callback) =>
        Push("collect_questionnaire_bonus", callback, ("version", version));

    // The game doesn't use what follows; the names are given.

    public void TimingBonus(MessageCallback? callback) => Push("collect_timing_bonus", callback);

    /// <summary>
    /// Entering the game is a command of its own; it doesn't collect, which TimingBonus asks for.
    /// </summary>
    public void TimingBonusGame(MessageCallback? callback) => Push("enter_timing_bonus_game", callback);
}
