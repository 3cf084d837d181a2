using Rovav.Engine;
using Rovav.Server.SideGames;
using VELKCommon;
using VELKFunction.Lobby;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKPS.bingogame;
using VELKPS.dailytasks;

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
        ForgetLines();

        Time.FollowWallClock(Time.UtcNow.AddHours(slept));
        Assert.Equal(left, GetLeft());
        Play(1);
        Assert.All(left.Zip(GetLeft()), timer =>
            Assert.InRange(timer.First - timer.Second - counted * 3600, 0, 3));
        Assert.InRange(boost - SecondsTo(UserData.user.XpBoostEndTime), 0, 3);
        // Who asks for these is paid by his present level from then on, and not what the open screens promise.
        Assert.DoesNotContain(Lines, line => line.Contains("quest_information") || line.Contains("bingo_information"));
    }

    private static long SecondsTo(double end) => (long)end - TimeUtils.GetCurrentTimeUnix();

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
