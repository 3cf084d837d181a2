/*
 * Checks the lobby's list of machines, the bars around it, the daily calendar and the way into a
 * machine and back. The constructor starts the server and the game and waits for the icons. Tests
 * of the list then call Show, which puts machines made by Machine into the shared ThemeManager and
 * reloads the lobby, and read the outcome through List, Buttons and StateOf. Game state such as
 * UserData, DailyLoginBonusData and ThemeManager is reached through statics, so a test sets what
 * it relies on before it acts.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKAss;
using VELKAss.Download;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKModel;
using VELKPopup;
using VELKPopup.LeaveGame;

namespace Rovav.Game.Tests.Lobby;

/// <summary>The machines in the lobby's list, and what a press on them does.</summary>
public sealed class LobbyTests : OnlineTest
{
    public LobbyTests()
    {
        StartServer();
        StartGame();
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
    }

    /// <summary>
    /// Looked up on each access, because a reload or a visit to a machine may replace the objects.
    /// </summary>
    private static GameObject List => Scenes.Find("ThemeListContant")!;

    /// <summary>
    /// The last child is no page's dot: it lies on the dot of the page that is shown, which is why
    /// the test of the pages skips it.
    /// </summary>
    private static GameObject[] Dots => [.. Scenes.Find("PointParent")!.Children];

    /// <summary>
    /// A further page adds 942 to the width, as from 1043 to 1985 to 2927. Two big icons of 280 add
    /// 560 in front, so one page becomes 1603 wide and its separator moves from 30 to 590. The dots
    /// stand 25 apart around a fixed middle: one at 13, two at 0 and 25, three at -12, 13 and 38.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 1043, new[] { 13 }, new[] { 30 })]
    [InlineData(0, 16, 1985, new[] { 0, 25 }, new[] { 30, 1000 })]
    [InlineData(0, 17, 2927, new[] { -12, 13, 38 }, new[] { 30, 1000, 1942 })]
    [InlineData(2, 8, 1603, new[] { 13 }, new[] { 590 })]
    public void Icons_stand_in_pages_of_eight(int big, int small, int width, int[] dots, int[] separators)
    {
        Show(Enumerable.Repeat(Machine("VederErud"), big), Enumerable.Repeat(Machine("VederErud"), small));

        Assert.Equal(width, List.Size.X);
        Assert.Equal(dots, Dots.SkipLast(1).Select(dot => (int)dot.Position.X));
        // Nothing has been scrolled yet, so the marker lies on the first page's dot.
        Assert.Equal(Dots[0].Position, Dots[^1].Position);
        Assert.Equal(separators, List.Children.Where(child => child.Name == "vertical_bar")
            .Select(bar => (int)bar.Position.X));
        var icons = List.Children.Where(child => child.Name == "VederErud").Select(icon => icon.Position).ToArray();
        Assert.Equal(big + small, icons.Length);
        // Compares the first two big icons with 140 and 420. The expected places are appended so
        // that a case without big icons compares them with themselves; a case therefore needs no
        // big icon or at least two.
        Assert.Equal([140f, 420f], icons.Take(big).Select(place => place.X).Concat([140f, 420f]).Take(2));
        // Small icons begin 190 after the big ones, so with two big icons the first stands at 750.
        Assert.Equal((280 * big + 190, 114), (icons[big].X, icons[big].Y));
        if (small >= 8)
        {
            // The eighth icon closes the page in the lower row, 678 to the right of the first and
            // 248 below it. That fits two rows of four with 226 between columns.
            Assert.Equal((280 * big + 868, -134), (icons[big + 7].X, icons[big + 7].Y));
        }
    }

    [Fact]
    public void An_icon_shows_whether_its_machine_can_be_played()
    {
        Show([],
        [
            Machine("VederErud"), Machine("GoldFish", playing: "Nothing"), Machine("Zevi", level: 10),
            // Machines of the VIP room come as files, this one with a scene of its own.
            Machine("DizeDerurVIP"), Machine("GoldFishVIP"), Machine("GoldFishVIP", level: 10), Machine("Faceless"),
        ]);

        // Only children with a button are icons, which leaves out the separators. A machine that
        // is ready has an empty state, hence the space after its name, and the unknown Faceless
        // gets no icon.
        Assert.Equal(
            ["VederErud ", "GoldFish fixed", "Zevi lock", "DizeDerurVIP DownLoadTheme",
                "GoldFishVIP DownLoadSceneTheme", "GoldFishVIP lock"],
            List.Children.Where(icon => icon.Get<Button>() is not null).Select(icon => $"{icon.Name} {StateOf(icon)}"));
        // Only the machine whose "playing" is unknown refuses presses. A locked one accepts them,
        // because a press makes it tell its level.
        Assert.Equal([true, false, true, true, true, true], Buttons().Select(button => button.IsInteractable));
        Assert.DoesNotContain(ThemeManager.GetInstance().normalList!, theme => theme.Name == "Faceless");

        var jackpot = Buttons()[0].GameObject.Part("jackpot_text").Get<Text>()!;
        Assert.Equal("46,000,000,000", jackpot.Value);
        RunSeconds(1);
        // The jackpot runs on from its starting value, but in one second it moves only within the
        // last six digits.
        Assert.NotEqual("46,000,000,000", jackpot.Value);
        Assert.StartsWith("46,000,", jackpot.Value, StringComparison.Ordinal);
        Assert.Null(Buttons()[1].GameObject.Find("jackpot_text"));
    }

    [Fact]
    public void A_locked_machine_tells_its_level_for_three_seconds()
    {
        Show([], [Machine("VederErud", level: 10)]);
        var icon = Buttons()[0].GameObject;
        var label = icon.Part("Label_Explain").Get<Text>()!;
        Buttons()[0].Click();
        // The two waits of 2.9 and .2 seconds lie on either side of the three seconds, so a label
        // that goes too early or too late fails.
        RunSeconds(2.9f);
        Assert.Equal(("FROM\nLEVEL 10", false), (label.Value, Buttons()[0].IsInteractable));
        // The picture is darkened to 50 of 255 for as long as the label is shown.
        Assert.Equal(50 / 255f, icon.Part("theme_icon").Get<Image>()!.Color.R);
        RunSeconds(.2f);
        Assert.Equal(("", true), (label.Value, Buttons()[0].IsInteractable));
        Assert.Equal(SceneNames.Lobby, Scenes.CurrentName);
    }

    [Fact]
    public void A_machine_whose_file_is_not_to_be_had_can_be_tried_again()
    {
        Show([], [Machine("GoldFishVIP")]);
        // A known step is set first, so the 14 below can only come from the press.
        UserData.user.User_Step = 10;
        Buttons()[0].Click();
        RunSeconds(.1f);
        Assert.False(Buttons()[0].IsInteractable);
        Assert.Equal(14, UserData.user.User_Step);
        // The button is blocked during the attempt and comes back after the failure. The icon
        // still has its download component then, so another press can start over.
        RunUntil(() => Buttons()[0].IsInteractable);
        Assert.Equal("DownLoadSceneTheme", StateOf(Buttons()[0].GameObject));
        ExpectError("Failed to download");
    }

    [Fact]
    public void The_bars_follow_the_window()
    {
        var settings = Scenes.Find("Btn_setting_open")!;
        // A wider, a narrower and a middle window. The button's place is taken as a share of half
        // the width, 600 of 640 or about .94, which is 750 in a window of 1600 and 450 in one of
        // 960.
        foreach (var (width, height) in ((int, int)[])[(1600, 720), (960, 720), (1280, 720)])
        {
            Screen.Resize(width, height);
            Run();
            Assert.Equal(600 / 640f, settings.WorldPosition.X / (width / 2f), 2);
        }
    }

    [Fact]
    public void The_settings_lead_to_the_terms_and_say_what_there_is_not()
    {
        // The opener is static and is put back below, or later tests would go on writing to this
        // list.
        var opener = WebPage.Opener;
        var opened = new List<string>();
        WebPage.Opener = opened.Add;
        RunUntil(() => Deployment.TermsAddress.Length > 0);
        // Policy has to come first: it is expected to raise no toast, and one left by the other
        // two would spoil that check.
        foreach (string name in (string[])["Policy", "ContactUs", "RateUs"])
        {
            Scenes.Find("setting_bg")!.Part(name).Get<Button>()!.Click();
            Run();
            Assert.Equal(name != "Policy", Scenes.Find("Toast") is not null);
        }
        WebPage.Opener = opener;
        Assert.EndsWith("/terms", Assert.Single(opened));
    }

    [Fact]
    public void Escape_closes_what_is_open_before_it_asks_to_leave()
    {
        // Each pair names the button that opens a panel and the one that exists only while the
        // panel is open. The latter tells when Escape has worked.
        foreach (var (open, close) in ((string, string)[])
            [("Btn_setting_open", "Btn_setting_close"), ("shop_btn", "shopclose")])
        {
            Scenes.Find(open)!.Get<Button>()!.Click();
            RunUntil(() => Scenes.Find(close) is not null);
            RunSeconds(1);
            Keyboard.Press(Key.Escape);
            RunUntil(() => Scenes.Find(close) is null);
        }
        // With nothing open any more, Escape brings up the question whether to leave, and the next
        // Escape takes it away again.
        Assert.False(BasePop.IsOpen);
        Keyboard.Press(Key.Escape);
        Assert.NotNull(Scenes.FindComponent<LeaveGamePop>());
        RunSeconds(1);
        Keyboard.Press(Key.Escape);
        RunUntil(() => Scenes.FindComponent<LeaveGamePop>() is null);
    }

    [Fact]
    public void A_second_press_does_not_reach_the_calendars_button_while_it_opens()
    {
        var button = PressCheckIn();
        RunUntil(() =>
        {
            // The assertion sits inside the condition, so it is repeated at each poll until the
            // calendar is there, not just once at the end.
            Assert.NotEqual(button, Pointer.ObjectAt(button.WorldPosition));
            return Scenes.FindComponent<DailyLoginBonusController>() is not null;
        });
    }

    [Fact]
    public void A_gift_that_is_due_on_the_date_of_the_last_one_can_be_claimed()
    {
        var data = DailyLoginBonusData.GetInstance();
        // Day 7 is claimed first. The next day is then 1, and the date is still that of the last
        // opening, so only the server's is_due decides: 0 keeps the calendar closed and 1 lets it
        // open.
        data.UpdateDailyLoginBonusData(JsonNode.Parse("""{ "next_day": 7, "is_due": 1 }"""));
        data.SetLastOpen();
        data.SetCheckinDays();
        data.UpdateDailyLoginBonusData(JsonNode.Parse("""{ "next_day": 1, "is_due": 0 }"""));
        Assert.False(data.IsAllowPopup());
        data.UpdateDailyLoginBonusData(JsonNode.Parse("""{ "next_day": 1, "is_due": 1 }"""));
        Assert.True(data.IsAllowPopup());
    }

    [Fact]
    public void A_day_with_three_gifts_shows_two_of_them_side_by_side()
    {
        // Opening the calendar the usual way loads its package, without which the prefab below
        // could not be fetched.
        PressCheckIn();
        RunUntil(() => Scenes.FindComponent<DailyLoginBonusController>() is not null);
        var data = DailyLoginBonusData.GetInstance();
        data.UpdateDailyLoginBonusData(JsonNode.Parse(
            """{ "daily_bonus": [{ "dollar": 1, "vip_points": 5, "min_star_cards": [1, 2] }, { "dollar": 1 }] }"""));
        // A second calendar is made by hand after the data was replaced, so that it is built from
        // the two days given here.
        var calendar = ResourcesLoaderPool.DailyLoginBonus!
            .GetGameObject("dailyloginbonus__prefabs__dailyloginbonus")!.Instantiate(Scenes.Find("TopView"));
        calendar.Add<DailyLoginBonusController>();

        // Day 1 has dollars, VIP points and cards but fills only the first two places. Day 2 has a
        // single gift, which goes to the third place and leaves the pair empty.
        Assert.Equal([1, 1, 0], CountGifts("day_1"));
        Assert.Equal([0, 0, 1], CountGifts("day_2"));

        int[] CountGifts(string day) => [.. new[] { "item_1", "item_2", "item_3" }
            .Select(place => calendar.Part(day).Part(place).Children.Count)];
    }

    [Fact]
    public void Entering_and_leaving_machines_leaves_nothing_behind()
    {
        int visits = GameManager.login_lobby;
        var sizes = new List<(int Objects, long Bytes)>();
        for (int visit = 0; visit < 20; visit++)
        {
            // Twice in a row: the second press must not enter again.
            var icon = Scenes.Find("VederErud")!.Get<Button>()!;
            icon.Click();
            icon.Click();
            // Waits for the machine's own buttons, since Home can be pressed only once the scene
            // has been entered.
            RunUntil(() => Scenes.Find("Home") is not null && Scenes.Find("Button_Spin") is not null);
            RunSeconds(.5f);
            Scenes.Find("Home")!.Get<Button>()!.Click();
            RunUntil(() => LobbySceneManager.IsIconReady);
            RunSeconds(.5f);
            // Counts every root with all its descendants, and the managed memory after a forced
            // collection, so that garbage not yet collected is not taken for a leak.
            sizes.Add((Scenes.AllRoots.Sum(root => 1 + root.Descendants().Count()),
                GC.GetTotalMemory(forceFullCollection: true)));
        }
        // Forty presses have to give twenty entries.
        Assert.Equal(20, GameManager.login_lobby - visits);
        // The first two visits are left out, as things loaded once may still be added there. From
        // the third on the number of objects has to stay the same.
        Assert.Equal(sizes[2].Objects, sizes[^1].Objects);
        // Now and then files of packages are still in memory.
        var early = sizes.Skip(2).Take(9).Select(size => size.Bytes).Order().ElementAt(4);
        // The median of visits 3 to 11 is compared with the lowest of the last nine. One high
        // reading therefore does not fail the test, while steady growth of more than 2,000,000
        // bytes does.
        Assert.InRange(sizes.TakeLast(9).Min(size => size.Bytes), 0, early + 2_000_000);
    }

    /// <summary>
    /// Waits until the pointer would really hit the button and the button reacts to presses,
    /// because Click works directly and would not notice something lying on top.
    /// </summary>
    private static GameObject PressCheckIn()
    {
        var button = Scenes.Find("Btn_checkin")!;
        RunUntil(() => Pointer.ObjectAt(button.WorldPosition) == button && button.Get<Button>()!.ShrinksWhenPressed);
        button.Get<Button>()!.Click();
        return button;
    }

    /// <summary>
    /// In the order of the list and without the separators, so index 0 is the first icon.
    /// </summary>
    private static Button[] Buttons() => [.. List.Children.Select(icon => icon.Get<Button>()).OfType<Button>()];

    /// <summary>
    /// With the defaults the machine is playable from the start; a test names only what it wants to
    /// differ.
    /// </summary>
    private static JsonObject Machine(string name, string? playing = null, int level = 0) => new()
    {
        ["theme_name"] = name,
        ["playing"] = playing ?? "VederErud",
        ["unlock_level"] = level,
    };

    /// <summary>
    /// The lists must be replaced before the reload that reads them. The flag is still true from
    /// the last build, so it is cleared before the wait; this relies on the icons getting ready in
    /// a later step, not within ReloadLobby itself.
    /// </summary>
    private static void Show(IEnumerable<JsonObject> big, IEnumerable<JsonObject> small)
    {
        var machines = ThemeManager.GetInstance();
        machines.bigList = VELKRovav.MessageBuilder.BuildBigThemeList(ToArray(big));
        machines.normalList = VELKRovav.MessageBuilder.BuildThemeIconList(ToArray(small));
        Scenes.Find("lobby")!.Get<LobbySceneBase>()!.ReloadLobby();
        LobbySceneManager.IsIconReady = false;
        RunUntil(() => LobbySceneManager.IsIconReady);

        // A JSON node can have only one parent, and Enumerable.Repeat hands over the same object
        // several times, so each entry is copied.
        static JsonArray ToArray(IEnumerable<JsonObject> entries) =>
            new([.. entries.Select(entry => entry.DeepClone())]);
    }

    /// <summary>
    /// The order decides when several marks are present: "soon" comes before "lock", and both
    /// before a download. The type's name tells DownLoadSceneTheme from DownLoadTheme, and an icon
    /// without any mark gives an empty text.
    /// </summary>
    private static string StateOf(GameObject icon) =>
        icon.Find("soon") is not null ? "fixed"
        : icon.Find("lock") is not null ? "lock"
        : icon.GetInChildren<DownLoadTheme>().FirstOrDefault()?.GetType().Name ?? "";
}
