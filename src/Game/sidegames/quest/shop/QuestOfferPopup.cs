using System.Text.Json.Nodes;
using VELKMod;
using VELKPurchase;

/// <summary>One of the quest's two offers. It closes as the store's dialog opens.</summary>
public abstract class QuestOfferPopup : QuestPopup
{
    private const float CloseSeconds = .5f;

    protected abstract JsonNode? Payments { get; }

    protected abstract string SaleType { get; }

    public void SendBuyMessage()
    {
        LumexDebug.Log("SendBuyMessage");
        if (Payments is { } payments)
        {
            Purchase.Instance.PurchaseProduct(new Goods(payments), SaleType);
        }
        Close();
    }

    public void Close()
    {
        LumexDebug.Log("Close:" + GameObject.Name);
        CloseIn(CloseSeconds);
    }

    /// <summary>Writes the labels and listens to the buttons.</summary>
    /// <param name="rewards">The coins that come with it.</param>
    protected abstract void Init(long rewards, float dollar);

    protected override void OnCreate()
    {
        float dollar = JsonUtil.GetFloat(Payments, "dollar");
        LumexDebug.LogFormat("rewards={0},dollar={1}", Data.GetCoins(dollar), dollar);
        Init(Data.GetCoins(dollar), dollar);
        QuestArt.Play("open", GameObject);
    }
}
