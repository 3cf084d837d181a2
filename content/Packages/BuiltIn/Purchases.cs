/*
 * Builds the windows around a purchase: waiting, error, cancel, success, lucky stamps and the test
 * store, and also the dialog for signing in. The plain ones are made by Popup in one call. The
 * store and the sign-in hand their scripts components of their own parts, so those parts are made
 * before the template.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>What a purchase shows on its way and at its end.</summary>
internal sealed class Purchases() : Package("BuiltIn")
{
    private const string Folder = "prefabs/purchase/";

    /// <summary>The store's window lies exactly over the one that waits for it.</summary>
    private static readonly SKSize WaitingSize = new(700, 450);

    protected override void Build()
    {
        // This window offers no button, so the player can't end the wait from here.
        Popup(Folder + "fab_purchase_waitting_pop", "VELKPopup.Purchase.PurchaseWaitingPop", "ONE MOMENT",
            WaitingSize.Width, WaitingSize.Height, BoardStyle.Violet,
            Picture("circle_icon", SpinnerPicture(110)).At(0, 40),
            Label("writting_text", "Your purchase is on its way...", 560, 76).At(0, -90));
        Popup(Folder + "fab_purchase_error_pop", "VELKPopup.Purchase.PurchaseErrorPop", "SORRY!", 700, 450,
            BoardStyle.Violet,
            Label("writting_text", "Your purchase couldn't be confirmed.\nThe next start tries it again.", 560, 160)
                .At(0, 26),
            Button("ok_btn", "OK", Material.Emerald).At(0, -140).LeadingBack());
        // LeadingBack sits on OK, so going back doesn't try the purchase again.
        Popup(Folder + "fab_purchase_cancel_pop", "VELKPopup.Purchase.PurchaseCancelPop", "CANCELLED", 700, 450,
            BoardStyle.Violet,
            Label("writting_text", "You have cancelled the purchase.", 540, 160).At(0, 26),
            Button("ok_btn", "OK", Material.Emerald).At(-140, -140).LeadingBack(),
            Button("retry_btn", "RETRY", Material.Sapphire).At(140, -140));
        BuildSuccess();
        BuildStore();
        BuildSignIn();

        ClaimRays(Folder + "animation/purchase_collect_panel");
        ClaimCoins(Folder + "particles/meiridenglu_lingqujieguo");
    }

    private void BuildSuccess()
    {
        // The list drives two things: one template for each name, such as
        // prefabs/purchase/coins_item, and the count of 5 that the stage is given.
        string[] items = ["coins_item", "xp_boost_item", "vip_points_item", "bingo_item", "quest_boost_item"];
        foreach (string name in items)
        {
            Template(Folder + name, RewardItem(name));
        }
        var group = RewardStage("THANK YOU!", items.Length);
        // The ribbon comes with the stage and is found by its name, so this line depends on what
        // RewardStage calls it. The title added here starts hidden.
        group.Part("ribbon").With(Label("title_1", "YOU WON", 420, 50, TextStyle.Title).Hidden().At(0, 12));
        // The dusk is 4000 square around a root of 1280 by 720, so it reaches 1360 past each side
        // and 1640 past top and bottom. It goes in before the group in order to lie behind it.
        Template(Folder + "fab_purchase_successful_popup", Node("fab_purchase_successful_popup", 1280, 720)
            .Script("VELKPopup.Purchase.PurchaseSuccessfulPop")
            .With(Shade("dusk", .55f).Sized(4000, 4000), group));

        Template("prefabs/luckystamp/fab_lucky_stamp_pop", Node("fab_lucky_stamp_pop", 1280, 720)
            .Script("VELKPopup.Purchase.LuckyStampPop")
            .With(Shade("dusk", .55f).Sized(4000, 4000), CoinStage("LUCKY STAMPS", "label_coins", "ui/stamp_coins").With(
                Label("note", "Your card is full!", 560, 44, TextStyle.Body.At(32)).At(0, 212))));
    }

    /// <summary>The window of the test store, in which purchases are made.</summary>
    private void BuildStore()
    {
        // The script takes components of these nodes, and the dialog takes the nodes themselves.
        // Both must get the same ones: a button made anew for the dialog would be seen, but the
        // script wouldn't know it.
        var price = Label("price", "$0.99", 420, 90, TextStyle.Gold.At(80));
        var buy = Button("buy", "BUY", Material.Emerald);
        // Back leads to CANCEL, so it can't buy anything.
        var cancel = Button("cancel", "CANCEL", Material.Sapphire).LeadingBack();
        Template(Folder + "store", Shade("store")
            .Script("VELKPurchase.StoreDialog",
                ("Price", price.Get<Text>()), ("AcceptButton", buy.Get<Button>()), ("CancelButton", cancel.Get<Button>()))
            .With(Dialog("dialog", "TEST STORE", WaitingSize.Width, WaitingSize.Height, BoardStyle.Violet,
                price.At(0, 74),
                Label("note", "This is play money: you pay nothing.", 580, 44, TextStyle.Body.At(30)).At(0, -20),
                cancel.At(-140, -134),
                buy.At(140, -134))));
    }

    /// <summary>The window in which a player signs in with the account of his computer.</summary>
    private void BuildSignIn()
    {
        // As in the store, script and dialog share these very nodes. Back leads to CANCEL, so
        // leaving the window doesn't sign the player in.
        var accept = Button("accept", "SIGN IN", Material.Emerald);
        var cancel = Button("cancel", "CANCEL", Material.Sapphire).LeadingBack();
        Template("prefabs/account/sign_in", Shade("sign_in")
            .Script("VELKCom.AccountDialog",
                ("AcceptButton", accept.Get<Button>()), ("CancelButton", cancel.Get<Button>()))
            .With(Dialog("dialog", "YOUR ACCOUNT", WaitingSize.Width, WaitingSize.Height, BoardStyle.Violet,
                Label("question", "Sign in with your account\non this computer?", 580, 96, TextStyle.Gold.At(40)).At(0, 64),
                Label("note", "The game will load again.", 580, 44, TextStyle.Body.At(30)).At(0, -28),
                cancel.At(-140, -134),
                accept.At(140, -134))));
    }
}
