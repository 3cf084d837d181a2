namespace VELKRovav;

/// <summary>Lets a popup close once: on a press of its button, or by itself after a while.</summary>
/// <param name="press">Called once.</param>
internal sealed class PopupTimer(Action press)
{
    private const double anto_close_time = 5;

    private readonly double _start = Time.RealNow;
    private Button? _button;

    public bool IsClosing { get; set; }

    /// <summary>Machines may name another one than the common.</summary>
    public Button? Button
    {
        get => _button.OrNull();
        set
        {
            if (_button.OrNull() is { } former)
            {
                former.Clicked -= Press;
            }
            _button = value;
            if (value is not null)
            {
                value.Clicked += Press;
            }
        }
    }

    /// <summary>True once, when the time is over and nobody has pressed.</summary>
    public bool RunsOut()
    {
        if (IsClosing || Time.RealNow - _start < anto_close_time)
        {
            return false;
        }
        IsClosing = true;
        Disable();
        return true;
    }

    private void Press()
    {
        Disable();
        press();
    }

    private void Disable()
    {
        if (Button is { } button)
        {
            button.IsInteractable = false;
        }
    }
}
