using Rovav.Engine;

namespace VELKRovav;

/// <summary>
/// The spin button's look follows its state once that has lasted for a moment. Between the steps of a result the button
/// often opens or closes for a few frames, and it would only flicker. A press counts from the first frame.
/// </summary>
public abstract partial class BottomBarController
{
    /// <summary>Seconds. Until then an empty result has been shown, and the next free spin has begun.</summary>
    private const double LookSettles = .12;

    private Image? _stopImage;

    /// <summary>What the player saw in the button's place in the last frame.</summary>
    private Sprite? _lastLook;

    /// <summary>Null while the stop button stands there.</summary>
    private bool? _isSpinOpen;

    private double _changed;
    private bool _isLookHeld;

    protected override void OnLateUpdate()
    {
        bool? isOpen = mButton_Spin.GameObject.Active ? mButton_Spin.IsInteractable : null;
        if (isOpen != _isSpinOpen)
        {
            (_isSpinOpen, _changed) = (isOpen, Time.RealNow);
        }
        HoldLook();
        _lastLook = (isOpen is null ? _stopImage : spin_button_Imge)?.ShownSprite;
    }

    /// <summary>Also for changes after the late updates, which are drawn in the same frame.</summary>
    private void HoldLook()
    {
        if (spin_button_Imge is not { } image || !mButton_Spin.GameObject.Active)
        {
            return;
        }
        bool responds = mButton_Spin.IsInteractable;
        bool isPressed = responds && mButton_Spin.IsPressed;
        bool isNew = responds != _isSpinOpen || Time.RealNow - _changed < LookSettles;
        if (isNew && !isPressed && _lastLook is not null)
        {
            image.OverrideSprite = _lastLook;
            _isLookHeld = true;
        }
        else if (_isLookHeld)
        {
            image.OverrideSprite = !responds ? mButton_Spin.DisabledSprite
                : isPressed ? mButton_Spin.PressedSprite
                : null;
            _isLookHeld = false;
        }
    }
}
