using System.Text.Json;
using Rovav.Server.SideGames.Bingo;
using Rovav.Server.SideGames.DailyTasks;
using Rovav.Server.SideGames.Quest;
using Rovav.Server.SideGames.TimingBonus;

namespace Rovav.Server.Accounts;

/// <summary>
/// Takes over accounts from before a player had his <see cref="OwnTime"/>. A clock that leapt ahead ended his seasons then,
/// and the table "leaps" holds what he had. He gets it back at the first start with a right clock, and the table goes.
/// </summary>
internal static class OlderAccounts
{
    /// <summary>No season is longer, so after that nothing is left to be given back.</summary>
    private const int SeasonDays = 28;

    public static void Upgrade(AccountStore accounts, DateTimeOffset clock)
    {
        // Another window of the game may be about to do the same.
        if (HasLeaps(accounts))
        {
            accounts.Atomically(() => HasLeaps(accounts) && TakeOver(accounts, clock));
        }
    }

    private static bool HasLeaps(AccountStore accounts) =>
        accounts.Read("SELECT 1 FROM pragma_table_info('leaps') WHERE name = 'back'") is not null;

    /// <returns>Whether the clock is right, so that nothing has to be kept any more.</returns>
    private static bool TakeOver(AccountStore accounts, DateTimeOffset clock)
    {
        // These days were counted in another way. A running booster would end by them.
        accounts.Run("""
            UPDATE players SET state = json_remove(state, '$.DaysAhead') WHERE json_type(state, '$.Ahead') IS NOT NULL
            """);

        // Whose game is still open signs in anew, since his time begins with that.
        accounts.ForgetSessions();
        var leaps = ReadLeaps(accounts, clock);
        foreach (var (id, before) in leaps)
        {
            var player = accounts.Load(id)!;
            GiveBack(player, before, clock);
            accounts.Save(player);
        }

        var lastSeason = clock.AddDays(-SeasonDays).ToUnixTimeMilliseconds();
        var isOver = leaps.Count > 0 || accounts.Read("SELECT 1 FROM leaps WHERE landed > $0", lastSeason) is null;
        if (isOver)
        {
            accounts.Run("DROP TABLE leaps");
        }

        return isOver;
    }

    /// <summary>The leaps that went past what the clock shows now, each with the player as he was before.</summary>
    private static List<(int Player, Player Before)> ReadLeaps(AccountStore accounts, DateTimeOffset clock)
    {
        // Who puts a clock right by hand may miss the time by some hours. In "back" stands when it was put right before.
        using var query = accounts.Command("""
            SELECT player, state FROM leaps WHERE $0 >= left - 86400000 AND $0 < IFNULL(back, landed) ORDER BY rowid
            """, clock.ToUnixTimeMilliseconds());
        using var row = query.ExecuteReader();
        var leaps = new List<(int, Player)>();
        while (row.Read())
        {
            leaps.Add((row.GetInt32(0), JsonSerializer.Deserialize<Player>(row.GetString(1))!));
        }

        return leaps;
    }

    /// <summary>
    /// Gives back what would still be going on: its end is as far off as with a clock that was always right, and what has
    /// ended since the leap begins again where it was. What he got meanwhile stays his.
    /// </summary>
    private static void GiveBack(Player player, Player before, DateTimeOffset clock)
    {
        // With this start a new day begins for him.
        var ahead = player.LatestRequest.Date.AddDays(1) - clock.Date;
        var (tasks, tasksBefore) = (player.StateOf<DailyTaskState>(), before.StateOf<DailyTaskState>());
        if (HasEnded(tasksBefore.SeasonEnds) && tasks.SeasonId != tasksBefore.SeasonId)
        {
            // What the stars had earned was sent to him when the season ended.
            SeasonPass.TakeDue(tasksBefore);
            tasks.Stars += tasksBefore.Stars;
            tasks.Passes += Math.Min(1, tasksBefore.Passes);
            tasks.Bonuses.UnionWith(tasksBefore.Bonuses);
            tasks.FreeTaken.UnionWith(tasksBefore.FreeTaken);
            tasks.PaidTaken.UnionWith(tasksBefore.PaidTaken);
        }

        var (quest, questBefore) = (player.StateOf<QuestState>(), before.StateOf<QuestState>());
        if (HasEnded(questBefore.Ends) && questBefore.Finished >= quest.Finished)
        {
            (quest.Difficulty, quest.Finished, quest.Stars) = (questBefore.Difficulty, questBefore.Finished, questBefore.Stars);
            (quest.Machines, quest.Tasks) = (questBefore.Machines, questBefore.Tasks);
        }

        var (bingo, bingoBefore) = (player.StateOf<BingoState>(), before.StateOf<BingoState>());
        if (HasEnded(bingoBefore.SeasonEnds) && bingoBefore.Level >= bingo.Level)
        {
            // Marked chests and the prize of a finished level were sent, too.
            while (Season.OpenChest(bingoBefore) is not null)
            {
            }

            (bingo.Level, bingo.CardNumber, bingo.Card, bingo.Extra) =
                (bingoBefore.Level, bingoBefore.CardNumber, bingoBefore.Card, bingoBefore.Extra);
            bingo.Id++;
            if (bingo.IsLastCard() && bingo.Card.HasBingo())
            {
                bingo.Deal(bingo.Level + 1, 1, Random.Shared);
            }
        }

        var (multiplier, multiplierBefore) = (player.StateOf<Ladder>().Multiplier, before.StateOf<Ladder>().Multiplier);
        if (HasEnded(multiplierBefore.Ends) && multiplierBefore.Reached >= multiplier.Reached)
        {
            (multiplier.Reached, multiplier.Ends) = (multiplierBefore.Reached, multiplierBefore.Ends + ahead);
        }

        if (HasEnded(before.StampsEnd) && before.Stamps >= player.Stamps)
        {
            (player.Stamps, player.StampCoins) = (before.Stamps, before.StampCoins);
        }

        tasks.SeasonEnds = Later(tasks.SeasonEnds, tasksBefore.SeasonEnds);
        quest.Ends = Later(quest.Ends, questBefore.Ends);
        bingo.SeasonEnds = Later(bingo.SeasonEnds, bingoBefore.SeasonEnds);
        player.StampsEnd = Later(player.StampsEnd, before.StampsEnd);

        bool HasEnded(DateTimeOffset end) => end > clock && end <= player.LatestRequest;

        DateTimeOffset Later(DateTimeOffset end, DateTimeOffset endBefore) =>
            endBefore + ahead > end ? endBefore + ahead : end;
    }
}
