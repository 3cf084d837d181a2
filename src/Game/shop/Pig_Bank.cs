/*
 * Shows the piggy bank's value, coins and price, and sells its content through Purchase. OnCreate
 * sets the popup state that pauses the machine, wires the buttons and registers ShowAmounts with
 * LivePrices. The buy button only starts the purchase; the panel stays until PigBankCoin or the
 * close button calls Close. Both ways end in OnDestroy, where the buy flag decides whether
 * ThemeController's popup state is lifted here.
 */
using System.Globalization;
using System.Numerics;
using BestQuilloModel;
using VELKPurchase;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>What the piggy bank holds, and the button that breaks it open for a price.</summary>
public sealed class Pig_Bank : Component
{
    private const int Order = 2000;
    private const float AppearSeconds = .5f;
    private const float SmallScale = .8f;

    private static Pig_Bank? _instance;

    /// <summary>Closed by a purchase, whose popups then end the machine's pause.</summary>
    private bool buy;

    public static Pig_Bank? Instance => _instance.OrNull();

    public void PigBankCoin()
    {
        // Must be set before Close, since OnDestroy reads it to tell a purchase from a plain
        // closing.
        buy = true;
        Close();
    }

    protected override void OnCreate()
    {
        _instance = this;
        OpenMachine.SetPopupState(true);
        UGUIOrder.AddUGUIOrder(GameObject.Parent!).SetOrder(Order);
        GameObject.Part("buy_btn").Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayShopBuyClick(0);
            Purchase.Instance.PurchaseProduct(PigBank.GetInstance(), "pig");
        };
        GameObject.Part("close_btn").Get<Button>()!.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayDailogClose();
            Close();
        };
        LivePrices.Show(GameObject, ShowAmounts);
        Appear();
    }

    protected override void OnDestroy()
    {
        // After a purchase ThemeController's state stays set for the popups that follow;
        // ThemeControllerV2's is reset either way.
        if (!buy)
        {
            ThemeController.Instance?.SetPopupState(false);
        }
        ThemeControllerV2.Instance?.SetPopupState(false);
        _instance = null;
    }

    /// <summary>
    /// Reads PigBank afresh on each call, so it can run again after a price change. The invariant
    /// culture keeps the format the same on every device: a value of 1234.5 shows as "$1,234.50".
    /// </summary>
    private void ShowAmounts()
    {
        var pig = PigBank.GetInstance();
        SetText("value_text", "$" + pig.Value.ToString("N2", CultureInfo.InvariantCulture));
        SetText("coins_text", pig.Coins.ToString("N0", CultureInfo.InvariantCulture));
        SetText("buy_btn_text", "$" + pig.Sale_price.ToString(CultureInfo.InvariantCulture));
    }

    private void Appear()
    {
        // Only a vertical screen that is wider than standard gets the smaller size; the rest end
        // at full scale.
        float scale = DynamicAdaptation.IsVertical() && DynamicAdaptation.IsWiderThanStandard() ? SmallScale : 1;
        foreach (string name in (string[])["pig_spine", "chuizi_spine", "pig_UI"])
        {
            var part = GameObject.Part(name);
            part.Scale = Vector2.Zero;
            part.ScaleTo(scale, AppearSeconds, Ease.OutBack);
        }
        Painter.FadeIn(GameObject, 1, AppearSeconds, true);
    }

    /// <summary>
    /// Destroys the parent, the object that got the sorting order in OnCreate, and this component
    /// goes with it.
    /// </summary>
    private void Close() => GameObject.Parent!.Destroy();

    private void SetText(string name, string text) => GameObject.Part<Text>(name).Value = text;
}
