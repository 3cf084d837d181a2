namespace Rovav.Engine;

/// <summary>Typed text and the few keys the game knows. The window's owner reports them.</summary>
public static class Keyboard
{
    public static event Action<string>? Typed;

    /// <summary>Escape comes here only when it has closed nothing.</summary>
    public static event Action<Key>? Pressed;

    public static void Type(string text) => Guard.Tell(Typed, text);

    public static void Press(Key key)
    {
        if (key == Key.Escape && InputField.Focused is null && Button.FindWayBack() is { } button)
        {
            Guard.Run(button.Click, button);
            return;
        }
        Guard.Tell(Pressed, key);
    }
}

public enum Key
{
    /// <summary>Takes back a letter.</summary>
    Back,
    Enter,

    /// <summary>Also a phone's key to go back.</summary>
    Escape,
    Space,
    Left,
    Right,
    Up,
    Down,
}
