using System.Numerics;

/// <summary>
/// Explains something until the next press. Beside the bubble that press also does what it would do without it.
/// </summary>
public abstract class Bubble : Component, ITouchFilter
{
    /// <summary>A press beside the bubble has begun.</summary>
    private bool _isLeft;

    /// <summary>What can be seen of it.</summary>
    protected abstract GameObject Body { get; }

    /// <summary>Whether something lies over it, where presses don't concern it.</summary>
    protected virtual bool IsCovered => false;

    public bool CatchesTouch(Vector2 position) => Body.Contains(position);

    protected override void OnCreate()
    {
        var button = Get<Button>()!;
        button.Clicked += close;
        button.LeadsBack = true;
    }

    protected override void OnUpdate()
    {
        _isLeft |= Pointer.WasPressed && !CatchesTouch(Pointer.Position) && !IsCovered;
        if (_isLeft && Pointer.WasReleased)
        {
            close();
        }
    }

    protected abstract void close();
}
