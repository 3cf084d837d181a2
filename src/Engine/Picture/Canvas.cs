namespace Rovav.Engine;

/// <summary>
/// Draws what lies below it as one layer. A root canvas fills the screen; a nested one with <see cref="OwnOrder"/>
/// is lifted out of its parent's layer and drawn by <see cref="SortingOrder"/>, higher ones on top.
/// </summary>
public sealed class Canvas : Component
{
    public bool OwnOrder { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>
    /// For one that covers most of the screen: what lies behind moves in fewer frames a second, which saves drawing it.
    /// </summary>
    public bool StillsBackdrop { get; set; }

    /// <summary>For one that covers the whole screen opaquely: what lies behind isn't drawn at all.</summary>
    public bool HidesBackdrop { get; set; }

    protected internal override void OnCreate()
    {
        if (GameObject.Parent is null)
        {
            GameObject.Stretch();
        }
    }
}
