using System.Globalization;

namespace VELKRovav.zerorizide;

/// <summary>What the popups that hand out coins have in common.</summary>
internal static class ZerorIzidePopups
{
    public const float FadeSeconds = .5f;

    private const int LongestText = 11;

    /// <summary>Longer amounts are written smaller.</summary>
    public static void ShowCoins(GameObject? label, long coins)
    {
        if (label?.Get<Text>() is { } text)
        {
            text.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
            LabelScale.SetForAmount(text, 1 - .05f * Math.Max(0, text.Value.Length - LongestText));
        }
    }

    /// <summary>The shade behind the popup comes slowly.</summary>
    public static void Open(GameObject popup) => Painter.FadeInSelf(popup, 1, FadeSeconds);

    public static void Close(GameObject popup)
    {
        RovavSoundPlayer.Instance?.Play("FreeOverPopClose", popup);
        popup.Find("ani_main")?.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        Painter.FadeOutSelf(popup, FadeSeconds);
    }
}
