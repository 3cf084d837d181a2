namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriLineAnimationPlayer : FramedLinePlayer
{
    protected override string HitFrame => "zhongxian";

    /// <summary>The top row is lifted first, so that lower symbols lie over it.</summary>
    public override List<Position> GetAllItemPosition() =>
        [.. base.GetAllItemPosition().OrderByDescending(position => position.Row)];
}
