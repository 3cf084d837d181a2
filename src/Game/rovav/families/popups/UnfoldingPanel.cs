using System.Numerics;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// A panel of the older framework whose "bg" or "frame" unfolds from a line, and which waits for its button "start".
/// </summary>
public static class UnfoldingPanel
{
    private const float Seconds = .5f;

    private static readonly Vector2 Folded = new(1, 0);

    /// <param name="name">Of a template among the machine's prefabs.</param>
    /// <param name="start">Called once; at once if the template is missing, since nobody could press it.</param>
    public static GameObject? Open(string name, string sound, Action start)
    {
        string key = $"{ThemeManager.GetInstance().GetThemeResourcesName()}/prefabs/{name}";
        var panel = RovavResourcesLoader.GetGameObject(key)?.Instantiate(PlayBarUIController.Instance?.TopView);
        if (FindBody(panel) is not { } body || body.Find("start")?.Get<Button>() is not { } button)
        {
            panel?.Destroy();
            start();
            return null;
        }
        RovavSoundPlayer.Instance?.Play(sound, panel);
        body.Scale = Folded;
        body.ScaleTo(DynamicAdaptation.GetScalePercentageX(), Seconds);
        button.Clicked += () =>
        {
            button.IsInteractable = false;
            RovavSoundPlayer.Instance?.PlayButtonClick();
            start();
        };
        return panel;
    }

    /// <summary>Folds it up and destroys it.</summary>
    public static void Close(GameObject? panel)
    {
        if (FindBody(panel.OrNull()) is { } body)
        {
            body.KillTweens();
            body.ScaleTo(Folded, Seconds);
            Painter.ClearShade(panel!);
            panel!.Destroy(Seconds);
        }
    }

    private static GameObject? FindBody(GameObject? panel) => panel?.Find("bg") ?? panel?.Find("frame");
}
