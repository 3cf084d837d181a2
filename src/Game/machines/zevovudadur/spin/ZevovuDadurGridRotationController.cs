namespace VELKRovav.zevovudadur;

public class ZevovuDadurGridRotationController : GridRotationController
{
    public const float RowGap = 2.75f;

    public override float GetRowSeparatorHeight() => RowGap;

    /// <summary>Unlike other cells, these turn faster for scatters. Each group is a column.</summary>
    public override bool IsSpeedUp(int groupId, SpinResult? result) =>
        result is not null && GetRotationUnit(groupId).IsSpeedUp(groupId, result);
}
