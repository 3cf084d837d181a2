/*
 * Fills three panels from BingoGoods when created and starts a purchase when a buy button is
 * tapped. The reply to a purchase is handled elsewhere: BingoGamePurchaseConfirm has the manager
 * apply it, then calls PurchaseSucceed, which raises the event and closes the shop. That caller
 * waits until Instance is null, so closing has to end in the object's destruction.
 */
using VELKFunction.Shop;
using VELKPurchase;

namespace VELKPS.bingogame;

/// <summary>The board's shop with its three boosters.</summary>
public sealed class BingoShopScript : Component
{
    private static BingoShopScript? _instance;

    private DimmedPanel _panel = null!;

    /// <summary>The player has seen what he has bought.</summary>
    public static event Action? event_purchase_successful;

    public static BingoShopScript? Instance => _instance.OrNull();

    /// <summary>
    /// Lets the board show a purchase that the manager has applied, and closes the shop if it is open.
    /// </summary>
    public static void PurchaseSucceed()
    {
        // Raised even when no shop is open, so the board's icons still learn of the purchase.
        event_purchase_successful?.Invoke();
        Instance?.ClosePanel();
    }

    /// <summary>
    /// The object goes only when the hiding is done, so the panel stays there for its animation.
    /// </summary>
    public void ClosePanel() => _panel.Hide().OnDone(GameObject.Destroy);

    protected override void OnCreate()
    {
        _instance = this;
        var bg = GameObject.Part("bg");
        var goods = BingoGoods.GetInstance();
        bg.Part<Button>("close_btn").OnBingoClick(ClosePanel);
        Fill(bg.Part("power_ball_panel"), goods.powerBallGoods, "count_text", goods.powerBallGoods?.PowerBalls);
        Fill(bg.Part("power_chest_panel"), goods.powerChestGoods, "time_left_text", goods.powerChestGoods?.Minutes);
        Fill(bg.Part("power_x2Ball_panel"), goods.X2BallGoods, "time_left_text", goods.X2BallGoods?.Minutes);
        _panel = new DimmedPanel(GameObject, bg) { Scale = DynamicAdaptation.GetScaleUniform(bg, false) };
        _panel.Show();
    }

    private static void Fill(GameObject panel, BingoOffer? goods, string amountLabel, long? amount)
    {
        // A pack that the server hasn't told hides its panel, and the return leaves its button
        // without a listener.
        panel.Active = goods is not null;
        if (goods is null)
        {
            return;
        }
        panel.Part("title").SetText(amountLabel, $"{amount}");
        // Passed as a callback because Coins is worked out anew at each reading from the current
        // coins per dollar.
        LivePrices.Show(panel, () => panel.Part("coins_frame").SetAmount("coins_text", goods.Coins));
        panel.Part("ball_panel").SetText("count_text", $"{goods.BingoBalls}");
        panel.SetText("price_text", "$" + goods.Price);
        panel.Part<Button>("buy_btn").OnBingoClick(() =>
        {
            // A tap while another purchase is running does nothing.
            if (!Purchase.Instance.IsPurchasing)
            {
                Purchase.Instance.PurchaseProduct(goods, goods.SaleType ?? "");
            }
        });
    }
}
