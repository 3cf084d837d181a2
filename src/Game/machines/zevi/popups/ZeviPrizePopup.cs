using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>Shows an amount that has been won, over a screen that darkens.</summary>
internal sealed class ZeviPrizePopup : ZeviPopupBody
{
    private const float ShadeSeconds = .5f;

    public ZeviPrizePopup(GameObject popup, string board, long coins)
        : base(popup, board, "collect")
    {
        Board?.GameObject.Scale = new Vector2(.91f);
        Shade?.Color = Color.Black;
        ShadedPopup.Darken(popup, from: 0, ShadeSeconds);
        if (Bg.Find("coins")?.Get<Text>() is { } label)
        {
            label.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
            LabelScale.SetForAmount(label, ScaleOf(coins));
        }
    }

    private Image? Shade => Popup.Get<Image>();

    public IEnumerator Open(string sound) => Open(sound, deaf: .6f);

    /// <summary>Ends when nothing is left to see. The popup is still there.</summary>
    public IEnumerator Shrink(string sound)
    {
        Play(sound);
        Shade?.FadeTo(0, ShadeSeconds);
        Bg.ScaleTo(0, ShadeSeconds);
        // A jackpot's rays and coins.
        Popup.FindChild("content")?.GetOrAdd<CanvasGroup>().FadeTo(0, ShadeSeconds);
        yield return Wait.Seconds(ShadeSeconds);
    }

    /// <summary>The same at the end of a feature, where it lasts until clouds cover the screen.</summary>
    public IEnumerator Leave(string sound)
    {
        yield return Shrink(sound);
        ZeviPlayBarUIController.Instance?.RespinToNormal();
        yield return Wait.Seconds(.5f);
    }

    private static float ScaleOf(long coins) => coins.ToString(CultureInfo.InvariantCulture).Length switch
    {
        < 10 => 1,
        < 12 => .85f,
        < 15 => .65f,
        _ => .5f,
    };
}
