/*
 * Lets one player collect his lobby gifts over many days and compares three things for a gift:
 * what the calendar or panel shows, what the claim window shows, and what the server's coins grow
 * by. The tests move the session's clock instead of waiting, and AnswerLobby clears whatever opens
 * until the lobby is quiet. Start has to run before any other helper, as it creates the session
 * and the script that they share. A restart builds both anew on the same data folder.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Server.Economy;
using VELKFunction.Lobby.DailyBonus;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Lobby.VIP;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKNet;
using VELKPopup.ClaimBonus;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// A player who comes for his gifts on thirty days and grows meanwhile: what each one showed is what it paid.
/// </summary>
public sealed class PromiseTests : IDisposable
{
    private const int Days = 30;

    private readonly string _folder = Directory.CreateTempSubdirectory("promises-").FullName;
    private Session _session = null!;
    private Script _script = null!;
    /// <summary>
    /// How many daily VIP gifts the inbox held at the last look. It outlives a restart of the
    /// session, so the next visit must show more than this.
    /// </summary>
    private int _vipGifts;

    private static DailyLoginBonusData Calendar => DailyLoginBonusData.GetInstance();

    public void Dispose()
    {
        _session.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Thirty_days_pay_what_they_promise(bool restarts)
    {
        Start();
        for (int day = 0; day < Days; day++)
        {
            if (day > 0)
            {
                _session.Clock += TimeSpan.FromDays(1);
                // From the second day on. Every third day is spent without leaving the lobby,
                // unless the program restarts, and the level grows by two a day: day 1 gives level
                // 3, day 29 level 59.
                ComeBack(restarts, staysInLobby: day % 3 == 0, level: 1 + 2 * day);
            }
            // The calendar runs in weeks: day 0 expects 1, day 6 expects 7, and day 7 expects 1
            // again.
            Assert.Equal(day % 7 + 1, AnswerLobby());
            // The ladder is climbed on days 0, 5, 10, 15, 20 and 25, with gold on the even ones
            // and silver on the odd.
            if (day % 5 == 0)
            {
                ClimbLadder(day % 2 == 0 ? "gold" : "silver");
            }
            Run("coins");
        }
        Assert.Equal(0, _session.Complaints);
    }

    /// <summary>
    /// The calendar is opened on its second day and then left open. After two more days it still
    /// stands on day 2, after three it is back on day 1. Both are tried with the claim window
    /// closed and already open.
    /// </summary>
    [Theory]
    [InlineData(2, false, 2)]
    [InlineData(3, false, 1)]
    [InlineData(2, true, 2)]
    [InlineData(3, true, 1)]
    public void A_gift_that_stays_open_for_days_pays_what_it_shows(int days, bool isPressed, int paidDay)
    {
        OpenNextDay();
        if (isPressed)
        {
            Run("click claim", "wait fab_claim_bonus", "run 1");
        }
        _session.Clock += TimeSpan.FromDays(days);
        Run("run 2");
        Assert.Equal(paidDay, Calendar.checkin_days);
        if (isPressed)
        {
            // The label is read after the clock has moved, so the claim window, which was opened
            // before, must have followed the calendar to the new day's amount.
            Collect(LabelIn(Scenes.Find($"day_{paidDay}")!));
            Run("gone dailyloginbonus 15");
        }
        else
        {
            ClaimDay();
        }
        Run("coins");
    }

    [Fact]
    public void A_clock_that_is_put_back_takes_back_no_offer()
    {
        OpenNextDay();
        // The calendar is already open here. It must still offer its gift, and pay it in full,
        // although the clock now shows the day before.
        _session.Clock += TimeSpan.FromDays(-1);
        Run("run 2");
        ClaimDay();
        Run("coins");
    }

    [Fact]
    public void The_second_gift_of_a_tenth_day_waits_over_midnight()
    {
        // Eight check-ins are set and the first day's claim makes the ninth, so the calendar that
        // is opened next is the tenth, which brings a second gift.
        OpenNextDay("set checkins 8");
        Run("click claim");
        Collect(null);
        // The first claim window must be gone before the second is awaited, or the wait would be
        // satisfied by the old one.
        Assert.True(_session.RunUntil(() => Scenes.FindComponent<ClaimBonus>() is null, 5));
        Run("wait fab_claim_bonus");
        _session.Clock += TimeSpan.FromDays(1);
        Run("run 2");
        Collect(null);
        Run("gone dailyloginbonus 15", "click Btn_checkin", "wait dailyloginbonus", "run 1");
        ClaimDay();
        Run("coins");
    }

    private static string LabelIn(GameObject group) => group.GetInChildren<Text>()
        .First(text => text.GameObject.Name == "label" && text.GameObject.IsVisible).Value;

    /// <summary>
    /// Counts the points of the tiers already passed plus those in the present one, so the sum
    /// keeps growing when a gift lifts the player a tier. At tier 2 with 30 points it is
    /// PointsFor(0) + PointsFor(1) + 30.
    /// </summary>
    private static int AllPoints() =>
        Enumerable.Range(0, UserData.vipData.GetVipLevel()).Sum(Vip.PointsFor) + UserData.vipData.GetVipPoints();

    private void Start()
    {
        _session = new(PlayOptions.Parse(
            ["--seed", "1", "--gift", "--side-games", "timingbonus", "--data", _folder]).Options);
        _script = new Script(_session);
        _session.Start();
        // Offers only wait for who has just started.
        GameManager.login_lobby = 1;
    }

    /// <summary>The next day. Nobody grows while he stays in the lobby.</summary>
    private void ComeBack(bool restarts, bool staysInLobby, int level)
    {
        // Here the calendar is opened by hand and the level is left as it was; otherwise the lobby
        // must be entered afresh, by a restart or by a visit to a machine.
        if (!restarts && staysInLobby)
        {
            Run("click Btn_checkin");
            return;
        }
        _session.LocalServer.SetLevel(level);
        if (restarts)
        {
            // The old session is closed before the new one is started on the same folder.
            _session.Dispose();
            Start();
        }
        else
        {
            Run("enter VederErud", "leave");
        }
    }

    /// <param name="commands">For the first day.</param>
    private void OpenNextDay(params string[] commands)
    {
        // Claims the first day in full before the clock moves, so that what opens afterwards is
        // the second day's calendar, unclaimed.
        Start();
        Run(commands);
        AnswerLobby();
        _session.Clock += TimeSpan.FromDays(1);
        Run("click Btn_checkin", "wait dailyloginbonus", "run 2");
    }

    private void Run(params string[] commands) => Array.ForEach(commands, _script.Run);

    /// <summary>Takes what the lobby opens with, and returns the calendar's day.</summary>
    private int AnswerLobby()
    {
        Run("wait lobby");
        ExpectVipGift();
        int day = 0;
        // Windows may follow one another, so the loop ends only when none has appeared for three
        // seconds. The order of the branches matters if several are there: the calendar is handled
        // last, when no wheel, offer or VIP window is open.
        while (_session.RunUntil(() => Scenes.FindComponent<DailyLoginBonusController>() is not null
            || DailyBonusCtrlBase.Instance is not null || VIPLevelUpPlayer.Instance is not null, 3))
        {
            if (FreeDailyBonusCtrl.Instance is not null)
            {
                TurnWheel();
            }
            else if (PaidDailyBonusCtrl.Instance is { } offer)
            {
                Run("run 1");
                offer.Close();
            }
            else if (VIPLevelUpPlayer.Instance is not null)
            {
                Run("run 1", "click close_btn", "run 1");
            }
            else
            {
                // Read before the claim, which may change it. If no calendar opens, 0 is returned,
                // and that fits no expected day, as those run from 1 to 7.
                day = Calendar.checkin_days;
                ClaimDay();
            }
        }
        return day;
    }

    private void ClaimDay()
    {
        // Points, label and reward are taken before the press, since the claim changes the player
        // and the calendar.
        int points = AllPoints();
        string shown = LabelIn(Scenes.Find($"day_{Calendar.checkin_days}")!);
        var reward = Calendar.daily_bonus_list[Calendar.checkin_days - 1];
        // True when the coming claim is a tenth one, for example with 9 or 19 days behind it. Such
        // a day opens a second claim window after the first.
        bool hasMilestone = Calendar.monthly_days % 10 == 9;
        Run("run 1", "click claim");
        Collect(shown);
        if (hasMilestone)
        {
            Assert.True(_session.RunUntil(() => Scenes.FindComponent<ClaimBonus>() is null, 5));
            Collect(null);
        }
        Run("gone dailyloginbonus 15");
        if (!hasMilestone)
        {
            // A reward with negative points counts as none. Days with a second gift are left out
            // of this check.
            Assert.Equal(points + Math.Max(0, reward.vip_points), AllPoints());
        }
    }

    /// <param name="shown">What the calendar has promised.</param>
    private void Collect(string? shown)
    {
        Assert.True(_session.RunUntil(() => Scenes.FindComponent<ClaimBonus>() is not null, 15));
        Run("run 1");
        string promised = LabelIn(Scenes.FindComponent<ClaimBonus>()!.GameObject);
        // Without a promise from the calendar the window's label is compared with itself, so this
        // line passes and only the payment below is really tested.
        Assert.Equal(shown ?? promised, promised);
        Assert.Equal(promised, Pay("click collect"));
    }

    private void TurnWheel()
    {
        Run("run 3");
        // The server's payment is measured first, and the wheel's field and the win text are then
        // held against it. PointIndex counts from 0 and the fields' names from 1, so index 0 is
        // read from coin_1.
        string paid = Pay("click spin_btn");
        Run("wait wheel_wins", "run 1.5");
        Assert.Equal(paid, Scenes.Find("wheel_kuang")!.Part($"coin_{UserData.wheelData.PointIndex + 1}")
            .Get<Text>()!.Value);
        Assert.Equal("$" + paid, Scenes.Find("wheel_wins")!.Get<Text>()!.Value);
        Run("click collect", "run 3");
    }

    /// <summary>Collects a rung, and again as soon as its timer says that it is ready.</summary>
    private void ClimbLadder(string rung)
    {
        Run("click open_bonus_btn", "wait timing_bonus_panel", "run 1.5");
        CollectRung(rung);
        // Cuts off the words before the time and moves the clock to two seconds before the end: a
        // rung that says 00:15:00 is moved on by 14 minutes 58. The button must still be absent
        // then, and CollectRung needs it two seconds later.
        string left = Scenes.Find($"{rung}_area")!.Part("time_left_text").Get<Text>()!.Value["READY IN ".Length..];
        _session.Clock += TimeSpan.Parse(left, CultureInfo.InvariantCulture) - TimeSpan.FromSeconds(2);
        Run("run .1", $"gone {rung}_area/collect_btn 0", "run 2");
        CollectRung(rung);
        Run("click close", "gone timing_bonus_panel 2");
    }

    private void CollectRung(string rung)
    {
        // The promise is read before the press. It must equal the rung's own amount in the result
        // window, while the total there must equal what the server has added.
        string promised = Scenes.Find($"{rung}_area")!.Part("coin_text").Get<Text>()!.Value;
        long before = _session.LocalServer.GetCoins();
        Run($"click {rung}_area/collect_btn", "run 7", $"expect gold_coins_text {promised}");
        long paid = _session.LocalServer.GetCoins() - before;
        Run(FormattableString.Invariant($"expect all_coins_text {paid:N0}"), "click bottom_group/collect_btn", "run 4");
    }

    /// <summary>
    /// Today's gift for his VIP tier is there, above the earlier ones, and is what the club's table says.
    /// </summary>
    private void ExpectVipGift()
    {
        int tier = UserData.vipData.GetVipLevel();
        JsonNode? messages = null;
        // The reply comes through a callback, so the session must run until it has filled
        // messages.
        MessageSender.Instance.InBox(reply => messages = reply.Data!["messages"]);
        Assert.True(_session.RunUntil(() => messages is not null, 5));
        long[] gifts = [.. messages!.AsArray().Where(message => (string?)message!["title"] == "DAILY VIP GIFT")
            .Select(message => (long)message!["collected_coins"]!)];
        if (tier > 0)
        {
            Assert.True(gifts.Length > _vipGifts);
            _vipGifts = gifts.Length;
            // Tiers count from 1 and the table from 0, so tier 1 is compared with entry 0. The
            // gift compared is the first in the inbox, which is where today's must stand.
            Assert.Equal(VipConfig.GetInstance().vip_daily_gift_list[tier - 1], gifts[0]);
        }
    }

    /// <returns>The coins that a step has brought on the server, as the game writes them.</returns>
    private string Pay(string step)
    {
        // Measures the server's coins over the step and one more second, so nothing else may be
        // paid in that time.
        long before = _session.LocalServer.GetCoins();
        Run(step, "run 1");
        return TextFormat.Format(_session.LocalServer.GetCoins() - before);
    }
}
