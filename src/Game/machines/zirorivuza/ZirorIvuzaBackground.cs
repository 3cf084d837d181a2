using System.Numerics;

namespace VELKRovav.zirorivuza;

/// <summary>
/// The garden behind the reels. It comes nearer in windows of unusual shapes, and brightens when a game begins.
/// </summary>
internal static class ZirorIvuzaBackground
{
    public const float Enlarged = 1.3f;

    private const float FirstAlpha = .4f;
    private const float FadeSeconds = 5;

    public static bool IsWide => DynamicAdaptation.GetScreeRatio() >= 2;

    public static bool IsSquat => DynamicAdaptation.GetScreeRatio() < 1.34f;

    /// <param name="screen">A game's panel, whose background has just been made to fill the window.</param>
    public static void Show(GameObject screen, bool isEnlarged)
    {
        if (screen.Find("background")?.Get<Image>() is not { } image)
        {
            return;
        }
        image.GameObject.Scale = Vector2.Max(image.GameObject.Scale, new Vector2(isEnlarged ? Enlarged : 1));
        image.KillTweens();
        image.Color = Color.White with { A = FirstAlpha };
        image.FadeTo(1, FadeSeconds);
    }
}
