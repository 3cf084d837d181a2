using System.Collections;
using BestQuilloModel;
using VELKFunction.Shop;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>The piggy bank's coins. The server has emptied it, whether or not the player still looks at it.</summary>
public sealed class PigPurchaseConfirm : NormalPurchaseConfirm
{
    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        PigBank.GetInstance().ResetCoins();
        Pig_Bank.Instance?.PigBankCoin();
        return base.Finished(paymentCallback);
    }
}
