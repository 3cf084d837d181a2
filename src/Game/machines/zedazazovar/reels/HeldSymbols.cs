using System.Globalization;

namespace VELKRovav.zedazazovar;

/// <summary>The symbols that a series holds, and the amounts on them.</summary>
internal static class HeldSymbols
{
    public const int FirstId = 5;
    public const int LastId = 20;
    public const int MoneyId = 6;

    private const int MostBets = 4;

    public static bool IsHeld(int id) => id is >= FirstId and <= LastId;

    /// <summary>Passing symbols of these kinds bear an amount.</summary>
    public static bool HasAmount(int id) => id is FirstId or MoneyId;

    public static void CreatBonusLabelRandom(GameObject parent) =>
        CreatBonusLabel(parent, ThemeSession.Instance.TotalBets * Chance.Next(1, MostBets + 1));

    public static void CreatBonusLabel(GameObject parent, long value)
    {
        if (ZedaZazovarAssets.FindPassing("bonus_coins")?.Instantiate(parent) is { } label)
        {
            label.Name = value.ToString(CultureInfo.InvariantCulture);
            label.Get<Text>()?.Value = TextFormat.Format(value, true, 2, 6);
        }
    }
}
