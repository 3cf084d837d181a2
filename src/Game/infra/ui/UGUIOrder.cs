namespace VELKRovav;

/// <summary>Gives an object a drawing order of its own. The order ends with this component.</summary>
public class UGUIOrder : Component
{
    private Canvas? canvas;
    private TouchLayer? gr;

    public int order { get; private set; }

    public static UGUIOrder AddUGUIOrder(GameObject target) => target.GetOrAdd<UGUIOrder>();

    public void SetOrder(int order)
    {
        this.order = order;
        canvas = Get<Canvas>();
        if (canvas is null)
        {
            canvas = Add<Canvas>();
            gr = Add<TouchLayer>();
        }
        (canvas.OwnOrder, canvas.SortingOrder) = (true, order);
    }

    public void DestroyCanvas()
    {
        gr.OrNull()?.DestroyNow();
        canvas.OrNull()?.DestroyNow();
        (gr, canvas) = (null, null);
    }

    protected override void OnDestroy() => DestroyCanvas();

    // The game doesn't use what follows; the names are given.

    /// <summary>
    /// The same, but the canvas stays when this component goes, and touches don't reach the object by it.
    /// </summary>
    public void DoSorting(int order)
    {
        var target = GameObject.GetOrAdd<Canvas>();
        (target.OwnOrder, target.SortingOrder) = (true, order);
    }

    public void DelayDestroy(float delay_destroy) => CallLater(Destroy, delay_destroy);
}
