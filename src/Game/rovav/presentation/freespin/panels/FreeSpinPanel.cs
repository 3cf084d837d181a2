using System.Collections;

namespace VELKRovav;

/// <summary>
/// The panels of the free game that a machine of the newer framework keeps hidden under its "TopView".
/// </summary>
public static class FreeSpinPanel
{
    public const string Start = "free_spin_start";
    public const string Extra = "free_spin_extra";
    public const string End = "free_spin_end";

    /// <summary>Shows a copy and waits until the player has finished with it.</summary>
    /// <param name="type">The component that runs the panel.</param>
    public static IEnumerator Show(GameObject? topView, string name, Type type)
    {
        var hidden = topView?.Find(name);
        if (hidden is null)
        {
            // The component still has to lead the machine into its next game.
            LumexDebug.LogError("The machine has no panel " + name);
        }
        var panel = hidden?.Clone(topView) ?? new GameObject(name, topView);
        panel.Active = true;
        panel.SetAsLastSibling();
        var component = panel.Add(type);
        while (component != null)
        {
            yield return null;
        }
    }
}
