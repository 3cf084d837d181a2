/*
 * Checks in which order TestSpinUnitHelper gives out scripted conditions, for normal and for free
 * games. The constructor begins a visit to a machine and adds a package with common scripts and
 * the machine's own; each test loads them with InitHelper and drains them with Play. The package
 * is held by the static Assets, so Dispose has to release it.
 */
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

/// <summary>Testers' scripted spins.</summary>
public class TestScriptTests : GameTest
{
    private const string Empty = "[]";

    public TestScriptTests()
    {
        MachineVisit.Begin(new Theme("TestModern"));
        // The list names the files with their extension, while the entries are stored without it.
        Assets.Add(new MemoryPackage("scripts")
            .Add("resources", new TextAsset("", """
                ["testconfig/base_normal.json","testconfig/base_free.json",
                 "testconfig/testmodern_normal.json","testconfig/testmodern_free.json"]
                """))
            .Add("testconfig/base_normal", new TextAsset("", """
                [{"condition":{"win_ratio":3},"count":2},{"condition":{"respin_count":{"$gt":0}},"count":0}]
                """))
            .Add("testconfig/base_free", new TextAsset("", Empty))
            .Add("testconfig/testmodern_normal",
                new TextAsset("", """[{"condition":{"free_spin_count":8},"count":1}]"""))
            .Add("testconfig/testmodern_free", new TextAsset("", """[{"condition":{"win_ratio":1},"count":1}]""")));
    }

    public override void Dispose()
    {
        Assets.Release("scripts");
        base.Dispose();
    }

    [Fact]
    public void The_common_spins_come_first_and_free_games_have_their_own()
    {
        var script = TestSpinUnitHelper.Instance;
        script.InitHelper();
        // A count of 2 gives the condition twice, and a count of 0 still gives it once.
        string[] expected =
        [
            """{"win_ratio":3}""", """{"win_ratio":3}""", """{"respin_count":{"$gt":0}}""", """{"free_spin_count":8}""",
        ];
        Assert.Equal(expected, Play(isFree: false));
        Assert.Equal(["""{"win_ratio":1}"""], Play(isFree: true));
        Assert.Empty(Play(isFree: false));

        // A drained script stays at its end until it is loaded again.
        script.InitHelper();
        Assert.Equal(expected, Play(isFree: false));
    }

    [Fact]
    public void A_machine_without_a_script_plays_the_common_one()
    {
        MachineVisit.Begin(new Theme("Other"));
        TestSpinUnitHelper.Instance.InitHelper();
        ExpectError("Not find theme ");
        // Only the common script is left: 2 + 1 conditions for normal games, and none for free
        // ones, whose common script is an empty list.
        Assert.Equal(3, Play(isFree: false).Count);
        Assert.Empty(Play(isFree: true));
    }

    /// <summary>
    /// Uses the script up, so a second call without InitHelper gives an empty list.
    /// </summary>
    private static List<string> Play(bool isFree)
    {
        var conditions = new List<string>();
        while (!TestSpinUnitHelper.Instance.IsEnd(isFree))
        {
            conditions.Add(TestSpinUnitHelper.Instance.NextCondition(isFree)!.ToJsonString());
        }
        return conditions;
    }
}
