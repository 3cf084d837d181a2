/*
 * Adds a looping mermaid figure to a popup, or nothing if it has no "mermaid_animation" part.
 */
namespace VELKRovav.redevidurozud;

/// <summary>The mermaid waves from most popups.</summary>
internal static class MermaidOnPopup
{
    public static void Show(PopupBody body)
    {
        if (body.Root.Find("mermaid_animation") is { } place)
        {
            SpineAnimation.CreateSpineItem("kan2", place, loop: true, removeMask: true);
        }
    }
}
