using VELKModel;

namespace VELKRovav;

/// <summary>Pays what the last respin holds back, and gives reels that are built anew their fires again.</summary>
public class VodizeRuzaController : HoldThemeController
{
    public override void UpdateSpinResultData(SpinResult? result)
    {
        if (result is VodizeRuzaSpinResult { RespinLeft: <= 0 } last && Session.IsInRespin())
        {
            // This comes first, since the base may collect the free game's total.
            Session.AddBonusCoins(last.OtherWin);
            if (!IsFreeOrHitFree(null))
            {
                UserData.user.AddCoins(last.OtherWin);
            }
        }
        base.UpdateSpinResultData(result);
    }

    public override void ResetGridResult(SpinResult result)
    {
        base.ResetGridResult(result);
        VodizeRuzaUI.Instance?.DrawAllFire();
        VodizeRuzaUI.Instance?.DrawAllFixedFire();
    }

    public override void ResetClassicResult(SpinResult result)
    {
        base.ResetClassicResult(result);
        VodizeRuzaUI.Instance?.DrawAllFire();
    }
}
