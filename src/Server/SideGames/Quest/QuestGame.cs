using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// The machine quest: tasks in one machine after another, a reward for each machine, and a box after every sixth. Of
/// what a request tells, only the quest's id and the chosen difficulty count.
/// </summary>
public sealed class QuestGame : SideGame
{
    private const int BoosterFactor = 2;

    public override string Name => "quest";

    public override int UnlockLevel => 8;

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("get_quest_information", new(Inform, Changes: true)),
        ("select_quest_difficulty", WhenOpen(SelectDifficulty)),
        ("collect_fronts_bonus", WhenOpen(CollectBox)),
        (QuestOffer.Booster.Confirmation, new(ConfirmBooster, Changes: true)),
        (QuestOffer.Pass.Confirmation, new(ConfirmPass, Changes: true)),
    ];

    public override IEnumerable<Shop.Product> Goods => [QuestOffer.Booster.Product, QuestOffer.Pass.Product];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings => QuestSettings.All;

    /// <summary>A quest that hasn't begun will begin when the lobby asks for it.</summary>
    public override void Configure(Call call, JsonObject configuration)
    {
        var ends = call.Player.StateOf<QuestState>().Ends;
        configuration["lobby_info"]!["quest"] = new JsonObject
        {
            ["unlock"] = UnlockLevel,
            ["left_seconds"] =
                OwnTime.SecondsUntil(ends > call.Now ? ends : call.Now + Voyage.Length, call.Now),
        };
    }

    /// <summary>The client can't open a box again after a restart.</summary>
    public override void SignIn(Call call) => new Voyage(call).Renew().SendBox();

    public override void Enter(Call call, string machine, JsonObject reply)
    {
        if (FindVoyage(call, machine) is { } voyage)
        {
            voyage.DealTasks();
            reply["quest_task_list"] = QuestReplies.Tasks(voyage.State.Tasks);
        }
    }

    public override void Hear(Call call, HeardSpin spin)
    {
        new Voyage(call).TellEnd();
        var isFree = spin.Charge == 0 && call.Data.Int("is_free_spin") == 1;
        var machine = call.Options.Machines.Find(spin.Machine)!.Data;
        Count(call, spin.Machine, CountedSpin.Read(spin, machine, isFree), spin.Reply);
    }

    public override void HearPrize(Call call, HeardPrize prize) =>
        Count(call, prize.Machine, CountedSpin.Read(prize), prize.Reply.Data);

    /// <summary>Null unless the request plays the running quest in its present machine.</summary>
    private static Voyage? FindVoyage(Call call, string machine) =>
        new Voyage(call) is { IsUnderWay: true } voyage && call.Data.Int("quest_id") == voyage.State.Id
        && string.Equals(machine, voyage.State.CurrentMachine(), StringComparison.OrdinalIgnoreCase)
            ? voyage
            : null;

    private static void Count(Call call, string machine, CountedSpin counted, JsonObject reply)
    {
        if (FindVoyage(call, machine) is { State: { Tasks.Count: > 0 } state } voyage)
        {
            var factor = call.BoosterTime < state.BoosterEnds ? BoosterFactor : 1;
            reply["quest"] = Advance(voyage, task => factor * TaskRule.Of(task.Type).Count(counted));
        }
    }

    private static JsonObject Advance(Voyage voyage, Func<QuestTask, long> amountOf)
    {
        List<QuestTask> tasks = [.. voyage.State.Tasks.Select(task => task.Advanced(amountOf(task)))];
        voyage.State.Tasks = tasks;
        var reward = tasks.TrueForAll(task => task.IsDone()) ? voyage.FinishMachine() : 0;
        return QuestReplies.Progress(voyage.State, tasks, reward);
    }

    /// <summary>A second choice is answered with the first.</summary>
    private static Reply SelectDifficulty(Call call)
    {
        var state = call.Player.StateOf<QuestState>();
        var wanted = (Difficulty)call.Data.Int("difficulty");
        if (call.Now >= state.Ends || call.Data.Int("quest_id") != state.Id)
        {
            return Reply.Refusal(ReplyCode.Logical, "This quest is over.");
        }

        if (wanted is < Difficulty.Easy or > Difficulty.Hard)
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no such difficulty.");
        }

        state.Difficulty = state.Difficulty == Difficulty.None ? wanted : state.Difficulty;
        return Reply.Success(new JsonObject { ["difficulty"] = (int)state.Difficulty });
    }

    /// <summary>The request's signature isn't checked: it only vouches for coins that aren't believed anyway.</summary>
    private static Reply CollectBox(Call call)
    {
        if (call.Data.Text("action") != "COLLECT_QUEST_BONUS" || new Voyage(call).TakeBox() is not (> 0 and var coins))
        {
            return Reply.Refusal(ReplyCode.Logical, "No box is due.");
        }

        call.Player.Coins += coins;
        return Reply.Success(
            new JsonObject { ["coins"] = coins, ["cards"] = CardGrants.Grant(call, Voyage.BoxPack, "quest") });
    }

    /// <summary>Bought time is added to what is left.</summary>
    private static Reply ConfirmBooster(Call call) => ShopCommands.Credit(call, (_, data) =>
    {
        var (state, now) = (call.Player.StateOf<QuestState>(), call.BoosterTime);
        state.BoosterEnds = (state.BoosterEnds > now ? state.BoosterEnds : now) + QuestOffer.BoosterTime;
        data["quest_boosts_left_seconds"] = OwnTime.SecondsUntil(state.BoosterEnds, now);
    });

    /// <summary>A pass that is confirmed after its quest has ended brings only its coins.</summary>
    private static Reply ConfirmPass(Call call) => ShopCommands.Credit(call, (_, data) =>
    {
        if (new Voyage(call) is { IsUnderWay: true } voyage)
        {
            voyage.DealTasks();
            data["quest_pass"] = Advance(voyage, task => task.Target);
        }
    });

    private Reply Inform(Call call)
    {
        if (!IsOpen(call))
        {
            return Reply.Success(new JsonObject { ["quest_id"] = 0, ["theme_list"] = new JsonArray() });
        }

        var voyage = new Voyage(call).Renew();
        var state = voyage.State;
        if (state.DueBoxDollars == 0)
        {
            // The client may be showing a box that is due, with the dollar that it knows.
            voyage.Appraise();
        }

        var data = QuestReplies.Information(state, call.Now);
        if (CardGrants.IsOpen(call))
        {
            // The cards are drawn when the box is claimed, so only their number can be told.
            data["phase_rewards"]!["lucky_cards"] = new JsonObject { ["card_count"] = Voyage.BoxPack.Size };
        }

        return Reply.Success(data);
    }
}
