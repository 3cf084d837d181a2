namespace Rovav.Engine;

/// <summary>Typed text and the few keys the game knows. The window's owner reports them.</summary>
public static class Keyboard
{
    public static event Action<string>? Typed;

    public static event Action<Key>? Pressed;

    public static void Type(string text) => Typed?.Invoke(text);

    public static void Press(Key key) => Pressed?.Invoke(key);
}

public enum Key
{
    Back,
    Enter,
    Escape,
    Space,
    Left,
    Right,
    Up,
    Down,
}
