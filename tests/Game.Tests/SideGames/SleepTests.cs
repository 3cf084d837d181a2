/*
 * Checks that open screens follow the server after the computer has slept. The countdown test
 * moves the clock ahead and reads the timers through GetLeft before, right after and a second of
 * play later. The wheel test makes a similar gap by lowering the server's multiplier behind an
 * open wheel, then compares the wedge with the win.
 */
using System.Globalization;
using Rovav.Engine;
using Rovav.Server.SideGames;
using VELKCommon;
using VELKFunction.Lobby;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKPS.bingogame;
using VELKPS.dailytasks;
using VELKPS.fravowheel;

namespace Rovav.Game.Tests.SideGames;

/// <summary>The computer sleeps while the game is open.</summary>
public sealed class SleepTests : OnlineTest
{
    public SleepTests() => SideGames = SideGameSet.All;

    /// <param name="slept">Hours by the computer's clock.</param>
    /// <param name="counted">Hours of the player's own time.</param>
    [Theory]
    [InlineData(8, 8)]
    [InlineData(8 * 24, 24)]
    public void Every_countdown_goes_on_as_the_servers_does(int slept, int counted)
    {
        StartServer();
        StartGame();
        RunUntil(() => LobbySceneManager.IsIconReady);
        Server.SetLevel(20);
        Server.SetSideGame("levelupbombs", "9000");
        Server.SetSideGame("boost", "60");
        PlaySystemManager.Init();
        PlayerRefresh.FetchProfile();
        ZodurAroruRirirez.GetQuestInformation();
        Play(1);
        (long[] left, long boost) = (GetLeft(), SecondsTo(UserData.user.XpBoostEndTime));
        // Dropped so that the last check sees only lines written after the sleep.
        ForgetLines();

        Time.FollowWallClock(Time.UtcNow.AddHours(slept));
        // The jump alone moves nothing; the timers change once the client has run and heard from
        // the server.
        Assert.Equal(left, GetLeft());
        Play(1);
        // Sleeping 8 hours takes 28,800 seconds off each timer, but 8 days take only 86,400, a
        // single day. Up to 3 seconds more may pass while the test runs.
        Assert.All(left.Zip(GetLeft()), timer =>
            Assert.InRange(timer.First - timer.Second - counted * 3600, 0, 3));
        Assert.InRange(boost - SecondsTo(UserData.user.XpBoostEndTime), 0, 3);
        // Who asks for these is paid by his present level from then on, and not what the open screens promise.
        Assert.DoesNotContain(Lines, line => line.Contains("quest_information") || line.Contains("bingo_information"));
    }

    /// <summary>The player may press before the client has heard how much of the night counts.</summary>
    [Fact]
    public void A_bonus_wheel_that_turns_shows_what_the_server_pays()
    {
        StartServer();
        StartGame();
        RunUntil(() => LobbySceneManager.IsIconReady);
        foreach (var (name, value) in ((string, string)[])[("multiplier", "10"), ("goldcount", "5"), ("wedge", "8")])
        {
            Server.SetSideGame(name, value);
        }
        PlayerRefresh.FetchProfile();
        Play(1);
        var wheels = FravoWheelManager.Instance!;
        wheels.StartRoutine(wheels.Open());
        RunUntil(() => Scenes.Find("shou1") is not null);
        string shown = TextOf("text_9");

        // The label was drawn with a multiplier of 10; from here the server pays with 1, so the
        // open wheel has to redraw.
        Server.SetSideGame("multiplier", "1");
        Scenes.Find("wheel_panel")!.Part("hub/spin_btn").Get<Button>()!.Click();
        RunUntil(() => Scenes.Find("collect_award_panel") is not null);
        Assert.NotEqual(shown, TextOf("text_9"));
        float won = float.Parse(TextOf("win_text"), NumberStyles.Number, CultureInfo.InvariantCulture);
        // The win is shortened the way the wedge is before the two are compared.
        Assert.Equal(TextOf("text_9"), WheelLabel.Format(won, 2));
    }

    private static string TextOf(string name) => Scenes.Find(name)!.Get<Text>()!.Value;

    private static long SecondsTo(double end) => (long)end - TimeUtils.GetCurrentTimeUnix();

    /// <summary>
    /// Callers pair two results by position, so the order of the timers has to stay fixed.
    /// </summary>
    private static long[] GetLeft() =>
    [
        SecondsTo(ZevurOvodaData.Instance.end_time),
        SecondsTo(BingoGameManager.Instance!.bingoData!.last_timestamp),
        SecondsTo(DailyTaskManager.Instance!._dailyMissionData!.spin_dash.season_ends_timestamp),
        SecondsTo(UserData.bombsData.end_seconds),
        SecondsTo(MultiplierData.GetInstance().end_second),
        SecondsTo(ShopExtraData.luckStamp!.end_seconds),
    ];
}
