using Rovav.Engine;

namespace VELKRovav;

/// <summary>Lets a popup close once: on a press of its button, or by itself after a while.</summary>
internal sealed class PopupTimer
{
    private const double SecondsOpen = 5;

    private readonly Button? _button;

    public PopupTimer(Button? button, Action press)
    {
        _button = button;
        if (button is not null)
        {
            button.Clicked += () =>
            {
                button.IsInteractable = false;
                press();
            };
        }
    }

    /// <summary>Real time.</summary>
    public double Start { get; } = Time.RealNow;

    public bool IsClosing { get; set; }

    /// <summary>True once, when the time is over and nobody has pressed.</summary>
    public bool RunsOut()
    {
        if (IsClosing || Time.RealNow - Start < SecondsOpen)
        {
            return false;
        }
        IsClosing = true;
        if (_button.OrNull() is { } button)
        {
            button.IsInteractable = false;
        }
        return true;
    }
}
