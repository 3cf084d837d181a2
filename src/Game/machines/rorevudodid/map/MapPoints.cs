namespace VELKRovav.rorevudodid;

/// <summary>
/// The map's points, from 1. Four banks close its sections; the points before a bank each offer one more booster.
/// </summary>
public static class MapPoints
{
    public const int Last = 18;

    public const string MorePigs = "20-scatter";
    public const string MoreColumns = "add_col";
    public const string MoreRows = "add_row";

    private static readonly int[] Banks = [3, 7, 12, Last];

    /// <summary>The boosters as the server names them, in the order in which a section offers them.</summary>
    public static IReadOnlyList<string> conditions { get; } = ["5-extra", MorePigs, MoreColumns, MoreRows, "100-pigs"];

    public static bool IsBank(int point) => Banks.Contains(point);

    /// <summary>The point's section, from 1 to 4. A bank belongs to the section that it closes.</summary>
    public static int SectionOf(int point) => Banks.Count(bank => bank < point) + 1;

    /// <summary>The bank before a point's section; 0 for the first section.</summary>
    public static int BankBefore(int point) => Banks.LastOrDefault(bank => bank < point);

    /// <summary>How many boosters the section of a point offers.</summary>
    public static int BoostersOf(int point) => SectionOf(point) + 1;

    /// <summary>The place of a point's booster among the <see cref="conditions"/>; null where it has none.</summary>
    public static int? CaseOf(int point) =>
        point is < 1 or > Last || IsBank(point) ? null : point - BankBefore(point) - 1;
}
