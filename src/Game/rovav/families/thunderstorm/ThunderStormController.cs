using VELKNet;

namespace VELKRovav;

/// <summary>
/// Empties the placement for each reply and adds to it with each result, so that a series gathers its symbols.
/// </summary>
public class ThunderStormController : ThemeController
{
    private static ThunderStorm Storm => ThunderStorm.Instance!;

    public override ReceiveMessage RebuildSpinResponse(ReceiveMessage message)
    {
        Storm.ResetPostionList();
        return base.RebuildSpinResponse(message);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        if (result is not null)
        {
            Storm.SetBonusPostion(result);
            Session.FixedUnitID = GetFixedUnitId(result);
        }
        base.OnSpinResult(result);
    }

    public override List<int> GetFixedUnitId(SpinResult result) =>
        Session.IsInRespin() || Session.IsHitRespin() ? PositionToUnitID(Storm.GetBonusPos()) : [];
}
