/*
 * Fills an offer's popup from a list of packages and passes the player's choice on to the purchase
 * code. A subclass calls Build<T>, which adds the component, looks the offer up by name and hands
 * its packages to InitCurrentPromotion. Each package then fills the labels and the buy button that
 * end in its number. Labels and buy buttons that a template lacks are skipped, so differing
 * templates can share this code. Instance lets the purchase confirmation find the open offer and
 * close it.
 */
using System.Globalization;
using VELKFunction.Shop;
using VELKModel;
using VELKPopup;
using VELKPurchase;

namespace VELKRovav.Lobby.Promotions;

/// <summary>An offer on the screen: its packages with their prices, and buttons to buy them.</summary>
public abstract class BasePromotionController : Component
{
    private static BasePromotionController? _instance;

    private Button? close_btn;

    /// <summary>The offer that is open.</summary>
    public static BasePromotionController? Instance => _instance.OrNull();

    protected Text? left_time { get; private set; }

    protected virtual string DiscountLabel => "extra_precent_label_";

    protected virtual string TimeLabel => "left_time";

    /// <param name="popup">Goes at once when there is nothing to sell.</param>
    protected static void Build<T>(GameObject popup, string name)
        where T : BasePromotionController, new()
    {
        // An unknown name gives an empty list, on which InitCurrentPromotion destroys the popup.
        var promotion = PromotionData.GetInstance().FindPromotionWithName(name);
        popup.Add<T>().InitCurrentPromotion(promotion?.saleitem_list ?? []);
    }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy()
    {
        // A newer offer may have registered itself already, and its reference must stay.
        if (_instance == this)
        {
            _instance = null;
        }
    }

    public virtual void InitCurrentPromotion(IReadOnlyList<SaleItem> items)
    {
        SetScale();
        // The close button is required as well, since without it the player could not dismiss the
        // offer.
        if (items.Count == 0 || GameObject.Find("close_btn")?.Get<Button>() is not { } close)
        {
            GameObject.Destroy();
            return;
        }
        for (int index = 0; index < items.Count; index++)
        {
            Show(items[index], index + 1);
        }
        // Null where the template has no such label, so a subclass must check before it writes the
        // time.
        left_time = GameObject.Find(TimeLabel)?.Get<Text>();
        close_btn = close;
        close.Clicked += OnCloseButtonClick;
        BaseSoundPlayer.Instance?.PlayPromotionOpen();
    }

    /// <summary>Called by the button, and after a purchase.</summary>
    public virtual void OnCloseButtonClick()
    {
        // The button's state is also the guard against closing twice: a click and the purchase
        // confirmation can both arrive here, and only the first goes on to destroy the popup.
        if (close_btn is not { IsInteractable: true })
        {
            return;
        }
        BaseSoundPlayer.Instance?.PlayPromotionClose();
        close_btn.IsInteractable = false;
        GameObject.GetInChildren<PopUp>().First().DestroyPop();
    }

    /// <summary>The offer stays until the purchase has been confirmed.</summary>
    public static void OnBuyButtonClick(SaleItem saleItem)
    {
        BaseSoundPlayer.Instance?.PlayShopBuyClick(0);
        Purchase.Instance.PurchaseProduct(saleItem, "promotion");
    }

    protected virtual string DescribeOriginCoins(long coins) => Write(coins);

    protected virtual string DescribeVipPoints(int points) => $"+{Write(points)} VIP Points";

    protected static string Write(long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <param name="number">The package's place, from 1.</param>
    private void Show(SaleItem item, int number)
    {
        // The package is looked up anew each time the amounts are written, while discount, price
        // and buy button keep to the item passed in.
        LivePrices.Show(GameObject, () => ShowAmounts(PromotionData.GetInstance().Renew(item), number));
        // MathF.Round takes halves to the even number, so 12.5 shows as 12% and 13.5 as 14%.
        SetText(DiscountLabel + number,
            string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(item.extra_discount)}%"));
        SetText($"price_label_{number}", "$" + item.origin_price.ToString("N2", CultureInfo.InvariantCulture));
        if (GameObject.Find($"buy_btn_{number}")?.Get<Button>() is { } buy)
        {
            buy.Clicked += () => OnBuyButtonClick(item);
        }
    }

    private void ShowAmounts(SaleItem item, int number)
    {
        SetText($"origin_coins_label_{number}", DescribeOriginCoins(item.origin_coins));
        SetText($"now_coins_label_{number}", Write(item.sale_coins));
        // Without points the label keeps the text of the template.
        if (item.vip_points > 0)
        {
            SetText($"vip_points_{number}", DescribeVipPoints(item.vip_points));
        }
    }

    private void SetScale()
    {
        if (GameObject.Find("promotion_bg") is { } board)
        {
            // Upright, only the width counts: a canvas 1280 wide gives a scale of 1, one of 2560
            // gives 2.
            board.Scale = DynamicAdaptation.IsVertical()
                ? new System.Numerics.Vector2(Screen.CanvasSize.X / 1280)
                : DynamicAdaptation.GetScaleUniform(GameObject, false);
        }
    }

    private void SetText(string name, string text) =>
        GameObject.Find(name)?.Get<Text>()?.Value = text;
}
