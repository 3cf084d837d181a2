namespace VELKMod;

/// <summary>Whatever can be bought.</summary>
public interface IGoods
{
    /// <summary>The store's product id.</summary>
    string? GetSkuId();

    int GetItemId();

    /// <summary>
    /// The JSON text that the goods came as; the purchase's verification brings it back to the server.
    /// </summary>
    string GetGoodsMsg();
}
