/*
 * Follows purchases from the store dialog through the server's check to the coins, days, wheel
 * turns and stamps they bring. The online tests start server and game, then compare the client's
 * state with that before the purchase or with the server's. Orders made while the server is down
 * survive StartAgain, are verified while the game loads and are then confirmed by ConfirmWaiting.
 * The setting test_store_pending lists the orders the store still holds, so "[]" means that none
 * is left.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using BestQuilloModel;
using Rovav.Engine;
using VELKFunction.Lobby.DailyBonus;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.MothCard;
using VELKFunction.Shop;
using VELKMod;
using VELKMod.Loading;
using VELKModel;
using VELKPopup.checkcoins;
using VELKPopup.Purchase;
using VELKPurchase;

namespace Rovav.Game.Tests.Shop;

public class PurchaseTests : OnlineTest
{
    /// <summary>The stored setting that tells players without a sign-in apart.</summary>
    private const string Device = "device_id";

    [Fact]
    public void Bought_coins_are_credited_once_and_shown()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        long coins = UserData.user.Coins;
        var goods = ShopData.GoodsList[0];

        Purchase.Instance.PurchaseProduct(goods, "shopping");
        Assert.True(Purchase.Instance.IsPurchasing);
        // Cancelling has to clear IsPurchasing and credit nothing, even after a second in which a
        // late answer could arrive.
        Scenes.FindComponent<StoreDialog>()!.CancelButton!.Click();
        Assert.False(Purchase.Instance.IsPurchasing);
        RunSeconds(1);
        Assert.Equal(coins, UserData.user.Coins);

        Buy(goods);
        RunUntil(() => Scenes.Find("collect") is not null);
        Assert.Equal(coins + goods.Coins, UserData.user.Coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
        Assert.Equal("[]", Settings.GetString("test_store_pending"));
    }

    [Fact]
    public void A_purchase_that_the_server_never_heard_of_is_finished_after_the_next_start()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        long coins = UserData.user.Coins;
        var goods = ShopData.GoodsList[1];
        BuyOfflineAndStartAgain(goods, "shopping");
        RunUntil(() => UserData.user.Coins > coins);
        Assert.Equal(coins + goods.Coins, UserData.user.Coins);
        ForgetLines();
    }

    /// <summary>Both play on the same server, each with his own account.</summary>
    [Fact]
    public void What_a_player_has_paid_for_waits_for_him_while_another_plays_on_his_device()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        long coins = UserData.user.Coins;
        var goods = ShopData.GoodsList[1];
        // The device id decides whose account is loaded, so it is kept here to bring the first
        // player back.
        string owner = Settings.GetString(Device)!;
        StartAgain(() =>
        {
            Buy(goods);
            // The id changes after the purchase, so the order belongs to the first player and the
            // next start is the other's.
            Settings.SetString(Device, "another");
        });
        RunSeconds(1);
        Assert.Empty(VELKPurchaseConfirm.PurchaseVerifyScript.Instance!.confirmInfo);
        // This is the other player's balance; it equals the first one's only because both accounts
        // are untouched.
        Assert.Equal(coins, UserData.user.Coins);

        StartAgain(() => Settings.SetString(Device, owner));
        ConfirmWaiting();
        RunUntil(() => UserData.user.Coins > coins);
        Assert.Equal(coins + goods.Coins, UserData.user.Coins);
        ForgetLines();
    }

    [Fact]
    public void A_month_card_that_is_verified_while_the_game_loads_brings_its_days_once()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Assert.False(MonthVip.GetInstance().IsEffective);
        BuyOfflineAndStartAgain(MonthVip.GetInstance(), MonthVip.PurchaseType);
        RunUntil(() => MonthVip.GetInstance().IsEffective);
        // Thirty rather than sixty: the order is seen both while loading and when confirmed, but
        // adds its days once.
        Assert.Equal(30, MonthVip.GetInstance().Left_Days);
        Assert.Equal("[]", Settings.GetString("test_store_pending"));
        ForgetLines();
    }

    [Fact]
    public void A_turn_of_the_wheel_that_is_verified_while_the_game_loads_waits_in_the_lobby()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        DailyLoginBonusData.GetInstance().SetLastOpen();
        BuyOfflineAndStartAgain(LoadingGame.bonus_wheel[0], DailyBonusCtrlBase.PurchaseType);
        RunUntil(() => PaidDailyBonusCtrl.Instance is not null);
        Assert.Equal(1, UserData.wheelData.GetPaidWheelTimes());
        ForgetLines();
    }

    [Fact]
    public void An_order_that_nothing_is_known_of_is_finished_at_the_next_start()
    {
        StartServer();
        StartGame();
        // The order is put into the store's list before the lobby is reached, with no purchase
        // made through the game to match it. It has to vanish without a popup and without coins.
        Settings.SetString("test_store_pending", """[{"ProductId":"coins_9.99","OrderId":"second","PurchaseToken":"paid"}]""");
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        RunSeconds(1);

        Assert.Equal("[]", Settings.GetString("test_store_pending"));
        Assert.Null(Scenes.FindComponent<PurchaseErrorPop>());
        Assert.Equal(Server.GetCoins(), UserData.user.Coins);
    }

    [Fact]
    public void A_purchase_whose_note_is_damaged_stays_at_the_store()
    {
        // A lone brace can't be parsed as JSON. The failure has to end in a logged error and not
        // in an exception out of ProcessPurchase.
        Settings.SetString("purchase_payment_payloadorder", "{");
        Purchase.Instance.ProcessPurchase(new StorePurchase("coins_4.99", "order", "transaction", "game", "token"));
        ExpectError("verify Faild! :");
    }

    [Theory]
    [InlineData("""{"stamp_count":"many","stamp_coins":[],"is_stamp_ready":"yes"}""")]
    [InlineData("[1]")]
    [InlineData("7")]
    public void An_unreadable_stamp_card_pays_nothing_and_does_not_cost_the_purchase(string stamp)
    {
        // With two dollar signs, single braces belong to the JSON and {{stamp}} is filled in. The
        // coins exceed 2,147,483,647, so an int could not hold them.
        var payment =
            new PaymentCallback(JsonNode.Parse($$"""{"orderid":"a","coins":5000000000,"luck_stamp":{{stamp}}}"""));
        Assert.Equal(("a", 5_000_000_000), (payment.OrderId, payment.Coins));
        Assert.Equal(0, ShopExtraData.luckStamp!.is_stamp_ready);
        ForgetLines();
    }

    [Fact]
    public void The_piggy_bank_pays_what_it_shows_and_starts_anew()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        var pig = PigBank.GetInstance();
        // Read before the purchase, as the bank starts anew afterwards.
        long full = pig.Coins;
        pig.AddCoins(0);
        RunUntil(() => Scenes.Find("pig_btn") is not null);
        Press("pig_btn");
        RunUntil(() => Pig_Bank.Instance is not null);
        Assert.Equal(full.ToString("N0", CultureInfo.InvariantCulture), Scenes.Find("coins_text")!.Get<Text>()!.Value);
        long coins = UserData.user.Coins;
        Press("buy_btn");
        Press("buy");
        RunUntil(() => Scenes.Find("collect") is not null);
        Assert.Equal(coins + full, UserData.user.Coins);
        Assert.Equal(pig.Dollar, pig.Value);
        Assert.Null(Pig_Bank.Instance);
    }

    [Fact]
    public void The_fourth_purchase_fills_the_stamp_card_which_pays()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        var goods = ShopData.GoodsList[0];
        long coins = UserData.user.Coins;
        for (int purchase = 1; purchase <= 4; purchase++)
        {
            RunSeconds(.5f);
            Buy(goods);
            Collect<PurchaseSuccessfulPop>();
            // The count goes 1, 2, 3, 4, and is 0 only after the full card has been collected.
            Assert.Equal(purchase, ShopExtraData.luckStamp!.count);
        }
        // As a spin does that starts between the two popups. The card's coins aren't shown yet.
        CheckCoinsPop.CheckFrontCoins();
        Collect<LuckyStampPop>();
        // Each purchase adds a fifth of its coins to the card, divided before it is multiplied:
        // with 1,004 coins, 200 four times makes 800 and not 803.
        Assert.Equal(coins + 4 * goods.Coins + 4 * (goods.Coins / 5), UserData.user.Coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
        Assert.Equal(0, ShopExtraData.luckStamp!.count);
    }

    /// <summary>The lobby has popups of its own meanwhile.</summary>
    private static void Collect<T>()
        where T : CollectPop
    {
        RunUntil(() => Scenes.FindComponent<T>() is not null);
        // The button is looked up inside this popup, as others open at the same time may have a
        // "collect" of their own.
        Scenes.FindComponent<T>()!.GameObject.Part("collect").Get<Button>()!.Click();
        RunUntil(() => Scenes.FindComponent<T>() is null);
    }

    private static void Press(string button) => Scenes.Find(button)!.Get<Button>()!.Click();

    private static void Buy(IGoods goods, string type = "shopping")
    {
        Purchase.Instance.PurchaseProduct(goods, type);
        // Kept in a variable, because the first click may close the dialog and a second lookup
        // would then find nothing.
        var accept = Scenes.FindComponent<StoreDialog>()!.AcceptButton!;
        accept.Click();
        // A double click makes no second order.
        accept.Click();
    }

    private void BuyOfflineAndStartAgain(IGoods goods, string type)
    {
        StartAgain(() => Buy(goods, type));
        ConfirmWaiting();
    }

    /// <summary>
    /// Stops the server, runs whileOffline with the game still up, then resets the loop and brings
    /// both back on the same ports until the lobby is reached.
    /// </summary>
    private void StartAgain(Action whileOffline)
    {
        var (port, httpPort) = (Server.Port, Server.HttpPort);
        StopServer();
        whileOffline();
        // Saved before the reset, because the next start needs the pending order and the device id
        // from the settings.
        Settings.Save();
        VELKNet.NetworkingManager.Instance!.Break();
        Loop.Reset();

        StartServer(port, httpPort);
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
    }

    /// <summary>The order was verified while the game loaded, and is confirmed as the lobby would do it.</summary>
    private static void ConfirmWaiting()
    {
        var verifier = VELKPurchaseConfirm.PurchaseVerifyScript.Instance!;
        // Single fails when no order waits or more than one does, so a double click that made two
        // would show here.
        var waiting = Assert.Single(verifier.confirmInfo);
        verifier.StartRoutine(verifier.SendConfirmMessage(waiting.purchase_type, waiting.orderId));
    }
}
