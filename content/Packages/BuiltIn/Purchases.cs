using Rovav.Content.Packages.Bingo;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>What a purchase shows on its way and at its end.</summary>
internal sealed class Purchases() : Package("BuiltIn")
{
    private const float ItemSize = 130;
    private const string Folder = "prefabs/purchase/";

    /// <summary>The store's window lies exactly over the one that waits for it.</summary>
    private static readonly SKSize WaitingSize = new(700, 450);

    protected override void Build()
    {
        Popup(Folder + "fab_purchase_waitting_pop", "VELKPopup.Purchase.PurchaseWaitingPop", "ONE MOMENT",
            WaitingSize.Width, WaitingSize.Height, BoardStyle.Violet,
            Picture("circle_icon", SpinnerPicture(110)).At(0, 40),
            Label("writting_text", "Your purchase is on its way...", 560, 76).At(0, -90));
        Popup(Folder + "fab_purchase_error_pop", "VELKPopup.Purchase.PurchaseErrorPop", "SORRY!", 700, 450,
            BoardStyle.Violet,
            Label("writting_text", "Your purchase couldn't be confirmed.\nThe next start tries it again.", 560, 160)
                .At(0, 26),
            Button("ok_btn", "OK", Material.Emerald).At(0, -140).LeadingBack());
        Popup(Folder + "fab_purchase_cancel_pop", "VELKPopup.Purchase.PurchaseCancelPop", "CANCELLED", 700, 450,
            BoardStyle.Violet,
            Label("writting_text", "You have cancelled the purchase.", 540, 160).At(0, 26),
            Button("ok_btn", "OK", Material.Emerald).At(-140, -140).LeadingBack(),
            Button("retry_btn", "RETRY", Material.Sapphire).At(140, -140));
        BuildSuccess();
        BuildStore();
        BuildSignIn();

        var rays = Ui("rays_gold_900", 900, 900, canvas => InterfaceArt.DrawRays(canvas, 900, Material.Amber));
        Figure(Folder + "animation/purchase_collect_panel", new Act("denglutanchuang_loop", "turning/slow", rays));
        Effect(Folder + "particles/meiridenglu_lingqujieguo", Burst("#ffb040"), CoinFountain());
    }

    /// <summary>A row of what was bought, each part made by code from the templates below.</summary>
    private void BuildSuccess()
    {
        Template(Folder + "fab_purchase_successful_popup", Node("fab_purchase_successful_popup", 1280, 720)
            .Script("VELKPopup.Purchase.PurchaseSuccessfulPop")
            .With(Node("group", 1000, 560).With(
                Node("bg_animation", 100, 100),
                Board("board", 1000, 450, BoardStyle.Ruby),
                Ribbon("title", "THANK YOU!", 560).At(0, 212),
                Node("title_1_ribbon", 560, 94).At(0, 212)
                    .With(Label("title_1", "YOU WON", 420, 50, TextStyle.Title).Hidden().At(0, 12)),
                Node("item_group", 900, 200).At(0, 30).Has<HorizontalLayout>(row =>
                {
                    row.Spacing = new(18, 0);
                    row.ChildAlignment = TextAlignment.Center;
                }),
                Button("collect", "COLLECT", Material.Emerald, 260, 84).At(0, -140))));

        Template("prefabs/luckystamp/fab_lucky_stamp_pop", Node("fab_lucky_stamp_pop", 1280, 720)
            .Script("VELKPopup.Purchase.LuckyStampPop")
            .With(Node("group", 760, 520).With(
                Board("board", 760, 470, BoardStyle.Violet),
                Ribbon("title", "LUCKY STAMPS", 560).At(0, 222),
                Label("note", "Your card is full!", 560, 44, TextStyle.Body.At(32)).At(0, 146),
                Prize("label_coins").At(0, 24),
                Button("collect", "COLLECT", Material.Emerald, 260, 84).At(0, -150))));

        Item("coins_item", "money-bag");
        Item("xp_boost_item", "rocket");
        Item("vip_points_item", "crown");
        Item("bingo_item", Sprite("ui/item_bingo_item", ItemSize, ItemSize, canvas =>
            BallArt.DrawHeap(canvas, SKRect.Create(5, 5, ItemSize - 10, ItemSize - 10))));
        Item("quest_boost_item", "hourglass-not-done");
    }

    /// <summary>The window of the test store, in which purchases are made.</summary>
    private void BuildStore()
    {
        var price = Label("price", "$0.99", 420, 90, TextStyle.Gold.At(80));
        var buy = Button("buy", "BUY", Material.Emerald);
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

    private void Item(string name, string icon) => Item(name, Icon("ui/item_" + name, icon, ItemSize));

    private void Item(string name, Sprite picture) => Template(Folder + name,
        Picture(name, picture).With(Label("label", "", 160, 44, TextStyle.Gold.At(36)).At(0, -84)));
}
