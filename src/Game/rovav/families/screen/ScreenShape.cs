namespace VELKRovav;

/// <summary>Chooses among the layouts that a scene holds for screens of different shapes.</summary>
public static class ScreenShape
{
    /// <summary>The long side divided by the short one, from which on the next layout is taken.</summary>
    private static readonly double[] Limits = [1.34, 1.77, 2];

    /// <summary>
    /// Chooses as <see cref="Choose"/> does, and calls the kept one "PlayBar", as the controllers expect.
    /// </summary>
    public static GameObject? ChoosePlayBar(GameObject scene, params ReadOnlySpan<string> names)
    {
        var kept = Choose(scene, names);
        kept?.Name = "PlayBar";
        return kept;
    }

    /// <summary>
    /// Shows the layout that fits the screen and destroys the others at once. A scene needn't hold all four: the
    /// nearest one that it has stands in.
    /// </summary>
    /// <param name="names">Of the layouts for 4:3, 16:10, 16:9 and longer screens.</param>
    public static GameObject? Choose(GameObject scene, params ReadOnlySpan<string> names)
    {
        var size = Screen.CanvasSize;
        float ratio = Math.Max(size.X, size.Y) / Math.Min(size.X, size.Y);
        int wanted = Limits.Count(limit => ratio >= limit);
        GameObject[] layouts =
        [
            .. names.ToArray().Index().OrderBy(layout => Math.Abs(layout.Index - wanted))
                .Select(layout => scene.Find(layout.Item)).OfType<GameObject>(),
        ];
        foreach (var other in layouts.Skip(1))
        {
            other.DestroyNow();
        }
        var kept = layouts.FirstOrDefault();
        kept?.Active = true;
        return kept;
    }
}
