using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Machines;

namespace Rovav.Server.Commands;

/// <summary>Keeps a player's <see cref="OwnTime"/>, and gives back what a clock that was ahead has ended.</summary>
public static class ClockChange
{
    /// <param name="isMeasured">Whether the player's latest request has been brought up to now by measured time.</param>
    /// <returns>Whether the player has to be saved for it.</returns>
    public static bool Follow(Call call, bool isMeasured)
    {
        var latest = call.Player.LatestRequest;
        var hasChanged = OwnTime.Follow(call.Player, call.Clock, call.Accounts, out var detour);
        var leapt = call.Now - latest;
        if (isMeasured && leapt > OwnTime.Imprecision)
        {
            MoveBoosters(call, end => end > latest ? end + leapt : end);
            hasChanged = true;
        }

        if (detour is not null)
        {
            var (player, before) = (call.Player, detour.Before);
            player.BoostEnds = detour.Resume(player.BoostEnds, before.BoostEnds);
            player.LastWheel = detour.Resume(player.LastWheel, before.LastWheel);
            player.LastShopBonus = detour.Resume(player.LastShopBonus, before.LastShopBonus);
            player.LastVipGift = detour.Resume(player.LastVipGift, before.LastVipGift);
            player.LastWeeklyVipGift = detour.Resume(player.LastWeeklyVipGift, before.LastWeeklyVipGift);
            RewardCommands.Resume(call, detour);
            StampCard.Resume(player, detour);
            MonthCard.Resume(call, detour);
            ResumeJackpots(call, detour);
            call.Options.SideGames.Resume(call, detour);
        }

        return hasChanged;
    }

    /// <summary>What the player has by the minute isn't over because somebody sets the clock while he plays.</summary>
    private static void MoveBoosters(Call call, Func<DateTimeOffset, DateTimeOffset> move)
    {
        call.Player.BoostEnds = move(call.Player.BoostEnds);
        call.Options.SideGames.MoveBoosters(call, move);
    }

    /// <summary>Jackpots that were won before are as far from full again as they were.</summary>
    private static void ResumeJackpots(Call call, Detour detour)
    {
        var (left, now) = (detour.Before.LatestRequest.ToUnixTimeSeconds(), call.Now.ToUnixTimeSeconds());
        foreach (var machine in call.Options.Machines.Names)
        {
            var state = MachineState.Parse(call.Accounts.MachineState(call.Player.Id, machine));
            if (state.JackpotTimes.Any(jackpot => jackpot.Value <= left))
            {
                var times = state.JackpotTimes.Select(jackpot => jackpot.Value <= left
                    ? KeyValuePair.Create(jackpot.Key, Math.Min(now, jackpot.Value + (long)detour.Length.TotalSeconds))
                    : jackpot);
                state = state with { JackpotTimes = state.JackpotTimes.SetItems(times) };
                call.Accounts.SaveMachineState(call.Player.Id, machine, state.ToJson());
            }
        }
    }
}
