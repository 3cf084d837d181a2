/*
 * Runs UnusedNameCheck over an example in which a comment declares the names after it unused, and
 * expects reports on exactly the marked lines.
 */
namespace Rovav.Checks.Tests;

public sealed class UnusedNameTests
{
    /// <summary>
    /// Player.GetCoins shares only its name with the unused method, so calling it is fine. Unused
    /// names may use each other, as Add() and Older do.
    /// </summary>
    private const string Code = """
        public class Purse
        {
            public long Coins { get; set; }
            public long Twice => GetCoins() * 2; // wrong
            public void Empty(Old? old) => Coins = 0; // wrong
            public void Add(long coins) => Coins += coins;

            // The game doesn't use what follows; the names are given.

            public long GetCoins() => Coins;
            public void Add() => Add(GetCoins());
            public Old? Find() => null;
        }

        public class Player
        {
            public static long GetCoins() => 5;
            public static long Ask(Purse purse) => GetCoins() + purse.GetCoins(); // wrong
        }

        // The game doesn't use what follows; the names are given.

        public class Old;

        public class Older : Old;
        """;

    [Fact]
    public Task Finds_uses_of_what_is_said_to_be_unused() => MarkedCode.Check(new UnusedNameCheck(), Code);
}
