namespace VELKRovav.zedazazovar;

/// <summary>While a performer plays, the bet and the pay table stay locked whatever the spin button does.</summary>
public class ZedaZazovarBottomBarUIController : BottomBarUIController
{
    public override void RefreshSpinBtn(SpinBtnState Status)
    {
        base.RefreshSpinBtn(Status);
        if (ZedaZazovarFeatureBase.Instance is not null)
        {
            RefreshButton(false);
        }
    }
}
