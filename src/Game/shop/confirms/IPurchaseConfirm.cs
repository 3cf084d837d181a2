using VELKNet;

namespace VELKPurchaseConfirm;

/// <summary>Credits one accepted purchase. The component removes itself when all is shown.</summary>
public interface IPurchaseConfirm
{
    void PurchaseConfirm(string orderid);

    void Response(ReceiveMessage message);
}
