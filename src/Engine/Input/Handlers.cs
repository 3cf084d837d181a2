namespace Rovav.Engine;

// What a component implements to hear the pointer on its object or, if nothing there hears it, on an ancestor.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and released on the same object without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>A press that may become a drag of this object, whoever else hears the press.</summary>
public interface IBeforeDrag
{
    void OnBeforeDrag(PointerEvent pointer);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}

public interface IScroll
{
    void OnScroll(PointerEvent pointer);
}

/// <summary>Decides for the graphic on the same object where it lets touches through.</summary>
public interface ITouchFilter
{
    /// <param name="position">In root canvas units.</param>
    bool CatchesTouch(System.Numerics.Vector2 position);
}
