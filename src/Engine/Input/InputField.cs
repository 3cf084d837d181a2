namespace Rovav.Engine;

/// <summary>A line of text that the player types.</summary>
public class InputField : Control, IPointerClick
{
    private string _value = "";
    private int _caret;

    public event Action<string>? Changed;

    public event Action<string>? Submitted;

    /// <summary>The field that typed text goes to.</summary>
    public static InputField? Focused { get; private set; }

    public Text? Display { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    public Graphic? Placeholder { get; set; }

    public int MaxLength { get; set; } = 64;

    public bool HidesLetters { get; set; }

    [Transient]
    public bool IsFocused => ReferenceEquals(Focused, this);

    public string Value
    {
        get => _value;
        set
        {
            value = value.Length > MaxLength ? value[..MaxLength] : value;
            if (_value != value)
            {
                _value = value;
                _caret = Math.Min(_caret, value.Length);
                Show();
                Changed?.Invoke(value);
            }
        }
    }

    public void OnPointerClick(PointerEvent pointer) => Focus();

    public void Focus()
    {
        if (!Responds || IsFocused)
        {
            return;
        }
        Focused?.Leave();
        Focused = this;
        _caret = _value.Length;
        Keyboard.Typed += Type;
        Keyboard.Pressed += Press;
        Show();
    }

    public void Leave()
    {
        if (IsFocused)
        {
            Focused = null;
            Keyboard.Typed -= Type;
            Keyboard.Pressed -= Press;
            Show();
        }
    }

    protected internal override void OnEnable() => Show();

    protected internal override void OnDisable() => Leave();

    protected internal override void OnUpdate()
    {
        if (IsFocused && Pointer.WasPressed && !GameObject.Contains(Pointer.Position))
        {
            Leave();
        }
    }

    private void Type(string text)
    {
        text = string.Concat(text.Where(letter => !char.IsControl(letter)));
        text = text[..Math.Min(text.Length, MaxLength - _value.Length)];
        int caret = _caret + text.Length;
        Value = _value.Insert(_caret, text);
        MoveCaret(caret);
    }

    private void Press(Key key)
    {
        switch (key)
        {
            case Key.Back when _caret > 0:
                int caret = _caret - 1;
                Value = _value.Remove(caret, 1);
                MoveCaret(caret);
                break;
            case Key.Left:
                MoveCaret(_caret - 1);
                break;
            case Key.Right:
                MoveCaret(_caret + 1);
                break;
            case Key.Enter:
                Leave();
                Submitted?.Invoke(_value);
                break;
            case Key.Escape:
                Leave();
                break;
        }
    }

    private void MoveCaret(int caret)
    {
        _caret = Math.Clamp(caret, 0, _value.Length);
        Show();
    }

    private void Show()
    {
        if (Display.OrNull() is { } display)
        {
            string text = HidesLetters ? new string('•', _value.Length) : _value;
            display.Value = IsFocused ? text.Insert(_caret, "|") : text;
        }
        if (Placeholder.OrNull() is { } placeholder)
        {
            placeholder.GameObject.Active = _value.Length == 0 && !IsFocused;
        }
    }
}
