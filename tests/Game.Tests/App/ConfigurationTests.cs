/*
 * Checks how the game reads its configuration, the server's settings and update notices, each from
 * a small piece of JSON, and how many fields the login sends.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace Rovav.Game.Tests.App;

public class ConfigurationTests : GameTest
{
    /// <summary>
    /// The members without braces, so that a test can append its own.
    /// </summary>
    private const string Required =
        "\"remote_host\":\"a\",\"remote_port\":1,\"resource_path\":\"r/\",\"log_server\":\"l\"";

    [Fact]
    public void The_second_root_is_the_first_unless_told()
    {
        GameConfig.Init(JsonNode.Parse("{" + Required + ",\"test_spin_result\":{\"coins\":1}}")!);
        Assert.Equal("r/android/", GameConfig.GetBackupResourcePath());
        Assert.Null(GameConfig.custom_spin_result);
        Assert.Equal(GameConfig.NotCustom, GameConfig.Is_custom);
        Assert.Throws<InvalidDataException>(() => GameConfig.Init(new JsonObject()));
    }

    [Fact]
    public void Advertisement_switches_count_by_kind()
    {
        var settings = new GameConf(JsonNode.Parse("""{"ad_switch":[1,1,0,1]}""")!);
        // The kind is the position in the list, but kind 0 stays closed although its entry is 1,
        // and so does 4, which lies past the end.
        Assert.Equal([false, true, false, true, false], Enumerable.Range(0, 5).Select(settings.IsAdOpen));
    }

    /// <summary>
    /// The running version lies between 0.9 and 99.0. A newer latest version invites; once the
    /// oldest allowed one is newer too, the update is required instead.
    /// </summary>
    [Theory]
    [InlineData("0.9", "0.9", false, false)]
    [InlineData("0.9", "99.0", true, false)]
    [InlineData("99.0", "99.0", false, true)]
    public void Versions_are_compared_number_by_number(string oldest, string latest, bool isInvited, bool isRequired)
    {
        var info = new UpdateInfo();
        info.BuildRegisterData(new JsonObject
        {
            ["update_info"] = new JsonObject { ["oldest_verison"] = oldest, ["latest_version"] = latest },
        });
        Assert.Equal((isInvited, isRequired), (info.IsUpdateTip(), info.IsForceUpdate()));
    }

    [Fact]
    public void The_login_tells_twenty_things() =>
        Assert.Equal(20, VELKNet.MessageSender.Instance.GetRegisterData().Count);
}
