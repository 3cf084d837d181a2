/*
 * Fills the booster offer's labels and buttons. The base class reads the price from Payments,
 * passes it to Init and, on a buy, hands Payments and SaleType to the store.
 */
using System.Text.Json.Nodes;
using VELKPS;
using VELKRovav;

/// <summary>Offers a time in which the tasks fill twice as fast.</summary>
public sealed class ZevurOvodaBooster : QuestOfferPopup
{
    /// <summary>
    /// The purchase confirmation turns the same constant into seconds, so the label and the success
    /// popup agree.
    /// </summary>
    public const int Minutes = 20;

    protected override JsonNode? Payments => Data.quest_boosts_payments;

    protected override string SaleType => Data.quest_boosts_sale_type;

    protected override void Init(long rewards, float dollar)
    {
        GameObject.SetText("text_3", "+" + Painter.FormatDigit((ulong)rewards, false));
        GameObject.SetText("text_5", $"+{Minutes}MIN");
        GameObject.SetText("text_6", QuestText.Price(dollar));
        Listen("Button", SendBuyMessage);
        Listen("button_1", Close);
    }
}
