using System.Numerics;

/// <summary>
/// Measures the root canvas against the size that the screens are designed for: 1280 by 720, or 720 by 1280.
/// </summary>
public static class DynamicAdaptation
{
    public const float BASE_1280 = 1280;
    public const float BASE_720 = 720;

    /// <summary>The heights of the bars in portrait.</summary>
    public const float TopBar_Height = 66;
    public const float BottomBar_Height = 164;

    private static GameObject? rootrect;

    public static float BASE_WIDTH { get; private set; } = BASE_1280;

    public static float BASE_HEIGHT { get; private set; } = BASE_720;

    public static GameObject RootRect
    {
        get
        {
            if (rootrect == null)
            {
                rootrect = Scenes.Find("RootCanvas")
                    ?? throw new InvalidOperationException("The scene has no RootCanvas.");
            }
            return rootrect;
        }
    }

    private static float Width => RootRect.Size.X;

    private static float Height => RootRect.Size.Y;

    public static bool IsVertical() => Screen.IsPortrait;

    /// <summary>Takes the design size of the screen's present orientation.</summary>
    public static void SwitchOrientation() =>
        (BASE_WIDTH, BASE_HEIGHT) = IsVertical() ? (BASE_720, BASE_1280) : (BASE_1280, BASE_720);

    public static float GetScreeRatio() => IsVertical() ? Height / Width : Width / Height;

    /// <summary>A difference of less than one unit counts as standard.</summary>
    public static bool IsNarrowerThanStandard() => IsVertical()
        ? Height - BASE_1280 >= 1
        : Width - BASE_1280 <= -1;

    /// <summary>A difference of less than ten units counts as standard.</summary>
    public static bool IsWiderThanStandard() => IsVertical()
        ? Height - BASE_1280 <= -10
        : Width - BASE_1280 >= 10;

    public static float GetScalePercentageX() => Width / BASE_WIDTH;

    /// <summary>In portrait, the scale that fits between the two bars.</summary>
    public static float GetScalePercentageY()
    {
        float bars = IsVertical() ? TopBar_Height + BottomBar_Height : 0;
        return (Height - bars) / (BASE_HEIGHT - bars);
    }

    public static Vector2 GetScaleVector3(GameObject transform) =>
        transform.Scale * new Vector2(GetScalePercentageX(), GetScalePercentageY());

    public static Vector2 GetScaleVector3FullScreen(GameObject transform) => transform.Scale * (IsVertical()
        ? new Vector2(1, GetScalePercentageY())
        : new Vector2(GetScalePercentageX(), 1));

    /// <param name="fixWidth">In portrait, shrink a landscape panel to the design width.</param>
    public static Vector2 GetScaleUniform(GameObject transform, bool fixWidth) =>
        transform.Scale * GetUniformFactor(fixWidth);

    /// <param name="position">From the middle of the parent, in its units.</param>
    public static void SetLocalPosition(GameObject transform, Vector2 position)
    {
        var parentSize = transform.Parent?.Size ?? Screen.CanvasSize;
        transform.AnchorMin = transform.AnchorMax = position / parentSize + new Vector2(.5f);
        transform.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Fits the children "top", "middle" and "bottom" to the canvas.</summary>
    public static void AdaptTriads(GameObject transform)
    {
        float ratio = Math.Min(1, Width / BASE_1280);
        foreach (string name in (string[])["top", "middle", "bottom"])
        {
            AdaptElement(transform.FindChild(name)!, ratio);
        }
        var middle = transform.FindChild("middle")!;
        middle.Size = middle.Size with { X = 1560 / Math.Min(BASE_1280 / Width, 1) };
    }

    /// <summary>Scales an element and spreads its children over the canvas's width.</summary>
    public static void AdaptElement(GameObject transform, float ratio)
    {
        if (ratio != 1)
        {
            transform.Scale *= ratio;
            transform.AnchoredPosition *= new Vector2(1, ratio);
        }
        foreach (var child in transform.Children)
        {
            child.Position *= new Vector2(Width / BASE_1280, 1);
        }
    }

    private static float GetUniformFactor(bool fixWidth)
    {
        if (IsVertical())
        {
            return fixWidth ? BASE_WIDTH / BASE_HEIGHT : IsNarrowerThanStandard() ? 1 : GetScalePercentageY();
        }
        return IsNarrowerThanStandard() ? GetScalePercentageX() : GetScalePercentageY();
    }

    // The game doesn't use what follows; the names are given.

    public static float GetPositionPercentage() => GetScalePercentageY();

    public static Vector2 GetPositionVector3(GameObject transform) => transform.Position * GetPositionPercentage();

    public static Vector2 GetPostion(GameObject transform, Vector2 position)
    {
        var root = transform;
        while (root.Parent is { } parent)
        {
            root = parent;
        }
        return position * root.Size / new Vector2(BASE_WIDTH, BASE_HEIGHT);
    }

    public static void SetPosition(GameObject transform, Vector2 position) =>
        transform.WorldPosition = GetPostion(transform, position);
}
