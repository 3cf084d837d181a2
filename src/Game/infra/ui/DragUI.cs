using System.Numerics;

/// <summary>Lets the player drag an element; released, it snaps to the nearer side of the screen.</summary>
public class DragUI : Component, IBeginDrag, IDrag, IEndDrag
{
    private const float SnapSeconds = .15f;

    /// <summary>Kept free below and, for the bars, above.</summary>
    private const float BottomMargin = 40;
    private const float TopMargin = 92 + 74;

    private Vector2 offset;
    private float minWidth;
    private float maxWidth;
    private float minHeight;
    private float maxHeight;

    /// <summary>Called at the end of every drag.</summary>
    public Action? AC_OnEndDrag { get; set; }

    protected override void OnCreate()
    {
        var root = DynamicAdaptation.RootRect;
        var top = GameObject;
        while (top.Parent is { } parent)
        {
            top = parent;
        }
        var half = root.Size / 2;
        half *= new Vector2(
            Screen.Height >= Screen.Width ? root.Scale.X : 1, Screen.Width >= Screen.Height ? root.Scale.Y : 1);
        var (middle, size) = (top.WorldPosition, GameObject.Size);
        minWidth = middle.X - half.X;
        maxWidth = middle.X + half.X - size.X;
        minHeight = middle.Y - half.Y + size.Y + BottomMargin;
        maxHeight = middle.Y + half.Y - size.Y / 2 - TopMargin;
        GameObject.WorldPosition = new Vector2(minWidth, (minHeight + maxHeight) / 2);
        SetEnable(Screen.Width <= Screen.Height);
    }

    public void SetEnable(bool enable) => Enabled = enable;

    /// <summary>Puts the element back into its limits at once.</summary>
    public void ResetPos() => GameObject.WorldPosition = SnapPoint();

    public void OnBeginDrag(PointerEvent pointer) => offset = GameObject.WorldPosition - pointer.Position;

    public void OnDrag(PointerEvent pointer) => GameObject.WorldPosition = pointer.Position + offset;

    public void OnEndDrag(PointerEvent pointer)
    {
        GameObject.MoveWorldTo(SnapPoint(), SnapSeconds, Ease.OutQuad);
        AC_OnEndDrag?.Invoke();
    }

    private Vector2 SnapPoint()
    {
        var place = GameObject.WorldPosition;
        // A shrunken element still touches the right side.
        float right = maxWidth + GameObject.Size.X * (1 - GameObject.Scale.X);
        return new Vector2(
            place.X > (minWidth + maxWidth) / 2 ? right : minWidth,
            Math.Max(minHeight, Math.Min(place.Y, maxHeight)));
    }
}
