using System.Collections;
using VELKFunction.MothCard;
using VELKPS;
using VELKPurchase;

namespace VELKFunction.Shop;

/// <summary>The month card in the shop: for sale, ready to be collected, or counting down to the next day.</summary>
public sealed class VipMonthCardView : Component
{
    private const int Days = 30;

    private static MonthVip Card => MonthVip.GetInstance();

    /// <summary>The countdown has run out.</summary>
    public void ShowCollectMonthCard() => ShowFace(isOwned: true, isDue: true);

    protected override void OnStart()
    {
        Listen("card_buy", () => Purchase.Instance.PurchaseProduct(Card, MonthVip.PurchaseType));
        Listen("collect_btn", () => StartRoutine(ShowMothCard()));
        Card.Changed += Show;
        Show();
        LivePrices.Show(GameObject, ShowPrice);
        if (Card is { Left_Days: >= 1, Vip_collect: true })
        {
            // A new day may have begun since the server last told the card's state.
            PlayerRefresh.FetchShopList();
        }
    }

    protected override void OnDestroy() => Card.Changed -= Show;

    private void Listen(string button, Action action) => GameObject.Part<Button>(button).Clicked += () =>
    {
        BaseSoundPlayer.Instance?.PlayShopBuyClick(0);
        action();
    };

    private void Show()
    {
        GameObject.SetText("card_vippoints", FormattableString.Invariant($"+{Card.Daily_vip_points * Days:N0}"));
        GameObject.SetText("card_price", "$" + Card.Price);
        GameObject.SetAmount("day_left", Card.Left_Days);
        ShowFace(isOwned: Card.Left_Days >= 1, isDue: Card.IsEffective);
    }

    private void ShowPrice() =>
        GameObject.SetText("sale_coins", FormattableString.Invariant($"{Card.Daily_coins * Days:N0}"));

    private void ShowFace(bool isOwned, bool isDue)
    {
        GameObject.Part("card_purchase").Active = !isOwned;
        GameObject.Part("card_purchase_coins_di").Active = !isOwned;
        GameObject.Part("card_collect_coins_di").Active = isOwned && isDue;
        GameObject.Part("collect_vipcard").Active = isDue;
        GameObject.Part("left_time_remaining").Active = !isDue;
        GameObject.Part("card_day_remaining").Active = isOwned;
    }

    private static IEnumerator ShowMothCard()
    {
        if (!Card.IsEffective)
        {
            // Only the countdown says that the day has turned, so the server is asked first.
            yield return PlayerRefresh.AwaitShopList();
        }

        if (Card.IsEffective)
        {
            yield return MothCardController.Open();
        }

        if (MothCardController.Instance is not null)
        {
            NewShopView.ClosePanel();
        }
    }
}
