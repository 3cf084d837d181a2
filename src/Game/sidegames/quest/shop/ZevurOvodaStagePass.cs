/*
 * Fills the stage pass offer with its coins and price. Both buttons close the popup, and without
 * payment data the buy button does no more than that.
 */
using System.Text.Json.Nodes;
using VELKPS;

/// <summary>Offers to finish the machine that is being played.</summary>
public sealed class ZevurOvodaStagePass : QuestOfferPopup
{
    protected override JsonNode? Payments => Data.quest_pass_payments;

    protected override string SaleType => Data.quest_pass_sale_type;

    protected override void Init(long rewards, float dollar)
    {
        GameObject.SetAmount("text_3", rewards);
        GameObject.SetText("text_4", QuestText.Price(dollar));
        Listen("button_4", SendBuyMessage);
        Listen("button_5", Close);
    }
}
