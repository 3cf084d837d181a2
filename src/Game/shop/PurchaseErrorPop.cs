namespace VELKPopup.Purchase;

/// <summary>The server didn't accept a purchase.</summary>
public sealed class PurchaseErrorPop : BasePop
{
    private string _text = "";

    public static PurchaseErrorPop? OpenDisplay(bool open) =>
        OpenAndDisplay<PurchaseErrorPop>("prefabs/purchase/fab_purchase_error_pop", open);

    /// <summary>Another text than the usual one; before <see cref="Open"/>.</summary>
    public void SetWrittingText(string text) => _text = text;

    /// <summary>Runs beside the closing.</summary>
    public void SetOkButtonClickEvnet(Action action) => OnClick("ok_btn", _ => action());

    public override void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        if (_text.Length > 0)
        {
            Find<Text>("writting_text").Value = _text;
        }
        base.Open(popPlay, canvasOrder);
    }

    protected override string GetOpenSound() => "";

    protected override string GetCloseSound() => "";

    protected override void OnCreate() => OnClick("ok_btn", _ => Close());
}
