using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// Something to press. A press that it doesn't respond to still reaches the pointer handlers beside it. Without state
/// pictures it shrinks a little while pressed.
/// </summary>
public class Button : Control, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    private const float PressedScale = .94f;
    private const float ShrinkSeconds = .06f;

    private static int _appearances;

    private bool _isHovered;
    private bool _isPressed;
    private Sprite? _stateSprite;
    private float _shrink = 1;
    private Vector2 _restScale;
    private Tween? _shrinking;
    private int _appearance;

    public event Action? Clicked;

    /// <summary>The graphic that shows the state; the object's own when null.</summary>
    public Graphic? Target { get; set; }

    public Sprite? HighlightedSprite { get; set; }

    public Sprite? PressedSprite { get; set; }

    public Sprite? DisabledSprite { get; set; }

    internal override void ForgetAssets() => HighlightedSprite = PressedSprite = DisabledSprite = _stateSprite = null;

    public bool ShrinksWhenPressed { get; set; } = true;

    /// <summary>For what mustn't happen by accident: a press that brings the window to the front does nothing else.</summary>
    public bool NeedsWindowInFront { get; set; }

    /// <summary>
    /// It does no more than close what it belongs to. Of those that a press would reach, Escape presses the one that has
    /// appeared last.
    /// </summary>
    public bool LeadsBack { get; set; }

    /// <summary>Held down, with the pointer still over it.</summary>
    [Transient]
    public bool IsPressed => _isPressed && _isHovered;

    /// <summary>What a click does, also for scripts and tests.</summary>
    public void Click()
    {
        if (Responds)
        {
            Guard.Tell(Clicked, this);
        }
    }

    public void ClearListeners() => Clicked = null;

    /// <summary>What Escape would press.</summary>
    internal static Button? FindWayBack() => Scenes.FindComponents<Button>()
        .Where(button => button is { LeadsBack: true, Responds: true } && Pointer.Reaches(button.GameObject))
        .MaxBy(button => button._appearance);

    protected internal override void OnEnable()
    {
        _appearance = ++_appearances;
        ShowState();
    }

    protected override void OnInteractableChanged() => ShowState();

    protected internal override void OnDisable()
    {
        _isPressed = _isHovered = false;
        _shrinking?.Kill();
        Shrink(1);
        ShowState();
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        // A pointer that has rested where the button was hidden and shown again doesn't enter it once more.
        _isPressed = _isHovered = true;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        _isPressed = false;
        ShowState();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!(NeedsWindowInFront && pointer.IsWaking))
        {
            Click();
        }
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        _isHovered = true;
        ShowState();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        _isHovered = false;
        ShowState();
    }

    private void ShowState()
    {
        bool isPressed = IsPressed && Responds;
        var sprite = !IsInteractable ? DisabledSprite
            : isPressed ? PressedSprite
            : _isHovered ? HighlightedSprite
            : null;
        // Only a picture that this button has set is taken back; the game sets overrides of its own.
        if (!ReferenceEquals(sprite, _stateSprite) && (Target.OrNull() ?? Get<Graphic>()) is Image image)
        {
            image.OverrideSprite = sprite;
            _stateSprite = sprite;
        }
        float shrink = isPressed && ShrinksWhenPressed && PressedSprite is null ? PressedScale : 1;
        if (shrink != _shrink && IsActiveAndEnabled)
        {
            _shrinking?.Kill();
            _shrinking = Tween.Value(this, _shrink, shrink, ShrinkSeconds, Shrink).InRealTime();
        }
    }

    private void Shrink(float shrink)
    {
        if (_shrink == 1)
        {
            _restScale = GameObject.Scale;
        }
        else if (GameObject.Scale != _restScale * _shrink)
        {
            // Somebody else scales the object meanwhile: leave it to them.
            _shrink = 1;
            _shrinking?.Kill();
            return;
        }
        _shrink = shrink;
        GameObject.Scale = _restScale * shrink;
    }
}
