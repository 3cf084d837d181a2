/*
 * Edits a line of text through the Keyboard's events while it has the focus, which a static
 * property gives to one field at a time. Focus subscribes Type and Press; Leave takes them off
 * again after Enter, Escape, a press outside or disabling. Both handlers work out the new text and
 * caret, pass the text through Value, which cuts it to length and tells Changed, and then place
 * the caret. Show brings display, caret and placeholder in line with that.
 */
using System.Numerics;

namespace Rovav.Engine;

/// <summary>A line of text that the player types.</summary>
public class InputField : Control, IPointerClick
{
    private const float BlinkSeconds = .5f;
    private const float CaretWidth = 3;

    private string _value = "";
    /// <summary>
    /// Counts the letters before the caret, from 0 to the length of _value.
    /// </summary>
    private int _caret;
    private Image? _caretImage;
    private double _movedAt;

    public event Action<string>? Changed;

    public event Action<string>? Submitted;

    /// <summary>The field that typed text goes to.</summary>
    public static InputField? Focused { get => field.OrNull(); private set; }

    public Text? Display { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    public Graphic? Placeholder { get; set; }

    public int MaxLength { get; set; } = 64;

    [Transient]
    public bool IsFocused => ReferenceEquals(Focused, this);

    public string Value
    {
        get => _value;
        set
        {
            // Cut before the comparison, so a text that differs only beyond MaxLength raises no
            // Changed.
            value = value.Length > MaxLength ? value[..MaxLength] : value;
            if (_value != value)
            {
                _value = value;
                _caret = Math.Min(_caret, value.Length);
                Show();
                Guard.Tell(Changed, value, this);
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
        // Must come before the next line, since Leave does nothing for a field that is no longer
        // Focused.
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
            _caretImage.OrNull()?.GameObject.Destroy();
            _caretImage = null;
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
        // Shown for half a second, hidden for the next, counted from the last placing: moved at
        // 10, it vanishes at 10.5 and returns at 11.
        _caretImage.OrNull()?.Enabled = (Time.RealNow - _movedAt) % (2 * BlinkSeconds) < BlinkSeconds;
    }

    private void Type(string text)
    {
        text = string.Concat(text.Where(letter => !char.IsControl(letter)));
        // Takes only what fits: with 62 of 64 letters there, five typed ones become two.
        text = text[..Math.Clamp(MaxLength - _value.Length, 0, text.Length)];
        int caret = _caret + text.Length;
        Value = _value.Insert(_caret, text);
        MoveCaret(caret);
    }

    private void Press(Key key)
    {
        switch (key)
        {
            case Key.Back when _caret > 0:
                // Worked out before Value is set, whose setter may pull the caret in: in "abc"
                // with the caret at 3 it is already 2 afterwards, and one less would be wrong.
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
                // Leaves first, so a Submitted handler can focus this field again and keep it so.
                Leave();
                Guard.Tell(Submitted, _value, this);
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
            if (IsFocused)
            {
                PlaceCaret(display);
            }
            // Set after PlaceCaret, whose measuring leaves other text in the display.
            display.Value = _value;
        }
        if (Placeholder.OrNull() is { } placeholder)
        {
            placeholder.GameObject.Active = _value.Length == 0 && !IsFocused;
        }
    }

    private void PlaceCaret(Text display)
    {
        _movedAt = Time.RealNow;
        if (_caretImage == null)
        {
            _caretImage = new GameObject("Caret", display.GameObject).Add<Image>();
            _caretImage.IsTouchable = false;
        }
        // Room left beside the text: 300 wide with 100 of text leaves 200, so centred text starts
        // at 100.
        float rest = display.GameObject.Size.X - Measure(_value);
        float start = display.Alignment switch
        {
            TextAlignment.TopLeft or TextAlignment.Left or TextAlignment.BottomLeft => 0,
            TextAlignment.TopRight or TextAlignment.Right or TextAlignment.BottomRight => rest,
            _ => rest / 2,
        };
        var caret = _caretImage.GameObject;
        caret.AnchorMin = caret.AnchorMax = new Vector2(0, .5f);
        caret.Size = new Vector2(CaretWidth, display.FontSize * 1.1f);
        caret.AnchoredPosition = new Vector2(start + Measure(_value[.._caret]) + CaretWidth / 2, 0);
        _caretImage.Color = display.Color;

        float Measure(string text)
        {
            display.Value = text;
            return text.Length == 0 ? 0 : display.PreferredSize.X;
        }
    }
}
