/*
 * Runs what a player does at a machine and books the result. The public commands each build a call
 * on a machine and hand it to Play, which finds the machine, has PlayStored run it on the state
 * stored for this player, then settles coins and experience and saves the new state. A refusal on
 * the way returns before any of this is booked. Spins and actions also keep what the machine
 * answered, so that the side games can hear of it once Play has succeeded.
 */
using System.Text.Json;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Commands;

/// <summary>Brings the machines together with the player's coins and experience.</summary>
public static class MachineCommands
{
    public static Reply Enter(Call call)
    {
        var reply = Play(call, (machine, state) => machine.Enter(state, call.Player.Level));
        if (reply.Data is JsonObject data)
        {
            // Both are set before the side games get the same object, so whatever they write to
            // these members stands. Set afterwards, they would overwrite it.
            data["multiplier"] = 0;
            data["quest_task_list"] = new JsonArray();
            call.Options.SideGames.Enter(call, call.Data.Text("theme_name")!, data);
        }

        return reply;
    }

    /// <summary>
    /// An absent respin_id is passed on as null, which keeps it apart from an id of 0.
    /// </summary>
    public static Reply Leave(Call call) => Play(call, (machine, state) =>
        machine.Leave(state, call.Data.Member("respin_id") is null ? null : call.Data.Int("respin_id")));

    public static Reply Collect(Call call) => Play(call, (machine, state) =>
        machine.Collect(state, call.Data.Text("spin_type") ?? "", call.Data.Int("free_id")));

    public static Reply Choose(Call call) => Play(call, (machine, state) =>
        machine.Choose(state, call.Data.Int("free_spin_id"), call.Data.Int("free_spin_count")));

    public static Reply Act(Call call) => Act(call, Read(call.Data.Member("params")));

    /// <summary>An action by another name, whose parameters stand beside it.</summary>
    public static Reply CollectBonus(Call call) => Act(call, Read(call.Data));

    public static Reply Spin(Call call)
    {
        var player = call.Player;
        var spin = new SpinRequest(call.Data.Long("total_bets"))
        {
            IsFreeSpin = call.Data.Int("is_free_spin") == 1,
            FreeSpinId = call.Data.Int("free_spin_id"),
            Level = player.Level,
            JackpotData = Read(call.Data.Member("jackpot_data") ?? call.Data.Member("jackpot_increase")),
            Extra = Read(call.Data.Member("extra")),
            TestData = player.IsTester ? Read(call.Data.Member("test_data")) as JsonObject : null,
            Outcome = call.Wish,
        };

        // Only paid spins are checked against the bets on offer. An unknown machine yields null
        // here, not false, and so goes on to Play, which refuses it with its own message.
        if (!spin.IsFreeSpin && FindMachine(call)?.Offers(spin.TotalBets, player.Level) == false)
        {
            return Reply.Refusal(ReplyCode.Logical, "This bet is not on offer.");
        }

        // Taken before Play, which may raise the level. The side games are to hear of the level
        // and dollar value at which the bet was made.
        var (levelBefore, dollarBefore) = (player.Level, Levels.OneDollar(player));
        MachineReply? played = null;
        // Play returns only a reply for the client, so the lambda keeps the machine's full answer
        // for HeardSpin.
        var reply = Play(call, (machine, state) => played = machine.Spin(state, spin, call.Random));
        if (reply.Data is JsonObject data)
        {
            var heard = HeardSpin.Of(call.Data.Text("theme_name")!, levelBefore, spin, played!) with
            {
                DollarBefore = dollarBefore,
            };
            call.Options.SideGames.Hear(call, heard);
            // Read after the side games have heard the spin, so that the figures include anything
            // they changed in the player.
            data["backend_coins"] = player.Coins;
            data["spintimes"] = player.Spins;
            data["exp_info"] = Levels.ExperienceInfo(player);
        }

        return reply;
    }

    private static Reply Act(Call call, JsonNode? parameters)
    {
        var action = new ActionRequest(call.Data.Text("action") ?? "", parameters)
        {
            Level = call.Player.Level,
            Outcome = call.Wish,
        };
        HeardPrize? prize = null;
        var reply = Play(call, (machine, state) =>
        {
            // The prize holds the state from before the action. If PlayStored has to run the
            // lambda a second time, the later prize replaces the first.
            prize = new(machine.Name, call.Player.LastBet, state, machine.Act(state, action, call.Random));
            return prize.Reply;
        });
        // The pattern covers both alternatives, so a prize counts if either Paid or Coins is above
        // 0, and only after a success. A null prize, as when no machine was found, matches
        // neither.
        if (reply.Code == ReplyCode.Success && prize is { Paid: > 0 } or { Coins: > 0 })
        {
            call.Options.SideGames.HearPrize(call, prize);
        }

        return reply;
    }

    /// <summary>The report of a visit has a name of its own for it.</summary>
    private static Machine? FindMachine(Call call) =>
        call.Options.Machines.Find(call.Data.Text("theme_name") ?? call.Data.Text("ThemeName") ?? "");

    /// <summary>
    /// The order matters: every check comes before the first change to the player, and the state is
    /// saved last. A failed wish, a machine's refusal or too few coins therefore leave coins,
    /// experience and stored state as they were.
    /// </summary>
    private static Reply Play(Call call, Func<Machine, MachineState, MachineReply> play)
    {
        var player = call.Player;
        if (FindMachine(call) is not { } machine)
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no such machine.");
        }

        var reply = PlayStored(call, machine, play);
        if (reply.Wish is { State: WishState.Failed } failed)
        {
            call.ReportWish(failed);
            return Reply.Refusal(ReplyCode.Logical, failed.Failure!);
        }

        if (reply.Code != ReplyCode.Success)
        {
            return Reply.Refusal(reply.Code, reply.Message);
        }

        // The charge must be covered before the credit is added: with 100 coins a bet of 200 is
        // refused, even if it would have won 500.
        if (reply.Charge > player.Coins)
        {
            return Reply.Refusal(ReplyCode.Logical, "There are not enough coins for this bet.");
        }

        // With 1,000 coins, a charge of 200 and a credit of 500 leave 1,300. Plays without a
        // charge, such as collecting, can still credit coins but bring no spin count or
        // experience.
        player.Coins += reply.Credit - reply.Charge;
        if (reply.Charge > 0)
        {
            player.Spins++;
            BetTables.Note(player, reply.Charge);
            // Gain changes the level, so the old one is kept to find the machines opened between
            // the two.
            var levelBefore = player.Level;
            if (Levels.Gain(player, reply.Charge, Levels.BoostOf(player)) is { } levelUp)
            {
                levelUp["unlock_theme"] = Configuration.FindOpened(call.Options.Machines, levelBefore, player.Level);
                reply.Data["level_up_info"] = levelUp;
            }
        }

        // Failed wishes have returned above. Waiting until here keeps a wish from being reported
        // for a play that was refused.
        if (reply.Wish is { } met)
        {
            call.ReportWish(met);
        }

        call.Accounts.SaveMachineState(player.Id, machine.Name, reply.State.ToJson());
        return Reply.Success(reply.Data);
    }

    /// <summary>
    /// Machines get the time through the state's Now, set anew for each play. The try also covers
    /// the play itself, so a JsonException thrown there leads to a second run on the salvaged state
    /// as well.
    /// </summary>
    private static MachineReply PlayStored(Call call, Machine machine, Func<Machine, MachineState, MachineReply> play)
    {
        var stored = call.Accounts.MachineState(call.Player.Id, machine.Name);
        try
        {
            return PlayFrom(MachineState.Parse(stored));
        }
        catch (JsonException error)
        {
            // The player must be able to go on, but coins may be owed in what is dropped.
            call.LogFault(
                $"player {call.Player.Id} loses something on {machine.Name}: {error.Message} It was in {stored}");
            return PlayFrom(MachineState.Salvage(stored));
        }

        MachineReply PlayFrom(MachineState state) => play(machine, state with { Now = call.Now.ToUnixTimeSeconds() });
    }

    /// <summary>A client's claims, as a machine is given them.</summary>
    public static JsonNode? Read(JsonElement? data) => data switch
    {
        { ValueKind: JsonValueKind.Object } value => JsonObject.Create(value),
        { ValueKind: JsonValueKind.Array } value => JsonArray.Create(value),
        _ => null,
    };
}
