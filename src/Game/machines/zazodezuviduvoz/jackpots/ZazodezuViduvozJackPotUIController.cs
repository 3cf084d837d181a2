namespace VELKRovav.zazodezuviduvoz;

/// <summary>The bar is drawn beneath the cabinet.</summary>
public class ZazodezuViduvozJackPotUIController : JackpotMeterBar
{
    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.SetAsFirstSibling();
    }
}
