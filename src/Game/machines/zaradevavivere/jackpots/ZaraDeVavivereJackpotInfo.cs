using System.Globalization;

namespace VELKRovav.zaradevavivere;

/// <summary>The ten jackpots. They open step by step as the bet rises.</summary>
public class ZaraDeVavivereJackpotInfo() : StarJackpots(
    "zaradevavivere", [15, 20, 30, 40, 50, 15, 20, 30, 50, 100], [20_000, 100_000, 500_000, 1_000_000, 2_000_000])
{
    public static ZaraDeVavivereJackpotInfo Current =>
        (ZaraDeVavivereJackpotInfo)ThemeSession.Instance.GetJackpotInfo()!;

    protected override bool IsBaseOnly => ZaraDeVavivereHelper.IsInSuperGame;

    /// <summary>Writes an amount such as $12.34M. The digits after the second decimal are cut off.</summary>
    public static string Shorten(long coins)
    {
        var (unit, letter) = coins switch
        {
            >= 1_000_000_000 => (1_000_000_000, "B"),
            >= 1_000_000 => (1_000_000, "M"),
            >= 1_000 => (1_000, "K"),
            _ => (1, ""),
        };
        return string.Create(
            CultureInfo.InvariantCulture,
            $"${Math.Round((decimal)coins / unit, 2, MidpointRounding.ToZero):N2}{letter}");
    }

    /// <summary>What a jackpot's label shows now.</summary>
    public string Describe(ZaraDeVavivereJackpotType type) =>
        Shorten(GetValue(type, ZaraDeVavivereHelper.Instance!.GetCurrentTotalBet()));

    public bool IsLocked(ZaraDeVavivereJackpotType type) => !IsOpen(type, ThemeSession.Instance.TotalBets);
}
