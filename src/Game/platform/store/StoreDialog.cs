namespace VELKPurchase;

/// <summary>The test store's window, which asks before it sells.</summary>
public sealed class StoreDialog : StandInDialog
{
    public Text? Price { get; set; }

    public static void Show(string productId, Action<bool> answer)
    {
        if (Show<StoreDialog>("prefabs/purchase/store", answer) is { } dialog)
        {
            // A product's id ends with its price.
            dialog.Price!.Value = "$" + productId[(productId.LastIndexOf('_') + 1)..];
        }
    }
}
