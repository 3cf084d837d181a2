using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKModel;
using VELKPopup.FacebookReward;

namespace Rovav.Game.Tests.Lobby;

/// <summary>What waits for the player in the lobby.</summary>
public sealed class EntryPopupTests : OnlineTest
{
    private const int Gift = 500;

    public EntryPopupTests()
    {
        StartServer();
        StartGame();
        RunUntil(() => LobbySceneManager.IsIconReady);
        UserData.faceBook.SetFacebookAward(1, Gift);
        Settings.SetInt("facebook_reward", Gift);
    }

    private static FacebookReward? GiftPopup => Scenes.Find("TopView")!.GetInChildren<FacebookReward>().FirstOrDefault();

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
        Assert.Equal(isNew ? coins : coins - Gift, UserData.user.Coins);
        if (isNew)
        {
            var icon = Scenes.Find("RorevUdodid")!;
            Assert.NotNull(Pointer.ObjectAt(icon.WorldPosition)!.GetInParents<Button>());
            Assert.Equal("GuideMask", Pointer.ObjectAt(Scenes.Find("Btn_setting_open")!.WorldPosition)!.Name);
            Assert.False(Scenes.Find("normal_theme_list")!.Get<ScrollView>()!.Enabled);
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
        Assert.Equal(ThemeManager.EnterThemeType.LobbyButton, machines.enterThemeType);

        EnterAgain();
        RunSeconds(1);
        Assert.NotNull(GiftPopup);
    }

    private static void SetPlayer(int step, int spins)
    {
        UserData.user.UpdateData(new JsonObject
        {
            ["personal_info"] = new JsonObject { ["coins"] = UserData.user.Coins, ["spintimes"] = spins, ["user_steps"] = step },
        });
        UserData.user.User_Step = step;
    }

    private static void EnterAgain()
    {
        Scenes.Load(SceneNames.Lobby);
        Run();
        RunUntil(() => LobbySceneManager.IsIconReady);
    }
}
