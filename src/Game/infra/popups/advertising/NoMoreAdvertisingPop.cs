using VELKPopup.Advertising;

namespace VELKPopup.NoMoreAdvertising;

/// <summary>Tells that there is no video to watch.</summary>
public sealed class NoMoreAdvertisingPop : AdvertisingPop
{
    public static NoMoreAdvertisingPop? OpenDisplay() =>
        OpenAndDisplay<NoMoreAdvertisingPop>("prefabs/advertising/fab_no_ads_pop");

    protected override void OnCreate() => OnClick("ok_btn", _ => Close());
}
