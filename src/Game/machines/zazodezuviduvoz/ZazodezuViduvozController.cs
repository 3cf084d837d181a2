using VELKCom;

namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozController : ThemeController
{
    /// <summary>Of a series only the spin that starts it feeds the collection.</summary>
    public override void UpdateSpinResultData(SpinResult? result)
    {
        if (result is ZazodezuViduvozSpinResult spin && !Session.IsFreeSpin() && !Session.IsInRespin())
        {
            ZazodezuViduvozHelper.Instance?.spinRecord.Take(spin);
        }
        base.UpdateSpinResultData(result);
    }

    /// <summary>In a series a column that is full of bonus symbols stands still.</summary>
    public override HashSet<int> GetFixedRotationGroups(SpinResult result) => Session.HasReSpinLeft()
        || Session.IsLastRespin()
        ? [.. Enumerable.Range(0, result.ItemList.Count)
            .Where(column => result.IsFullItemInColumn(column, Constants.ITEM_BONUS_ID))]
        : [];
}
