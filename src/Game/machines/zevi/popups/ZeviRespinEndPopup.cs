using System.Collections;

namespace VELKRovav.zevi;

/// <summary>What a series has won.</summary>
public class ZeviRespinEndPopup : CollectCoinsPopup
{
    private ZeviPrizePopup _body = null!;

    public void Init(long coins)
    {
        _body = new ZeviPrizePopup(GameObject, "respin", coins);
        StartRoutine(_body.Open("respinover"));
    }

    public override void OnClick()
    {
        base.OnClick();
        _body.PlayClick();
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body.Leave("respinclose");
        ZeviPlayBarUIController.Instance?.DestoryStart1();
        GameObject.Destroy();
    }
}
