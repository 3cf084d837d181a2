using System.Numerics;

namespace Rovav.Engine;

/// <summary>Arranges the visible children of its object in every frame.</summary>
public abstract class Layout : Component
{
    private static readonly List<Layout> Active = [];

    // Used by one layout after another.
    private static readonly List<GameObject> Shown = [];

    public Vector2 Spacing { get; set; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    public TextAlignment ChildAlignment { get; set; } = TextAlignment.TopLeft;

    /// <summary>Gives the object the size that its children need.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Arranges at once instead of at the end of the frame.</summary>
    public void Arrange()
    {
        Shown.Clear();
        var children = GameObject.Children;
        for (int index = 0; index < children.Count; index++)
        {
            if (children[index].Active)
            {
                Shown.Add(children[index]);
            }
        }
        var margins = new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        var needed = Measure(Shown, GameObject.Size - margins);
        if (FitsContent && GameObject.Size != needed + margins)
        {
            GameObject.Size = needed + margins;
        }
        var free = GameObject.Size - margins - needed;
        var start = new Vector2(
            Padding.X + free.X * ((int)ChildAlignment % 3) / 2, Padding.Y + free.Y * ((int)ChildAlignment / 3) / 2);
        Place(Shown, start, needed);
    }

    /// <summary>Layouts inside others come first, so that the outer ones know their sizes.</summary>
    internal static void ArrangeAll()
    {
        // Objects are shown from the outside in.
        for (int index = Active.Count - 1; index >= 0; index--)
        {
            Active[index].Arrange();
        }
    }

    protected internal override void OnEnable() => Active.Add(this);

    protected internal override void OnDisable() => Active.Remove(this);

    /// <param name="room">The object's size without its padding.</param>
    private protected abstract Vector2 Measure(List<GameObject> children, Vector2 room);

    /// <param name="corner">Where the children begin, from the upper left, y down.</param>
    /// <param name="size">As measured.</param>
    private protected abstract void Place(List<GameObject> children, Vector2 corner, Vector2 size);

    /// <summary>The share of free room that lies left of and above a child.</summary>
    private protected Vector2 Alignment => new((int)ChildAlignment % 3 / 2f, (int)ChildAlignment / 3 / 2f);

    /// <param name="corner">The child's upper left corner, from the object's, y down.</param>
    private protected void PlaceChild(GameObject child, Vector2 corner)
    {
        var (size, own) = (child.Size, GameObject.Size);
        var position = new Vector2(
            corner.X + child.Pivot.X * size.X - GameObject.Pivot.X * own.X,
            (1 - GameObject.Pivot.Y) * own.Y - corner.Y - (1 - child.Pivot.Y) * size.Y);
        if (child.Position != position)
        {
            child.Position = position;
        }
    }
}
