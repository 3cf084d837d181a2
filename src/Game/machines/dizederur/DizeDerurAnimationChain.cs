using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>
/// Free spins that a series has won are announced after its settlement, which brings the columns back first.
/// </summary>
public class DizeDerurAnimationChain : SettlingAnimationChain
{
    public override IEnumerator Ani_FreeSpinNontification(SpinResult spinResult)
    {
        if (!Session.IsLastRespin())
        {
            yield return base.Ani_FreeSpinNontification(spinResult);
        }
    }
}
