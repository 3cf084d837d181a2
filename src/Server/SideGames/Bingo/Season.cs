using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>Two weeks of bingo, after which the player starts at the first level again.</summary>
public static class Season
{
    private static readonly TimeSpan Length = TimeSpan.FromDays(14);

    /// <summary>Brings the state up to the present: the prizes, the season and the ranking's period.</summary>
    public static BingoState Renew(Call call, BingoState state)
    {
        var isOver = call.Now >= state.SeasonEnds;
        if (isOver && state.Id > 0)
        {
            SendWhatIsDue(call, state);
        }

        state.Dollar = Levels.OneDollar(call.Player);
        if (isOver)
        {
            state.SeasonEnds = call.Now + Length;
            state.Deal(1, 1, call.Random);
        }

        state.Ranking.Renew(call, state.Dollar);
        return state;
    }

    public static Chest? OpenChest(BingoState state)
    {
        if (state.Card.DueChests().FirstOrDefault() is not { } chest)
        {
            return null;
        }

        state.Card.Chests.Remove(chest);
        state.Balls += (int)chest.Of(Chest.Balls);
        state.Extra += (int)chest.Of(Chest.Extra);
        return chest;
    }

    /// <summary>A player who left in the middle of a draw has won its chests and its level all the same.</summary>
    private static void SendWhatIsDue(Call call, BingoState state)
    {
        long coins = 0;
        while (OpenChest(state) is { } chest)
        {
            coins += chest.Of(Chest.Coins);
        }

        coins += state.Card.HasBingo() && state.IsLastCard() ? state.Prize() : 0;
        const string news = "THE BINGO SEASON IS OVER";
        if (coins > 0)
        {
            call.Player.Send("YOUR LAST BINGO PRIZE", coins, news: news);
        }
        else if ((state.Level, state.CardNumber) != (1, 1))
        {
            call.Player.News.Add(new(news, "A new one begins with level 1"));
        }
    }
}
