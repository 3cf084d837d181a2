/*
 * Checks the progress towards a super game across a reward and a restart, and the refusal of mini
 * game replies that cannot be played out. The progress component reads Settings while it is added,
 * so values must be stored before Enter is called, and a second Enter shows what was saved.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav.vorozavada;

namespace Rovav.Game.Tests.Machines;

public sealed class VoroZavadaTests : GameTest
{
    [Theory]
    [InlineData(0, false, 1, 1)]
    [InlineData(6, true, 2, 7)]
    [InlineData(19, true, 4, 0)]
    public void A_reward_stores_an_empty_bar_with_its_step_and_average(
        int step, bool isSuper, int point, int storedStep)
    {
        var progress = Enter();
        // The sum over the count gives the average bet: 601 × 40,000 / 601 = 40,000.
        progress.TakeOver(new JsonObject { ["step"] = step, ["count"] = 601, ["bet_sum"] = 601 * 40_000L });

        progress.AddGameFinished();
        Assert.Equal((isSuper, point), (progress.IsReady_SuperGame(), progress.GetSuperGamePoint()));
        // The finished game is counted first, because the reset empties the bar and stores the
        // step. Step 6 becomes 7, while 19 would become 20 and goes back to 0.
        progress.ResetDate();

        // The first one is still there, as after a crash that gave it no time to save again.
        var again = Enter();
        Assert.Equal((storedStep, 0, 40_000), (again.GameFinished, again.BonusTotalCount, again.GetAverageBet()));
    }

    [Fact]
    public void Damaged_progress_is_dropped()
    {
        // Steps start again after 19, so 77 is out of range, as is a negative count; the average
        // is no number.
        Settings.SetInt("GameFinished", 77);
        Settings.SetInt("BonusTotalCount", -5);
        Settings.SetString("averageTemp", "much");

        var progress = Enter();

        Assert.Equal((0, 0, 0), (progress.GameFinished, progress.BonusTotalCount, progress.GetAverageBet()));
    }

    /// <summary>
    /// The replies have a total of zero, no lines, a line of two symbols, and a line with symbols
    /// that cannot be used. Each gives an empty list instead of an exception or an endless build.
    /// </summary>
    [Theory]
    [InlineData("""{"total_wins": 0, "hit_lines": [[[1, 1, 1], 30, "R_7"]]}""")]
    [InlineData("""{"total_wins": 5, "hit_lines": []}""")]
    [InlineData("""{"total_wins": 5, "hit_lines": [[[1, 1], 30, "R_7"]]}""")]
    [InlineData("""{"total_wins": 5, "hit_lines": [[[1, 9, "x"], 30, "R_7"]]}""")]
    public void A_mini_game_that_could_never_end_has_no_spins(string reply) =>
        Assert.Empty(MiniGameReply.BuildSpinResultList(JsonNode.Parse(reply)));

    private static VoroZavadaMiniGame Enter() => new GameObject("PlayBar").Add<VoroZavadaMiniGame>();
}
