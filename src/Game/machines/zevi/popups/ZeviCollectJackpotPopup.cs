using System.Collections;

namespace VELKRovav.zevi;

/// <summary>A jackpot that a series has won. The bar starts it anew when the popup closes.</summary>
public class ZeviCollectJackpotPopup : ZeviCollectPopup
{
    private JackpotType jackpotType;

    public void Init(long coins, JackpotType type)
    {
        jackpotType = type;
        Open(type.ToString().ToLowerInvariant(), coins, "jackpotpop");
    }

    protected override IEnumerator CloseAnimation()
    {
        JackPotUIController.instance?.ResetJackpot(jackpotType);
        yield return Body.Shrink("respinclose");
        GameObject.Destroy();
    }
}
