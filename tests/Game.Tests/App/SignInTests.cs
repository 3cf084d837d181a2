using Microsoft.Data.Sqlite;
using Rovav.Engine;
using VELKPopup.NetError;

namespace Rovav.Game.Tests.App;

public class SignInTests : OnlineTest
{
    [Fact]
    public void A_refused_sign_in_is_told_and_can_be_tried_again()
    {
        StartServer();
        ChangeAccounts("CREATE TRIGGER refusal BEFORE INSERT ON players BEGIN SELECT RAISE(ABORT, 'no'); END");
        StartGame();
        RunUntil(() => Scenes.FindComponents<NetErrorPop>().Any());
        Play(5);
        var popup = Assert.Single(Scenes.FindComponents<NetErrorPop>());
        Assert.Contains("could not be answered", TransformHelper.GetComponentWithName<Text>(popup.GameObject, "label")!.Value);

        ChangeAccounts("DROP TRIGGER refusal");
        TransformHelper.GetComponentWithName<Button>(popup.GameObject, "button_5")!.Click();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        ForgetLines();
    }

    private void ChangeAccounts(string sql)
    {
        using var accounts = new SqliteConnection($"Data Source={AccountsFile};Pooling=False");
        accounts.Open();
        using var change = accounts.CreateCommand();
        change.CommandText = sql;
        change.ExecuteNonQuery();
    }
}
