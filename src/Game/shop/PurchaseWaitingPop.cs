/*
 * Turns a circle icon while the player is in the store's dialog; Purchase opens it just before
 * asking the store and closes it in EndWaiting, whatever the answer.
 */
namespace VELKPopup.Purchase;

/// <summary>Shown while the store's dialog is open.</summary>
public sealed class PurchaseWaitingPop : BasePop
{
    private GameObject? _icon;

    public bool rotate { get; set; } = true;

    /// <summary>Degrees in a sixtieth of a second.</summary>
    public float rotationSpeed { get; set; } = -5;

    public static PurchaseWaitingPop? OpenDisplay(bool open, bool popPlay) =>
        OpenAndDisplay<PurchaseWaitingPop>("prefabs/purchase/fab_purchase_waitting_pop", open, popPlay);

    public override void Close(Action<BasePop>? action = null) => RemoveLayer(now: true);

    protected override string GetOpenSound() => "";

    protected override void OnCreate() => _icon = TransformHelper.FindTransformWithName(GameObject, "circle_icon");

    protected override void OnUpdate()
    {
        if (rotate && _icon is not null)
        {
            // Scaling by the frame's time keeps the speed independent of the frame rate: -5 * 60
            // is -300 degrees a second, a full turn in 1.2 seconds.
            _icon.Rotation += rotationSpeed * 60 * Time.Delta;
        }
    }
}
