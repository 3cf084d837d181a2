namespace VELKRovav.vadavideza;

/// <summary>The scatter and the wild each have a gold form, which counts as the plain one.</summary>
internal static class VadavIdezaSymbols
{
    /// <summary>What a plain symbol's id and that of its gold form differ by.</summary>
    public const int GoldShift = 30;

    public static bool IsScatter(int id) => id is 0 or GoldShift;

    public static bool IsWild(int id) => id is 1 or GoldShift + 1;

    public static bool IsScatterOrWild(int id) => IsScatter(id) || IsWild(id);

    public static bool Holds(this SpinResult result, int column, Func<int, bool> isWanted) =>
        result.GetItemList(column).Exists(item => isWanted(item.symbol.ItemID));

    /// <summary>How many columns from the left hold a scatter or a wild without a gap.</summary>
    public static int CountRun(this SpinResult result) =>
        Enumerable.Range(0, result.ItemList.Count).TakeWhile(column => result.Holds(column, IsScatterOrWild)).Count();
}
