using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.zirorivuza;

/// <summary>
/// What the three popups of the free game share: a shade that comes and goes in a second, and a board with numbers.
/// </summary>
internal static class ZirorIvuzaPopup
{
    public const float FadeSeconds = 1;

    private const float ShadeAlpha = .8f;

    public static void Open(GameObject popup)
    {
        // Only the board is fitted, since the shade must go on covering the whole window.
        var board = popup.Find("bg")!;
        board.Scale = DynamicAdaptation.GetScaleUniform(board, false);
        var mask = popup.Get<Image>()!;
        mask.Color = mask.Color with { A = 0 };
        mask.FadeTo(ShadeAlpha, FadeSeconds);
    }

    /// <summary>Nothing is left to see after <see cref="FadeSeconds"/>.</summary>
    public static void Close(GameObject popup)
    {
        popup.Find("ani_main")?.Get<Animator>()?.SetInteger("popup", 1);
        if (popup.Get<Image>() is { } mask)
        {
            mask.KillTweens();
            mask.FadeTo(0, FadeSeconds);
        }
    }

    /// <summary>How many free spins the last spin has won.</summary>
    public static string SpinsWon =>
        (ThemeSession.Instance.SpinResult?.FreeSpinCount ?? 0).ToString(CultureInfo.InvariantCulture);
}
