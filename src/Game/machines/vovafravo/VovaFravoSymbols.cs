namespace VELKRovav.vovafravo;

/// <summary>The ids of the symbols that have rules, and how the diamonds move.</summary>
public static class VovaFravoSymbols
{
    public const int BlueDiamond = 0;
    public const int Jackpot = 2;
    public const int GoldDiamond = 13;
    public const int Blank = 23;

    private const int FirstLevelUp = 14;
    private const int FirstLetter = 18;

    /// <summary>The symbols of the letter game as the server writes them, in the order of their ids.</summary>
    private static readonly string[] Entries = ["1", "2", "3", "5", "G", "R", "A", "N", "D", "0"];

    private static readonly int[] Levels = [1, 2, 3, 5];

    public static bool IsDiamond(int id) => id is BlueDiamond or GoldDiamond;

    public static bool IsLetter(int id) => id is >= FirstLetter and < Blank;

    /// <summary>The levels that a symbol climbs in the letter game; 0 for most.</summary>
    public static int LevelsOf(int id) => Levels.ElementAtOrDefault(id - FirstLevelUp);

    /// <summary>An unknown entry becomes a blank, so that the entries after it keep their columns.</summary>
    public static int FromEntry(string? entry) =>
        Array.IndexOf(Entries, entry) is >= 0 and var index ? FirstLevelUp + index : Blank;

    public static string LoopOf(int diamond) => diamond == BlueDiamond ? "zuanshi_lan_loop2" : "zuanshi_huang_loop2";

    /// <summary>The figure that stands in for a diamond's picture while its reel isn't rushing.</summary>
    public static Figure? FigureOf(ItemImage diamond) =>
        diamond.Image.OrNull()?.GameObject.Children is [var first, ..] ? first.Get<Figure>() : null;

    /// <summary>A diamond plays an animation once and then shines on as before.</summary>
    public static void PlayOnDiamond(ItemImage diamond, string? animation) =>
        FigureOf(diamond).PlayThenLoop(animation!, LoopOf(diamond.Item.symbol.ItemID));
}
