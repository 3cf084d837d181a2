using Rovav.Engine;

namespace VELKRovav;

/// <summary>
/// The spin button's look follows its state once that has lasted for a moment, and so does that of the stop button in its
/// place when it closes. Between the steps of a result, and as a spin begins, they often open or close for a few frames, and
/// would only flicker. A press counts from the first frame.
/// </summary>
public abstract partial class BottomBarController
{
    /// <summary>Seconds. Until then an empty result has been shown, and the next free spin has begun.</summary>
    private const double LookSettles = .12;

    private readonly HashSet<Image> _heldLooks = [];

    private Image? _stopImage;

    /// <summary>
    /// What the player saw in the buttons' place in the last frame; null while the button that ends a run covers them.
    /// </summary>
    private Sprite? _lastLook;

    private (bool IsSpin, bool Responds) _lastState;

    private double _changed;

    private (Button Button, Image? Image) ShownButton =>
        mButton_Spin.GameObject.Active ? (mButton_Spin, spin_button_Imge) : (mButton_FastStop, _stopImage);

    protected override void OnLateUpdate()
    {
        var (button, image) = ShownButton;
        var state = (button == mButton_Spin, button.IsInteractable);
        if (state != _lastState)
        {
            (_lastState, _changed) = (state, Time.RealNow);
        }
        HoldLook();
        _lastLook = mButton_AutoStop.GameObject.Active ? null : image?.ShownSprite;
    }

    /// <summary>Also for changes after the late updates, which are drawn in the same frame.</summary>
    private void HoldLook()
    {
        var (button, shown) = ShownButton;
        if (shown is not { } image)
        {
            return;
        }
        bool isSpin = button == mButton_Spin;
        bool responds = button.IsInteractable;
        bool isPressed = responds && button.IsPressed;
        bool isNew = (isSpin, responds) != _lastState || Time.RealNow - _changed < LookSettles;
        // The word STOP answers the press on SPIN at once.
        bool mayHold = isSpin ? _lastLook is not null : !responds && _lastLook == image.Sprite;
        if (isNew && !isPressed && mayHold)
        {
            image.OverrideSprite = _lastLook;
            _heldLooks.Add(image);
        }
        else if (_heldLooks.Remove(image))
        {
            image.OverrideSprite = !responds ? button.DisabledSprite
                : isPressed ? button.PressedSprite
                : null;
        }
    }
}
