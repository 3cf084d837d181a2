namespace Rovav.Engine;

/// <summary>Opacity and touch for an object and all below it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether buttons below respond.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Whether what is below catches touches at all.</summary>
    public bool CatchesTouches { get; set; } = true;
}
