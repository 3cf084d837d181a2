using System.Globalization;
using BestQuillo.numbers;
using VELKMod;
using VELKRovav;

namespace VELKCollection;

/// <summary>How the collection works out and writes its prizes.</summary>
internal static class CollectionCoins
{
    public static long Of(float dollars) => Money.Round(dollars * InflationController.Instance.GetOneDollarCoins());

    /// <summary>A prize is paid once, so its caption no longer promises it afterwards.</summary>
    public static void TellWhetherWon(GameObject board, bool isWon) =>
        (board.Part("to_win").Active, board.Part("complete").Active) = (!isWon, isWon);

    public static string Digits(long coins) => coins.ToString("N0", CultureInfo.InvariantCulture);

    public static string Price(long coins) => "$" + Digits(coins);

    public static string Brief(long coins) => Painter.FormatDigit((ulong)coins, false);
}
