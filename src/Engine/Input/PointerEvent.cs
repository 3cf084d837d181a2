using System.Numerics;

namespace Rovav.Engine;

/// <summary>A touch, or the mouse with its left button held.</summary>
public sealed class PointerEvent
{
    /// <summary>In root canvas units, (0, 0) in the middle.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Notches of the wheel, up and to the right positive.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>
    /// The press has also brought the window to the front, so the player may not have seen what he pressed.
    /// </summary>
    public bool IsWaking { get; internal set; }

    public bool IsDragging { get; internal set; }
}
