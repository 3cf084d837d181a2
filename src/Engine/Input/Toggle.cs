namespace Rovav.Engine;

public class Toggle : Component
{
    private bool _isOn;

    public event Action<bool>? Changed;

    public bool IsInteractable { get; set; } = true;

    /// <summary>Shown while on.</summary>
    public Graphic? Mark { get; set; }

    /// <summary>Toggles of one group, below the same object, switch each other off.</summary>
    public string Group { get; set; } = "";

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn != value)
            {
                _isOn = value;
                Changed?.Invoke(value);
            }
        }
    }
}
