using Rovav.Content.House;
using Rovav.Content.Packing;
using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>The dialogs that belong to no single feature.</summary>
internal sealed class Popups() : Package("BuiltIn")
{
    protected override void Build()
    {
        BuildNotices();
        BuildUpdates();
        BuildAds();
        BuildGift();
        BuildOpinions();
    }

    private void BuildNotices()
    {
        Popup("prefabs/notice/fab_notice", "VELKPopup.Notice.SystemNotice", "NOTICE", 700, 450, BoardStyle.Violet,
            Label("label", "", 540, 180).At(0, 22),
            Button("ok_btn", "OK", Material.Emerald).At(0, -140));

        Popup("prefabs/leave/fab_Leave_pop", "VELKPopup.LeaveGame.LeaveGamePop", "LEAVING?", 700, 450, BoardStyle.Violet,
            Emblem("waving-hand").At(0, 66),
            Label("label", "Do you really want to leave the game?", 540, 44).At(0, -36),
            Button("leave_btn", "LEAVE", Material.Ruby).At(-140, -140),
            Button("stay_btn", "STAY", Material.Emerald).At(140, -140));

        Popup("prefabs/spin_error/fab_spin_error_pop", "", "COIN CHECK", 700, 450, BoardStyle.Sapphire,
            Label("writting_text", "", 570, 190).At(0, 40),
            Button("retry_btn", "OK", Material.Emerald).At(-140, -140),
            Button("play_new_btn", "LOBBY", Material.Sapphire).At(140, -140));

        // Above all other popups, and with its own way to come and go.
        Template("prefabs/lost_net/fab_Lost_net_pop", Shade("fab_Lost_net_pop").Layer(6000).With(
            Dialog("board", "CONNECTION LOST", 700, 450, BoardStyle.Sapphire,
                Emblem("satellite-antenna").At(0, 66),
                Label("label", "Please check your network and try again.", 560, 44).At(0, -38),
                Button("button_5", "RETRY", Material.Emerald).At(0, -140))
                .Has<Animator>(animator => animator.Data = PopupAnimator())));
    }

    private void BuildUpdates()
    {
        Popup("prefabs/update/fab_need_update", "VELKPopup.NeedUpdate.NeedUpdatePop", "NEW VERSION", 700, 450, BoardStyle.Emerald,
            Emblem("rocket").At(0, 78),
            Label("coins", "", 560, 84).At(0, -44),
            Button("update_btn", "UPDATE", Material.Emerald).At(0, -140),
            CloseButton("close_btn").From(1, 1).At(-24, -34));

        Popup("prefabs/update/fab_force_update", "VELKPopup.ForceUpdate.ForceUpdatePop", "UPDATE NEEDED", 700, 450, BoardStyle.Emerald,
            Emblem("rocket").At(0, 78),
            Label("title_text", "", 560, 84).At(0, -44),
            Button("exit_btn", "EXIT", Material.Ruby).At(-140, -140),
            Button("ok_btn", "UPDATE", Material.Emerald).At(140, -140));
    }

    private void BuildAds()
    {
        Popup("prefabs/advertising/fab_ads_want_to_watch_pop", "VELKPopup.Advertising.AdvertisingWantToWatchPop",
            "FREE COINS", 700, 450, BoardStyle.Ruby,
            Node("DownloadedGroup", 600, 240).With(
                Label("hint", "Watch a video while your game is on its way:", 560, 36).At(0, 142),
                Prize("writting_text1").At(0, 16)),
            Node("ReturnLobbySceneGroup", 600, 240).Hidden().With(
                Label("hint", "Welcome back! Watch a video and get:", 560, 36).At(0, 142),
                Prize("writting_text2").At(0, 16)),
            Button("ok_btn", "WATCH", Material.Emerald).At(0, -140),
            CloseButton("close_btn").From(1, 1).At(-24, -34));

        Popup("prefabs/advertising/fab_ads_watched_reward_pop", "VELKPopup.AdvertisingReward.AdvertisingWatchedRewardPop",
            "YOU WON", 700, 450, BoardStyle.Ruby,
            Prize("writting_text").At(0, 30),
            Button("ok_btn", "COLLECT", Material.Emerald).At(0, -140));

        Popup("prefabs/advertising/fab_no_ads_pop", "VELKPopup.NoMoreAdvertising.NoMoreAdvertisingPop",
            "NO VIDEO", 700, 450, BoardStyle.Violet,
            Emblem("clapper-board").At(0, 66),
            Label("writting_text", "There is no video right now. Please come back later!", 560, 76).At(0, -40),
            Button("ok_btn", "OK", Material.Emerald).At(0, -140));
    }

    /// <summary>The game makes "label" as wide as the coin and the amount in it.</summary>
    private void BuildGift() =>
        Popup("prefabs/facebookreward/fab_facebookreward", "VELKPopup.FacebookReward.FacebookReward",
            "A GIFT FOR YOU", 700, 450, BoardStyle.Ruby,
            Emblem("wrapped-gift").At(0, 70),
            Node("label", 290, 64).At(0, -48).With(
                Picture("jinbi", CoinPicture(64)).From(-1, 0).At(36, 0),
                Label("label_reward", "0", 220, 56, TextStyle.Gold, TextAlignment.Left).From(1, 0).At(-106, 0)),
            Button("ok_btn", "COLLECT", Material.Emerald).At(0, -140));

    private void BuildOpinions()
    {
        var star = Icon("ui/star", "star", 76);
        Popup("prefabs/rate_us/fab_rate_pop", "VELKPopup.RateUs.RateUsPop", "ENJOYING IT?", 700, 450, BoardStyle.Violet,
            Node("star_group", 420, 80).At(0, 44).With(
                [.. Enumerable.Range(0, 5).Select(i => Picture($"star_{i + 1}", star).At((i - 2) * 84, 0))]),
            Label("label", "Tell others how you like the game!", 560, 44).At(0, -42),
            Button("btn_rateus", "RATE US", Material.Emerald).At(0, -140),
            CloseButton("btn_close").From(1, 1).At(-24, -34));

        Popup("prefabs/questionnaire/fab_questionnaire", "VELKPopup.Questionnaire.Questionnaire",
            "YOUR OPINION", 700, 450, BoardStyle.Sapphire,
            Node("group", 640, 380).With(
                Emblem("ballot-box-with-ballot").At(0, 62),
                Label("label", "One question, and the coins are yours!", 560, 40).At(0, -44),
                Button("start", "START", Material.Emerald).At(0, -140),
                CloseButton("close_btn").At(294, 192)),
            Node("group_2", 640, 380).Hidden().With(
                Label("label", "Which version do you like better?", 560, 40).At(0, 110),
                Choice("toggle_brela", "BRELA").At(-140, 10),
                Choice("toggle_kivo", "KIVO").At(140, 10),
                Button("tellus", "TELL US", Material.Emerald).At(0, -140),
                CloseButton("close_btn").At(294, 192)));

        Popup("prefabs/redeemcode/fab_redeemcode", "VELKPopup.RedeemCode.RedeemCode", "REDEEM CODE", 700, 450, BoardStyle.Sapphire,
            Label("label", "Enter your six-character code:", 560, 40).At(0, 88),
            Input("InputField", "CODE", 400, 78, 6).At(0, 12),
            Button("redeem", "REDEEM", Material.Emerald).At(0, -126),
            Picture("load", SpinnerPicture(84)).At(0, -126).Hidden(),
            CloseButton("close_btn").From(1, 1).At(-24, -34));
    }

    /// <summary>A plate that is bright while chosen.</summary>
    private GameObject Choice(string name, string text) => Button(name, text, Material.Sapphire, 240, 96)
        .Has<Toggle>(toggle => toggle.Group = "version")
        .With(
            Picture("mask", Ui("choice_dark", 252, 112, canvas => InterfaceArt.DrawChoice(canvas, new SKSize(252, 112), false))),
            Picture("light", Ui("choice_light", 252, 112, canvas => InterfaceArt.DrawChoice(canvas, new SKSize(252, 112), true))).Hidden())
        .Untouchable(exceptItself: true);

    /// <summary>A picture that says what the dialog is about, on a soft light.</summary>
    private GameObject Emblem(string icon) =>
        Picture("emblem", Ui($"emblem_{icon}", 160, 150, canvas => InterfaceArt.DrawEmblem(canvas, icon, new SKSize(160, 150))))
            .Untouchable();

    /// <summary>A heap of coins above an amount.</summary>
    private GameObject Prize(string name) => Node("prize", 440, 200)
        .With(
            Picture("coins", Ui("coin_heap", 440, 170, canvas => InterfaceArt.DrawCoinHeap(canvas, new SKSize(440, 170)))).At(0, 34),
            Display("plate", 360, 68, Material.Ruby).At(0, -56).With(Label(name, "$0", 320, 50, TextStyle.Gold.At(46))))
        .Untouchable();
}
