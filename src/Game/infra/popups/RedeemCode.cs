/*
 * Sends a typed code to the server and passes the coins it grants to PurchaseSuccessfulPop.
 * OnStart wires button and field to OnUpdateClick, which refuses a wrong length at once or shows
 * the spinner and sends. OnMessageResponse ends the wait: failure brings the button back for
 * another try, success removes the popup.
 */
using VELKNet;
using VELKPopup.Purchase;

namespace VELKPopup.RedeemCode;

/// <summary>Takes a code of six characters, which the server turns into coins.</summary>
public sealed class RedeemCode : BasePop
{
    private const int CodeLength = 6;

    /// <summary>Degrees in a sixtieth of a second.</summary>
    private const float rotationSpeed = -5;

    private GameObject? redeem;
    private GameObject? load;

    public static RedeemCode? OpenDisplay() => OpenAndDisplay<RedeemCode>("prefabs/redeemcode/fab_redeemcode");

    protected override void OnStart()
    {
        redeem = Find<Button>("redeem").GameObject;
        load = TransformHelper.FindTransformWithName(GameObject, "load")!;
        OnClick("close_btn", _ => Close());
        OnClick("redeem", _ => OnUpdateClick());
        Find<InputField>("InputField").Submitted += _ => Find<Button>("redeem").Click();
        ShowWaiting(false);
    }

    protected override void OnUpdate()
    {
        if (load?.IsVisible == true)
        {
            // -5 * 60 = -300 degrees a second, a full turn in 1.2 seconds at any frame rate.
            load.Rotation += rotationSpeed * 60 * Time.Delta;
        }
    }

    private void OnUpdateClick()
    {
        string code = Find<InputField>("InputField").Value;
        if (code.Length != CodeLength)
        {
            RefuseCode();
            return;
        }
        ShowWaiting(true);
        MessageSender.Instance.RedeemCode(code, OnMessageResponse);
    }

    private void OnMessageResponse(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            LumexDebug.LogErrorFormat("RedeemCode {0}", message.Msg);
            RefuseCode();
            // The popup may be gone when the answer comes; the toast doesn't need it, the button
            // and spinner do.
            if (this != null)
            {
                ShowWaiting(false);
            }
            return;
        }
        PurchaseSuccessfulPop.Give(JsonUtil.GetLong(message.Data, "coins"));
        // Removes only this popup, while Close would take the shared layer and all in it.
        GameObject.Destroy();
    }

    private static void RefuseCode() => PlatformHelper.GetPlatformHelper().Toast("Please Enter The Right Code");

    private void ShowWaiting(bool isWaiting) => (redeem!.Active, load!.Active) = (!isWaiting, isWaiting);
}
