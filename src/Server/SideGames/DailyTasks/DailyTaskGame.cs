/*
 * Answers the client's requests about daily tasks and feeds them with the player's spins. Hear and
 * HearPrize turn spins and choices into a DailyTaskSpin, which Count adds to the current daily
 * task and the super task in the player's DailyTaskState. A claim then names a task and its
 * season; if the record bears it out, Pay gives stars and coins and the next task takes over,
 * otherwise Refuse tells how things stand. DailyTaskCalendar.Renew begins new seasons, days and
 * super tasks, and runs in Deliver, Inform and ConfirmPass before the state is used.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames.TimingBonus;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>
/// Three tasks a day and a run of super tasks earn coins and stars; the stars bring two bonuses and climb the season
/// pass. A claim is paid from the server's own record, and only when the spins that it has played bear it out.
/// </summary>
public sealed class DailyTaskGame : SideGame
{
    private const int NormalRefused = 101;
    private const int SuperRefused = 100;

    public override string Name => "dailytasks";

    public override string UnlockKey => "mission";

    /// <summary>
    /// The first and the last entry have no WhenOpen: Inform checks for itself whether the game is
    /// open, and ConfirmPass credits a purchase either way.
    /// </summary>
    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("mission_info", new(Inform, Changes: true)),
        ("mission_normal_task_finished", WhenOpen(FinishNormal)),
        ("mission_super_task_finished", WhenOpen(FinishSuper)),
        ("mission_collect_dash_bonus", InSeason(CollectBonus)),
        ("mission_collect_rewards", InSeason(SeasonPass.Collect)),
        (SeasonPass.Product.Confirmation, new(ConfirmPass, Changes: true)),
    ];

    public override IEnumerable<Shop.Product> Goods => [SeasonPass.Product];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings => DailyTaskSettings.All;

    public override void Deliver(Call call) => DailyTaskCalendar.Renew(call);

    public override void Hear(Call call, HeardSpin spin) => Count(call, DailyTaskSpin.Read(call, spin));

    /// <summary>The client counts the series or the free game that the player has chosen.</summary>
    public override void HearPrize(Call call, HeardPrize prize)
    {
        // A free game counts as won only if none was there before the choice; otherwise the choice
        // belongs to one that was already running.
        var winsFreeGame = prize.IsFree && prize.Before.FreeGames.Count == 0;
        // A choice that brought neither coins nor a free game is skipped, so LastWins keeps what
        // the spin before it won.
        if (prize.Paid > 0 || winsFreeGame)
        {
            Count(call, DailyTaskSpin.Prize(prize.Paid, winsFreeGame));
        }
    }

    /// <summary>
    /// One spin counts towards both tasks. LastWins keeps just the latest one, without its bet and
    /// levels, for a task that takes its turn while the client is still showing those wins.
    /// </summary>
    private static void Count(Call call, DailyTaskSpin spin)
    {
        var state = call.Player.StateOf<DailyTaskState>();
        state.LastWins = spin.OnlyWins();
        state.Current()?.Hear(spin);
        state.Super?.Hear(spin);
    }

    /// <summary>
    /// IsDone goes by Seen, the generous count, so a claim isn't refused merely because the server
    /// can't tell what the client has shown.
    /// </summary>
    private static Reply FinishNormal(Call call)
    {
        var state = call.Player.StateOf<DailyTaskState>();
        var task = FindClaimed(call, state.Current(), "normal_task_id");
        if (task is not { IsDone: true })
        {
            return Refuse(NormalRefused, state, task);
        }

        // Moves on before Pay, so that the reply's current_normal_id already names the next task;
        // the finished one is still held in the local variable. After the day's last task there is
        // no current one, and nothing is counted.
        state.Done++;
        state.Current()?.Count(state.LastWins);
        return Reply.Success(Pay(call, state, task));
    }

    private static Reply FinishSuper(Call call)
    {
        var state = call.Player.StateOf<DailyTaskState>();
        var task = FindClaimed(call, state.Super, "super_task_id");
        if (task is not { IsDone: true })
        {
            return Refuse(SuperRefused, state, task);
        }

        var data = Pay(call, state, task);
        // Must rise before DealSuper, which takes kind, length and pay from it. At 1 it asks for
        // won coins worth one and a half usual days and still pays the gift; at 2 it asks for bets
        // worth two days and pays the small share.
        state.SupersDone++;
        DailyTaskCalendar.DealSuper(call, state, state.LastWins);
        (data["current_super_id"], data["next_mission"]) = (state.Super!.Id, state.Super.Describe());
        return Reply.Success(data);
    }

    /// <summary>Null if the request claims another task than the present one.</summary>
    private static DailyTask? FindClaimed(Call call, DailyTask? task, string member) =>
        call.Data.Int(member) == task?.Id
        && call.Data.Int("mission_id") == call.Player.StateOf<DailyTaskState>().SeasonId
            ? task
            : null;

    private static JsonObject Pay(Call call, DailyTaskState state, DailyTask task)
    {
        // Added before Standing reads them: with 30 stars and a task of 20, the reply has
        // spin_stars 50 and stars 20.
        state.Stars += task.Stars;
        var data = Standing(state);
        (data["coins"], data["stars"]) = (Levels.Pay(call.Player, task.Dollars), task.Stars);
        return data;
    }

    /// <summary>
    /// The client takes the stars and the current task from a refusal too, and how far the claimed one really is.
    /// </summary>
    private static Reply Refuse(int code, DailyTaskState state, DailyTask? claimed)
    {
        // A claim for another task or season arrives here as null and gets no progress; one that
        // came too early gets its Seen.
        var data = Standing(state);
        if (claimed is not null)
        {
            data["progress"] = claimed.Seen;
        }

        return Reply.Refusal(code, "This task isn't due.", data);
    }

    private static JsonObject Standing(DailyTaskState state) =>
        new() { ["spin_stars"] = state.Stars, ["current_normal_id"] = state.CurrentId() };

    private static Reply CollectBonus(Call call, DailyTaskState state)
    {
        var type = call.Data.Text("bonus_type");
        if (!state.IsBonusDue(type))
        {
            return Reply.Refusal(ReplyCode.Logical, "This bonus isn't due.");
        }

        // Records the bonus, which Inform then reports as collected. The list is emptied when the
        // next season begins.
        state.Bonuses.Add(type!);
        var data = new JsonObject();
        if (type == "half")
        {
            data["coins"] = Levels.Pay(call.Player, SeasonPass.HalfBonus.Amount);
        }
        else
        {
            BonusWheel.Grant(call, "star_wheel", SeasonPass.FullBonus.Amount, data);
        }

        return Reply.Success(data);
    }

    /// <summary>
    /// Renews before it adds the pass, because beginning a season takes one away. If a season has
    /// run out and the player has none, adding first would make 1 and the new season 0; this way
    /// the pass counts for the new season.
    /// </summary>
    private static Reply ConfirmPass(Call call) =>
        ShopCommands.Credit(call, (_, _) => DailyTaskCalendar.Renew(call).Passes++);

    /// <summary>While the game is switched off there is no season, and the client then offers nothing.</summary>
    private Reply Inform(Call call)
    {
        if (!IsOpen(call))
        {
            return Reply.Success(new JsonObject());
        }

        // Renew deals a super task once SuperEnds has passed, which the uses of Super below rely
        // on.
        var state = DailyTaskCalendar.Renew(call);
        return Reply.Success(new JsonObject
        {
            ["mission_id"] = state.SeasonId,
            ["spin_stars"] = state.Stars,
            ["spin_dash"] = new JsonObject
            {
                ["current_normal_id"] = state.CurrentId(),
                ["current_super_id"] = state.Super!.Id,
                ["dash_mission_stars"] = SeasonPass.AllStars,
                ["season_left_seconds"] = OwnTime.SecondsUntil(state.SeasonEnds, call.Now),
                ["normal_mission_left_seconds"] = OwnTime.SecondsUntil(state.DayEnds, call.Now),
                ["super_mission_left_seconds"] = OwnTime.SecondsUntil(state.SuperEnds, call.Now),
                ["normal_missions"] = new JsonArray([.. state.Chain.Select(task => task.Describe())]),
                ["super_mission"] = state.Super.Describe(),
                ["half_collected"] = state.Bonuses.Contains("half") ? 1 : 0,
                ["full_collected"] = state.Bonuses.Contains("full") ? 1 : 0,
            },
            ["spin_pass"] = SeasonPass.Describe(call, state),
        });
    }

    /// <summary>
    /// Compares the time itself instead of renewing, so a request after the season's end is refused
    /// even while the state still holds the old SeasonId. The id also stops a request meant for an
    /// earlier season.
    /// </summary>
    private Command InSeason(Func<Call, DailyTaskState, Reply> answer) => WhenOpen(call =>
        call.Player.StateOf<DailyTaskState>() is var state && call.Now < state.SeasonEnds
        && call.Data.Int("mission_id") == state.SeasonId
            ? answer(call, state)
            : Reply.Refusal(ReplyCode.Logical, "This season is over."));
}
