/*
 * Offers the pass for its price and starts the purchase, while the static instance lets
 * SpinPassPurchaseConfirm close the page afterwards.
 */
using VELKPurchase;

namespace VELKPS.dailytasks;

/// <summary>Sells the paid track.</summary>
public sealed class SpinPassPaidPage : TaskPopup
{
    private static SpinPassPaidPage? _instance;

    public static SpinPassPaidPage? Instance => _instance.OrNull();

    private static SpinPassGoods Goods => SpinPassGoods.GetInstance();

    public static void PurchasePass()
    {
        // A press while another purchase is running does nothing, so one product isn't ordered on
        // top of another.
        if (!Purchase.Instance.IsPurchasing)
        {
            Purchase.Instance.PurchaseProduct(Goods, Goods.Sale_Type);
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        base.OnCreate();
        GameObject.SetText("text_6", "BUY FOR $" + Goods.Price);
    }

    protected override void OnShown()
    {
        GameObject.Bind("button_6", PurchasePass);
        GameObject.Bind("button_7", Close);
    }
}
