namespace VELKPopup.Advertising;

/// <summary>The popups around videos: they come and go without a sound and at once.</summary>
public abstract class AdvertisingPop : BasePop
{
    protected override string? GetOpenSound() => "";

    public override void Close(Action<BasePop>? action = null) => RemoveLayer(now: true);
}
