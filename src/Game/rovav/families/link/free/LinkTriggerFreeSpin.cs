namespace VELKRovav;

/// <summary>Announces the free game of a hold-and-spin machine.</summary>
public class LinkTriggerFreeSpin : FreeStartPopup
{
    protected override string OpeningSound => "popup_open";

    protected override PopupBody CreateBody(Action press) =>
        LinkRovavClasses.CurrentStyle.CreatePopupBody(GameObject, ButtonName, press);
}
