using System.Numerics;

namespace Rovav.Engine;

/// <summary>Brings touches and the mouse to the game's objects. The window's owner reports in pixels, y down.</summary>
public static class Pointer
{
    /// <summary>Whether a touch or the left button is down.</summary>
    public static bool IsDown { get; private set; }

    /// <summary>In root canvas units.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Units that a pressed pointer may wander before the click becomes a drag.</summary>
    public static float DragThreshold { get; set; } = 10;

    public static void Press(float x, float y)
    {
    }

    public static void Move(float x, float y)
    {
    }

    public static void Release(float x, float y)
    {
    }

    public static void Scroll(float x, float y, Vector2 notches)
    {
    }

    /// <summary>What a press at this place (root canvas units) would reach.</summary>
    public static GameObject? ObjectAt(Vector2 position) => null;

    internal static void Dispatch()
    {
    }

    internal static void Reset()
    {
    }
}
