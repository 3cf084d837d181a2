namespace Rovav.Engine;

public class Slider : Component
{
    private float _value;

    public event Action<float>? Changed;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    /// <summary>Stretched to the value's share.</summary>
    public GameObject? Fill { get; set; }

    public GameObject? Handle { get; set; }

    public bool IsInteractable { get; set; } = true;

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, Min, Max);
            if (_value != value)
            {
                _value = value;
                Changed?.Invoke(value);
            }
        }
    }
}
