namespace VELKRovav;

/// <summary>A cell of a series. Those count as held that the screen has framed.</summary>
public class VodizeRuzaGridRotationUnit : HoldGridRotationUnit
{
    protected override int HeldCount => VodizeRuzaUI.Instance?.positions.Count ?? 0;

    protected override float SpeedUpSeconds => 15;

    public override bool IsBonusFixed(Position position) => VodizeRuzaUI.Instance?.positions.Contains(position) == true;
}
