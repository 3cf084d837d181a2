/*
 * Plays a reward up to the moment between payment and display in a session inside the test, then
 * copies its data and goes on from the copy in a second run of the program. The first half of a
 * test records the client's coins, and the second must find that same amount in the lobby and the
 * reward neither lost nor offered again. Options have to be settled before the session is first
 * used, because it is built on first use and the second run gets the same ones.
 */
using VELKModel;

namespace Rovav.Play.Tests;

/// <summary>
/// The program is killed after the server has paid a side game's reward and before the player has seen it.
/// </summary>
public sealed class KilledRewardTests : IDisposable
{
    private const string OpenShelf = "wait lobby; run 2; click Btn_Card; wait album_container 1; run 1";
    private const string OpenGifts = "click level_hint; click level_up_btn; run 1";
    private const string Spin = "set outcome none; click Button_Spin";

    /// <summary>The quest's invitation would cover the lobby, so it is on only where the quest is played.</summary>
    private string[] _options = ["--side-games", "collection,dailytasks,levelupbombs"];

    /// <summary>
    /// Lazy, because the quest's test replaces _options in its body, after the constructor has run.
    /// The first read of Value fixes the options for the session.
    /// </summary>
    private readonly Lazy<Session> _session;
    private readonly string _folder = Directory.CreateTempSubdirectory("killed-").FullName;

    public KilledRewardTests() => _session = new(() => new(PlayOptions.Parse(["--seed", "1", .. _options]).Options));

    public void Dispose()
    {
        _session.Value.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The first script stops where the reward is paid but not yet shown, and the second says what
    /// must be found after the restart. The duplicates, for example, are exchanged and the wheel is
    /// up when the first script ends.
    /// </summary>
    [Theory]
    [InlineData(
        $"set cards short; enter VederErud; set drop album; {Spin}; wait card_popup 2",
        "expect Egypt/book/plate/cards_text 10/10")]
    [InlineData(
        $"set cards duplicates; set exchange wild; {OpenShelf}; click btn_exchange; run 1; click btn_select; run 1.2; "
            + "click bottom_bg/btn_spin; wait wheel_go 2",
        "wait cards_view 0")]
    [InlineData(
        $"set topspins 3; set topwin cards; {OpenShelf}; click btn_machine; click machine/spin; wait machine/stop 1",
        "expect cards_count 2/80; click btn_machine; expect left_count 2")]
    public async Task The_collection_keeps_what_it_has_not_shown(string untilKill, string onShelf)
    {
        Run($"set level 12; set coins 900000000; {untilKill}");
        long coins = UserData.user.Coins;

        // Play starts from exactly 900,000,000, so a greater sum proves that the reward had
        // arrived before the data are copied. Without this check a kill that came too early would
        // go unnoticed.
        Assert.True(coins > 900_000_000);
        await ComeBack($"wait lobby; run 2; {ExpectCoins(coins)}; {OpenShelf}; {onShelf}");
    }

    [Theory]
    [InlineData(
        $"set task spin_min_count 1; enter VederErud; {Spin}; wait duihao 10",
        "click Btn_spindash; run 1; expect task_plan 2/3")]
    [InlineData(
        "set stars 50; wait lobby; run 2; click Btn_spindash; run 1; click spin_pass_btn; run .1; "
            + "click reward_0/free/collect_btn; wait collect_task 2",
        "click Btn_spindash; run 1; click spin_pass_btn; wait reward_0/free/dark 1")]
    [InlineData(
        $"set levelupbombs 10000; set level 14; wait lobby; run 2; {OpenGifts}; click gift_1/top_group/gift_btn; "
            + "wait fab_claim_bonus 1",
        $"{OpenGifts}; wait gift_1/top_group/completed 0")]
    public async Task A_task_a_pass_reward_and_a_level_gift_are_paid_and_not_offered_again(
        string untilKill, string afterwards)
    {
        // The script stops at the first sign of the reward, such as the tick on a task, with a
        // short limit, so that little of the display has played when the data are copied.
        Run($"set level 12; set coins 900000000; {untilKill}");
        long coins = UserData.user.Coins;

        Assert.True(coins > 900_000_000);
        await ComeBack($"wait lobby; run 2; {ExpectCoins(coins)}; {afterwards}");
    }

    [Fact]
    public async Task A_phase_of_the_quest_pays_its_last_machine_its_box_and_its_cards()
    {
        // Has to come before the first Run, which builds the session from these options. ComeBack
        // passes the same array on, so the quest is there after the restart too.
        _options = ["--side-games", "collection,quest,dailytasks,levelupbombs"];
        Run("set level 21; set coins 900000000; set difficulty easy; set questdone 5; set questmachine VederErud; set "
            + "questtasks 1");

        // The gifts that wait in the inbox from the start must not be taken for the box.
        Run("wait lobby; run 2; click Btn_inbox; run 2; click collect_all; run 2");
        Run("click collect; run 3; click Btn_close; run 1");
        Run("click Btn_quest; run 1; click play_btn; wait theme_task_bg 20; run 1.5; click play_btn");
        // One task is left, so this spin finishes the machine. The script ends .3 seconds later,
        // while the reward window must still be absent.
        Run($"gone theme_task 1; rest; set drop none; {Spin}; run .3; gone excellect_finished 0");
        long coins = UserData.user.Coins;
        // Read now, since the box is collected only after the restart and the second run is
        // another process whose values can't be read from here.
        long box = ZevurOvodaData.Instance.GetBoxRewards();

        Assert.True(coins > 900_000_000 && box > 0);
        // The coins are checked twice: at first without the box, which must still wait in the
        // inbox, and after it is collected with the box added. The cards are then looked for in a
        // machine, under the title that names the quest as their source.
        await ComeBack(
            $"wait lobby; run 2; {ExpectCoins(coins)}; click Btn_quest; run 2; expect Text_number 2; "
                + $"click back_btn; run 1; click Btn_inbox; run 2; click Btn; run 2; {ExpectCoins(coins + box)}; "
                + $"click Btn_close; run 1; enter VederErud; {Spin}; wait btn_open 3; "
                + "expect title_di/text \"YOU GOT IT FROM QUEST\"");
    }

    /// <summary>
    /// Writes the amount with commas whatever the computer's culture is, so 900000000 is expected
    /// as 900,000,000.
    /// </summary>
    private static string ExpectCoins(long coins) =>
        FormattableString.Invariant($"coins; expect chips_text {coins:N0}");

    /// <summary>
    /// Splits at a semicolon with a space, so no command may contain that pair. The scripts share
    /// the one session, and a later call goes on where the earlier one stopped.
    /// </summary>
    private void Run(string lines) => Array.ForEach(lines.Split("; "), new Script(_session.Value).Run);

    private async Task ComeBack(string lines)
    {
        // The data are copied while the first session is still open, and nothing is closed or
        // finished first; that is what stands for the kill. The second run then starts from the
        // copy with another seed.
        _session.Value.CopyData(_folder);
        var process =
            await PlayProcess.Run([.. _options, "--strict", "--seed", "2", "--data", _folder, .. lines.Split("; ")]);
        Assert.True(process.HasPassed, process.Output);
    }
}
