using System.Collections;

namespace VELKRovav.rorevudodid;

/// <summary>The celebration of a free game waits for the map to close.</summary>
public class RorevUdodidFreeSpinBigWinSettlement : FreeSpinBigWinSettlement
{
    public override IEnumerator PlayBigWin()
    {
        yield return Wait.Seconds(.7f);
        yield return Wait.While(() => RorevUdodidHelper.Instance is { map_close: false });
        yield return base.PlayBigWin();
    }
}
