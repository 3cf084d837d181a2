/*
 * Builds the general dialogs, from notices and updates to video offers, a gift and questions to
 * the player. Nearly all go through Add, which puts "prefabs/" before the path and "VELKPopup."
 * before a class name, and gives them one size. Add passes the scripts no references to parts, so
 * check a script before you rename a node that it may look up.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>The dialogs that belong to no single feature.</summary>
internal sealed class Popups() : Package("BuiltIn")
{
    /// <summary>Fits a portrait screen, too.</summary>
    private const float Width = 700;
    /// <summary>
    /// Parts are placed from the centre, with y going up. Half of 480 is 240, so Foot at -150 lies
    /// 90 above the lower edge.
    /// </summary>
    private const float Height = 480;

    /// <summary>Where the buttons of a dialog stand.</summary>
    private const float Foot = -150;

    protected override void Build()
    {
        BuildNotices();
        BuildUpdates();
        BuildAds();
        // In the gift, the coin hangs on the left edge of "label" and the amount on the right, so
        // both follow when its width changes. At 290 the coin covers 4 to 68 and the amount starts
        // at 74.
        BuildGift();
        BuildOpinions();
    }

    /// <summary>
    /// The last dialog here goes round Add because it needs a layer of its own: 6000, above the
    /// 5000 of prefabs/base/fab_system_pop. It therefore sets its animator itself.
    /// </summary>
    private void BuildNotices()
    {
        Add("notice/fab_notice", "Notice.SystemNotice", "NOTICE", BoardStyle.Violet,
            Words("label", "", 220).At(0, 26),
            Button("ok_btn", "OK", Material.Emerald).At(0, Foot).LeadingBack());

        // LeadingBack sits on STAY, so going back keeps the player in the game.
        Add("leave/fab_Leave_pop", "LeaveGame.LeaveGamePop", "LEAVING?", BoardStyle.Violet,
            Emblem("waving-hand").At(0, 74),
            Words("label", "Do you really want to leave the game?").At(0, -46),
            Button("leave_btn", "LEAVE", Material.Ruby).At(-145, Foot),
            Button("stay_btn", "STAY", Material.Emerald).At(145, Foot).LeadingBack());

        Add("spin_error/fab_spin_error_pop", "", "COIN CHECK", BoardStyle.Sapphire,
            Words("writting_text", "", 220).At(0, 26),
            Button("retry_btn", "OK", Material.Emerald).At(-145, Foot).LeadingBack(),
            Button("play_new_btn", "LOBBY", Material.Sapphire).At(145, Foot));

        // Above all other popups, and with its own way to come and go.
        Template("prefabs/lost_net/fab_Lost_net_pop", Shade("fab_Lost_net_pop").Layer(6000).With(
            Dialog("board", "CONNECTION LOST", Width, Height, BoardStyle.Sapphire,
                Emblem("satellite-antenna", 140).At(0, 98),
                Words("label", "Please check your network and try again.", 130).At(0, -36),
                Button("button_5", "RETRY", Material.Emerald).At(0, Foot))
                .Has<Animator>(animator => animator.Data = PopupAnimator())));
    }

    private void BuildUpdates()
    {
        Add("update/fab_need_update", "NeedUpdate.NeedUpdatePop", "NEW VERSION", BoardStyle.Emerald,
            Emblem("rocket").At(0, 82),
            Words("coins", "", 84).At(0, -52),
            Button("update_btn", "UPDATE", Material.Emerald).At(0, Foot),
            Cross("close_btn"));

        // Unlike the optional update, this one has no cross and no button marked with LeadingBack:
        // the choices are EXIT and UPDATE.
        Add("update/fab_force_update", "ForceUpdate.ForceUpdatePop", "UPDATE NEEDED", BoardStyle.Emerald,
            Emblem("rocket").At(0, 82),
            Words("title_text", "", 84).At(0, -52),
            Button("exit_btn", "EXIT", Material.Ruby).At(-145, Foot),
            Button("ok_btn", "UPDATE", Material.Emerald).At(145, Foot));
    }

    private void BuildAds()
    {
        // Both offers lie in the same place, and only the first is visible at the start. Whoever
        // shows the second has to hide the first, or their texts overlap.
        Add("advertising/fab_ads_want_to_watch_pop", "Advertising.AdvertisingWantToWatchPop", "FREE COINS",
            BoardStyle.Ruby,
            Offer("DownloadedGroup", "Watch a video while your game is on its way:", "writting_text1"),
            Offer("ReturnLobbySceneGroup", "Welcome back! Watch a video and get:", "writting_text2").Hidden(),
            Button("ok_btn", "WATCH", Material.Emerald).At(0, Foot),
            Cross("close_btn"));

        Add("advertising/fab_ads_watched_reward_pop", "AdvertisingReward.AdvertisingWatchedRewardPop", "YOU WON",
            BoardStyle.Ruby,
            Prize("writting_text").At(0, 32),
            Button("ok_btn", "COLLECT", Material.Emerald).At(0, Foot));

        Add("advertising/fab_no_ads_pop", "NoMoreAdvertising.NoMoreAdvertisingPop", "NO VIDEO", BoardStyle.Violet,
            Emblem("clapper-board").At(0, 82),
            Words("writting_text", "There is no video right now.\nPlease come back later!", 84).At(0, -52),
            Button("ok_btn", "OK", Material.Emerald).At(0, Foot).LeadingBack());
    }

    /// <summary>
    /// The name of the amount's label is a parameter, so that the two offers in one dialog can be
    /// told apart by it.
    /// </summary>
    private GameObject Offer(string name, string hint, string labelName) => Node(name, 600, 240).With(
        Words("hint", hint).At(0, 142),
        Prize(labelName).At(0, 14));

    /// <summary>The game makes "label" as wide as the coin and the amount in it.</summary>
    private void BuildGift() => Add("facebookreward/fab_facebookreward", "FacebookReward.FacebookReward",
        "A GIFT FOR YOU", BoardStyle.Ruby,
        Emblem("wrapped-gift").At(0, 96),
        Label("thanks", "Thank you for connecting your account!", 560, 40, TextStyle.Body.At(28)).At(0, -16),
        Node("label", 290, 64).At(0, -66).With(
            Picture("jinbi", CoinPicture(64)).From(-1, 0).At(36, 0),
            Label("label_reward", "0", 220, 56, TextStyle.Gold, TextAlignment.Left).From(1, 0).At(-106, 0)),
        Button("ok_btn", "COLLECT", Material.Emerald).At(0, Foot));

    private void BuildOpinions()
    {
        // The five stars share this one picture. For i from 0 to 4 they stand at x -196, -98, 0,
        // 98, 196 and y -8, 4, 10, 4, -8, which makes an arc. Their names count from 1.
        var star = Icon("ui/star", "star", 92);
        Add("rate_us/fab_rate_pop", "RateUs.RateUsPop", "ENJOYING IT?", BoardStyle.Violet,
            Node("star_group", 480, 96).At(0, 52).With(
                [.. Enumerable.Range(0, 5)
                    .Select(i => Picture($"star_{i + 1}", star).At((i - 2) * 98, i % 4 == 0 ? -8 : i == 2 ? 10 : 4))]),
            Words("label", "Tell others how you like the game!").At(0, -46),
            Button("btn_rateus", "RATE US", Material.Emerald).At(0, Foot),
            Cross("btn_close"));

        // Two pages in one dialog: "group" invites, "group_2" holds the answers and starts hidden.
        // Show only one at a time, as their buttons and crosses lie in the same places. The
        // choices share the toggle group "version"; in each, the light picture starts hidden over
        // the dark one.
        Add("questionnaire/fab_questionnaire", "Questionnaire.Questionnaire", "YOUR OPINION", BoardStyle.Sapphire,
            Node("group", Width, Height).With(
                Emblem("ballot-box-with-ballot").At(0, 74),
                Words("label", "One question, and the coins are yours!").At(0, -46),
                Button("start", "START", Material.Emerald).At(0, Foot),
                Cross("close_btn")),
            Node("group_2", Width, Height).Hidden().With(
                Words("label", "Which version do you like better?").At(0, 118),
                Choice("toggle_brela", "BRELA").At(-145, 12),
                Choice("toggle_kivo", "KIVO").At(145, 12),
                Button("tellus", "TELL US", Material.Emerald).At(0, Foot),
                Cross("close_btn")));

        // The 6 in Input goes with the six characters in the text, so change both together. The
        // spinner stands exactly where REDEEM does, at -140, and has to take the button's place
        // when it shows.
        Add("redeemcode/fab_redeemcode", "RedeemCode.RedeemCode", "REDEEM CODE", BoardStyle.Sapphire,
            Words("label", "Enter your six-character code:").At(0, 92),
            Input("InputField", "CODE", 420, 84, 6).At(0, 10),
            Button("redeem", "REDEEM", Material.Emerald).At(0, Foot + 10),
            Picture("load", SpinnerPicture(84)).At(0, Foot + 10).Hidden(),
            Cross("close_btn"));
    }

    /// <param name="className">Below the popups' namespace; empty when code adds it.</param>
    private void Add(string path, string className, string title, BoardStyle style, params GameObject[] parts) =>
        Popup("prefabs/" + path, className.Length > 0 ? "VELKPopup." + className : "", title, Width, Height,
            style, parts);

    /// <summary>
    /// The width is 700 - 130 = 570, which leaves 65 free at each side. Texts of several lines need
    /// more than the default height.
    /// </summary>
    private static GameObject Words(string name, string text, float height = 44) =>
        Label(name, text, Width - 130, height, TextStyle.Body.At(31));

    /// <summary>
    /// Measured from the parent's upper right corner. Inside a group, the group must be as large as
    /// the dialog, as in the questionnaire, or the cross leaves the corner.
    /// </summary>
    private GameObject Cross(string name) => CloseButton(name).From(1, 1).At(-24, -34);

    /// <summary>A plate that is bright while chosen.</summary>
    private GameObject Choice(string name, string text) => Button(name, text, Material.Sapphire, 240, 96)
        .Has<Toggle>(toggle => toggle.Group = "version")
        .With(
            Picture("mask",
                Ui("choice_dark", 252, 112, canvas => InterfaceArt.DrawChoice(canvas, new SKSize(252, 112), false))),
            Picture("light",
                Ui("choice_light", 252, 112, canvas => InterfaceArt.DrawChoice(canvas, new SKSize(252, 112), true)))
                .Hidden())
        .Untouchable(exceptItself: true);
}
