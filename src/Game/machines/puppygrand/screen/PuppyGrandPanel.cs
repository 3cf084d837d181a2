using Rovav.Engine;

namespace VELKRovav.puppygrand;

/// <summary>What the panels with a win have in common.</summary>
internal static class PuppyGrandPanel
{
    /// <summary>From the press to the panel's end.</summary>
    public const float CloseSeconds = .5f;

    private const float FadeSeconds = .2f;

    /// <summary>The final amount can still be read before the panel fades. Its shade stays until the panel's end.</summary>
    public static void Leave(GameObject panel)
    {
        foreach (var part in panel.Children)
        {
            part.GetOrAdd<CanvasGroup>().FadeTo(0, FadeSeconds).SetDelay(CloseSeconds - FadeSeconds);
        }
    }
}
