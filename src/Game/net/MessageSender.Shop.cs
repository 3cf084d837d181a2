/*
 * Asks for the shop's goods and bonus, has store purchases verified and confirms them.
 * Verification sends the store's own details together with the piggy bank's coins and the scene,
 * both read at the moment of the call. Confirmation needs only the order id, but the command
 * depends on what was bought. The answers come later through the callbacks.
 */
using BestQuilloModel;

namespace VELKNet;

/// <summary>What the shop asks for.</summary>
public sealed partial class MessageSender
{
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

    /// <summary>
    /// Confirms an ordinary order. Bingo, missions, the quest pass and quest boosts have commands
    /// of their own below, with the same single field, so a wrong choice still compiles and shows
    /// only in the server's answer.
    /// </summary>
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

    /// <summary>
    /// The dictionary makes up the whole body, so a further detail in the log needs a new key from
    /// the caller and no change here.
    /// </summary>
    public void SendLog_transaction(IReadOnlyDictionary<string, string> info, MessageCallback? callback) =>
        MessageManager.Push("log_transaction", ToJson(info), callback);

    // The game doesn't use what follows; the names are given.

    public void IosPurchase(string goods_msg, string purchaseType, string purchaseData, MessageCallback? callback) =>
        Push("apple_store_verify", callback, ("sale_params", goods_msg), ("purchase_type", purchaseType),
            ("purchase", purchaseData), ("pig_coins", PigBank.GetInstance().Coins), ("scene", PurchaseScene));
}
