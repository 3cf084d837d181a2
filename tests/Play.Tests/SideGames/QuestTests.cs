/*
 * Puts the player one task, or a chosen number of spins, before the end of a quest machine, then
 * checks when the reward window opens and that the quest goes on after trouble. EnterMachine makes
 * the settings, opens the quest from the lobby and passes the welcome; the tests then spin until
 * the reward object exists. Finished shows whether the machine was counted, and Complaints whether
 * anything went wrong on the way. Two tests provoke an error and expect its exact text.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Velk.addressable;
using VELKAss;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>What the scripts of the machine quest can't say: loops, lost replies and expected errors.</summary>
public sealed class QuestTests() : PlayTest("--side-games", "quest")
{
    private const string Reward = "excellect_finished";

    private static int Finished => ZevurOvodaData.Instance.finished_theme_count;

    [Theory]
    [InlineData("VederErud", "freespin")]
    [InlineData("Zevi", "respin")]
    [InlineData("RudovAdira", "freerespin")]
    [InlineData("VovaFravo", "grand")]
    [InlineData("ZirorIvuza", "balance")]
    public void The_reward_waits_for_the_feature_that_the_finishing_spin_has_won(string machine, string outcome)
    {
        EnterMachine(machine, spinsLeft: 1);
        Run("bet 200000", $"set outcome {outcome}", "click Button_Spin");
        // Plays the feature out and stops early once the reward is there, since that window would
        // cover the machine.
        new Machine(Session).Rest(Machine.LongestPlay, () => ObjectFinder.All(Reward).Any());

        Run($"wait {Reward} 0", "run 4");
        // The reward has been up for four seconds, so nothing may be left to play and the server
        // may owe nothing. A reward that opened in the middle of the feature would fail here.
        Assert.False(OpenMachine.HasMoreToPlay);
        Assert.Equal(0, Session.LocalServer.GetOwed(machine));
        Run("click ani_main/bg/Button", "wait quest_bg 5", "run 1", "coins");
        Assert.Equal(1, Finished);
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("RudovAdira")]
    public void No_spin_follows_the_big_win_that_finishes_the_machine_however_the_player_presses(string machine)
    {
        EnterMachine(machine, spinsLeft: 1);
        Run("set outcome bigwin", "click Button_Spin", "run 1");
        // Taken a second after the finishing press. A greater number at the end would mean that
        // one of the presses below had started another spin.
        long spins = UserData.user.Spin_times;
        // Presses on through the big win until the reward appears, 600 times at most. Where the
        // spin button can't be reached, the press goes to the default point instead.
        for (int press = 0; press < 600 && !ObjectFinder.All(Reward).Any(); press++)
        {
            Session.Press(Machine.Reach("Button_Spin") ?? default, .05);
            Session.Run(.1);
        }

        Run($"wait {Reward} 0", "run 4", "coins");
        Assert.Equal(spins, UserData.user.Spin_times);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void The_pass_is_offered_once_in_a_visit_and_finishes_the_machine()
    {
        EnterMachine("Zevi", spinsLeft: 500, done: 5);
        // With 500 spins left the offer must come after exactly 50.
        Assert.Equal(50, SpinUntilOffered());
        // Refuses the offer and spins again: it must not return in this visit. Only after leaving
        // and entering once more is it expected again.
        Run("click button_5", "gone toohard_pop 1", "run .2", "set outcome none", "click Button_Spin", "run 10",
            "gone toohard_pop 0", "leave");

        PassWelcome();
        SpinUntilOffered();
        Run("expect text_4 $3", "click button_4", "run 1", "click buy", "wait collect 5", "run 1", "click collect");
        // The bought pass is used from the map's side of the offer, and the count must go from the
        // 5 set at the start to 6, although hundreds of spins were left.
        Run("wait button_4 10", "run 1", "click button_4", "run 5", "coins");
        Assert.Equal(6, Finished);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_box_whose_reply_is_lost_is_paid_once_although_the_map_is_gone()
    {
        EnterMachine("VederErud", spinsLeft: 1, done: 35);
        Run("set outcome none", "click Button_Spin", $"wait {Reward} 15", "run 1", "click ani_main/bg/Button",
            "wait button_4 5", "run 1");
        // Worked out before the press. A box paid twice, or not at all, would miss this sum at the
        // end.
        long expected = UserData.user.Coins + ZevurOvodaData.Instance.GetBoxRewards();
        Session.LocalServer.LoseReplies(1);
        // The reward window must not stay without its reply, and the player then leaves the map.
        // The coins have ten seconds to arrive with the map closed.
        Run("click button_4", "gone collect 4", "expect Text_number 1", "click back_btn", "run 10", "coins");

        Assert.Equal(expected, UserData.user.Coins);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_refused_difficulty_can_be_chosen_again()
    {
        Run("set level 20", "wait start_btn", "run 1", "click start_btn", "run .5", "click play_btn", "run .5");
        // The client holds another quest than the server runs.
        ZevurOvodaData.Instance.ParseQuestInformation(JsonNode.Parse("""{"quest_id": 7, "left_seconds": 99}"""));
        Run("click button_3", "run 2", "click button_5", "wait theme_task_bg 10");

        // HARD comes from the second press, so the refusal of the first has not blocked the
        // choice.
        Assert.Equal(QuestDifficulty.HARD, ZevurOvodaData.Instance.difficulty);
        Assert.Equal("error: SelectQuestDifficulty-recive-error", Complaints.Last());
    }

    [Fact]
    public void A_map_whose_package_was_not_to_be_had_opens_with_a_later_press()
    {
        Run("set level 20", "wait start_btn", "run 1", "click close_btn", "run .5");
        // Swaps the loader for one whose package can't be found and lets it fail. The press on the
        // quest button must then open the map within two seconds, with that single failure as the
        // complaint.
        var failed = ResourcesLoaderPool.ZevurOvoda = new ResourcesLoader_Theme("gone", []);
        GameManager.Instance!.StartRoutine(failed.LoadAll());
        Run("run .5", "click Btn_quest", "wait quest_bg 2");

        Assert.Equal("error: LoadAsset gone Cache Error", Assert.Single(Complaints));
    }

    /// <summary>The coins come with the answer to a choice or a pick.</summary>
    [Theory]
    [InlineData("ZorerAvarAdaru", "respin", "respincoins")]
    [InlineData("ZorerAvarAdaru", "freespin", "freespincoins")]
    [InlineData("RevoRarEve", "bonus", "freespincoins")]
    public void A_prize_finishes_the_machine_once_it_has_been_shown(string machine, string outcome, string task)
    {
        // The task is coins won in a feature instead of spins, so the machine is finished by the
        // prize and not by the spin that started the feature.
        EnterMachine(machine, $"questtask {task}");
        Run($"set outcome {outcome}", "click Button_Spin");
        new Machine(Session).Rest(Machine.LongestPlay, () => ObjectFinder.All(Reward).Any());

        Run($"wait {Reward} 0", "run 4");
        Assert.False(OpenMachine.HasMoreToPlay);
        Run("click ani_main/bg/Button", "wait quest_bg 5", "run 1", "coins");
        Assert.Equal(1, Finished);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_prize_that_is_answered_minutes_late_finishes_the_machine_all_the_same()
    {
        bool isLost = true;
        EnterMachine("ZorerAvarAdaru", "questtask respincoins");
        // Drops the replies to this one command while isLost is true; others still arrive. The
        // lambda sees the variable itself, so setting it to false below lets the replies through.
        Session.LocalServer.ReplyLost = (command, _, _) => isLost && command == "rovav_theme_api";
        // The choice is made and 130 seconds pass without its answer. The machine must then play
        // on as if the answer had come at once.
        Run("set outcome respin", "click Button_Spin", "wait respin 20", "run 2", "click respin", "run 130");
        isLost = false;
        new Machine(Session).Rest(Machine.LongestPlay, () => ObjectFinder.All(Reward).Any());

        Run($"wait {Reward} 0", "run 4", "click ani_main/bg/Button", "wait quest_bg 5", "run 1", "coins");
        Assert.Equal(1, Finished);
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// Returns how many spins it took. It gives up at 100, so an offer that never comes fails the
    /// caller's count, or its next step.
    /// </summary>
    private int SpinUntilOffered()
    {
        var machine = new Machine(Session);
        int spins = 0;
        for (; !IsOffered() && spins < 100; spins++)
        {
            Run("set outcome none", "click Button_Spin");
            machine.Rest(60, IsOffered);
        }
        Run("run .5");
        return spins;

        static bool IsOffered() => Scenes.Find("toohard_pop") is not null;
    }

    private void EnterMachine(string machine, int spinsLeft, int done = 0) =>
        EnterMachine(machine, $"questtasks {spinsLeft}", done);

    /// <param name="tasks">The setting that leaves one to be done.</param>
    private void EnterMachine(string machine, string tasks, int done = 0)
    {
        // The settings come before the lobby is awaited, and the quest is entered only then, so
        // the map opens with them in force.
        Run("set level 100", "set coins 9000000000", "set difficulty easy", $"set questdone {done}",
            $"set questmachine {machine}");
        Run($"set {tasks}", "wait lobby", "run 2", "click Btn_quest", "wait quest_bg 5");
        PassWelcome();
    }

    private void PassWelcome() =>
        Run("run 1", "click play_btn", "wait theme_task_bg 20", "run 1.5", "click play_btn",
            "gone theme_task 1", "rest");
}
