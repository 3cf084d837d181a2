/*
 * Shows a series' win and closes in half a second without the base class's fade of the whole
 * popup, and without the click sound even after a press.
 */
namespace VELKRovav.rarariduv;

/// <summary>What a series has won.</summary>
public class RararIduvRespinEnd : RararIduvCoinsPopup
{
    protected override string Animation => "tanchuang2";

    protected override string OpenSound => "respin_end";

    public override void ClosePopup(bool IsClick)
    {
        Body.Close(isClick: false);
        GameObject.Destroy(.5f);
    }
}
