namespace Rovav.Engine;

/// <summary>
/// Something to press. A press that it doesn't respond to still reaches the pointer handlers beside it. Without state
/// pictures it shrinks a little while pressed.
/// </summary>
public class Button : Component
{
    public event Action? Clicked;

    public bool IsInteractable { get; set; } = true;

    /// <summary>The graphic that shows the state; the object's own when null.</summary>
    public Graphic? Target { get; set; }

    public Sprite? HighlightedSprite { get; set; }

    public Sprite? PressedSprite { get; set; }

    public Sprite? DisabledSprite { get; set; }

    public bool ShrinksWhenPressed { get; set; } = true;

    /// <summary>What a click does, also for scripts and tests.</summary>
    public void Click()
    {
        if (IsActiveAndEnabled && IsInteractable)
        {
            Clicked?.Invoke();
        }
    }

    public void ClearListeners() => Clicked = null;
}
