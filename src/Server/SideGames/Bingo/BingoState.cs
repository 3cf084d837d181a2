using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>One player's bingo. Balls and boosters outlast a season; levels and the card don't.</summary>
public sealed class BingoState : IPlayerState
{
    public static string Key => "bingo";

    private const int WelcomeBalls = 10;

    /// <summary>Changes with every card, so that a request meant for another one is known as such.</summary>
    public int Id { get; set; }

    public DateTimeOffset SeasonEnds { get; set; }

    /// <summary>
    /// The coins of a dollar when the client was last told the prizes, so that it is paid what it shows.
    /// </summary>
    public long Dollar { get; set; }

    public int Balls { get; set; } = WelcomeBalls;

    /// <summary>The way to the next balls, from 0 to below 1. The first ones come sooner.</summary>
    public double Charge { get; set; } = .5;

    /// <summary>What the bets have earned since the meter last brought balls.</summary>
    public double EarnedBalls { get; set; }

    /// <summary>The player's level in bingo, which is also the number of its cards.</summary>
    public int Level { get; set; } = 1;

    /// <summary>The card's number within the level, from 1.</summary>
    public int CardNumber { get; set; } = 1;

    public Card Card { get; set; } = new();

    /// <summary>Percent on top of this level's prize.</summary>
    public int Extra { get; set; }

    public int PowerBalls { get; set; }

    public DateTimeOffset PowerChestsEnd { get; set; }

    public DateTimeOffset SecondBallsEnd { get; set; }

    public Ranking Ranking { get; set; } = new();

    /// <summary>What a script has asked the next draw to be.</summary>
    public DrawWish? Wish { get; set; }

    public bool IsLastCard() => CardNumber >= Level;

    /// <summary>The same for each of the level's cards, and once more for the level.</summary>
    public long PrizeOf(int level) => (long)(Dollar * 0.06 * (level + 1)) / 1000 * 1000;

    public long Prize() => PrizeOf(Level) * (100 + Extra) / 100;

    public void Deal(int level, int cardNumber, Random random)
    {
        Extra = cardNumber == 1 ? 0 : Extra;
        (Level, CardNumber, Card) = (level, cardNumber, Card.Deal(Dollar, random));
        Id++;
    }
}
