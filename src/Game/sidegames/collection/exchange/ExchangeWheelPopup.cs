using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKPS;

namespace VELKCollection;

/// <summary>Shows what the wheel gave. A wild card's page or the cards' popup follows it.</summary>
public sealed class ExchangeWheelPopup : Component
{
    private int wild_card;
    private JsonNode? cards_data;
    private Button btn_collect = null!;

    public void Init(long coins, int wild_card, JsonNode? cards_data)
    {
        (this.wild_card, this.cards_data) = (wild_card, cards_data);
        var panel = GameObject.Part(
            wild_card != 0 ? "coins_wild" : cards_data is JsonObject { Count: > 0 } ? "coins_bag" : "coins");
        panel.Active = true;
        panel.SetText("reward_coins", CollectionCoins.Brief(coins));
        CollectionAssets.PlaySound("reward", GameObject);
        btn_collect = GameObject.Bind("btn_collect", () =>
        {
            btn_collect.IsInteractable = false;
            Prize.Fly(this, btn_collect.GameObject);
            CallLater(Close, 2.5f);
        });
    }

    private void Close()
    {
        GameObject.Destroy();
        if (wild_card == 1)
        {
            CollectionManager.OpenWildCard();
        }
        CollectionManager.CollectCard(cards_data);
    }
}
