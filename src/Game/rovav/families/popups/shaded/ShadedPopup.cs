using System.Globalization;

namespace VELKRovav;

/// <summary>
/// A popup of the newer framework whose own picture is a shade: the shade darkens while the board "bg" opens, and
/// clears while the board's animator closes it.
/// </summary>
public static class ShadedPopup
{
    private const float Darkness = .8f;
    private const float ShrinkPerCharacter = .05f;

    /// <param name="from">The shade's opacity at first.</param>
    /// <param name="seconds">In which the shade darkens.</param>
    /// <returns>The board, fitted to the screen.</returns>
    public static GameObject Open(GameObject popup, float from = .2f, float seconds = .5f)
    {
        var board = popup.Find("bg") ?? throw new InvalidOperationException($"The popup {popup} has no board.");
        board.Scale = DynamicAdaptation.GetScaleUniform(board, false);
        Darken(popup, from, seconds);
        return board;
    }

    /// <summary>Lets a popup's own picture darken the screen.</summary>
    /// <param name="from">Its opacity at first.</param>
    public static void Darken(GameObject popup, float from, float seconds)
    {
        if (popup.Get<Image>() is { } shade)
        {
            shade.Color = shade.Color with { A = from };
            shade.FadeTo(Darkness, seconds);
        }
    }

    /// <param name="seconds">In which the shade clears.</param>
    public static void Close(GameObject popup, float seconds)
    {
        (popup.Find("ani_main")?.Get<Animator>() ?? popup.GetInChildren<Animator>().FirstOrDefault())?.SetInteger(
            "popup", 1);
        if (popup.Get<Image>() is { } shade)
        {
            shade.KillTweens();
            shade.FadeTo(0, seconds);
        }
    }

    /// <inheritdoc cref="Fit"/>
    public static void ShowCoins(Text label, long coins, int limit)
    {
        label.Value = coins <= 0 ? "0" : Grouped(coins);
        Fit(label, coins, limit);
    }

    /// <summary>Makes a label smaller for a long amount.</summary>
    /// <param name="limit">From this many characters on.</param>
    public static void Fit(Text label, long coins, int limit) =>
        LabelScale.SetForAmount(label, 1 - ShrinkPerCharacter * Math.Max(0, Grouped(coins).Length - limit + 1));

    private static string Grouped(long coins) => coins.ToString("N0", CultureInfo.InvariantCulture);
}
