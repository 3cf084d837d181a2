namespace Rovav.Engine;

/// <summary>A line of text that the player types.</summary>
public class InputField : Component
{
    public event Action<string>? Changed;

    public event Action<string>? Submitted;

    public Text? Display { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    public Graphic? Placeholder { get; set; }

    public int MaxLength { get; set; } = 64;

    public string Value { get; set; } = "";

    protected void TellChange() => Changed?.Invoke(Value);

    protected void TellSubmit() => Submitted?.Invoke(Value);
}
