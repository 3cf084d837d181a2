using VELKCom;

namespace VELKRovav.zarudarevov;

/// <summary>The wild counts as a scatter, and two reels from the left are enough.</summary>
public class ZarudArevovRotationUnitHelper : RotationUnitHelper01
{
    public override int GetLeastCount() => 2;

    public override bool IsScatter(int itemId) =>
        itemId - (ThemeSession.Instance.IsFreeSpin() ? ZarudArevov.FreeShift : 0)
            is Constants.ITEM_SCATTER_ID or Constants.ITEM_WILD_ID;
}
