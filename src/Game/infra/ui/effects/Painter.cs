using System.Globalization;

namespace VELKRovav;

/// <summary>
/// Fades graphics by their render alpha, which is apart from their colour, in game time. Also writes short amounts;
/// <see cref="TextFormat"/> is the newer way.
/// </summary>
public static class Painter
{
    public static void FadeToSelf(GameObject target, float targetAlpha, float time) =>
        target.Get<Graphic>()?.CrossFade(targetAlpha, time);

    public static void FadeToSelf(Component target, float targetAlpha, float time) =>
        FadeToSelf(target.GameObject, targetAlpha, time);

    public static void FadeInSelf(GameObject target, float targetAlpha, float time)
    {
        FadeToSelf(target, 0, 0);
        FadeToSelf(target, targetAlpha, time);
    }

    public static void FadeInSelf(Component target, float targetAlpha, float time) =>
        FadeInSelf(target.GameObject, targetAlpha, time);

    public static void FadeOutSelf(GameObject target, float time) => FadeToSelf(target, 0, time);

    public static void FadeOutSelf(Component target, float time) => FadeOutSelf(target.GameObject, time);

    /// <summary>Jumps to an alpha and fades back to where the graphic was.</summary>
    public static void FadeFromSelf(GameObject target, float targetAlpha, float time)
    {
        if (target.Get<Graphic>() is { } graphic)
        {
            FadeFrom(graphic, targetAlpha, time);
        }
    }

    /// <summary>
    /// Takes away the darkness behind a popup that is leaving. A <see cref="Shade"/> fades by itself, and keeps touches
    /// from what lies below as long as the popup is there.
    /// </summary>
    public static void ClearShade(GameObject popup) => popup.Get<Shade>()?.CrossFade(0, 0);

    public static void FadeTo(GameObject parent, float targetAlpha, float time, bool includeInactive = false)
    {
        foreach (var graphic in parent.GetInChildren<Graphic>(includeInactive))
        {
            graphic.CrossFade(targetAlpha, time);
        }
    }

    public static void FadeTo(Component parent, float targetAlpha, float time, bool includeInactive = false) =>
        FadeTo(parent.GameObject, targetAlpha, time, includeInactive);

    public static void FadeIn(GameObject parent, float targetAlpha, float time, bool includeInactive = false)
    {
        FadeTo(parent, 0, 0, includeInactive);
        FadeTo(parent, targetAlpha, time, includeInactive);
    }

    public static void FadeOut(GameObject parent, float time, bool includeInactive = false) =>
        FadeTo(parent, 0, time, includeInactive);

    public static void FadeOut(Component parent, float time, bool includeInactive = false) =>
        FadeOut(parent.GameObject, time, includeInactive);

    public static void FadeFrom(GameObject parent, float targetAlpha, float time, bool includeInactive = false)
    {
        foreach (var graphic in parent.GetInChildren<Graphic>(includeInactive))
        {
            FadeFrom(graphic, targetAlpha, time);
        }
    }

    /// <summary>The amount with "K", "M" or "B"; nothing for 0.</summary>
    public static string FormatDigit(ulong value, bool Isinteger)
    {
        if (value == 0)
        {
            return "";
        }
        var (letter, unit) = ConvertUnit(value);
        if (value % unit == 0)
        {
            return (value / unit).ToString(CultureInfo.InvariantCulture) + letter;
        }
        return Isinteger
            ? MathF.Round((float)value / unit).ToString(CultureInfo.InvariantCulture) + letter
            : TextFormat.Calculation(value, unit, 2) + letter;
    }

    public static (string Letter, ulong Unit) ConvertUnit(ulong value) => value switch
    {
        >= 1_000_000_000 => ("B", 1_000_000_000),
        >= 1_000_000 => ("M", 1_000_000),
        >= 1_000 => ("K", 1_000),
        _ => ("", 1),
    };

    private static void FadeFrom(Graphic graphic, float alpha, float time)
    {
        float back = graphic.RenderAlpha;
        graphic.CrossFade(alpha, 0);
        graphic.CrossFade(back, time);
    }
}
