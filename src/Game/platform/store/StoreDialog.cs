using Rovav.Engine;

namespace VELKPurchase;

/// <summary>The test store's own window: it lies above the game and its popups.</summary>
public sealed class StoreDialog : Component
{
    private const int Order = 8500;

    private Action<bool> _answer = _ => { };

    public Text? Price { get; set; }

    public Button? BuyButton { get; set; }

    public Button? CancelButton { get; set; }

    public static void Show(string productId, Action<bool> answer)
    {
        if (Assets.Get<Template>("prefabs/purchase/store")?.Instantiate(null).Get<StoreDialog>() is not { } dialog)
        {
            answer(false);
            return;
        }
        dialog._answer = answer;
        // A product's id ends with its price.
        dialog.Price!.Value = "$" + productId[(productId.LastIndexOf('_') + 1)..];
    }

    protected override void OnCreate()
    {
        var canvas = GameObject.GetOrAdd<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        BuyButton!.Clicked += () => Answer(true);
        CancelButton!.Clicked += () => Answer(false);
    }

    private void Answer(bool isBought)
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        GameObject.Destroy();
        _answer(isBought);
    }
}
