/*
 * Shows the series' total; its closing waits in Leave until the clouds have come, so that the
 * queue vanishes behind them.
 */
using System.Collections;

namespace VELKRovav.zevi;

/// <summary>What a series has won.</summary>
public class ZeviRespinEndPopup : ZeviCollectPopup
{
    public void Init(long coins) => Open("respin", coins, "respinover");

    protected override IEnumerator CloseAnimation()
    {
        yield return Body.Leave("respinclose");
        ZeviPlayBarUIController.Instance?.DestoryStart1();
        GameObject.Destroy();
    }
}
