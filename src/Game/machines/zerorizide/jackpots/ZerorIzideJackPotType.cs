namespace VELKRovav.zerorizide;

/// <summary>The jackpots as bubbles number them. Any other number is a bubble without one.</summary>
public static class ZerorIzideJackPotType
{
    public const string NoJackpot = "TB";

    private static readonly string[] Names = ["mini", "minor", "major", "grand"];

    public static string JackPotType(int type) => Names.ElementAtOrDefault(type) ?? NoJackpot;

    public static int JackPotType(string name) => Array.IndexOf(Names, name.ToLowerInvariant());
}
