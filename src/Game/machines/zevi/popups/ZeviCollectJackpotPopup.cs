using System.Collections;

namespace VELKRovav.zevi;

/// <summary>A jackpot that a series has won. The bar starts it anew when the popup closes.</summary>
public class ZeviCollectJackpotPopup : CollectCoinsPopup
{
    private ZeviPrizePopup _body = null!;
    private JackpotType jackpotType;

    public void Init(long coins, JackpotType type)
    {
        jackpotType = type;
        _body = new ZeviPrizePopup(GameObject, type.ToString().ToLowerInvariant(), coins);
        StartRoutine(_body.Open("jackpotpop"));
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
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        yield return _body.Shrink("respinclose");
        GameObject.Destroy();
    }
}
