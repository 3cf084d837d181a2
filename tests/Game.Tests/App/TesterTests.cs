using Rovav.Engine;
using VELKModel;
using VELKNet;

namespace Rovav.Game.Tests.App;

public class TesterTests : OnlineTest
{
    public TesterTests() => IsTester = true;

    [Fact]
    public void What_a_tester_chooses_behind_the_logo_comes_with_the_next_spin()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Press("logo");
        RunUntil(() => Scenes.Find("fab_test_backdoor") is not null);
        Scenes.Find("Toggle_respin")!.Get<Toggle>()!.IsOn = true;
        Press("Button_confirm");
        Run();
        Assert.Null(Scenes.Find("fab_test_backdoor"));

        ReceiveMessage? reply = null;
        MessageSender.Instance.Spin_Mirrel("VederErud", 20_000, 0, UserData.user.Coins, 0, message => reply = message);
        RunUntil(() => reply is not null);
        Assert.True(JsonUtil.GetInt(reply!.Data, "respin_count") > 0, reply.__msg);
    }

    private static void Press(string name) => Scenes.Find(name)!.Get<Button>()!.Click();
}
