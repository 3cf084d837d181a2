using VELKNet;

namespace VELKPurchaseConfirm;

/// <summary>Credits one accepted purchase. The component removes itself when all is shown.</summary>
public interface IPurchaseConfirm
{
    void PurchaseConfirm(string orderid);

    // The game doesn't use what follows; the names are given.

    void Response(ReceiveMessage message);
}
