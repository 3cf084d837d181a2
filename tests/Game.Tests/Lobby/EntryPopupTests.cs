/*
 * Checks what meets a player on entering the lobby: the guide for newcomers, the check-in, the
 * tier popup, the gift and the videos, and in which order they come. The constructor opens the
 * lobby once and only then sets a gift, so a test prepares the player, the settings and the server
 * and calls EnterAgain to have the lobby decide anew. Click then works through the popups one by
 * one. Many settings and flags are static and outlive a scene, which is what lets them carry over
 * from one entry to the next.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKPopup.Advertising;
using VELKPopup.AdvertisingReward;
using VELKPopup.FacebookReward;
using VELKRovav;
using VELKSDK;

namespace Rovav.Game.Tests.Lobby;

/// <summary>What waits for the player in the lobby.</summary>
public sealed class EntryPopupTests : OnlineTest
{
    private const int Gift = 500;

    public EntryPopupTests()
    {
        StartServer();
        StartGame();
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
        UserData.faceBook.SetFacebookAward(1, Gift);
    }

    /// <summary>
    /// Searches only below TopView and gives null while no gift is showing. TopView itself has to
    /// exist.
    /// </summary>
    private static FacebookReward? GiftPopup =>
        Scenes.Find("TopView")!.GetInChildren<FacebookReward>().FirstOrDefault();

    /// <summary>
    /// A player is new only below step 20 and without a spin: 19 with 0 spins gets the guide, while
    /// step 20, or a single spin at step 5, ends it.
    /// </summary>
    [Theory]
    [InlineData(19, 0, true)]
    [InlineData(20, 0, false)]
    [InlineData(5, 1, false)]
    public void New_players_get_the_guide_and_nothing_else(int step, int spins, bool isNew)
    {
        long coins = UserData.user.Coins;
        SetPlayer(step, spins);
        EnterAgain();
        RunSeconds(2);

        Assert.Equal(isNew, Scenes.Find("GuideMask") is not null);
        Assert.Equal(isNew, GiftPopup is null);
        Assert.Equal(coins, UserData.user.Coins);
        if (isNew)
        {
            var icon = Scenes.Find("RorevUdodid")!;
            // The icon the guide points to must receive the press through the mask, while the
            // settings button lies beneath it. The list is locked, or the icon could be scrolled
            // away.
            Assert.NotNull(Pointer.ObjectAt(icon.WorldPosition)!.GetInParents<Button>());
            Assert.Equal("GuideMask", Pointer.ObjectAt(Scenes.Find("Btn_setting_open")!.WorldPosition)!.Name);
            Assert.False(Scenes.Find("normal_theme_list")!.Get<ScrollView>()!.Enabled);
        }
    }

    [Fact]
    public void The_guide_follows_the_window()
    {
        SetPlayer(step: 0, spins: 0);
        // Another player on this device has looked at the last machines.
        GameManager.theme_list_x = -3000;
        Screen.Resize(1600, 720);
        EnterAgain();
        RunUntil(() => Scenes.Find("GuideMask") is not null);
        foreach (var (width, height) in ((int, int)[])[(1280, 720), (1600, 720), (960, 540), (720, 1280), (1600, 720)])
        {
            Screen.Resize(width, height);
            var icon = Scenes.Find("RorevUdodid")!;
            // Checked right after the resize, before RunSeconds lets time pass, so the icon must
            // already be in place and on top.
            Assert.Same(icon, Pointer.ObjectAt(icon.WorldPosition)?.GetInParents<Button>()?.GameObject);
            // The centre's distance from the middle plus half the width must fit in half the
            // canvas, so the icon is wholly visible.
            Assert.True(Math.Abs(icon.WorldPosition.X) + icon.Size.X / 2 <= Screen.CanvasSize.X / 2);
            // The hand may not be there yet, and then the icon is compared with itself. The check
            // after the loop makes sure that the hand did appear.
            Assert.Equal(icon.WorldPosition, Scenes.Find("shou2")?.WorldPosition ?? icon.WorldPosition);
            RunSeconds(.6f);
        }
        Assert.NotNull(Scenes.Find("shou2"));
    }

    /// <summary>Our own server leaves all of the gift to the inbox, where the fourth letter has 250,000 coins.</summary>
    [Theory]
    [InlineData(4, 250_000)]
    [InlineData(4711, 0)]
    public void What_a_sign_in_has_paid_of_its_gift_is_left_out_until_its_popup(int letter, long paidNow)
    {
        long coins = UserData.user.Coins;
        // The award holds the letter's 250,000 and the 500 that the sign-in has already paid. The
        // setting below records those 500, which the coin label has to hold back.
        UserData.faceBook.SetFacebookAward(letter, 250_000 + Gift);
        Settings.SetInt("facebook_reward", Gift);
        // An old date makes the check-in due, and the gift waits behind it.
        Settings.SetString("DailyLoginBonus_Last_Open_Time", "2020-01-01");
        // Entering twice without claiming shows that the 500 are held back once and not again on
        // each entry.
        for (int entry = 0; entry < 2; entry++)
        {
            EnterAgain();
            RunSeconds(1);
            Assert.Equal((coins, coins - Gift), (UserData.user.Coins, UserCoinsLabel.Instance!.UserCoins));
        }
        Click("claim");
        Click("collect");
        RunUntil(() => GiftPopup is not null);
        // Read again because the check-in has paid in the meantime. The label still lags by 500,
        // though the setting is gone as soon as the gift popup shows.
        coins = UserData.user.Coins;
        Assert.Equal(coins - Gift, UserCoinsLabel.Instance!.UserCoins);
        Assert.False(Settings.Has("facebook_reward"));

        Click("ok_btn");
        RunUntil(() => GiftPopup is null);
        Run();
        // Letter 4 adds 250,000 to the balance, and the label rises by 250,500 as it catches up.
        // The refused letter 4711 adds nothing, and the label rises by the 500 alone.
        coins += paidNow;
        Assert.Equal((coins, coins, coins),
            (UserData.user.Coins, Server.GetCoins(), UserCoinsLabel.Instance!.UserCoins));
        if (paidNow == 0)
        {
            ExpectError("Receive Error, cmd:collect_inbox_2021");
            ExpectError("Recv<TCP>");
        }
    }

    [Fact]
    public void Whoever_comes_from_a_quests_machine_returns_to_the_quests()
    {
        var machines = ThemeManager.GetInstance();
        machines.enterThemeType = ThemeManager.EnterThemeType.ZevurOvoda;
        EnterAgain();
        RunSeconds(1);
        Assert.Null(GiftPopup);
        // The mark is used up by one entry, so the next one shows the gift as usual.
        Assert.Equal(ThemeManager.EnterThemeType.LobbyButton, machines.enterThemeType);

        EnterAgain();
        RunSeconds(1);
        Assert.NotNull(GiftPopup);
    }

    [Fact]
    public void Popups_wait_for_each_other()
    {
        long coins = UserData.user.Coins;
        // Makes three things due besides the gift: the check-in, its tenth day (9 on the server
        // plus this one) and a tier popup. They have to come in that order, with the gift last.
        Settings.SetString("DailyLoginBonus_Last_Open_Time", "2020-01-01");
        Server.SetSideGame("checkins", "9");
        VIPLevelUpPlayer.RecordLevelData(2, 3);
        EnterAgain();

        // A due check-in can only be claimed. The tenth one brings a second gift.
        Click("claim");
        Assert.Null(Scenes.Find("close_btn"));
        Click("collect");
        Click("collect");
        RunUntil(() => VIPLevelUpPlayer.Instance is not null);
        Assert.Equal(10, Settings.GetInt("DailyLoginBonus_Monthly_Days"));
        Assert.Null(GiftPopup);
        Click("close_btn");
        RunUntil(() => GiftPopup is not null);
        Assert.False(VIPLevelUpPlayer.HasLevelUp());
        RunSeconds(1);
        Assert.Equal(Server.GetCoins(), UserData.user.Coins);
        Assert.True(UserData.user.Coins > coins);

        // The check-in has been claimed today, so entering again must not offer it a second time.
        EnterAgain();
        RunSeconds(1);
        Assert.Null(Scenes.Find("claim"));
    }

    [Fact]
    public void A_video_that_is_closed_early_or_goes_with_its_scene_pays_nothing_and_gives_the_sound_back()
    {
        // Takes the gift away so that its popup does not come in between.
        UserData.faceBook.SetFacebookAward(0, 0);
        SetPlayer(20, 1, days: 7);
        SwitchVideosOn();
        long coins = Server.GetCoins();
        // Marks the entry as a return from a machine. It is set before each entry that should lead
        // to a video or an offer.
        ThemeSceneManager.IsEnterThemeScene = true;
        EnterAgain();
        RunUntil(() => Scenes.FindComponent<RewardedVideo>() is not null);
        Assert.False(AudioCtrl.GetInstance().GetMusicState());
        // Loading the lobby again removes the scene with the video still running, and the music
        // must come back without anyone closing it.
        EnterAgain();
        RunSeconds(1);
        Assert.True(AudioCtrl.GetInstance().GetMusicState());

        ThemeSceneManager.IsEnterThemeScene = true;
        EnterAgain();
        RunUntil(() => Scenes.FindComponent<RewardedVideo>() is not null);
        RunSeconds(1);
        Click("Button_Close");
        RunSeconds(1);
        Assert.True(AudioCtrl.GetInstance().GetMusicState());

        Assert.Null(Scenes.FindComponent<AdvertisingWatchedRewardPop>());
        Assert.Equal((coins, coins), (Server.GetCoins(), UserData.user.Coins));
    }

    [Fact]
    public void Whoever_returns_from_a_machine_after_a_week_sees_a_video_and_later_an_offer()
    {
        UserData.faceBook.SetFacebookAward(0, 0);
        SetPlayer(20, 1, days: 7);
        SwitchVideosOn();
        // An entry without the mark of a return: a week's age and videos switched on are not
        // enough.
        EnterAgain();
        RunSeconds(1);
        Assert.Null(Scenes.FindComponent<RewardedVideo>());

        ThemeSceneManager.IsEnterThemeScene = true;
        EnterAgain();
        RunUntil(() => Scenes.FindComponent<RewardedVideo>() is not null);
        RunUntil(() => Scenes.FindComponent<AdvertisingWatchedRewardPop>() is not null);
        Assert.Equal(Server.GetCoins(), UserData.user.Coins);

        // The second return asks first: the offer appears and no video starts by itself.
        ThemeSceneManager.IsEnterThemeScene = true;
        EnterAgain();
        RunUntil(() => Scenes.FindComponent<AdvertisingWantToWatchPop>() is not null);
        RunSeconds(1);
        Assert.Null(Scenes.FindComponent<RewardedVideo>());
        Click("close_btn");
    }

    /// <summary>
    /// Waits until the button responds, clicks, then waits until it is gone or has stopped
    /// responding. That lets two calls with the same name in a row press the buttons of two
    /// successive popups and not the same one twice.
    /// </summary>
    private static void Click(string name)
    {
        RunUntil(() => Scenes.Find(name)?.Get<Button>() is { Responds: true });
        var button = Scenes.Find(name)!.Get<Button>()!;
        button.Click();
        RunUntil(() => button == null || !button.Responds);
    }

    /// <summary>
    /// Sets how far the player has come and the account's age, which is given in seconds: 7 days
    /// are 604,800. The coins are passed on unchanged.
    /// </summary>
    private static void SetPlayer(int step, int spins, int days = 0)
    {
        UserData.user.UpdateData(new JsonObject
        {
            ["personal_info"] =
                new JsonObject
                {
                    ["coins"] = UserData.user.Coins,
                    ["spintimes"] = spins,
                    ["user_steps"] = step,
                    ["create_seconds"] = days * 24 * 60 * 60,
                },
        });
        UserData.user.User_Step = step;
    }

    /// <summary>Our own server leaves them to the inbox.</summary>
    private static void SwitchVideosOn() =>
        UserData.gameConf = new GameConf(new JsonObject { ["ad_switch"] = new JsonArray(0, 1) });

    /// <summary>
    /// IsIconReady is static and was true in the lobby being left. The game therefore runs on once
    /// after loading, or the wait could end at once on the old value.
    /// </summary>
    private static void EnterAgain()
    {
        Scenes.Load(SceneNames.Lobby);
        Run();
        RunUntil(() => LobbySceneManager.IsIconReady);
    }
}
