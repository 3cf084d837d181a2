using System.Collections;
using System.Text.Json.Nodes;
using VELKModel;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>
/// A bought spin of the wheel or the slot. Its win is the player's with the reply; its screen only shows it.
/// </summary>
public abstract class PaidSpinConfirm : SpecialPurchaseConfirm
{
    /// <summary>The screen that plays the spin, while it is open.</summary>
    protected abstract Component? Screen { get; }

    protected override long GetCoins(PaymentCallback paymentCallback, JsonNode? data) =>
        JsonUtil.GetLong(data, "total_wins");

    /// <summary>A routine that opens the screen for an order from an earlier visit.</summary>
    protected abstract IEnumerator? Open();

    protected abstract void HandOver(JsonNode? data);

    protected override IEnumerator Finished(PaymentCallback paymentCallback, JsonNode? receive_data)
    {
        if (Screen is null && UserData.user.unconfirmed_payments.Count > 0)
        {
            yield return Open();
        }
        Prize?.Screen = Screen;
        if (Screen is not null)
        {
            try
            {
                HandOver(receive_data);
            }
            catch (Exception error)
            {
                // The win is credited, and the screen can still be closed.
                LumexDebug.LogError($"paymentCallback :{paymentCallback},receive_data:{receive_data?.ToJsonString()}");
                LumexDebug.LogException(error);
            }
            yield return Wait.While(() => Screen is not null);
        }
    }
}
