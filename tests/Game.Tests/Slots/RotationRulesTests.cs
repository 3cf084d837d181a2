/*
 * Checks how RotationRules turns the height of the reels, the mode and the machine's
 * rotation_parameter into speeds and distances. Build opens a machine first, because the rules are
 * made from the configuration that is current at that moment.
 */
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class RotationRulesTests : GameTest
{
    private static RotationRules Build(string playingName, float height, RotationMode mode, string extra = "")
    {
        TestMachine.Open(playingName, height, extra: extra);
        return new RotationRules(mode, ThemeConfigPool.GetCurrentConfig()!);
    }

    /// <summary>
    /// At 720 units a constant_speed of 5 gives 5 x 720 = 3600. Grid is 1.3 times Classic, and the
    /// fast speed is twice the normal one by default but 1.6 times when constant_speed is set.
    /// </summary>
    [Theory]
    [InlineData(RotationMode.Classic, "", 5616, 11232)]
    [InlineData(RotationMode.Grid, "", 7300.8, 14601.6)]
    [InlineData(RotationMode.Classic, "\"rotation_parameter\":{\"constant_speed\":5},", 3600, 5760)]
    [InlineData(RotationMode.Grid, "\"rotation_parameter\":{\"constant_speed\":5},", 4680, 7488)]
    public void Speeds_follow_the_size_of_the_reels(RotationMode mode, string extra, float speed, float fastSpeed)
    {
        var rules = Build("Any", 720, mode, extra);
        Assert.Equal(speed, rules.CONSTANT_SPEED, .1f);
        Assert.Equal(fastSpeed, rules.X2_CONSTANT_SPEED, .1f);
    }

    [Fact]
    public void Parameters_and_tuned_machines_override()
    {
        var rules = Build("zevi", 600, RotationMode.Classic, """
            "rotation_parameter":{"back_speed":300,"back_distance":0.4,"init_speed":900},
            """);
        // Distances are in rows: 0.4 of a 200 unit row is 80. The speed back is stored as a
        // negative number.
        Assert.Equal((-300f, 80f, 80f, 900f), (
            rules.BACK_SPEED, rules.BACK_DISTANCE, rules.FAST_STOP_BACK_DISTANCE, rules.INIT_SPEED));
        Assert.Equal((2f, -400f), (rules.X2_CONSTANT_TIME, rules.FAST_STOP_BACK_SPEED));

        // Only the capital letter differs from the name above, but this machine has tuned values,
        // and they win over the init_speed of its configuration.
        rules = Build("Zevi", 600, RotationMode.Classic, """
            "rotation_parameter":{"init_speed":900},
            """);
        Assert.Equal((60f, -300f, 40f, -400f, 0f), (
            MathF.Round(rules.BACK_DISTANCE, 3), rules.BACK_SPEED, rules.FAST_STOP_BACK_DISTANCE,
            rules.FAST_STOP_BACK_SPEED, rules.INIT_SPEED));

        Assert.Equal(400, Build("", 600, RotationMode.Classic).INIT_SPEED);
    }
}
