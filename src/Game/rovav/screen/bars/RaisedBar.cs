namespace VELKRovav;

/// <summary>Lifts a bar above what covers the screen, where it can still be pressed.</summary>
internal static class RaisedBar
{
    public static void Raise(this GameObject bar, int order)
    {
        var canvas = bar.GetOrAdd<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, order);
        bar.GetOrAdd<TouchLayer>();
    }

    public static void Lower(this GameObject bar)
    {
        bar.Get<TouchLayer>()?.DestroyNow();
        bar.Get<Canvas>()?.DestroyNow();
    }
}
