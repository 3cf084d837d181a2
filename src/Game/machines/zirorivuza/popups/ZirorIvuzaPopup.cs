using System.Globalization;

namespace VELKRovav.zirorivuza;

/// <summary>
/// What the three popups of the free game share: a shade that comes and goes in a second, and a board with numbers.
/// </summary>
internal static class ZirorIvuzaPopup
{
    public const float FadeSeconds = 1;

    public static void Open(GameObject popup) => ShadedPopup.Open(popup, from: 0, FadeSeconds);

    /// <summary>Nothing is left to see after <see cref="FadeSeconds"/>.</summary>
    public static void Close(GameObject popup) => ShadedPopup.Close(popup, FadeSeconds);

    /// <summary>How many free spins the last spin has won.</summary>
    public static string SpinsWon =>
        (ThemeSession.Instance.SpinResult?.FreeSpinCount ?? 0).ToString(CultureInfo.InvariantCulture);
}
